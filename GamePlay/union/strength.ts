// What the guild's test kitchen adds: everybody drinks it, but the main guns.
import type { Strengths } from "../heroes/power/Strength";
import { powerForAll, powerForJob } from "./science/scienceRules";

export default {
  union: {
    power: ({ guildTech }, { hero, row }) =>
      hero && guildTech && { flat: powerForAll(guildTech) + powerForJob(guildTech, row.lb1) },
    battle: ({ guildTech }) => ({ guildTech }),
  },
} satisfies Strengths;
