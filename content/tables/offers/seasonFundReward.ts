import {
  BEST_RESUMES,
  CHILI_OIL,
  DIAMONDS,
  FAIR_TICKET,
  FEAST,
  LUNCH,
  MEDALS,
  POLISH,
  RESUMES,
  RIDE_TICKET,
  STAR_TICKET,
  TEA,
  TREASURE_TICKET,
} from "#content/items";
import { each, withId } from "#content/rows";
import type { Table } from "#content/tab";
import { table } from "#content/table";
import type { Price } from "#content/tables/items/itemBuy";

/** A level of the season: what it brings everybody, and what it brings with the pass. */
export interface SeasonLevel {
  id: number;
  level: number;
  /** All points that it takes. */
  score: number;
  freeGift: Price[];
  payGift: Price[];
  /** A great one: it shows long before it is reached. */
  rewardShow?: 1;
}

declare module "#content/tab" {
  interface Tables {
    seasonFundReward: Table<SeasonLevel>;
  }
}

const LEVELS = 50;
/** From the first level, the eleventh and the twenty-sixth on. */
const scoreOf = (level: number): number =>
  100 * Math.min(level, 10) + 150 * Math.min(Math.max(level - 10, 0), 15) + 200 * Math.max(level - 25, 0);

/** From level to level, again and again. */
const free: Price[] = [
  [DIAMONDS, 50],
  [TEA, 2],
  [MEDALS, 10],
  [POLISH, 10],
  [FAIR_TICKET, 1],
  [DIAMONDS, 30],
  [RIDE_TICKET, 1],
  [CHILI_OIL, 20],
  [TREASURE_TICKET, 1],
  [LUNCH, 1],
];
const paid: Price[][] = [
  [],
  [[MEDALS, 30]],
  [[DIAMONDS, 60]],
  [
    [FAIR_TICKET, 1],
    [TEA, 3],
  ],
  [[TREASURE_TICKET, 2]],
  [
    [DIAMONDS, 100],
    [RIDE_TICKET, 2],
  ],
  [[MEDALS, 30]],
  [[FEAST, 1]],
  [
    [DIAMONDS, 60],
    [POLISH, 20],
  ],
  [[STAR_TICKET, 1]],
];
const great: { [level: number]: Price[] } = {
  10: [
    [RESUMES, 2],
    [DIAMONDS, 100],
  ],
  20: [
    [FAIR_TICKET, 5],
    [DIAMONDS, 100],
  ],
  30: [
    [BEST_RESUMES, 1],
    [DIAMONDS, 100],
  ],
  40: [
    [FAIR_TICKET, 5],
    [DIAMONDS, 100],
  ],
  50: [
    [BEST_RESUMES, 3],
    [DIAMONDS, 300],
  ],
};

const levelRow = (level: number): Omit<SeasonLevel, "id"> => ({
  level,
  score: scoreOf(level),
  freeGift: [level ? free[level % 10]! : [TEA, 2]],
  payGift: great[level] ?? (level ? paid[level % 10]! : [[DIAMONDS, 60]]),
  ...(great[level] && { rewardShow: 1 }),
});

export default table<SeasonLevel>(withId<SeasonLevel>(each(1, LEVELS + 1, (id) => levelRow(id - 1))));
