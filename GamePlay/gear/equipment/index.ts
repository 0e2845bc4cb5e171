/*
 * Hooks the equipment screens into the game: a door for weapon, a sub tab and a hero detail tab,
 * which share one check for being closed and take their red dots from HeroesModel.
 */
import { getModel } from "#main/ModelManager";
import { SystemUtils } from "#shared/SystemUtils";
import { feature } from "../../feature";
import { addDetailTab } from "../../heroes/detail/detailTabs";
import { addSubTab } from "../../heroes/subTabs";
import { asJump, toTab } from "../../shell/tabs/toTab";
import "./pieces";
import "./textStyles";

/**
 * A dynamic import, so calling this is what asks for the screens, while pieces and textStyles are
 * imported at once for their side effects.
 */
export const views = () => import("./screens");

feature({ views, doors: { weapon: { open: toTab(2, () => asJump({ 1: 3 })) } } });

const closed = () => SystemUtils.whyClosed("weapon");
addSubTab(3, {
  group: "equipView",
  layer: "EquipMainLayer",
  closed,
  red: () => getModel("HeroesModel").bottomEquipBtnRed(),
});
addDetailTab(4, {
  group: "heroesView",
  layer: "HeroDetailDialog_Equip",
  closed,
  red: (id) => getModel("HeroesModel").canRaiseGear(id),
});
