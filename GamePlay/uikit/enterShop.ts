// The ways into the shops, and what is paid with there.
import { GOLD } from "#content/items";
import { tab } from "#content/tab";
import { ShowDialog, ShowView } from "#main/BaseView";
import { lastDoor } from "#main/lastDoor";
import { getModel } from "#main/ModelManager";
import { ViewManager } from "#main/ViewManager";
import { ask } from "#net/ask";
import type { MarketType } from "#shared/ConstUtils";
import type { TopEntryRecord } from "../shell/topBar/record";
import { showDiamondShopDialog, showGoldTouch } from "./openPopups";

/** Brings the shelves up to date. */
export function readShops(then: () => void = () => {}): void {
  // `then` runs in the answer's callback, after the model has taken the market, so a view opened
  // from it finds the new shelves.
  ask("MarketServer", "Enter", {}, ({ market }) => {
    getModel("MarketModel").setData(market);
    then();
  });
}

/** `itemId`: the shelf opens where this is sold. */
export function enterShop(marketType: MarketType, itemId?: number): void {
  // With the shop already in view nothing is asked and the shelf stays, even when another `itemId`
  // is given.
  if (ViewManager.Instance().getCurViewName() === "ShopView") return;
  readShops(lastDoor(() => ShowView("container", "ShopView", { marketType, itemId })));
}

const [WITH_PLUS, EXPLAINED] = [3, 4];
/**
 * Turns each pair of kind and id in the shop's row into one entry. A `type` without a row in
 * `tab.shopType` throws here.
 */
export const shopCoins = (type: number): TopEntryRecord[] =>
  tab.shopType[type]!.coin.map(([kind, id]): TopEntryRecord => {
    // Kinds 3 and 4 both become an entry of `type` 3 and differ only in their callback.
    if (kind === WITH_PLUS)
      return { type: 3, id, callBack: () => (id === GOLD ? showGoldTouch() : showDiamondShopDialog()) };
    if (kind === EXPLAINED) return { type: 3, id, callBack: () => ShowDialog("common", "ItemDetailDialog", { id }) };
    return { type: 1, id };
  });
