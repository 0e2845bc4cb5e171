import { tab } from "#content/tab";
import { BaseDialog } from "#main/BaseView";
import { getModel } from "#main/ModelManager";
import { I18N } from "#main/text";
import { claim } from "#uikit/claim";
import { HelpTaskState } from "../helpBoard";
import type prefab from "./UnionHelpTaskDialog.prefab";

const { Done, Taken } = HelpTaskState;

/** What whoever helps today gets for it. */
export class UnionHelpTaskDialog extends BaseDialog<typeof prefab> {
  override oninit(): void {
    this.keepDrawn(() => this.draw(), "UnionModel");
  }
  private draw(): void {
    const tasks = getModel("UnionModel").getPlayerTask();
    this.ui.tasks.show(tasks, (cell, { id, progs, canGet }) => {
      const { title, progressM, reward } = tab.unionHT[id]!;
      cell.title.text = I18N(title);
      const done = canGet === Taken ? progressM : (progs?.progs[0]?.prog ?? 0);
      cell.progress.show(Math.min(done, progressM), progressM);
      cell.gifts.show(reward);
      cell.claim.visible = canGet === Done;
      cell.state.visible = canGet !== Done;
      cell.state.text = I18N(canGet === Taken ? "已领取" : "未完成");
      cell.claim.onTap(() => claim("GuildServer", "TaskHelpCommonTaskReward", { taskId: id }, undefined, { type: 2 }));
    });
  }
}
