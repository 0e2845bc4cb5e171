import { AudioManager } from "#main/AudioManager";
import { BaseDialog } from "#main/BaseView";
import { updateItem } from "#uikit/IconUtils";
import type { RewardEntry } from "#uikit/rewards";
import type prefab from "./MineEmployeeGetRewardDialog.prefab";

interface Brought {
  isDouble: boolean;
  rewards: readonly RewardEntry[];
}

/** What an errand brought; what came twice lies there twice. */
export class MineEmployeeGetRewardDialog extends BaseDialog<typeof prefab, Brought> {
  override readonly sound = "sound/reward";

  override oninit(): void {
    const { ui } = this;
    const { isDouble, rewards } = this.inData;
    const once = rewards.map(({ id, count }) => [id, isDouble ? count / 2 : count] as const);
    ui.double.visible = isDouble;
    ui.rewards.show(isDouble ? [...once, ...once] : once);
    // The second trip is marked as such.
    if (isDouble)
      ui.rewards.ui.items.show([...once, ...once], ({ item }, [itemId, count], i) => {
        updateItem(item, { itemId, count, click: 2 });
        item.ui.badge.visible = i >= once.length;
        item.ui.badgeText.text = "×2";
      });
    ui.ok.onTap(() => this.close());
    if (isDouble) AudioManager.playSound("sound/starUp");
  }
}
