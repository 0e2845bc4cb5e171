/*
 * Shows the items of all listed awards together at the top, then one row for each award with its
 * gains and whether it was taken.
 */
import { tab } from "#content/tab";
import { BaseDialog } from "#main/BaseView";
import { getModel } from "#main/ModelManager";
import { format, I18N } from "#main/text";
import { written } from "#uikit/numbers";
import type prefab from "./HeroBookDialog.prefab";

/** What the handbook gives, level by level; it opens at the last one taken. */
export class HeroBookDialog extends BaseDialog<typeof prefab> {
  override oninit(): void {
    const book = getModel("GuidBookModel");
    const levels = book.getBookRewardList();
    this.ui.wares.show(levels.flatMap((id) => tab.handbookaward[id]!.award));
    this.ui.awards.show(levels, (cell, id) => {
      const { level, atkprop, hpprop, award } = tab.handbookaward[id]!;
      // The table holds running totals in per mille, but a row tells its own step: 30 after 20
      // shows +1%. The first award has no row before it and counts from 0.
      const before = tab.handbookaward[id - 1];
      const taken = id <= book.takenId;
      cell.level.text = format(I18N("等级 {0}"), level);
      cell.atk.text = format(I18N("全体攻击：+{0}%"), written((atkprop - (before?.atkprop ?? 0)) / 10));
      cell.hp.text = format(I18N("全体生命：+{0}%"), written((hpprop - (before?.hpprop ?? 0)) / 10));
      cell.state.text = I18N(taken ? "已领取" : "未达成");
      cell.state.style = taken ? "bookTaken" : "side";
      cell.done.visible = taken;
      cell.items.show(award, { isGetSp: taken });
    });
    // Ids start at 1 and rows at 0, so `takenId` 3 scrolls to row 2.
    this.ui.awards.scrollTo(Math.max(book.takenId - 1, 0));
  }
}
