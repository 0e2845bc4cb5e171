import { Piece } from "#engine/build";
import type { Names } from "#engine/prefab";
import { getModel } from "#main/ModelManager";
import { I18N, Lang } from "#main/text";
import { itemLook } from "#uikit/icons/itemLook";
import { TaskStateType } from "../../pve/taskState";
import type { taskStripKids } from "./parts";

/** What the cat takes of the line, and with its arm up. */
const [CAT, ARM] = [78, 110];
/** Without either there is so much for the task; what the button takes of that, and the word before it. */
const [LINE, BUTTON, FIRST] = [654, 174, 94];
/** No task shrinks further for that word. */
const SMALLEST = 0.8;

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
    ui.head.pic = done ? "tex/ui/cat/awake" : "tex/ui/cat/asleep";
    ui.arm.visible = done;
    const cat = done ? ARM : CAT;
    ui.room.node.replace({ w: cat });
    ui.reward.show(itemLook({ itemId, count }));
    ui.text.text = Lang(row.des);
    const [shown, target] = tasks.getTaskProgress(row);
    ui.progress.show(shown, target);
    // Some tasks are done right here.
    ui.go.visible = state !== TaskStateType.None;
    ui.go.text = done ? I18N("领取") : I18N("前往");
    ui.go.color = done ? "main" : "second";
    const room = LINE - cat - (ui.go.visible ? BUTTON : 0);
    // "First" gives way to a long task.
    ui.first.visible = SMALLEST * ui.text.size(Number.POSITIVE_INFINITY)[0] < room - FIRST;
  }
}
