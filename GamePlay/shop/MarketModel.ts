import { tab } from "#content/tab";
import { MarketLimitType } from "#content/tables/shops/shop";
import type { ShopType } from "#content/tables/shops/shopType";
import { TalentType } from "#content/talents";
import { BaseModel } from "#main/BaseModel";
import { getModel } from "#main/ModelManager";
import type { Market, Shop, ShopGoods } from "#proto/gen/messages";
import { SystemUtils } from "#shared/SystemUtils";
import { talentValue } from "#shared/talentValue";
import { MarketState } from "./marketState";
import { restocksOf } from "./restock";
import { tabOrder } from "./tabOrder";

/** What stands in the way, and whether it does not any more. */
const limits: { [kind in MarketLimitType]: readonly [MarketState, (value: number) => boolean] } = {
  [MarketLimitType.Stege]: [MarketState.Stege, (stage) => (getModel("ArenaModel").getData().maxStage ?? 0) >= stage],
  [MarketLimitType.Rank]: [
    MarketState.Rank,
    (place) => {
      const own = getModel("ArenaModel").getPeakNewRank() ?? 0;
      return own > 0 && own <= place;
    },
  ],
  [MarketLimitType.Stage]: [MarketState.MainStage, (stage) => getModel("BattleModel").getStageId() >= stage],
  [MarketLimitType.ServerDay]: [MarketState.ServerDay, (day) => getModel("UserModel").serverOpenDay >= day],
  [MarketLimitType.heroMaxStar]: [
    MarketState.heroMaxStar,
    (star) => getModel("HeroesModel").getHasHeroMaxStar() >= star,
  ],
  [MarketLimitType.drawCardNum]: [
    MarketState.drawCardNum,
    (hires) => (getModel("DrawModel").getDataById(FAIR).times ?? 0) >= hires,
  ],
};
const isLocked = (state: MarketState): boolean => state >= MarketState.Stege && state < MarketState.OK;

/** The open job fair. */
const FAIR = 1;
const STAGE = 1;

type Goods = Partial<ShopGoods>;
interface Held {
  /** By place; some may be empty. */
  slots: (Goods | undefined)[];
  shop: Partial<Shop>;
}

/** The goods of every shop, and what the player may buy of them. */
export class MarketModel extends BaseModel<undefined> {
  private readonly shops = new Map<number, Held>();
  /** A refill that costs something is not asked about any more. Until the game closes. */
  refreshFlag = false;

  setData(record?: Partial<Market>): void {
    this.shops.clear();
    this.updateData(record);
  }
  /** Goods that are not told of stay as they are. */
  updateData(record?: { shops?: readonly Partial<Shop>[] }): void {
    if (!record?.shops) return;
    for (const shop of record.shops) {
      const slots = this.shops.get(shop.type!)?.slots ?? [];
      for (const goods of shop.goods ?? []) {
        const row = tab.shop[goods.id!];
        if (row) slots[row.grid - 1] = goods;
      }
      this.shops.set(shop.type!, { slots, shop });
    }
    this.reflashData();
  }

  // ---- goods
  getMarketDataBytype(type: number): Goods[] {
    const { slots = [] } = this.shops.get(type) ?? {};
    return slots.filter((goods): goods is Goods => {
      if (!goods) return false;
      return !tab.shop[goods.id!]!.display || !isLocked(this.getMarketItemState(goods));
    });
  }
  getMarketItemState(goods: Goods | undefined): MarketState {
    if (!goods) return MarketState.None;
    const { times = 0, cost, limit } = tab.shop[goods.id!]!;
    if (times > 0 && (goods.times ?? 0) >= times) return MarketState.Times;
    const [state, isReached] = limit ? limits[limit[0]] : [];
    if (state && !isReached!(limit![1])) return state;
    return getModel("ItemModel").getCountByItemId(cost[0]) < cost[1] ? MarketState.Cost : MarketState.OK;
  }

  // ---- shops
  getMarketTabs(): ShopType[] {
    return tabOrder(Object.values(tab.shopType).map((row) => row!)).filter(({ id }) => this.checkShopCanShow(id));
  }
  /** A locked one is seen once its stage is reached. */
  checkShopCanShow(type: number): boolean {
    const { open, showNeed } = tab.shopType[type]!;
    if (SystemUtils.isOpen(open)) return true;
    return showNeed?.[0] !== STAGE || getModel("BattleModel").getStageId() >= showNeed[1];
  }
  getMarketRefreshNum(type: number): number {
    return this.shops.get(type)?.shop.rfTimes ?? 0;
  }
  getRefreshLimitTimes(type: number): number {
    return restocksOf(type, talentValue(TalentType.Restocks));
  }

  // ---- red dots
  checkGoodsRed(id: number, type: number): boolean {
    if (!tab.shop[id]?.dot) return false;
    const goods = this.getMarketDataBytype(type).find((one) => one.id === id);
    return this.getMarketItemState(goods) === MarketState.OK;
  }
  /** A locked shop has nothing to offer yet. */
  shopTabRed(type: number): boolean {
    const isOpen = SystemUtils.isOpen(tab.shopType[type]!.open);
    return isOpen && this.getMarketDataBytype(type).some(({ id }) => this.checkGoodsRed(id!, type));
  }
  shopRed(): number {
    if (!SystemUtils.isOpen("shop")) return 0;
    return this.getMarketTabs().filter(({ id }) => this.shopTabRed(id)).length;
  }
}
