/*
 * Collects the pay for time away and for chapters, then works quick shifts: free ones for
 * everybody, paid ones for who plays well.
 */
import { DIAMONDS } from "#content/items";
import { getModel } from "#main/ModelManager";
import { ask } from "#net/ask";
import type { Habit } from "./playing/Habit";

const MINUTE = 60;

export default {
  door: "afk",
  visit(well) {
    const afk = getModel("AfkModel");
    if (afk.getWorkedTime() > MINUTE) ask("AfkServer", "TakeReward", {});
    if (afk.checkCanGetReward()) ask("BattleServer", "TakeChapter", {});
    const diamonds = () => getModel("ItemModel").getCountByItemId(DIAMONDS);
    for (;;) {
      // Read anew each round, as the price and what is left can change. With no free shift, a
      // price of 50 and 49 diamonds, the visit ends.
      const { free, left, price } = afk.getQuickWork();
      if (free <= 0 && !(well && left > 0 && diamonds() >= price)) return;
      ask("AfkServer", "Quick", {});
    }
  },
} satisfies Habit;
