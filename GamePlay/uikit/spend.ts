// Nothing is bought by accident: before vouchers, or diamonds for an offer, are taken, the player says yes.
import { VOUCHER } from "#content/items";
import { tab } from "#content/tab";
import type { Price } from "#content/tables/items/itemBuy";
import { ShowTips } from "#main/BaseView";
import { getModel } from "#main/ModelManager";
import { format, I18N } from "#main/text";
import { ViewManager } from "#main/ViewManager";
import { itemName } from "./itemName";
import { shortNumber } from "./numbers";
import { dialogWd1_6N } from "./openPopups";
import { PayUtils } from "./PayUtils";

const owned = (item: number): number => getModel("ItemModel").getItemNumById(item);

/** Says what, how much, and what remains. */
export function payWithItems([item, count]: Price, what: string, pay: () => void): void {
  const left = owned(item) - count;
  if (left < 0) return ShowTips(format(I18N("{0}不够"), itemName(item)));
  dialogWd1_6N({
    title: I18N("购买确认"),
    desc: what,
    desc1: format(I18N("付完还剩：{0}×{1}"), itemName(item), shortNumber(left)),
    lab1: I18N("购买"),
    itemId: item,
    itemCost: count,
    callback2: () => {
      ViewManager.Instance().getCurDialog()?.close();
      pay();
    },
  });
}

/** A row of recharge. Platforms that take money ask themselves. */
export function payWithMoney(product: number, what: string): void {
  const row = tab.recharge[product]!;
  const pay = () => PayUtils.Pay(row);
  if (owned(VOUCHER) >= row.rmb) payWithItems([VOUCHER, row.rmb], what, pay);
  else pay();
}
