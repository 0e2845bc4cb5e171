import { BaseDialog, ShowTips } from "#main/BaseView";
import { I18N } from "#main/text";
import { SystemUtils } from "#shared/SystemUtils";
import { claim } from "#uikit/claim";
import { TaskStateType } from "../../pve/taskState";
import { type EventTask, eventTasks } from "./eventTasks";
import type prefab from "./LimitTimeDrawTaskDialog.prefab";

const { Available, Go, Received } = TaskStateType;

/** Tickets for what everybody does anyway while the star is in town. */
export class LimitTimeDrawTaskDialog extends BaseDialog<typeof prefab, { actId: number; openId: number }> {
  override oninit(): void {
    this.keepDrawn(() => this.refresh(), "LimitTimeDrawModel");
  }
  private refresh(): void {
    const { openId, actId } = this.inData;
    this.ui.tasks.show(eventTasks(openId, actId), ({ task }, one) => {
      const { des, reward, progressM } = one.row;
      task.showTask({ des, reward: reward[0]!, state: one.state, shown: one.shown, target: progressM });
      task.ui.action.onTap(() => this.act(one));
    });
  }
  private act({ row: { id, jump, jumpA = [] }, state }: EventTask): void {
    const { openId } = this.inData;
    if (state === Available) claim("TimeLimitDrawServer", "FinishTask", { openId, id });
    else if (state === Go && jump) SystemUtils.systemJump(jump, undefined, true);
    else if (state === Go) SystemUtils.jumpActivity(jumpA);
    else if (state !== Received) ShowTips(I18N("任务尚未完成"));
  }
}
