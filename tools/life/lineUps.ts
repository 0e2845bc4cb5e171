import { tab } from "#content/tab";
import { getModel } from "#main/ModelManager";
import { ask } from "#net/ask";
import { isClaimable } from "#shared/lineUps";
import type { Habit } from "./playing/Habit";

/** What recommended teams are worth, once all of them are here. */
export default {
  door: "card",
  glows: () => getModel("HeroesModel").getFormationRed(),
  visit() {
    for (const id of Object.keys(tab.zrtj).map(Number))
      if (isClaimable(id)) ask("FormationServer", "TakeRecommendReward", { id });
  },
} satisfies Habit;
