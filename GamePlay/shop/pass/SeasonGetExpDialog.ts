/*
 * Lists the tasks that score for the season, where the player can claim a score, go to where a
 * task is done, or be offered the pass. `refresh` draws the whole dialog from the SeasonPassModel,
 * while `tick` renews just the countdowns and calls `refresh` once the next tasks are due. `lines`
 * leaves its result in `listed`, which is how `tick` knows the line behind a cell.
 */
import { COALS } from "#content/items";
import { tab } from "#content/tab";
import type { SeasonTask } from "#content/tables/offers/seasonFundTask";
import { BaseDialog, ShowDialog } from "#main/BaseView";
import { getModel } from "#main/ModelManager";
import { format, I18N } from "#main/text";
import { DateTool } from "#shared/DateTool";
import { SystemUtils } from "#shared/SystemUtils";
import { claim } from "#uikit/claim";
import type { TaskRow } from "../../pve/TaskPieces";
import { TaskStateType } from "../../pve/taskState";
import { passOf, progressOf, targetOf } from "./passRules";
import type prefab from "./SeasonGetExpDialog.prefab";

const { Available, Go, None, Received } = TaskStateType;
/**
 * The order in the list: what can be claimed, what is to be done, what has not come yet, and last
 * what was received.
 */
const rank = { [Available]: 0, [Go]: 1, [None]: 2, [Received]: 3 };
/** Days, hours, minutes and seconds. */
const CLOCK = 5;

interface Line {
  score: number;
  /** Only whoever has the pass can claim it. */
  isExclusive: boolean;
  /**
   * `None` goes together with a missing `row`.
   */
  state: TaskStateType;
  /** Without it the task has not come yet. */
  row?: SeasonTask;
}

/** Tasks that score for the season. */
export class SeasonGetExpDialog extends BaseDialog<typeof prefab, { actId: number; openId: number }> {
  private readonly model = getModel("SeasonPassModel");
  /** When the next tasks come. */
  private next = 0;

  override oninit(): void {
    this.keepDrawn(() => this.refresh(), "SeasonPassModel");
    this.delayCall(1000, () => this.tick());
  }
  private refresh(): void {
    const { ui, model } = this;
    const { totalScore = 0 } = model.getSeasonData() ?? {};
    ui.level.text = format(I18N("{0}级"), model.getCurLevel());
    ui.progress.show(...progressOf(totalScore));
    this.next = model.getLockTaskData().time;
    // `lines` has to run before `tick`, which looks up its cells in `listed`.
    ui.tasks.show(this.lines(), ({ task }, line) => this.showLine(task, line));
    this.tick();
  }
  /** Today's task is another tomorrow. */
  private tick(): void {
    const now = getModel("UserModel").getServerTime();
    const { ui, next } = this;
    // 0 means that no time is known, and nothing is awaited.
    if (next && next <= now) return this.refresh();
    ui.next.text = format(I18N("今日任务{0}后换新"), DateTool.timeTo(DateTool.getTime24(), CLOCK));
    for (const { ui: cell, at } of ui.tasks.cells) {
      // Only lines still to come carry a countdown; the others keep the text of their task.
      const line = this.listed[at];
      if (line && !line.row) cell.task.ui.text.text = this.waiting();
    }
  }
  /**
   * The lines as last shown, in the order of the list's rows.
   */
  private listed: Line[] = [];
  private waiting(): string {
    return format(I18N("{0}后解锁"), DateTool.timeTo(this.next, CLOCK));
  }

  private lines(): Line[] {
    const { model, inData } = this;
    const { dailyTaskScore, seasonTaskScore, exclusiveTaskScore } = passOf(inData.actId);
    const { dailyTaskIds = [], normalTaskIds = [], specialTaskIds = [] } = model.getSeasonData() ?? {};
    const lineOf =
      (score: number) =>
      (id: number): Line => {
        const { hasTake } = model.getTaskDataById(id);
        // Asked in this order, so a task already taken is `Received` whatever `canClaimTask` says.
        const state = hasTake ? Received : model.canClaimTask(id) ? Available : Go;
        return { score, isExclusive: model.getIsZhiZunTask(id), state, row: tab.seasonFundTask[id]! };
      };
    // The second number of the first entry says how many tasks are still to come; without an entry
    // the count falls back to 0 and no line is made.
    const { fData } = model.getLockTaskData();
    const coming = (score: number, isExclusive: boolean, count = 0): Line[] =>
      Array.from({ length: count }, () => ({ score, isExclusive, state: None }));
    // The sort keeps equals in place, so with the same state season tasks stand before exclusive
    // ones. Season tasks that are received and open, with an exclusive one to claim, become:
    // claim, open, received.
    const tasks = [
      ...normalTaskIds.map(lineOf(seasonTaskScore)),
      ...specialTaskIds.map(lineOf(exclusiveTaskScore)),
      ...coming(seasonTaskScore, false, fData.seasonTask?.[0][1]),
      ...coming(exclusiveTaskScore, true, fData.exclusiveTask?.[0][1]),
    ].sort((a, b) => rank[a.state] - rank[b.state]);
    // Daily tasks stay on top in their own order, outside the sort.
    this.listed = [...dailyTaskIds.map(lineOf(dailyTaskScore)), ...tasks];
    return this.listed;
  }
  private showLine(line: TaskRow, { row, score, state, isExclusive }: Line): void {
    const target = row ? targetOf(row) : 0;
    const { pro, hasTake } = this.model.getTaskDataById(row?.id ?? 0);
    // A taken task shows a full bar; otherwise progress stops at the target, so 12 of 10 reads 10
    // of 10.
    const shown = hasTake ? target : Math.min(pro, target);
    line.showTask({ des: row?.des ?? "", rewards: [[COALS, score]], state, shown, target });
    const { action, progress, note, title, text } = line.ui;
    progress.visible = !!row;
    action.visible = !!row;
    // Beside the bar, where there is one: long tasks need their line.
    note.text = isExclusive && !row ? I18N("通行证") : "";
    title.text = I18N("通行证");
    title.visible = isExclusive && !!row;
    if (!row) {
      text.text = this.waiting();
      return;
    }
    // A task already taken never counts as locked, even without the pass.
    const isLocked = isExclusive && !this.model.getSeasonData()?.recharge && !hasTake;
    if (isLocked) {
      action.text = I18N("解锁");
      action.color = "good";
    }
    action.onTap(() => {
      // Asked first: an exclusive task may be `Available` without the pass, and must then lead to
      // the offer, not to a claim.
      if (isLocked) this.offer();
      else if (state === Available) this.take(row.id);
      else if (state === Go) this.jump(row.button);
    });
  }

  private take(id: number): void {
    claim("SeasonFundServer", "TakeTaskScore", { openId: this.inData.openId, id }, undefined, { type: 2 });
  }
  private jump(system: number): void {
    this.close();
    SystemUtils.systemJump(system, undefined, true);
  }
  private offer(): void {
    ShowDialog("activity", "SeasonBuySuperDialog", { foundData: passOf(this.inData.actId) });
  }
}
