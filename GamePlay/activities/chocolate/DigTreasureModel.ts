import { tab } from "#content/tab";
import type { ActivityGoods } from "#content/tables/activities/activityShop";
import type { DigConfig } from "#content/tables/activities/digConfig";
import type { ChocolateBar } from "#content/tables/activities/digLtry";
import { BaseModel } from "#main/BaseModel";
import { getModel } from "#main/ModelManager";
import type { ActivityShop } from "#proto/gen/messages";
import { MarketState } from "../../shop/marketState";
import type { Run } from "../pages";
import { barAfter, configOf, type Dig, digsAtOnce, stepsDue } from "./digRules";

/** A bar in the list of prizes. */
export interface DigPreview {
  id: number;
  bar: ChocolateBar;
  isReceive: boolean;
}
export interface ExchangeGoods {
  row: ActivityGoods;
  /** So many were bought. */
  count: number;
  state: MarketState;
}
const FULL_PRICE = 10;
const none: Dig = { receivedPlace: {}, progressIds: [] };

/** The chocolate factory: the player's bar, and what beans have bought. */
export class DigTreasureModel extends BaseModel {
  private readonly digs = new Map<number, Dig>();
  private readonly bought = new Map<number, Map<number, number>>();

  /** `isUpdate`: only what has changed. */
  setData(list: readonly Dig[], isUpdate = false): void {
    for (const dig of list) {
      const before = isUpdate ? this.digs.get(dig.openId!) : undefined;
      const isNext = before && dig.totalLayer !== undefined && dig.totalLayer !== before.totalLayer;
      this.digs.set(dig.openId!, {
        ...before,
        ...dig,
        ...(isNext && { token: 0 }),
        // A new bar is whole, whatever the last one looked like.
        receivedPlace: isNext ? {} : { ...before?.receivedPlace, ...dig.receivedPlace },
        progressIds: dig.progressIds?.length ? dig.progressIds : (before?.progressIds ?? []),
      });
    }
    this.reflashData();
  }
  setShopData({ info }: ActivityShop): void {
    for (const { openId, buyInfo } of info) {
      const counts = this.bought.get(openId!) ?? new Map<number, number>();
      for (const { id, count } of buyInfo) counts.set(id!, count ?? 0);
      this.bought.set(openId!, counts);
    }
    this.reflashData();
  }

  getActData(openId: number): Dig {
    return this.digs.get(openId) ?? none;
  }
  configOf(openId: number): DigConfig {
    return configOf(getModel("ActivityModel").getOpenByOpenId(openId)?.actId);
  }
  /** So many squares the next tap on the button opens. */
  digsAtOnce(openId: number): number {
    const [drill] = this.configOf(openId).cost;
    return digsAtOnce(this.getActData(openId), getModel("ItemModel").getCountByItemId(drill));
  }

  getRewardPreviewData(openId: number): DigPreview[] {
    const config = this.configOf(openId);
    const { totalLayer = 0 } = this.getActData(openId);
    return Array.from({ length: totalLayer + config.preview }, (_, i) => ({
      id: i + 1,
      bar: barAfter(config, i),
      isReceive: i < totalLayer,
    })).filter((one): one is DigPreview => !!one.bar);
  }

  /** What can be bought first, then by what is saved. */
  getExchangeShopData(openId: number): ExchangeGoods[] {
    const counts = this.bought.get(openId);
    const rank = ({ state, row }: ExchangeGoods) => [
      state === MarketState.Times ? 1 : 0,
      row.discount ?? FULL_PRICE,
      row.id,
    ];
    return this.configOf(openId)
      .activityShop.map((id) => {
        const row = tab.activityShop[id]!;
        const count = counts?.get(id) ?? 0;
        return { row, count, state: this.getMarketItemState(row, count) };
      })
      .sort((a, b) => {
        const [one, other] = [rank(a), rank(b)];
        return one.map((key, i) => key - other[i]!).find((by) => by) ?? 0;
      });
  }
  private getMarketItemState({ times = 0, cost }: ActivityGoods, count: number): MarketState {
    if (times && count >= times) return MarketState.Times;
    const isPayable = (cost ?? []).every(([item, each]) => getModel("ItemModel").getCountByItemId(item) >= each);
    return isPayable ? MarketState.OK : MarketState.Cost;
  }

  /** There are drills, or something to claim. */
  getRedPoint({ openId, actId }: Pick<Run, "openId" | "actId">): boolean {
    const dig = this.digs.get(openId);
    if (!dig) return false;
    const [drill, count] = configOf(actId).cost;
    return getModel("ItemModel").getCountByItemId(drill) >= count || stepsDue(dig).length > 0;
  }
}
