/*
 * Lists the tasks of the event it was opened for and shows their rewards as wares. Both are drawn
 * from the same eventTasks result, so they agree within a refresh. A claim sends the event and the
 * task's id; the rows are redrawn from the model, not changed here.
 */
import { BaseDialog } from "#main/BaseView";
import { claim } from "#uikit/claim";
import { showTaskLine } from "../../activities/tasks/taskLine";
import { eventTasks } from "./eventTasks";
import type prefab from "./LimitTimeDrawTaskDialog.prefab";

/** Tickets for what everybody does anyway while the star is in town. */
export class LimitTimeDrawTaskDialog extends BaseDialog<typeof prefab, { actId: number; openId: number }> {
  override oninit(): void {
    this.keepDrawn(() => this.refresh(), "LimitTimeDrawModel");
  }
  private refresh(): void {
    const { openId, actId } = this.inData;
    const take = (id: number) => claim("TimeLimitDrawServer", "FinishTask", { openId, id });
    const tasks = eventTasks(openId, actId);
    this.ui.wares.show(tasks.flatMap(({ row }) => row.reward));
    this.ui.tasks.show(tasks, ({ task }, one) => showTaskLine(task, one, take));
  }
}
