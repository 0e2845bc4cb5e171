/*
 * Moves the guild to another area for a price. A tap on a tile only changes area and redraws; the
 * button leads to askToMove, which checks the same wait and price that draw shows and then asks
 * for confirmation. The request goes out from there, and its callback closes the dialogs of the
 * current view.
 */
import { MOVING_DAYS, MOVING_PRICE } from "#content/settings";
import { Setting, tab } from "#content/tab";
import { BaseDialog, ShowTips } from "#main/BaseView";
import { getModel } from "#main/ModelManager";
import { format, I18N } from "#main/text";
import { ViewManager } from "#main/ViewManager";
import { ask } from "#net/ask";
import { itemLook } from "#uikit/icons/itemLook";
import { dialogWd1_1 } from "#uikit/openPopups";
import { showMissing } from "#uikit/popups/items/showMissing";
import { showAreas } from "./showAreas";
import type prefab from "./UnionCADialog.prefab";

const MOVE = 4;
const nameOf = (area: number): string => I18N(tab.unionArea[area]?.name ?? "");

/** The guild moves to another area, with its whole village. */
export class UnionCADialog extends BaseDialog<typeof prefab> {
  private readonly model = getModel("UnionModel");
  /**
   * Starts at the guild's present area, so tapping the button without a choice ends in the first
   * check of askToMove. Needs model, which is set just above.
   */
  private area = this.model.getUnionArea();

  override oninit(): void {
    this.ui.note.text = format(I18N("每{0}天能搬一次家"), Setting[MOVING_DAYS]);
    this.ui.move.onTap(() => this.askToMove());
    this.keepDrawn(() => this.draw(), "UnionModel", "ItemModel");
  }
  private draw(): void {
    const choose = (area: number) => {
      this.area = area;
      this.draw();
    };
    showAreas(this.ui.areas, this.area, choose, { [this.model.getUnionArea()]: I18N("现在在这儿") });
    const [item, cost] = Setting[MOVING_PRICE];
    // 1 means that the guild may move now; otherwise it is the wait, which goes on the button and
    // into the tip.
    const wait = this.model.isCanReviseUnionArea();
    const enough = getModel("ItemModel").getItemNumById(item) >= cost;
    const { icon } = itemLook({ itemId: item });
    this.ui.move.show({ text: I18N("搬家"), icon, cost, enough: enough && wait === 1, why: wait === 1 ? "" : wait });
  }
  private askToMove(): void {
    const [item, cost] = Setting[MOVING_PRICE];
    const wait = this.model.isCanReviseUnionArea();
    // Staying put is ruled out first, so nobody is told to wait or to pay for a move to where the
    // guild already is.
    if (this.area === this.model.getUnionArea()) return ShowTips(I18N("商会已经在这儿了"));
    if (wait !== 1) return ShowTips(format(I18N("再过{0}才行"), wait));
    if (getModel("ItemModel").getItemNumById(item) < cost) return showMissing(item);
    dialogWd1_1({
      title: I18N("搬家"),
      rxdesc: format(I18N("从{0}搬到{1}，花{2}钻石？"), nameOf(this.model.getUnionArea()), nameOf(this.area), cost),
      // Reads area at the moment of confirmation, and sends it as text.
      callback1: () =>
        ask("GuildServer", "OpGuildInfo", { opType: MOVE, info: String(this.area) }, () =>
          // To see the new place.
          ViewManager.Instance().getCurView()?.closeAllDialog(),
        ),
    });
  }
}
