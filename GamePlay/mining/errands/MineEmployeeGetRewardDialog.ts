/*
 * Shows the rewards handed in, with a mark and a second sound when they are doubled.
 */
import { AudioManager } from "#main/AudioManager";
import { BaseDialog } from "#main/BaseView";
import type { RewardEntry } from "#uikit/rewards";
import type prefab from "./MineEmployeeGetRewardDialog.prefab";

interface Brought {
  isDouble: boolean;
  rewards: readonly RewardEntry[];
}

/** What an errand brought; what came twice is marked as such. */
export class MineEmployeeGetRewardDialog extends BaseDialog<typeof prefab, Brought> {
  override readonly sound = "sound/reward";

  override oninit(): void {
    const { ui } = this;
    const { isDouble, rewards } = this.inData;
    ui.double.visible = isDouble;
    // The counts come doubled from the server: an award of 5 arrives as 10 and is shown as 10, and
    // ×2 is just a mark.
    ui.rewards.show(
      rewards.map(({ id, count }) => [id, count]),
      isDouble ? { addition: { text: "×2" } } : {},
    );
    ui.ok.onTap(() => this.close());
    if (isDouble) AudioManager.playSound("sound/starUp");
  }
}
