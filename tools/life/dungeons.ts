/*
 * Climbs each dungeon tier by tier until the next is closed or not won, then uses up its sweeps.
 * Sweeping waits until the climb is over, so that it follows the highest tier passed.
 */
import { getModel } from "#main/ModelManager";
import { ask } from "#net/ask";
import { dungeonNames, isTierOpen, nextTier, tierRow } from "../../GamePlay/pve/dungeon/dungeonRules";
import { sweepsOf } from "../../GamePlay/pve/dungeon/sweeps";
import type { Habit } from "./playing/Habit";
import { sideFight } from "./playing/sideFight";

/**
 * The order is begin, end, sweep, and visit unpacks the names by position.
 */
const requests = {
  gold: ["CoinBeginBattle", "CoinEndBattle", "CoinSweep"],
  performance: ["KpiBeginBattle", "KpiEndBattle", "KpiSweep"],
} as const;

/** Wins every tier that can be won, then sweeps the highest for nothing. */
export default {
  door: "resources",
  visit() {
    const model = getModel("StageModel");
    for (const dungeon of dungeonNames) {
      const [begin, end, sweep] = requests[dungeon];
      const wins = () => {
        // The passed tier is read on each call, so a win moves the next call one tier on.
        const tier = nextTier(dungeon, model.passed(dungeon));
        if (!tier || !isTierOpen(dungeon, tier, getModel("BattleModel").getStageId())) return false;
        return sideFight(
          tierRow(dungeon, tier).power,
          (begun) => ask("StageServer", begin, {}, begun),
          (report) => ask("StageServer", end, report),
        );
      };
      while (wins());
      // Without a passed tier there is nothing to sweep, and the loop is left out.
      while (model.passed(dungeon) && sweepsOf(dungeon).uses > 0) ask("StageServer", sweep, {});
      model.changeEnterView(dungeon);
    }
  },
} satisfies Habit;
