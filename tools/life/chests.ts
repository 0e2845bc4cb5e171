/*
 * Turns score into chests and opens everything held, in turns until neither is left.
 */
import { tab } from "#content/tab";
import { getModel } from "#main/ModelManager";
import { ask } from "#net/ask";
import { batchOf } from "../../GamePlay/chests/chestRules";
import type { Habit } from "./playing/Habit";

/** Opens them all, also those that the score pays for. */
export default {
  door: "chest",
  visit() {
    const stage = getModel("BattleModel").getStageId();
    const held = (id: number) => getModel("ItemModel").getItemNumById(id);
    // Opening can make new rewards due, hence the outer loop. The number held is read again for
    // each batch, and batchOf sets the size by it and the stage.
    do {
      while (getModel("ChestModel").getrewardBoxCount()) ask("ChestServer", "TakeReward", {});
      for (const id of Object.keys(tab.chest).map(Number))
        while (held(id)) ask("ChestServer", "Open", { id, count: batchOf(held(id), stage) });
    } while (getModel("ChestModel").getrewardBoxCount());
  },
} satisfies Habit;
