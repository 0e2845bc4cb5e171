import { tab } from "#content/tab";
import { BaseDialog, ShowDialog } from "#main/BaseView";
import { getModel } from "#main/ModelManager";
import { claim } from "../../claim";
import { itemPicture } from "../../icons/itemLook";
import { showThing } from "../items/showThing";
import { sell } from "./sell";
import type prefab from "./Wd2_6.prefab";

export interface ShopOffer {
  itemId: number;
  /** Without these three the row of itemBuy counts. */
  costId?: number;
  perCost?: number;
  limit?: number;
  /** So many come for one price. */
  itemNum?: number;
  goodsId?: number;
  /** Buys in place of the pop-up: gets the offer once for each that was chosen. */
  confirmCallBack?: (goodsIds: number[]) => void;
}

/** Some of an offer that has one price. */
export class Wd2_6 extends BaseDialog<typeof prefab, ShopOffer> {
  override oninit(): void {
    const { itemId, itemNum, costId, perCost, limit } = this.inData;
    const { prN, limit: usual = 1 } = tab.itemBuy[itemId] ?? {};
    const [currency, each] = prN?.[0] ?? [];
    showThing(this.ui, itemId, undefined, itemNum);
    sell(this, this.ui, {
      goods: itemPicture(itemId),
      most: limit || usual,
      price: (count) => [count * (perCost ?? each ?? 0), costId ?? currency ?? 0],
      buy: (count) => this.buy(count, count * (perCost ?? each ?? 0), costId ?? currency ?? 0),
    });
  }

  private buy(count: number, desCost: number, costId: number): void {
    const { itemId, goodsId = 0, confirmCallBack } = this.inData;
    if (confirmCallBack) {
      confirmCallBack(Array<number>(count).fill(goodsId));
      return this.close();
    }
    const send = () => claim("ItemServer", "Buy", { id: itemId, count }, () => this.close());
    if (getModel("UserModel").checkBuyItemSetting(itemId)) send();
    else ShowDialog("globalPrefab", "Wd1_5", { desCost, desget: count, costId, buyId: itemId, confirmCallBack: send });
  }
}
