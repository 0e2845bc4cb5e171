// A star's days: tickets, points and what they open, and luck. For screens and for the server.
import { DIAMONDS } from "#content/items";
import { tab } from "#content/tab";
import type { StarBox } from "#content/tables/draws/ssrBox";
import type { TimeLimitDrawPSingleInfo } from "#proto/gen/messages";
import type { Price } from "#shared/itemRules";
import type { Batch, Priced } from "../prices";

/** Boxes of a stage. */
const STAGE = 4;
/** Where they stand on their bar. */
export const MARKS = [0.15, 0.45, 0.75, 1] as const;
/** What a box holds. */
export const [GIFT, LUCK] = [1, 2];

export const starOf = (themeId: number): number => tab.ssrTheme[themeId]!.superGift[0];

type Points = Partial<Pick<TimeLimitDrawPSingleInfo, "score" | "hasTaken">>;
const boxesOf = (themeId: number): StarBox[] =>
  Object.values(tab.ssrBox).flatMap((row) => (row?.themeId === themeId ? [row] : []));
const isTaken = ({ hasTaken = {} }: Points, { id }: StarBox): boolean => !!hasTaken[id];

/** The boxes of one stage: the next ones come when all of these are empty, and the last ones stay. */
export function shownBoxes(themeId: number, points: Points): StarBox[] {
  const all = boxesOf(themeId);
  const taken = all.filter((box) => isTaken(points, box));
  const stage = (taken.at(-1)?.stage ?? 0) + (taken.length % STAGE ? 0 : 1);
  return all.filter((box) => box.stage === Math.min(stage, all.at(-1)!.stage));
}
/** Boxes that can be opened. */
export const fullBoxes = (themeId: number, points: Points): StarBox[] =>
  boxesOf(themeId).filter((box) => box.score <= (points.score ?? 0) && !isTaken(points, box));

/** By how much pieces of the star are multiplied; 0 before there is any luck. Opened or not, a box brings it. */
export const luckAt = (score = 0): number =>
  Math.max(
    0,
    ...Object.values(tab.ssrBox).map((row) => (row!.giftType === LUCK && row!.score <= score ? row!.gift[0] : 0)),
  );

/** What draws cost, as for every other pool. */
export function ticketsOf(actId: number, themeId: number): Priced {
  const { cost } = tab.ssrMain[actId]!;
  const [one, ten] = tab.ssrConfig[themeId]!.price;
  return { price1: [cost, one], price2: [cost, ten] };
}
/** What tickets cost. */
export function ticketPrice(themeId: number, count: Batch): Price {
  const [one, ten] = tab.ssrConfig[themeId]!.exchangePrice;
  return [DIAMONDS, count === 1 ? one : ten];
}
export const ticketsLeft = (themeId: number, bought = 0): number =>
  Math.max(tab.ssrConfig[themeId]!.exchangeLimit - bought, 0);
