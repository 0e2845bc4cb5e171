// What the buttons of all draws say.
import { getModel } from "#main/ModelManager";
import { format, I18N } from "#main/text";
import { DateTool } from "#shared/DateTool";
import { getItemCfg } from "#uikit/itemRows";
import type { Offer } from "#uikit/pieces/CostButton";
import type { Cost } from "./prices";

/** Without a cost it is free. */
export const offerDraw = (text: string, cost: Cost | undefined): Offer => ({
  text,
  icon: cost && `tex/ui/item/${getItemCfg(cost.item)!.icon}`,
  cost: cost ? cost.count : I18N("本次免费"),
  enough: cost?.enough,
  color: cost ? "main" : "good",
});
/** The next free one comes at the server's midnight. */
export const freeIn = (): string =>
  format(I18N("{0}后免费"), DateTool.getTiming(DateTool.getTime24() - getModel("UserModel").getServerTime()));
