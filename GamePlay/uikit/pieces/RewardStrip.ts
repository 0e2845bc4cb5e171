import { Piece } from "#engine/build";
import type { Names } from "#engine/prefab";
import { updateItem } from "../IconUtils";
import type { IconData } from "../icons/IconData";
import type { Price } from "../itemRules";
import { type rewardStripKids, stripGap, stripPad } from "../parts/rewards";

export class RewardStrip extends Piece<Names<ReturnType<typeof rewardStripKids>>> {
  /** A tap explains an item; `more` is said of all of them. */
  show(rewards: readonly Price[], more: Omit<IconData, "itemId" | "count"> = {}): void {
    const { size, most } = this.node.place!;
    const shown = Math.min(rewards.length, most);
    const w = 2 * stripPad + shown * (size + stripGap(size)) - stripGap(size);
    this.node.replace({ w });
    this.visible = rewards.length > 0;
    this.ui.items.show(rewards, ({ item }, [itemId, count]) => updateItem(item, { itemId, count, click: 2, ...more }));
  }
}
