// Other rivals to choose from: the day's first are free, for more the player is asked until they say not to.

import { getModel } from "#main/ModelManager";
import { I18N, LangWithParam } from "#main/text";
import { itemPicture } from "#uikit/icons/itemLook";
import { dialogWd1_1 } from "#uikit/openPopups";
import type { Offer } from "#uikit/pieces/CostButton";
import { freshRivalsCost } from "./arenaRules";

/** `times`: how often today. */
export function othersOffer(counter: number, times = 0): Offer {
  const [item, cost] = freshRivalsCost(counter, times);
  const enough = getModel("ItemModel").getCountByItemId(item) >= cost;
  if (!cost) return { text: I18N("换一批"), cost: I18N("免费"), color: "second" };
  return { text: I18N("换一批"), icon: itemPicture(item), cost, enough, color: "second" };
}
export function askForOthers(
  cost: number,
  { sure, flip }: { sure: () => boolean; flip: () => void },
  callback1: () => void,
): void {
  if (!cost || sure()) return callback1();
  const words = { lab1: I18N("确认"), lab2: I18N("取消"), rxdesc: LangWithParam("ARENA_TIPS_7", [cost]) };
  dialogWd1_1({ ...words, tipType: 1, setTipFlag: flip, getTipFlag: sure, callback1 });
}
