/*
 * Raises gear in passes over the main team, one step per hero and pass, so that materials are
 * spread instead of spent on the first hero.
 */
import { getModel } from "#main/ModelManager";
import { ask } from "#net/ask";
import { EquipCode } from "../../GamePlay/gear/equipment/equipRules";
import type { Habit } from "./playing/Habit";

const heroes = () => getModel("HeroesModel");

const able = () =>
  getModel("FormationModel")
    .getHeroArrayByFormationType()
    .filter((id) => heroes().canRaiseGear(id));

/** One tap for one seat after the other, until nobody's gear can be raised. */
export default {
  door: "weapon",
  glows: () => able().length > 0,
  visit() {
    for (let team = able(); team.length; team = able())
      for (const id of team) {
        // The list was made before this pass; a raise for an earlier hero may have used what this
        // one needed.
        if (!heroes().canRaiseGear(id)) continue;
        const { code } = heroes().getHeroEquipCanUp(heroes().getDataById(id)!);
        const gridId = getModel("FormationModel").getPVEEquipIdByHeroId(id)!;
        ask("EquipServer", code === EquipCode.Quality ? "DisQuality" : "DisLevel", { gridId });
      }
  },
} satisfies Habit;
