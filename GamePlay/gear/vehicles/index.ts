/*
 * Joins vehicles to the rest of the game: model, screens, data and door are registered first, then
 * a card among the gear and an entry among a hero's belongings. Card and belonging both pass
 * isOpen before they ask rideRed, which does not check the system itself.
 */
import { getModel } from "#main/ModelManager";
import { I18N } from "#main/text";
import { SystemUtils } from "#shared/SystemUtils";
import { itemLook } from "#uikit/icons/itemLook";
import { feature } from "../../feature";
import { addBelonging } from "../../heroes/detail/belongings";
import { asJump, toTab } from "../../shell/tabs/toTab";
import { addGearCard, RIDE } from "../equipment/cardList";
import { BookModel } from "./BookModel";
import { openRide, rideOf, rideRed } from "./rideOf";
import { rideName, single } from "./vehicleLook";

export const models = { BookModel };
/**
 * The screens are imported when this is called, not together with the model.
 */
export const views = () => import("./screens");

feature({
  models,
  views,
  data: { book: ["BookModel", "setData", "updateData"] },
  // Vehicles stand in the dressing room.
  doors: { weaponY: { open: toTab(2, () => asJump({ 1: 3 })) } },
});

const isOpen = (heroId: number): boolean => SystemUtils.isOpen("weaponY", heroId);

addGearCard(RIDE, {
  group: "bookView",
  layer: "VehicleCardLayer",
  system: "weaponY",
  red: (heroId) => isOpen(heroId) && rideRed(heroId),
});
/** Of heroes who are here: those who walk are told only when they are on the team. */
addBelonging(RIDE, {
  look(heroId) {
    if (!isOpen(heroId) || !getModel("HeroesModel").ifHaveHero(heroId)) return undefined;
    const own = rideOf(heroId);
    if (own) return { ...itemLook(single(own)), stars: undefined, name: rideName(own.id) };
    // A code other than undefined means a place on the team. A hero without one still gets the
    // cell, but no red mark.
    const seated = getModel("FormationModel").checInFormation(heroId).code !== undefined;
    return { icon: "tex/ui/btn/get", quality: 1, red: seated && rideRed(heroId), name: I18N("座驾") };
  },
  tap: openRide,
});
