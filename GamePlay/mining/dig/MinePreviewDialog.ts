/*
 * Shows one row for each entry of minerPreview, marks the one that holds the depth handed in as
 * `stage`, and scrolls there once the rows are filled.
 */
import { tab } from "#content/tab";
import { BaseDialog } from "#main/BaseView";
import { format, I18N } from "#main/text";
import type prefab from "./MinePreviewDialog.prefab";

/** Depths from which on nobody has seen the end. */
const FAR = 100_000;

/** What can be found, and how deep. */
export class MinePreviewDialog extends BaseDialog<typeof prefab, { stage: number }> {
  override oninit(): void {
    const rows = Object.values(tab.minerPreview).map((row) => row!);
    const { stage: depth } = this.inData;
    // Both ends of a range count, so with 0 to 50 and 50 to 100 a depth of 50 fits twice and the
    // later row wins. Without a fit, -1 becomes 0, the first row.
    const now = Math.max(rows.map(({ stage: [first, last] }) => first <= depth && depth <= last).lastIndexOf(true), 0);
    this.ui.parts.show(rows, (cell, { des, stage: [first, last], show }, i) => {
      cell.name.text = I18N(des);
      cell.depth.text = last > FAR ? format(I18N("从{0}米起"), first) : format(I18N("从{0}米到{1}米"), first, last);
      cell.finds.show(show, { notShowCount: true });
      cell.here.visible = i === now;
    });
    this.ui.parts.scrollTo(now);
  }
}
