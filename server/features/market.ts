// Shops for what players win: each takes a coin of its own.
import { tab } from "#content/tab";
import { MarketLimitType } from "#content/tables/shops/shop";
import { TalentType } from "#content/talents";
import { RET } from "#proto/RET";
import { dayStart } from "#shared/dates/days";
import { oneOf } from "../../GamePlay/draws/chance";
import { changing, restocksOf, restockTimes } from "../../GamePlay/shop/restock";
import { talentSum } from "../../GamePlay/treasures/rules/talentRules";
import { type Call, type Feature, type Keeps, Refusal, type Start } from "../Feature";
import { wholeCount } from "../limits";
import { mustBeOpen } from "../unlocks";
import { grant, pay } from "./items";

type Shop = Keeps<"market">["market"]["shops"][number];

type Goods = Shop["goods"][number];

/** What can stand at each place of a shop. */
function placesOf(shop: number): [grid: number, ids: number[]][] {
  // Rows of the shop with the same `grid` are alternatives for one place: rows 11 and 12, both at
  // grid 1, give [1, [11, 12]].
  const places = new Map<number, number[]>();
  for (const [id, row] of Object.entries(tab.shop))
    if (row!.shop === shop) places.set(row!.grid, [...(places.get(row!.grid) ?? []), Number(id)]);
  return [...places];
}
/** Something else, where there is a choice. */
function fresh(ids: readonly number[], before: Goods): Goods {
  const others = ids.filter((id) => id !== before.id);
  // A place with a single candidate gets the same goods back, but with `times` at 0, so they can
  // be bought again.
  return { id: oneOf(others.length ? others : ids, Math.random), times: 0 };
}

/** What stands on the shelves now: what has fallen due since they were last seen is there again, and so is what is new. */
function stocked(old: readonly Shop[], seen: number, now: number, zone: number): Shop[] {
  // Built anew from the tables, with `old` only looked up: a shop or goods no longer in them drop
  // out, and a new place gets its first goods.
  return Object.values(tab.shopType).map((row) => {
    const { id: type, reType, noRe } = row!;
    const before = old.find((shop) => shop.type === type);
    const [filled] = restockTimes(reType, now, zone);
    const goods = placesOf(type).map(([grid, ids]) => {
      const last = before?.goods.find(({ id }) => ids.includes(id));
      // Places in `noRe` change at the start of a day, the others with the shop's own restock. If
      // that was at 200 and the shelves were last seen at 100, it is due; once seen at 200 or
      // later, it is not.
      const isDue = (noRe.includes(grid) ? dayStart(now, zone) : filled) > seen;
      // Everybody begins with the same shelves.
      if (!last) return { id: ids[grid % ids.length]!, times: 0 };
      // Goods marked `once` are never replaced here, so what was bought of them stays counted.
      return !isDue || tab.shop[last.id]!.once ? last : fresh(ids, last);
    });
    // Paid refreshes are counted from one restock of the shop to the next; the start of a day
    // alone does not reset them.
    return { type, goods, rfTimes: filled > seen ? 0 : (before?.rfTimes ?? 0) };
  });
}
/**
 * With no old shops, each place takes the candidate at `grid` modulo their number: grid 4 with 3
 * candidates takes index 1. No chance is involved.
 */
export const data = ({ now, timeZone }: Start): Keeps<"market"> => ({
  market: { shops: stocked([], now, now, timeZone) },
});
export const own = ({ now }: Start) => ({ shopsSeen: now });

function lookAfter(call: Call): void {
  // The old `shopsSeen` must be read before it is moved to now, or nothing would ever fall due.
  // The shops are replaced by new objects, so a shop found before this call is out of date after
  // it.
  const { player, own, now, clock } = call;
  player.market.shops = stocked(player.market.shops, own.shopsSeen, now, clock.timeZone);
  own.shopsSeen = now;
}

/** The open job fair. */
const FAIR = 1;
/**
 * The 0 makes an empty list give 0 instead of -Infinity.
 */
const most = (values: readonly number[]): number => Math.max(0, ...values);
/**
 * The type asks for an entry for each kind of limit, so a new kind does not compile until its
 * check is written.
 */
