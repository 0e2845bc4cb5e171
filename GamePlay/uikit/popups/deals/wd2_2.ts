/*
 * Sells tickets that ran short, with the price from the item model and the shared sell logic for
 * the rest. The opener may name a first number or take over the buying. Otherwise the request goes
 * out in turn and the dialog closes on success.
 */
import { tab } from "#content/tab";
import { BaseDialog, ShowTips } from "#main/BaseView";
import { getModel } from "#main/ModelManager";
import { I18N } from "#main/text";
import { claimInTurn } from "../../claim";
import { itemPicture } from "../../icons/itemLook";
import { showUpVipDialog } from "../../openPopups";
import { showThing } from "../items/showThing";
import { sell } from "./sell";
import { stockOf } from "./stock";
import type prefab from "./wd2_2.prefab";

export interface Tickets {
  /** A row of itemBuy. */
  id: number;
  /**
   * The number the picker starts with.
   */
  initNum?: number;
  /** Buys in place of the pop-up, which stays. */
  buyCallback?: () => void;
}

/** Buys tickets that are missing right now. */
export class wd2_2 extends BaseDialog<typeof prefab, Tickets> {
  override oninit(): void {
    const { id, initNum, buyCallback } = this.inData;
    // Without a limit in the row, infinity lets Math.min fall back to the day's stock: 2 in stock
    // stays 2, while a limit of 1 makes it 1.
    const { limit = Number.POSITIVE_INFINITY, talent } = tab.itemBuy[id]!;
    showThing(this.ui, id);
    sell(this, this.ui, {
      goods: itemPicture(id),
      most: Math.min(stockOf(id), limit),
      first: initNum,
      price: (count) => getModel("ItemModel").getItemCostForItemBuy(id, count),
      buy: (count) => (buyCallback ? buyCallback() : this.buy(count)),
      // An item without a talent shows the tip at once. For one with a talent showUpVipDialog runs
      // first, and the tip follows only if it returns something truthy.
      soldOut: () => (!talent || showUpVipDialog()) && ShowTips(I18N("已达今日最大购买数量！")),
    });
  }
  /**
   * Used only when the opener gave no callback.
   */
  private buy(count: number): void {
    const { id } = this.inData;
    claimInTurn(tab.itemBuy[id]!, "ItemServer", "Buy", { id, count }, () => this.close(), { type: 2 });
  }
}
