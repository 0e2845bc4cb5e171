import { tab } from "#content/tab";
import { getModel } from "#main/ModelManager";
import { ask } from "#net/ask";
import { ConstUtils } from "#shared/ConstUtils";
import type { Habit } from "./playing/Habit";

/** Opens what can be opened, of boxes to choose from the first thing, puts vehicles together, and looks at all else. */
export default {
  door: "player",
  glows: () => getModel("BagModel").getAllRedPoint(),
  visit() {
    for (const { id, count } of getModel("ItemModel").items) {
      const box = tab.itemGift[id];
      if (box && count) ask("ItemServer", "UseItem", { id, count: Math.min(count, box.useL), indexes: [0] });
    }
    for (const { id } of getModel("ItemModel").getComposeWeaponYChip())
      if (getModel("ItemModel").checkCanCompose(id)) ask("ItemServer", "Compose", { id, num: 1 });
    for (const label of Object.values(ConstUtils.bagTabType)) getModel("BagModel").setLocalSaveItemCount(label);
  },
} satisfies Habit;
