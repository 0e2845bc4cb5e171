import { Piece } from "#engine/build";
import type { Names } from "#engine/prefab";
import type { Price } from "#shared/itemRules";
import { updateItem } from "../IconUtils";
import type { IconData } from "../icons/IconData";
import { type rewardStripKids, stripGap, stripPad } from "../parts/rewards";

type More = Omit<IconData, "itemId" | "count">;

export class RewardStrip extends Piece<Names<ReturnType<typeof rewardStripKids>>> {
  /** A tap explains an item; `more` is said of all of them, or of each. */
  show(rewards: readonly Price[], more: More | ((reward: Price) => More) = {}): void {
    const { size, most } = this.node.place!;
    const shown = Math.min(rewards.length, most);
    const w = 2 * stripPad + shown * (size + stripGap(size)) - stripGap(size);
    this.node.replace({ w });
    this.visible = rewards.length > 0;
    this.ui.items.show(rewards, ({ item }, reward) => {
      const [itemId, count] = reward;
      updateItem(item, { itemId, count, click: 2, ...(typeof more === "function" ? more(reward) : more) });
    });
  }
}
