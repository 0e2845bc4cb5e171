/*
 * Fills a dialog of three pages: the day's duel tasks, the street ranking and the city ranking.
 * Choosing a tab leads to showPage, which swaps the two layouts and draws the one in view. The day
 * page is also handed to keepDrawn under the model's name, so it can be drawn while a ranking is
 * open. All pages share one shelf of wares, which belongs to the visible page.
 */
import { tab } from "#content/tab";
import type { DuelDayReward } from "#content/tables/pvp/rollArenaDayReward";
import { BaseDialog } from "#main/BaseView";
import { getModel } from "#main/ModelManager";
import { format, I18N, Lang } from "#main/text";
import { claim } from "#uikit/claim";
import { fillRankReward, isWithin, rewardsOf } from "#uikit/rankRewards";
import { TaskStateType } from "../../../pve/taskState";
import { RollArenaDayRState } from "../RollArenaModel";
import type prefab from "./RollArenaRewardDialog.prefab";

/** What `index` says of the tab to begin with. */
const firsts = { 1: 0, 3: 1, 4: 2 };
const DAYS = 0;
const names = ["ROLL_ARENA_RAWARD_7", "ROLL_ARENA_RAWARD_10", "ROLL_ARENA_RAWARD_12"];
const tips = ["", "ROLL_ARENA_RAWARD_11", "ROLL_ARENA_RAWARD_13"];
const states = {
  [RollArenaDayRState.Available]: TaskStateType.Available,
  [RollArenaDayRState.None]: TaskStateType.None,
  [RollArenaDayRState.Received]: TaskStateType.Received,
};

/** What duels are worth: those of the day, and the places in the street and in the city. `myRank`: in the street. */
export class RollArenaRewardDialog extends BaseDialog<typeof prefab, { index: 1 | 3 | 4; myRank: number }> {
  private readonly model = getModel("RollArenaModel");

  override oninit(): void {
    const { ui } = this;
    ui.title.text = Lang("ROLL_ARENA_RAWARD_1");
    for (const [i, name] of names.entries()) ui.tabs.rename(i, Lang(name));
    ui.tabs.changed = (page) => this.showPage(page);
    // An index of 3 opens page 1, the street, and 4 opens page 2, the city.
    ui.tabs.choose(firsts[this.inData.index]);
    this.keepDrawn(() => this.drawDays(), "RollArenaModel");
  }
  private showPage(page: number): void {
    const { ui } = this;
    ui.days.visible = page === DAYS;
    ui.places.visible = page !== DAYS;
    if (page !== DAYS) this.drawPlaces(page);
    else this.drawDays();
  }

  private drawDays(): void {
    const { ui, model } = this;
    const state = model.getDayIdsKV();
    ui.tabs.red(DAYS, model.getDayRewardRed());
    const rows = Object.values(tab.rollArenaDayReward).map((row) => row!);
    // Higher state values come first, and equal ones keep the table's order. Object.values made a
    // new array, so sorting leaves the table alone.
    rows.sort((a, b) => state[b.id]! - state[a.id]!);
    // Without this check, a redraw behind a ranking page would put the day's wares on that page's
    // shelf.
    if (ui.days.visible) ui.wares.show(rows.flatMap(({ reward }) => reward));
    ui.days.show(rows, ({ duels }, row) => {
      duels.showTask({ ...row, rewards: row.reward, state: states[state[row.id]!], ...this.progressOf(row) });
      duels.ui.action.onTap(
        state[row.id] === RollArenaDayRState.Available
          ? () => claim("DuelServer", "TakeDayReward", { ids: [row.id] })
          : undefined,
      );
    });
  }
  private progressOf({ type, num }: DuelDayReward) {
    // Type 1 counts lost duels too, other types only wins. With 2 wins and 2 losses, a type 1 task
    // for 3 counts 4 and shows 3 of 3, while another type shows 2 of 3.
    const counted = this.model.getWinTimes() + (type === 1 ? this.model.getFailTimes() : 0);
    return { shown: Math.min(counted, num), target: num };
  }

  private drawPlaces(page: number): void {
    const { ui } = this;
    const inStreet = page === 1;
    // The street rank is the one passed in at opening; the city rank is read from the model at
    // each draw.
    const rank = inStreet ? this.inData.myRank : this.model.getMyRank();
    const rows = rewardsOf(inStreet ? tab.rollArenaBRankReward : tab.rollArenaKRankReward);
    // No row matches a rank outside the rewarded ranges; then the strip stays empty and the hint
    // takes its place.
    const own = rows.find((row) => isWithin(row, rank));
    ui.wares.show(rows.flatMap(({ reward }) => reward));
    ui.rows.show(rows, (cell, row) => fillRankReward(cell, row, rank));
    ui.tip.text = Lang(tips[page]!);
    ui.place.text = rank ? format(I18N("第{0}名"), rank) : I18N("未上榜");
    ui.mine.show(own?.reward ?? []);
    ui.nothing.visible = !own;
    // Takes the upper end of the last row's range, so the rows must run from the best place down.
    ui.nothing.text = format(I18N("前{0}名才有奖励"), rows.at(-1)?.range[1] ?? 0);
  }
}
