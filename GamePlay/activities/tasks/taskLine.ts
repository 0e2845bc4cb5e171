// A task of an activity in its list.
import { ShowTips } from "#main/BaseView";
import { I18N } from "#main/text";
import { SystemUtils } from "#shared/SystemUtils";
import type { TaskRow } from "../../pve/TaskPieces";
import { TaskStateType } from "../../pve/taskState";
import type { ListedTask } from "./listTasks";

const { Available, Go, Received } = TaskStateType;

/** `take`: asks the server for what it brings. */
export function showTaskLine(line: TaskRow, task: ListedTask, take: (id: number) => void): void {
  const { row, state } = task;
  line.showTask({ des: row.des, rewards: row.reward, state, shown: task.shown, target: task.target });
  // The handler keeps the state from this call, so the line has to be shown again once the task
  // changes.
  line.ui.action.onTap(() => {
    // `jump` goes before `jumpA` if a row has both. A tap on a received task does nothing, and one
    // on an unfinished task without a target gets the hint.
    if (state === Available) take(row.id);
    else if (state === Go && row.jump) SystemUtils.systemJump(row.jump, undefined, true);
    else if (state === Go) SystemUtils.jumpActivity(row.jumpA ?? []);
    else if (state !== Received) ShowTips(I18N("任务尚未完成"));
  });
}
