import { BaseDialog } from "#main/BaseView";
import { getModel } from "#main/ModelManager";
import { format, I18N } from "#main/text";
import type prefab from "./TreasureBookPreDialog.prefab";

/** What each level of the album is worth; it opens at the last one taken. */
export class TreasureBookPreDialog extends BaseDialog<typeof prefab> {
  override oninit(): void {
    const model = getModel("TreasureModel");
    const { takenId = 0 } = model.getBookInfo();
    const due = model.getHasRewardNum();
    const levels = model.getBookRewardList();
    this.ui.wares.show(levels.flatMap(([, { award }]) => award));
    this.ui.awards.show(levels, (cell, [id, { lv, award }]) => {
      const taken = id <= takenId;
      const waits = !taken && id <= takenId + due;
      cell.level.text = format(I18N("图鉴{0}级"), lv + 1);
      cell.state.text = I18N(taken ? "已领取" : waits ? "可领取" : "未达成");
      cell.state.style = waits ? "gain" : "side";
      cell.items.show(award, { isGetSp: taken });
    });
    this.ui.awards.scrollTo(Math.max(takenId - 1, 0));
  }
}
