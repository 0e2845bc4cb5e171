// Shops for what players win: each takes a coin of its own.
import { tab } from "#content/tab";
import { MarketLimitType } from "#content/tables/shops/shop";
import { RET } from "#proto/RET";
import { dayStart } from "#shared/dates/days";
import { restockTimes } from "../../GamePlay/shop/restock";
import { type Call, type Feature, type Keeps, Refusal, type Start } from "../Feature";
import { wholeCount } from "../limits";
import { mustBeOpen } from "../unlocks";
import { grant, pay } from "./items";

type Shop = Keeps<"market">["market"]["shops"][number];

/** What stands on the shelves now: what has fallen due since they were last seen is there again, and so is what is new. */
function stocked(old: readonly Shop[], seen: number, now: number, zone: number): Shop[] {
  const offers = Object.entries(tab.shop);
  return Object.values(tab.shopType).map((row) => {
    const { id: type, reType, noRe } = row!;
    const before = old.find((shop) => shop.type === type);
    const [filled] = restockTimes(reType, now, zone);
    const goods = offers.flatMap(([key, offer]) => {
      if (offer!.shop !== type) return [];
      const id = Number(key);
      const { times = 0 } = before?.goods.find((one) => one.id === id) ?? {};
      const isDue = !offer!.once && (noRe.includes(offer!.grid) ? dayStart(now, zone) : filled) > seen;
      return [{ id, times: isDue ? 0 : times }];
    });
    return { type, goods, rfTimes: filled > seen ? 0 : (before?.rfTimes ?? 0) };
  });
}
export const data = ({ now, timeZone }: Start): Keeps<"market"> => ({
  market: { shops: stocked([], now, now, timeZone) },
});
export const own = ({ now }: Start) => ({ shopsSeen: now });

function lookAfter(call: Call): void {
  const { player, own, now, clock } = call;
  player.market.shops = stocked(player.market.shops, own.shopsSeen, now, clock.timeZone);
  own.shopsSeen = now;
}

/** The open job fair. */
const FAIR = 1;
const most = (values: readonly number[]): number => Math.max(0, ...values);
const reached: { [kind in MarketLimitType]: (call: Call, value: number) => boolean } = {
  [MarketLimitType.Stege]: ({ player }, stage) => player.arena.maxStage >= stage,
  [MarketLimitType.Rank]: ({ player: { peakArena } }, place) => peakArena.newRank > 0 && peakArena.newRank <= place,
  [MarketLimitType.Stage]: ({ player }, stage) => player.battle.stageId >= stage,
  [MarketLimitType.ServerDay]: ({ player, clock }, day) =>
    clock.day() - clock.day(player.serverInfo.openTime) + 1 >= day,
  [MarketLimitType.heroMaxStar]: ({ player }, star) =>
    most(Object.values(player.heroes.hero).map((hero) => hero.star)) >= star,
  [MarketLimitType.drawCardNum]: ({ player }, hires) =>
    (player.drawHeroes.heroes.find(({ drawId }) => drawId === FAIR)?.times ?? 0) >= hires,
};

function buy(call: Call, id: number, count: number): void {
  lookAfter(call);
  const row = tab.shop[id];
  if (!row) throw new Refusal(RET.MarketGoodsNotExit);
  const { open, para } = tab.shopType[row.shop]!;
  mustBeOpen(call, open);
  // A shop on the way: it closes a while after the player has left it.
  if (para && call.player.rogue.business.passTime + 60 * para <= call.now) throw new Refusal(RET.Refused);
  const goods = call.player.market.shops.find(({ type }) => type === row.shop)!.goods.find((one) => one.id === id)!;
  const { item, cost, times, limit } = row;
  if (goods.times + wholeCount(count) > (times ?? Number.POSITIVE_INFINITY))
    throw new Refusal(RET.MarketTimesNotEnough);
  if (limit && !reached[limit[0]](call, limit[1])) throw new Refusal(RET.Refused);
  pay(call, cost[0], cost[1] * count);
  grant(call, [[item[0], item[1] * count]]);
  goods.times += count;
}

export default {
  entries: { market: "type" },
  newDay: lookAfter,
  login: lookAfter,

  services: {
    Market: {
      Enter(call) {
        lookAfter(call);
        return { market: call.player.market };
      },
      BuyItem: (call, { id, count }) => void buy(call, id, count),
      Buy(call, { ids = [] }) {
        for (const id of ids) buy(call, id, 1);
      },
      /** All but the goods of the day is there again. */
      Refresh(call, { ids = [] }) {
        lookAfter(call);
        const shops = call.player.market.shops.filter(({ type }) => ids.includes(type));
        if (!shops.length) throw new Refusal(RET.MarketNotExit);
        for (const shop of shops) fill(call, shop);
        return { shops };
      },
    },
  },
} satisfies Feature;

function fill(call: Call, shop: Shop): void {
  const { open, reTime = 0, rePrice = [], noRe } = tab.shopType[shop.type]!;
  mustBeOpen(call, open);
  if (shop.rfTimes >= reTime) throw new Refusal(RET.MarketRefreshTimesLimit);
  const sold = shop.goods.filter(({ id, times }) => {
    const { grid, once, times: limit } = tab.shop[id]!;
    return times && limit && !once && !noRe.includes(grid);
  });
  // Nobody pays for shelves that are full.
  if (!sold.length) throw new Refusal(RET.MarketCanNotRefresh);
  const [item, price] = rePrice[shop.rfTimes] ?? rePrice.at(-1)!;
  pay(call, item, price);
  shop.rfTimes++;
  for (const goods of sold) goods.times = 0;
}
