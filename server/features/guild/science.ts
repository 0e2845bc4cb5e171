// The test kitchen: what each player's crew learns there stays theirs, also without the guild.
import { RESTART_LEVELS, RESTART_PRICE } from "#content/settings";
import { Setting } from "#content/tab";
import { RET } from "#proto/RET";
import {
  ingredientStep,
  JOBS,
  levelsOf,
  nextTry,
  ORDERS,
  recipeStep,
  spentOn,
} from "../../../GamePlay/union/science/scienceRules";
import { type Call, type Feature, type Keeps, Refusal } from "../../Feature";
import { mustBeOpen } from "../../unlocks";
import { grant, pay } from "../items";
import { ownUnion } from "./unions";

type Tech = Keeps<"guildTech">["guildTech"];
type Job = Tech["careerInfo"][number];

const untouched = (): Job => ({ attrUp: {}, skillUpId: 0, resetCD: 0 });
export const data = (): { guildTech: Tech } => ({
  guildTech: {
    careerInfo: Object.fromEntries(JOBS.map((job) => [job, untouched()])),
    researchId: 0,
    researchTimes: 0,
  },
});

/** Seconds until a job can start over again. */
const REST = 86_400;

/** The player stands in it. */
function kitchenOf(call: Call, feature: "unionSkill" | "unionResearch"): Tech {
  ownUnion(call);
  mustBeOpen(call, feature);
  return call.player.guildTech;
}
function jobIn({ careerInfo }: Tech, job: number): Job {
  const own = careerInfo[job];
  if (!own) throw new Refusal(RET.Refused);
  return own;
}

export default {
  services: {
    GuildTech: {
      CareerAttrUp(call, { career, order }) {
        const tech = kitchenOf(call, "unionSkill");
        const job = jobIn(tech, career);
        if (!ORDERS.some((known) => known === order)) throw new Refusal(RET.Refused);
        const { next, nextId, isHeld } = ingredientStep(tech, career, order);
        if (!next) throw new Refusal(RET.Refused);
        if (isHeld) throw new Refusal(RET.GuildTechAttrUpNoEnoughSkillLevel);
        pay(call, ...next.cost);
        job.attrUp[order] = nextId;
      },
      CareerSkillUp(call, { career }) {
        const tech = kitchenOf(call, "unionSkill");
        const job = jobIn(tech, career);
        const { next, nextId, isHeld } = recipeStep(tech, career);
        if (!next) throw new Refusal(RET.Refused);
        if (isHeld) throw new Refusal(RET.GuildTechSkillUpNoEnoughAttrLevel);
        pay(call, ...next.cost);
        job.skillUpId = nextId;
      },
      Research(call) {
        const tech = kitchenOf(call, "unionResearch");
        const { isOver, cost, researchId, researchTimes } = nextTry(tech);
        if (isOver) throw new Refusal(RET.Refused);
        pay(call, ...cost);
        Object.assign(tech, { researchId, researchTimes });
      },
      /** All that the job has cost comes back. */
      ResetTech(call, { career }) {
        const tech = kitchenOf(call, "unionSkill");
        if (jobIn(tech, career).resetCD > call.now) throw new Refusal(RET.GuildTechResetInCD);
        if (levelsOf(tech, career) < Setting[RESTART_LEVELS]) throw new Refusal(RET.GuildTechNoNeedReset);
        pay(call, ...Setting[RESTART_PRICE]);
        grant(call, spentOn(tech, career));
        tech.careerInfo[career] = { ...untouched(), resetCD: call.now + REST };
      },
    },
  },
} satisfies Feature;
