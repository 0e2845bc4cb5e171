/*
 * Spends a guild member's means on the guild's skills, guided by the same red dots that players
 * see. Recipes of a career go before single ingredients, and general research comes last.
 */
import { getModel } from "#main/ModelManager";
import { ask } from "#net/ask";
import { JOBS, ORDERS } from "../../GamePlay/union/science/scienceRules";
import type { Habit } from "./playing/Habit";

const science = () => getModel("UnionSceneModel");

/** Cooks whatever the guild's shop has sold. */
export default {
  door: "unionSkill",
  glows: () => science().getTechRedPoint(),
  visit() {
    if (!getModel("UnionModel").checkHasUnion()) return;
    // Every pair of career and order; a pair is sent as the request just as it stands.
    const steps = JOBS.flatMap((career) => ORDERS.map((order) => ({ career, order })));
    const recipe = () => JOBS.find((career) => science().checkSkillRedPoint(career));
    const ingredient = () => steps.find(({ career, order }) => science().checkAttrRedPoint(career, order));
    // Both searches run again after each request, because one upgrade may put out dots or light
    // others. The loop ends when neither finds anything.
    for (let career = recipe(), step = ingredient(); career || step; career = recipe(), step = ingredient()) {
      if (career) ask("GuildTechServer", "CareerSkillUp", { career });
      else if (step) ask("GuildTechServer", "CareerAttrUp", step);
    }
    while (science().checkForGingRedPoint()) ask("GuildTechServer", "Research", {});
  },
} satisfies Habit;
