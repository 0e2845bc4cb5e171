// When shops fill their shelves: for the countdown, and for the server. In seconds; a zone is what it is ahead of UTC.
import { tab } from "#content/tab";
import { Restock } from "#content/tables/shops/shopType";
import type { ShopGoods } from "#proto/gen/messages";
import { DAY_SECS, dayStart, WEEK_SECS, weekStart } from "#shared/dates/days";
import { seasonAt, timeAt } from "../pvp/seasons";
import { MarketType } from "../shared/ConstUtils";

/** The last moment up to now, and the next one; nothing when no calendar knows it. */
type Times = readonly [last: number, next: number | undefined];

/** Seven rounds of the knock-out. */
const KNOCK_OUT = 7 * 240;
const championshipEnd = (season: number, zone: number): number | undefined => {
  const row = tab.rollWarTime[season];
  return row && timeAt(row.kot, zone) + KNOCK_OUT;
};

const kinds: { [kind in Restock]?: (now: number, zone: number) => Times } = {
  [Restock.Daily](now, zone) {
    const today = dayStart(now, zone);
    return [today, today + DAY_SECS];
  },
  [Restock.Weekly](now, zone) {
    const monday = weekStart(now, zone);
    return [monday, monday + WEEK_SECS];
  },
  [Restock.Arena](now, zone) {
    const begins = (season: number) => {
      const row = tab.arenaTime[season];
      return row && timeAt(row.ot, zone);
    };
    const season = seasonAt(tab.arenaTime, now, zone);
    return [begins(season) ?? 0, begins(season + 1)];
  },
  [Restock.Championship](now, zone) {
    const season = seasonAt(tab.rollWarTime, now, zone);
    const end = championshipEnd(season, zone) ?? 0;
    return end > now ? [championshipEnd(season - 1, zone) ?? 0, end] : [end, championshipEnd(season + 1, zone)];
  },
};
/** How often a player can have a shop filled until then; `talent`: what talents add for the one with other things every day. */
export const restocksOf = (shop: number, talent: number): number =>
  (tab.shopType[shop]?.reTime ?? 0) + (shop === MarketType.Common ? talent : 0);
/** Goods of which others can take the place. */
const takesTurns = (id: number): boolean => {
  const { shop, grid } = tab.shop[id]!;
  return Object.entries(tab.shop).some(
    ([other, row]) => Number(other) !== id && row!.shop === shop && row!.grid === grid,
  );
};
/** Of these goods, what a restock by hand would change: whatever was sold, and what takes turns. */
export const changing = <G extends Partial<ShopGoods>>(goods: readonly G[]): G[] =>
  goods.filter(({ id, times }) => {
    const { shop, grid, once, times: limit } = tab.shop[id!]!;
    return !once && !tab.shopType[shop]!.noRe.includes(grid) && ((times && limit) || takesTurns(id!));
  });
export const restockTimes = (kind: Restock, now: number, zone: number): Times =>
  kinds[kind]?.(now, zone) ?? [0, undefined];