const reached: { [kind in MarketLimitType]: (call: Call, value: number) => boolean } = {
  [MarketLimitType.Stege]: ({ player }, stage) => player.arena.maxStage >= stage,
  // A lower place is better, and 0 is no place at all: with a limit of 5, place 3 may buy, but 6
  // and 0 may not.
  [MarketLimitType.Rank]: ({ player: { peakArena } }, place) => peakArena.newRank > 0 && peakArena.newRank <= place,
  [MarketLimitType.Stage]: ({ player }, stage) => player.battle.stageId >= stage,
  // The opening day itself is day 1.
  [MarketLimitType.ServerDay]: ({ player, clock }, day) =>
    clock.day() - clock.day(player.serverInfo.openTime) + 1 >= day,
  [MarketLimitType.heroMaxStar]: ({ player }, star) =>
    most(Object.values(player.heroes.hero).map((hero) => hero.star)) >= star,
  [MarketLimitType.drawCardNum]: ({ player }, hires) =>
    (player.drawHeroes.heroes.find(({ drawId }) => drawId === FAIR)?.times ?? 0) >= hires,
};

/**
 * Stocks the shelves first, so that nobody buys what has already been replaced. All checks come
 * before the payment, and the goods and the count follow it.
 */
function buy(call: Call, id: number, count: number): void {
  lookAfter(call);
  const row = tab.shop[id];
  if (!row) throw new Refusal(RET.MarketGoodsNotExit);
  const { open, para } = tab.shopType[row.shop]!;
  // `para` is in minutes: left at second 1000 with a `para` of 10, the shop is closed from 1600
  // on.
  mustBeOpen(call, open);
  // A shop on the way: it closes a while after the player has left it.
  if (para && call.player.rogue.business.passTime + 60 * para <= call.now) throw new Refusal(RET.Refused);
  const shelves = call.player.market.shops.find(({ type }) => type === row.shop)!;
  const goods = shelves.goods.find((one) => one.id === id);
  // Something else stands in its place today.
  if (!goods) throw new Refusal(RET.MarketGoodsNotExit);
  const { item, cost, times, limit } = row;
  // Goods without `times` have no limit. With a limit of 5 and 3 bought, 2 more pass and 3 are
  // refused as a whole.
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
        // Bought one by one, so an id named twice is paid and counted twice.
        for (const id of ids) buy(call, id, 1);
      },
      /** All but the goods of the day is there again. */
      Refresh(call, { ids = [] }) {
        lookAfter(call);
        const shops = call.player.market.shops.filter(({ type }) => ids.includes(type));
        // Unknown types among the ids are passed over; only a request that matches no shop is
        // refused.
        if (!shops.length) throw new Refusal(RET.MarketNotExit);
        for (const shop of shops) fill(call, shop);
        return { shops };
      },
    },
  },
} satisfies Feature;

/**
 * Paid restock of one shop before its time, within a limit that talents can raise. It changes the
 * shop in place, which is why Refresh can return the same objects.
 */
function fill(call: Call, shop: Shop): void {
  const { open, rePrice = [] } = tab.shopType[shop.type]!;
  mustBeOpen(call, open);
  if (shop.rfTimes >= restocksOf(shop.type, talentSum(call.player, TalentType.Restocks)))
    throw new Refusal(RET.MarketRefreshTimesLimit);
  const sold = changing(shop.goods);
  // Nobody pays for shelves that stay as they are.
  if (!sold.length) throw new Refusal(RET.MarketCanNotRefresh);
  // The price goes by the refreshes already made, so it is read before the count goes up. After
  // the last price in the list, that one stays: with 3 prices, the fifth refresh costs the third.
  const [item, price] = rePrice[shop.rfTimes] ?? rePrice.at(-1)!;
  pay(call, item, price);
  shop.rfTimes++;
  const places = new Map(placesOf(shop.type));
  // New goods come from the candidates for the same grid, so the shop keeps its layout.
  for (const goods of sold) Object.assign(goods, fresh(places.get(tab.shop[goods.id]!.grid)!, goods));
}
