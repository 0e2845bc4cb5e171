import { tab } from "#content/tab";
import { getModel } from "#main/ModelManager";
import { ask } from "#net/ask";
import type { Habit } from "./playing/Habit";

/** Opens what can be opened; of boxes to choose from, the first thing. */
export default {
  door: "player",
  glows: () => getModel("BagModel").getAllRedPoint(),
  visit() {
    for (const { id, count } of getModel("ItemModel").items) {
      const box = tab.itemGift[id];
      if (box && count) ask("ItemServer", "UseItem", { id, count: Math.min(count, box.useL), indexes: [0] });
    }
  },
} satisfies Habit;
