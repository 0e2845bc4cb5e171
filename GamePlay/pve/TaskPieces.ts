import type { Price } from "#content/tables/items/itemBuy";
import type { TaskContent } from "#content/tables/pve/taskContent";
import type { TaskChest } from "#content/tables/pve/taskDailyAward";
import { Piece } from "#engine/build";
import type { Names } from "#engine/prefab";
import { getModel } from "#main/ModelManager";
import { I18N, Lang } from "#main/text";
import { barFill } from "#uikit/barFill";
import { IconUtils } from "#uikit/IconUtils";
import { prizeLook } from "./prizeLook";
import type { chestLineKids, taskRowKids } from "./taskParts";
import { TaskStateType } from "./taskState";

const { Available, Received, Go } = TaskStateType;
const numbers = [1, 2, 3, 4, 5] as const;

export class ChestLine extends Piece<Names<typeof chestLineKids>> {
  show(o: {
    name: string;
    points: number;
    rows: readonly TaskChest[];
    stateOf: (row: TaskChest) => TaskStateType;
    tapped: (row: TaskChest) => void;
  }): void {
    const { ui } = this;
    ui.name.text = o.name;
    ui.have.text = o.points;
    const fill = barFill(
      o.points,
      o.rows.map(({ ac }) => ac),
    );
    ui.bar.show(fill, 1, "");
    for (const [i, n] of numbers.entries()) {
      const row = o.rows[i]!;
      const state = o.stateOf(row);
      const cell = ui[`chest${n}`];
      cell.show(prizeLook(row.aw[0]!, state));
      cell.onTap(() => o.tapped(row));
      ui[`points${n}`].text = row.ac;
    }
  }
}

const words = { [Available]: "领取", [TaskStateType.None]: "进行中", [Go]: "前往", [Received]: "已领取" } as const;
const colors = { [Available]: "main", [TaskStateType.None]: "off", [Go]: "second", [Received]: "off" } as const;

export interface TaskLook {
  /** What it asks for. */
  des: string;
  rewards: readonly Price[];
  state: TaskStateType;
  shown: number;
  target: number;
}
export class TaskRow extends Piece<Names<typeof taskRowKids>> {
  show(row: TaskContent): void {
    const tasks = getModel("TaskModel");
    const [shown, target] = tasks.getTaskProgress(row);
    this.showTask({ des: row.des, rewards: row.aw, state: tasks.getTaskState(row), shown, target });
    this.ui.point.visible = !!row.jf;
    this.ui.note.text = row.jf ? `+${row.jf}` : "";
    // Achievements have a title in place of points.
    this.ui.title.visible = !!row.name && !row.jf;
    this.ui.title.text = Lang(row.name ?? "");
  }
  /** A task from anywhere. */
  showTask({ des, rewards, state, shown, target }: TaskLook): void {
    const { ui } = this;
    this.pic = state === Available ? "tex/ui/panel/lord" : "tex/ui/panel/card";
    ui.rewards.show(rewards, ({ reward }, [itemId, count]) =>
      IconUtils.updateItem(reward, { itemId, count, click: 2, isGetSp: state === Received }),
    );
    ui.text.text = Lang(des);
    ui.point.visible = false;
    ui.progress.show(shown, target);
    ui.action.text = I18N(words[state]);
    ui.action.color = colors[state];
  }
}
