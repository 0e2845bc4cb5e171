/*
 * Shows the rewards of the album's levels as a list, redrawn through keepDrawn for TreasureModel.
 * Each row is taken, waiting or not reached, worked out from the last id taken and the number of
 * rewards due.
 */
import { BaseDialog } from "#main/BaseView";
import { getModel } from "#main/ModelManager";
import { format, I18N } from "#main/text";
import type prefab from "./TreasureBookPreDialog.prefab";
import { takeReward } from "./takeReward";

/** What each level of the album is worth; it opens at the last one taken. */
export class TreasureBookPreDialog extends BaseDialog<typeof prefab> {
  override oninit(): void {
    const model = getModel("TreasureModel");
    this.ui.wares.show(model.getBookRewardList().flatMap(([, { award }]) => award));
    this.keepDrawn(() => this.draw(), "TreasureModel");
    // Nothing taken yet counts as 0, and the floor keeps the index from becoming -1.
    this.ui.awards.scrollTo(Math.max((model.getBookInfo().takenId ?? 0) - 1, 0));
  }
  private draw(): void {
    const model = getModel("TreasureModel");
    const { takenId = 0 } = model.getBookInfo();
    const due = model.getHasRewardNum();
    this.ui.awards.show(
      model.getBookRewardList(),
      (cell, [id, { lv, award }]) => {
        const taken = id <= takenId;
        // With takenId 3 and due 2, rows up to 3 are taken, 4 and 5 wait, and 6 onwards are not
        // reached.
        const waits = !taken && id <= takenId + due;
        cell.ground.pic = waits ? "tex/ui/panel/stripDone" : "tex/ui/panel/card";
        cell.level.text = format(I18N("图鉴{0}级"), lv + 1);
        cell.take.visible = waits;
        cell.state.visible = !waits;
        cell.state.text = I18N(taken ? "已领取" : "未达成");
        // The take button passes no row on: takeReward asks for one present, the oldest, whichever
        // waiting row was tapped.
        cell.items.show(award, { isGetSp: taken });
      },
      { take: takeReward },
    );
  }
}
