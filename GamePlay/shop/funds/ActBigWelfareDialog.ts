import { BaseDialog } from "#main/BaseView";
import { getModel } from "#main/ModelManager";
import { claim } from "#uikit/claim";
import { showTaskLine } from "../../activities/tasks/taskLine";
import type prefab from "./ActBigWelfareDialog.prefab";

/** Gifts for everybody that grow with the number of a fund's buyers. */
export class ActBigWelfareDialog extends BaseDialog<typeof prefab, { actId: number; openId: number }> {
  override oninit(): void {
    const { ui, inData } = this;
    const take = (id: number) => claim("ActNormalServer", "TakeReward", { openId: inData.openId, id });
    const refresh = () =>
      ui.tasks.show(getModel("ActivityNormalActModel").tasksOf(inData), ({ task }, one) =>
        showTaskLine(task, one, take),
      );
    this.keepDrawn(refresh, "ActivityNormalActModel");
  }
}
