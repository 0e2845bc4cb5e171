import { BaseDialog } from "#main/BaseView";
import { getModel } from "#main/ModelManager";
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
      goal.showTask({ des: row.des, rewards: row.aw, state: state === Go ? None : state, shown, target });
      goal.ui.action.onTap(state === Available ? () => this.onGetRewardClick(row.id) : undefined);
    });
  }
  private onGetRewardClick(id: number): void {
    claim("TaskServer", "TakeRwd", { ids: [id] }, () => this.inData.cb(), { type: 2 });
  }
}
