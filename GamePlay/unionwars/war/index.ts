// The guilds' war, behind the popcorn fort of the village.
import { getModel } from "#main/ModelManager";
import { I18N } from "#main/text";
import { SubBaseId, SystemUtils } from "#shared/SystemUtils";
import { feature } from "../../feature";
import { openHouse } from "../../union/village/houses";
import { ClashServer } from "./ClashServer";
import { enterWar } from "./enterWar";
import { UnionGvgModel } from "./UnionGvgModel";

export const models = { UnionGvgModel };
export const servers = { ClashServer };
/**
 * The dynamic import loads the screens when `views` is called, not together with this module.
 */
export const views = () => import("./screens");

feature({
  models,
  servers,
  views,
  data: {
    clash: ["UnionGvgModel", "setData", "updateData"],
    gameClash: ["UnionGvgModel", "setEnterGuildData", null],
  },
});

const model = () => getModel("UnionGvgModel");
const isOpen = (at?: number) => SystemUtils.subBaseOpen(SubBaseId.SUBBASEID_UNIONGVG, at);
openHouse("war", {
  enter: enterWar,
  models: ["UnionGvgModel"],
  red: () => model().checkRedShow(),
  // The answer is the text to show while the house is closed; undefined means that it is open.
  closed: () => {
    if (!model().checkLockShow()) return isOpen() ? undefined : I18N("在数上周的奖品，{05:00}开门");
    // Asks whether the war will be open at that later time, which decides between the two opening
    // hours in the text: {00:00} if so, {05:00} if not.
    const midnight = getModel("UserModel").clock.next(0);
    return isOpen(midnight) ? I18N("商会战{00:00}开始") : I18N("商会战{05:00}开始");
  },
  says: () => (model().isFighting ? I18N("正在开打！") : undefined),
});
