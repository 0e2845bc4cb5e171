import { DIAMONDS } from "#content/items";
import { tab } from "#content/tab";
import { getModel } from "#main/ModelManager";
import { ask } from "#net/ask";
import { MarketType } from "#shared/ConstUtils";
import { SystemUtils } from "#shared/SystemUtils";
import { readShops } from "#uikit/enterShop";
import { MarketState } from "../../GamePlay/shop/marketState";
import type { Habit } from "./playing/Habit";

const market = () => getModel("MarketModel");
const SHOPS = [MarketType.Common, MarketType.Arena, MarketType.Rogue, MarketType.Union, MarketType.RollWar];

/** What is free, and whatever a shop's own coins pay for; who plays well also knows what is worth diamonds. */
function isWanted(id: number, well: boolean): boolean {
  const { free, cost, discount, times, shop } = tab.shop[id]!;
  if (free) return true;
  if (cost[0] === DIAMONDS) return well && !!discount;
  return !!times && shop !== MarketType.Common;
}

/** Once around all shops. */
export default {
  door: "shop",
  visit(well) {
    readShops();
    for (const shop of SHOPS) {
      if (!SystemUtils.isOpen(tab.shopType[shop]!.open)) continue;
      const next = () =>
        market()
          .getMarketDataBytype(shop)
          .find((goods) => isWanted(goods.id!, well) && market().getMarketItemState(goods) === MarketState.OK);
      for (let goods = next(); goods; goods = next()) ask("MarketServer", "BuyItem", { id: goods.id!, count: 1 });
    }
  },
} satisfies Habit;
