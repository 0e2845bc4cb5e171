import { tab } from "#content/tab";
import type { TaskContent } from "#content/tables/pve/taskContent";
import type { TaskChest } from "#content/tables/pve/taskDailyAward";
import type { Sprite } from "#engine/Sprite";
import { BaseDialog, ShowTips } from "#main/BaseView";
import { getModel } from "#main/ModelManager";
import { I18N } from "#main/text";
import { claim } from "#uikit/claim";
import { globalShowItemDetailHint } from "#uikit/icons/openItem";
import { TweenUtils } from "#uikit/TweenUtils";
import { SystemUtils } from "../shell/SystemUtils";
import type prefab from "./TaskDialog.prefab";
import { TaskStateType } from "./taskState";

const { Available, Received, Go } = TaskStateType;
/** What each tab needs, in their order. */
const features = ["taskDaily", "task"] as const;

/** The day's tasks with their chests, and the achievements. */
export class TaskDialog extends BaseDialog<typeof prefab, { index?: 1 | 2 } | undefined> {
  private readonly model = getModel("TaskModel");
  private page = 0;

  override oninit(): void {
    const { tabs, all } = this.ui;
    tabs.allowed = (i) => this.mayOpen(i);
    tabs.changed = (i) => this.open(i);
    all.onTap(() => this.takeAll());
    const asked = (this.inData?.index ?? 1) - 1;
    if (asked) tabs.choose(asked);
    this.keepDrawn(() => this.refresh(), "TaskModel");
  }
  private mayOpen(i: number): boolean {
    const [open, , , , why = ""] = SystemUtils.checkSystemOpen(features[i]!);
    if (!open) ShowTips(why);
    return open;
  }
  private open(i: number): void {
    this.page = i;
    this.refresh();
  }

  private get rows(): TaskContent[] {
    if (this.page) return this.model.getAchvCfg();
    return this.model.getDCfg().filter(({ hd }) => !hd || SystemUtils.checkSystemOpen(hd)[0]);
  }
  private get done(): TaskContent[] {
    return this.rows.filter((row) => this.model.getTaskState(row) === Available);
  }
  private refresh(): void {
    const { tabs, chests, tasks, all } = this.ui;
    all.color = this.done.length ? "main" : "off";
    tabs.red(0, this.model.getDayRed());
    tabs.red(1, this.model.getAchvRed());
    chests.visible = !this.page;
    if (!this.page) this.refreshChests();
    tasks.show(this.rows, ({ task }, row) => {
      task.show(row);
      task.ui.action.onTap(() => this.act(row, task.ui.point));
    });
  }
  private refreshChests(): void {
    const { day, week } = this.ui;
    const { dayAct, weekAct } = this.model.dailyData;
    const lines = [
      [day, I18N("今日活跃"), dayAct, tab.taskDailyAward, "getDayState", "TakeDayRwd"],
      [week, I18N("本周活跃"), weekAct, tab.taskWeeklyAward, "getWeekState", "TakeWeekRwd"],
    ] as const;
    for (const [line, name, points, table, state, method] of lines) {
      const rows = Object.values(table) as TaskChest[];
      const stateOf = (row: TaskChest) => this.model[state](row.id, row);
      const takeAll = () =>
        this.take(
          method,
          rows.filter((row) => stateOf(row) === Available),
        );
      const tapped = (row: TaskChest) => {
        if (stateOf(row) === Available) takeAll();
        else if (stateOf(row) === Received) ShowTips(I18N("奖励已领取过了"));
        else globalShowItemDetailHint({ itemId: row.aw[0]![0], click: 2 });
      };
      line.show({ name, points, rows, stateOf, tapped });
    }
  }

  // ---- rewards ----
  private take(
    method: "TakeRwd" | "TakeDayRwd" | "TakeWeekRwd",
    rows: readonly { id: number }[],
    type?: 2,
    taken?: () => void,
  ): void {
    claim("TaskServer", method, { ids: rows.map(({ id }) => id) }, taken, { type });
  }
  private act(row: TaskContent, point: Sprite): void {
    const state = this.model.getTaskState(row);
    if (state === Available) this.take("TakeRwd", [row], 2, () => this.countPoints(point, row.jf));
    else if (state === Go) SystemUtils.systemJump(row.bt![0], row.bt, true);
    else if (state !== Received) ShowTips(I18N("任务尚未完成"));
  }
  /** They fly to where they count. */
  private countPoints({ node, pic }: Sprite, points = 0): void {
    const { day, week } = this.ui;
    for (const line of [week, day]) TweenUtils.BoomItem(node, line.ui.have.node, pic, points, 0.5);
  }
  private takeAll(): void {
    const { done } = this;
    if (done.length) this.take("TakeRwd", done);
    else ShowTips(I18N("无可领取奖励"));
  }
}
