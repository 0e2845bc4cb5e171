import { AudioManager } from "#main/AudioManager";
import { BaseDialog } from "#main/BaseView";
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
    ui.ok.onTap(() => this.close());
    if (isDouble) AudioManager.playSound("sound/starUp");
  }
}
