/*
 * Shows what a purchase costs and brings, and leaves the buying itself to the caller's callback.
 * The tick is stored in the user model by item id, where Wd2_6 looks before it opens this
 * question.
 */
import { BaseDialog } from "#main/BaseView";
import { getModel } from "#main/ModelManager";
import { I18N } from "#main/text";
import { updateItem } from "../../IconUtils";
import { itemPicture } from "../../icons/itemLook";
import type prefab from "./Wd1_5.prefab";

export interface Purchase {
  /**
   * The total for the whole purchase, not the price of one.
   */
  desCost: number;
  desget: number;
  costId: number;
  buyId: number;
  confirmCallBack: () => void;
}

/** Asks once more before money goes; a tick spares the question for this item until the next start. */
export class Wd1_5 extends BaseDialog<typeof prefab, Purchase> {
  override oninit(): void {
    const { cost, gain, tick, ok, cancel } = this.ui;
    const { desCost, desget, costId, buyId, confirmCallBack } = this.inData;
    const user = getModel("UserModel");
    cost.show({ icon: itemPicture(costId), count: desCost });
    updateItem(gain, { itemId: buyId, count: desget, click: 2 });
    tick.text = I18N("下次直接买");
    // The setting is written on the tap itself, so it stays even when the player then cancels.
    tick.onTap(() => {
      tick.on = !tick.on;
      if (tick.on) user.setBuyItemSetting(buyId);
      else user.clearBuyItemSetting(buyId);
    });
    ok.onTap(() => {
      this.close();
      // The callback has no need to close this dialog; cancelling never calls it.
      confirmCallBack();
    });
    cancel.onTap(() => this.close());
  }
}
