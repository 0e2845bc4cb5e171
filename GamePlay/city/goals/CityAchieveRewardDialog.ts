/*
 * Shows the city goals that the task model names, each with its progress and rewards, and lets the
 * player claim the finished ones. A single method fills both the list and the row of wares, which
 * gathers the rewards of all listed goals. A claim goes to the server by goal id and then calls
 * back whoever opened the dialog.
 */
import { BaseDialog } from "#main/BaseView";
import { getModel } from "#main/ModelManager";
import { I18N } from "#main/text";
import { claim } from "#uikit/claim";
import { TaskStateType } from "../../pve/taskState";
import type prefab from "./CityAchieveRewardDialog.prefab";

const { Available, Go, None } = TaskStateType;

/** What the city has come to: of each chain the step that is next. */
export class CityAchieveRewardDialog extends BaseDialog<typeof prefab, { cb(): void }> {
  override oninit(): void {
    this.keepDrawn(() => this.refreshScro(), "TaskModel");
  }
  private refreshScro(): void {
    const { ui } = this;
    const tasks = getModel("TaskModel");
    const goals = tasks.getCityAchvCfg();
    ui.wares.show(goals.flatMap(({ aw }) => aw));
    ui.goals.show(goals, ({ goal }, row) => {
      const [shown, target] = tasks.getTaskProgress(row);
      const state = tasks.getTaskState(row);
      // Nothing leads away from here: the city lies behind this dialog.
      const isOpen = state === Go || state === None;
      goal.showTask({ des: row.des, rewards: row.aw, state: isOpen ? None : state, shown, target });
      goal.ui.action.visible = !isOpen;
      goal.ui.note.text = isOpen ? I18N("进行中") : "";
      // A row that is neither open nor Available keeps its button but gets no handler, so a tap
      // claims nothing.
      goal.ui.action.onTap(state === Available ? () => this.onGetRewardClick(row.id) : undefined);
    });
  }
  private onGetRewardClick(id: number): void {
    claim("TaskServer", "TakeRwd", { ids: [id] }, () => this.inData.cb(), { type: 2 });
  }
}
