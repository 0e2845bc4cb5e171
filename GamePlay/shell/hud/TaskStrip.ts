import { Piece } from "#engine/build";
import type { Names } from "#engine/prefab";
import { getModel } from "#main/ModelManager";
import { I18N, Lang } from "#main/text";
import { itemLook } from "#uikit/icons/itemLook";
import { TaskStateType } from "../../pve/taskState";
import type { taskStripKids } from "./parts";

export class TaskStrip extends Piece<Names<typeof taskStripKids>> {
  /** Hidden while there is no task. */
  refresh(): void {
    const tasks = getModel("TaskModel");
    const row = tasks.getMainCfg();
    this.visible = !!row;
    if (!row) return;
    const { ui } = this;
    const state = tasks.getTaskState(row);
    const done = state === TaskStateType.Available;
    const [itemId, count] = row.aw[0]!;
    ui.ground.pic = done ? "tex/ui/panel/stripDone" : "tex/ui/panel/strip";
    ui.reward.show(itemLook({ itemId, count }));
    ui.text.text = Lang(row.des);
    const [shown, target] = tasks.getTaskProgress(row);
    ui.progress.show(shown, target);
    // Some tasks are done right here.
    ui.go.visible = state !== TaskStateType.None;
    ui.go.text = done ? I18N("领取") : I18N("前往");
    ui.go.color = done ? "main" : "second";
  }
}
