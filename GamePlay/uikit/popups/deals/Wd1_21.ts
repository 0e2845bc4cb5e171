/*
 * Sells a single extra try from a reflashBuy row. The counter rules give the price and the
 * purchases left, and the item model tells whether the player can pay. A tap sends the request
 * only when both allow it, and the dialog closes once the server has answered.
 */
import { BaseDialog, ShowTips } from "#main/BaseView";
import { getModel } from "#main/ModelManager";
import { I18N, Lang } from "#main/text";
import { ask } from "#net/ask";
import { ConstUtils } from "#shared/ConstUtils";
import { itemPicture } from "../../icons/itemLook";
import { showMissing } from "../items/showMissing";
import { counterOf, leftText } from "../questions/counterRules";
import type prefab from "./Wd1_21.prefab";

export interface OneMore {
  /** A row of reflashBuy. */
  refreshId: number;
  /**
   * Diamonds when left out.
   */
  costId?: number;
  title?: string;
  buyCallback?: () => void;
}

/** One more try of something limited. */
export class Wd1_21 extends BaseDialog<typeof prefab, OneMore> {
  override oninit(): void {
    const { title, desc, pay, left } = this.ui;
    const { refreshId, costId = ConstUtils.itemID.diamond, buyCallback, title: named } = this.inData;
    const { purchases, price } = counterOf(refreshId);
    // A function, not a value, because the amount owned can change while the dialog is open; both
    // the drawing and the tap ask afresh.
    const enough = () => getModel("ItemModel").getCountByItemId(costId) >= price;
    title.text = named ?? Lang("GHBOSS_44");
    desc.text = Lang("GHBOSS_41");
    left.text = leftText(purchases);
    const draw = () =>
      pay.show({
        text: I18N("加一次"),
        icon: itemPicture(costId),
        cost: price,
        enough: enough(),
        color: purchases.left > 0 ? undefined : "off",
      });
    this.keepDrawn(draw, "ItemModel");
    pay.onTap(() => {
      // The limit is checked before the money, so a player with no purchases left isn't sent
      // looking for currency.
      if (purchases.left <= 0) return ShowTips(I18N("购买次数已用完"));
      if (!enough()) return showMissing(costId);
      ask("RefreshServer", "Buy", { id: refreshId, count: 1 }, () => {
        this.close();
        // Runs after the answer and after closing, so the opener can refresh with the try already
        // bought.
        buyCallback?.();
      });
    });
  }
}
