import { tab } from "#content/tab";
import { ShowDialog } from "#main/BaseView";
import { getModel } from "#main/ModelManager";
import type { ShopGoods } from "#proto/gen/messages";
import { claimInTurn } from "#uikit/claim";
import { MarketState } from "./marketState";

/** Of goods without a limit, at once. */
const MOST = 99;

/** Buys what is free, and asks how many of everything else. */
export function buyGoods(goods: Partial<ShopGoods>): void {
  const id = goods.id!;
  const state = getModel("MarketModel").getMarketItemState(goods);
  if (state !== MarketState.OK && state !== MarketState.Cost) return;
  const row = tab.shop[id]!;
  const {
    item: [itemId, itemNum],
    cost: [costId, perCost],
    times,
  } = row;
  const buy = (count: number) => claimInTurn(row, "MarketServer", "BuyItem", { id, count }, undefined, { type: 2 });
  if (!perCost) return buy(1);
  const payable = Math.floor(getModel("ItemModel").getCountByItemId(costId) / perCost);
  ShowDialog("globalPrefab", "Wd2_6", {
    goodsId: id,
    itemId,
    itemNum,
    costId,
    perCost,
    limit: times ? times - (goods.times ?? 0) : Math.max(Math.min(payable, MOST), 1),
    confirmCallBack: (ids: number[]) => buy(ids.length),
  });
}
