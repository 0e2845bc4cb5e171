import { BaseDialog, ShowTips } from "#main/BaseView";
import { getModel } from "#main/ModelManager";
import { Lang } from "#main/text";
import { ask } from "#net/ask";
import type { Item } from "#proto/gen/messages";
import { updateItem } from "#uikit/IconUtils";
import { showRewardView } from "#uikit/rewards";
import { creditsGoal } from "./boxRules";
import type prefab from "./MineCreditsDialog.prefab";

/** A full bar: one of three gifts. They wait until one is taken. */
export class MineCreditsDialog extends BaseDialog<typeof prefab, { items: readonly Item[] }> {
  private chosen = -1;

  override oninit(): void {
    const { held, take } = this.ui;
    held.show(getModel("MineDigModel").getScore(), creditsGoal());
    take.onTap(() => this.take());
    this.refresh();
  }
  private refresh(): void {
    this.ui.gifts.show(this.inData.items, ({ gift, tick }, { id, count }, i) => {
      updateItem(gift, { itemId: id, count, click: 3, clickCallback: () => this.choose(i) });
      tick.visible = i === this.chosen;
    });
    this.ui.take.color = this.chosen < 0 ? "off" : "main";
  }
  private choose(i: number): void {
    this.chosen = i;
    this.refresh();
  }
  private take(): void {
    if (this.chosen < 0) return ShowTips(Lang("MINER_MAIN_10"));
    ask("MiningAdventureServer", "GetScoreReward", { idx: this.chosen }, ({ show }) =>
      showRewardView({ rewardData: show, type: 3 }),
    );
    this.close();
  }
}
