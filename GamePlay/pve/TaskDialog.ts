import { tab } from "#content/tab";
import type { TaskContent } from "#content/tables/pve/taskContent";
import type { TaskChest } from "#content/tables/pve/taskDailyAward";
import type { Sprite } from "#engine/Sprite";
import { BaseDialog, ShowTips } from "#main/BaseView";
import { getModel } from "#main/ModelManager";
import { I18N } from "#main/text";
import { send } from "#net/ServerManager";
import { RET } from "#proto/RET";
import { SystemUtils } from "#shared/SystemUtils";
import { claim } from "#uikit/claim";
import { globalShowItemDetailHint } from "#uikit/icons/openItem";
import { type RewardEntry, showRewardView } from "#uikit/rewards";
import { TweenUtils } from "#uikit/TweenUtils";
import type prefab from "./TaskDialog.prefab";
import { TaskStateType } from "./taskState";

const { Available, Received, Go } = TaskStateType;
/** What each tab needs, in their order. */
const features = ["taskDaily", "task"] as const;
/** The chests of the first tab: what they count, what they hold, and what opens them. */
const chestLines = [
  {
    line: "day",
    name: "今日活跃",
    points: "dayAct",
    table: "taskDailyAward",
    state: "getDayState",
    take: "TakeDayRwd",
  },
  {
    line: "week",
    name: "本周活跃",
    points: "weekAct",
    table: "taskWeeklyAward",
    state: "getWeekState",
    take: "TakeWeekRwd",
  },
] as const;
type ChestLine = (typeof chestLines)[number];

/** A row of shareLink. */
const SHARE = 1;

/** The day's tasks with their chests, and the achievements. */
export class TaskDialog extends BaseDialog<typeof prefab, { index?: 1 | 2 } | undefined> {
  private readonly model = getModel("TaskModel");
  private page = 0;

  override oninit(): void {
    const { tabs, all, share } = this.ui;
    share.visible = getModel("ShareModel").canShare();
    share.onTap(() => getModel("ShareModel").share(SHARE, share, false));
    tabs.allowed = (i) => this.mayOpen(i);
    tabs.changed = (i) => this.open(i);
    all.onTap(() => this.takeAll());
    const asked = (this.inData?.index ?? 1) - 1;
    if (asked) tabs.choose(asked);
    this.keepDrawn(() => this.refresh(), "TaskModel");
  }
  private mayOpen(i: number): boolean {
    return SystemUtils.mayOpen(features[i]!);
  }
  private open(i: number): void {
    this.page = i;
    this.refresh();
  }

  private get rows(): TaskContent[] {
    if (this.page) return this.model.getAchvCfg();
    return this.model.getDCfg().filter(({ hd }) => !hd || SystemUtils.isOpen(hd));
  }
  private get done(): TaskContent[] {
    return this.rows.filter((row) => this.model.getTaskState(row) === Available);
  }
  private chestsOf({ table }: ChestLine): TaskChest[] {
    return Object.values(tab[table]) as TaskChest[];
  }
  private fullChests(line: ChestLine): TaskChest[] {
    return this.chestsOf(line).filter((row) => this.model[line.state](row.id, row) === Available);
  }
  private get waits(): boolean {
    return this.done.length > 0 || (!this.page && chestLines.some((line) => this.fullChests(line).length));
  }
  private refresh(): void {
    const { tabs, chests, tasks, all } = this.ui;
    all.color = this.waits ? "main" : "off";
    all.text = this.waits ? I18N("一键领取") : I18N("暂无奖励可领取");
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
    for (const line of chestLines) {
      const stateOf = (row: TaskChest) => this.model[line.state](row.id, row);
      const tapped = (row: TaskChest) => {
        if (stateOf(row) === Available) this.take(line.take, this.fullChests(line));
        else if (stateOf(row) === Received) ShowTips(I18N("奖励已领取过了"));
        else globalShowItemDetailHint({ itemId: row.aw[0]![0], click: 2 });
      };
      const points = this.model.dailyData[line.points];
      this.ui[line.line].show({ name: I18N(line.name), points, rows: this.chestsOf(line), stateOf, tapped });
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
  /** Tasks first: their points fill the chests. All of it comes on one receipt. */
  private takeAll(): void {
    if (!this.waits) return ShowTips(I18N("暂无奖励可领取"));
    const chests = this.page
      ? []
      : chestLines.map((line) => ({ method: line.take, rows: () => this.fullChests(line) }));
    const steps = [{ method: "TakeRwd" as const, rows: () => this.done }, ...chests];
    const taken = new Map<number, RewardEntry>();
    const next = (): void => {
      const step = steps.shift();
      if (!step) return showRewardView({ rewardData: [...taken.values()], title: this.page ? "" : I18N("日常任务") });
      const ids = step.rows().map(({ id }) => id);
      if (!ids.length) return next();
      send("TaskServer", step.method, { ids }, ({ code, show }) => {
        if (code === RET.Success) {
          for (const entry of show)
            taken.set(entry.id, { ...entry, count: entry.count + (taken.get(entry.id)?.count ?? 0) });
          // What comes after a finished step may be done, too.
          steps.unshift(step);
        }
        next();
      });
    };
    next();
  }
}
