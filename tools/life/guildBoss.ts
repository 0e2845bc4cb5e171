/*
 * Uses up the tries at the guild boss during one visit. Entering comes before the tries are looked
 * at; then each round either sweeps, when there is a best result to repeat, or fights a battle to
 * get one. Without a guild nothing is asked.
 */
import { getModel } from "#main/ModelManager";
import { ask } from "#net/ask";
import type { Habit } from "./playing/Habit";
import { sideFight } from "./playing/sideFight";

const boss = () => getModel("UnionBossModel");
const mayHit = () => getModel("UnionModel").checkHasUnion() && !boss().getStageIsEnd() && boss().tries.left > 0;

/** Hits the guild's boss once, and lets the same hit count for all further tries. */
export default {
  door: "unionBoss",
  glows: mayHit,
  visit() {
    if (!getModel("UnionModel").checkHasUnion()) return;
    ask("GuildBossServer", "Enter", {});
    while (mayHit()) {
      const { left } = boss().tries;
      if (boss().best) ask("GuildBossServer", "Sweep", {});
      else
        sideFight(
          0,
          (begun) => ask("GuildBossServer", "Begin", {}, begun),
          (report) => ask("GuildBossServer", "End", report),
        );
      // A round that used up no try would repeat forever, so the visit ends when the count stands
      // still.
      if (boss().tries.left === left) return;
    }
  },
} satisfies Habit;
