import { firstStage } from "#content/tables/stages/stage";
import { getModel } from "#main/ModelManager";
import { ask } from "#net/ask";
import { OPEN_FAIR } from "../../GamePlay/draws/fair/fairRules";
import chests from "./chests";
import { grow } from "./heroes";
import type { Habit } from "./playing/Habit";

const heroes = () => getModel("HeroesModel");

/** What the first stages ask of everybody: the lord's first levels and stage, a chest, the first hire, and one level for each of two heroes. */
export default {
  door: "taskLine",
  forced: true,
  visit() {
    const stage = getModel("BattleModel").getStageId() - firstStage + 1;
    while (stage === 2 && !heroes().getLairdData().stage && heroes().getGrowthStep(null).possible) grow(null);
    if (stage === 3 && !heroes().getHeroNum()) chests.visit();
    if (stage !== 4) return;
    if (!getModel("DrawModel").getDrawCardNumById(OPEN_FAIR)) ask("DrawServer", "HeroFree", { id: OPEN_FAIR });
    for (const id of getModel("FormationModel").getHeroArrayByFormationType().slice(0, 2))
      if (heroes().getGrowthStep(id).level === 1) grow(id);
  },
} satisfies Habit;
