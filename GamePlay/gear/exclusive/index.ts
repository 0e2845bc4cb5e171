import { getModel } from "#main/ModelManager";
import { SystemUtils } from "#shared/SystemUtils";
import { feature } from "../../feature";
import { addBelonging } from "../../heroes/detail/belongings";
import { addGearCard, OWN_ITEM } from "../equipment/cardList";
import { ExclusiveModel, ExclusiveState } from "./ExclusiveModel";
import { openOwnItem, ownItemLook, stateOf } from "./ownItem";

export const models = { ExclusiveModel };
export const views = () => import("./screens");

feature({ models, views });

const red = (heroId: number): boolean => getModel("ExclusiveModel").red(heroId);
addGearCard(OWN_ITEM, {
  group: "exclusive",
  layer: "OwnItemCardLayer",
  system: "exclusive",
  hidden(heroId) {
    const [open, { showTime, showStar }] = SystemUtils.checkSystemOpen("exclusive", heroId);
    return !open && !showTime && !showStar;
  },
  red,
});
addBelonging(OWN_ITEM, {
  look(heroId) {
    const [state] = stateOf(heroId);
    if (state <= ExclusiveState.None) return undefined;
    const { pic, title, quality } = ownItemLook(heroId);
    const locked = state === ExclusiveState.Lock ? "locked" : undefined;
    return { icon: pic, quality, name: title, state: locked, red: red(heroId) };
  },
  tap: openOwnItem,
});
