// What the buttons of all draws say.

import { format, I18N } from "#main/text";
import { DateTool } from "#shared/DateTool";
import { itemPicture } from "#uikit/icons/itemLook";
import type { Offer } from "#uikit/pieces/CostButton";
import type { Cost } from "./prices";

/** Without a cost it is free. */
export const offerDraw = (text: string, cost: Cost | undefined): Offer => ({
  text,
  icon: cost && itemPicture(cost.item),
  cost: cost ? cost.count : I18N("本次免费"),
  enough: cost?.enough,
  color: cost ? "main" : "good",
});
/** The next free one comes at the server's midnight. */
export const freeIn = (): string => format(I18N("{0}后免费"), DateTool.timeTo(DateTool.getTime24()));
