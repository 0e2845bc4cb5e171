/*
 * Hooks the item into the rest of the game: its model and screens as a feature, a card among the
 * gear, and an entry among a hero's belongings. The card and the entry share the key OWN_ITEM and
 * the same red mark.
 */
import { getModel } from "#main/ModelManager";
import { SystemUtils } from "#shared/SystemUtils";
import { feature } from "../../feature";
import { addBelonging } from "../../heroes/detail/belongings";
import { addGearCard, OWN_ITEM } from "../equipment/cardList";
import { ExclusiveModel, ExclusiveState } from "./ExclusiveModel";
import { type OwnItemLook, openOwnItem, othersItem, ownItemLook, stateOf } from "./ownItem";

export const models = { ExclusiveModel };
/**
 * Imported on demand, so the screens aren't loaded together with this registration.
 */
export const views = () => import("./screens");

feature({ models, views });

const red = (heroId: number): boolean => getModel("ExclusiveModel").red(heroId);
addGearCard(OWN_ITEM, {
  group: "exclusive",
  layer: "OwnItemCardLayer",
  system: "exclusive",
  // A closed system still shows its card if either showTime or showStar is set.
  hidden(heroId) {
    const [open, { showTime, showStar }] = SystemUtils.checkSystemOpen("exclusive", heroId);
    return !open && !showTime && !showStar;
  },
  red,
});
const shown = ({ pic, title, quality }: OwnItemLook) => ({ icon: pic, quality, name: title });
addBelonging(OWN_ITEM, {
  look(heroId) {
    const [state] = stateOf(heroId);
    // Without an item there is no entry, whereas a locked one is shown and marked as such.
    if (state <= ExclusiveState.None) return undefined;
    const locked = state === ExclusiveState.Lock ? "locked" : undefined;
    return { ...shown(ownItemLook(heroId)), state: locked, red: red(heroId) };
  },
  // A sleeping item of another player gives undefined here, and no red mark is added.
  ofOther(hero) {
    const item = othersItem(hero);
    return item && shown(item);
  },
  tap: openOwnItem,
});
