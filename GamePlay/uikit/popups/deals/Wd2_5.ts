/*
 * Opens one item either for sale or for composing, in the same layout. Buying is left to sell,
 * which draws the price and checks the money, while composing sets up the picker and button here.
 * Both send their request through claimInTurn and close when it succeeds.
 */
import { tab } from "#content/tab";
import { BaseDialog, ShowTips } from "#main/BaseView";
import { getModel } from "#main/ModelManager";
import { I18N, Lang } from "#main/text";
import { claimInTurn } from "../../claim";
import { itemPicture } from "../../icons/itemLook";
import { showThing } from "../items/showThing";
import { sell } from "./sell";
import { stockOf } from "./stock";
import type prefab from "./Wd2_5.prefab";

const COMPOSE = 2;

export interface Buying {
  itemId: number;
  /** 1 buys it, 2 makes something of it. */
  showType?: 1 | 2;
  /** Something was made. */
  closeCallBack?: () => void;
}

/** Buys an item, or puts its parts together. */
export class Wd2_5 extends BaseDialog<typeof prefab, Buying> {
  override oninit(): void {
    const { itemId, showType } = this.inData;
    showThing(this.ui, itemId);
    // Returns before sell, because both ways set the same picker handler and button.
    if (showType === COMPOSE) return this.offerToCompose();
    sell(this, this.ui, {
      goods: itemPicture(itemId),
      most: stockOf(itemId),
      // The model prices the whole count, since each further one can cost more.
      price: (count) => getModel("ItemModel").getItemCostForItemBuy(itemId, count),
      buy: (count) => {
        const request = { id: itemId, count };
        claimInTurn(tab.itemBuy[itemId]!, "ItemServer", "Buy", request, () => this.close(), { type: 2 });
      },
    });
  }

  private offerToCompose(): void {
    const { amount, pay, heap } = this.ui;
    const { itemId: id } = this.inData;
    const { num, max } = tab.compose[id]!;
    // Whole sets only, capped by the table: 65 parts at 30 a set give 2 and leave 5. With fewer
    // than 30 the result is 0, and a tap only shows the tip.
    const most = Math.min(Math.floor(getModel("ItemModel").getCountByItemId(id) / num), max);
    // Set before show, so that the heap follows the picker from its first number.
    amount.changed = (count) => heap.show(itemPicture(id), count);
    amount.show(most);
    pay.show({ text: I18N("合成"), enough: most > 0 });
    pay.onTap(() => {
      if (most > 0) this.compose();
      else ShowTips(Lang("ITEM_TEXT_1"));
    });
  }
  private compose(): void {
    const { itemId: id, closeCallBack } = this.inData;
    // Runs once for each successful request, however many were made, and tells the opener before
    // closing.
    const made = () => {
      closeCallBack?.();
      this.close();
    };
    claimInTurn(tab.compose[id]!, "ItemServer", "Compose", { id, num: this.ui.amount.value }, made, {
      splitBook: true,
    });
  }
}
