/*
 * Sets up samples of `ShopView` for five markets. For four of them `players`, under the same keys,
 * also prepares the player: coins in the bag and some goods already bought.
 */
import { CUP_COINS, DUEL_COINS, GUILD_COINS, NIGHT_COINS } from "#content/items";
import type { Samples } from "#main/BaseView";
import type { SamplePlayers } from "../sampleGame";
import { MarketType } from "../shared/ConstUtils";

const shop = (marketType: MarketType) => ({ marketType });

export default {
  ShopView: shop(MarketType.Common),
  "ShopView:arena": shop(MarketType.Arena),
  "ShopView:night": shop(MarketType.Rogue),
  "ShopView:duels": shop(MarketType.RollWar),
  "ShopView:guild": shop(MarketType.Union),
} satisfies Samples;

const coins =
  ([item, count]: [number, number], bought: { [goods: number]: number }) =>
  (call: Parameters<NonNullable<SamplePlayers["ShopView"]>>[0]) => {
    call.player.bag.items.push({ id: item, count });
    // Goes through the goods of all shops and sets those not listed to 0, so just the listed
    // purchases show; `2004: 5` means bought five times.
    for (const { goods } of call.player.market.shops) for (const one of goods) one.times = bought[one.id] ?? 0;
  };
export const players: SamplePlayers = {
  "ShopView:arena": coins([CUP_COINS, 655], { 2002: 1, 2003: 2, 2004: 5 }),
  "ShopView:night": coins([NIGHT_COINS, 75], { 3001: 1, 3003: 3, 3007: 1 }),
  "ShopView:guild": coins([GUILD_COINS, 240], { 4001: 1, 4003: 2 }),
  "ShopView:duels": coins([DUEL_COINS, 12_345], { 5007: 1 }),
};
