import { DIAMONDS, DUEL_COINS, FAIR_TICKET, TREASURE_TICKET } from "#content/items";
import type { Table } from "#content/tab";
import { table } from "#content/table";
import type { Price } from "#content/tables/items/itemBuy";

/** The leagues of the duels, by the points at which they begin. */
export interface DuelLeague {
  score: number;
  /** The dish on its bottle cap; the metal rises with `number`. */
  icon1: "dumpling" | "noodles" | "chili" | "hotpot" | "cake" | "doughnut" | "crown" | "legend";
  number?: 1 | 2 | 3;
  /** For getting there, once a season. */
  rr?: Price[];
}

declare module "#content/tab" {
  interface Tables {
    rollArenaStage: Table<DuelLeague>;
  }
}

/** A little more each time, and something else with each new dish. */
const prize = (league: number): Price[] => {
  const coins: Price = [DUEL_COINS, 20 + 10 * league];
  if (league % 3 !== 1) return [coins, [DIAMONDS, 10 * league]];
  return [coins, [league % 2 ? TREASURE_TICKET : FAIR_TICKET, Math.ceil(league / 5)]];
};
const dish = (icon1: DuelLeague["icon1"], ...from: [number, number, number]): DuelLeague[] =>
  from.map((score, i) => ({ score, icon1, number: (i + 1) as 1 | 2 | 3 }));

const leagues: DuelLeague[] = [
  ...dish("dumpling", 0, 1060, 1130),
  ...dish("noodles", 1210, 1300, 1390),
  ...dish("chili", 1480, 1570, 1660),
  ...dish("hotpot", 1750, 1840, 1930),
  ...dish("cake", 2020, 2110, 2200),
  ...dish("doughnut", 2290, 2380, 2470),
  { score: 2600, icon1: "crown" },
  { score: 2800, icon1: "legend" },
];

export default table<DuelLeague>(
  Object.fromEntries(leagues.map((row, i) => [i + 1, i ? { ...row, rr: prize(i + 1) } : row])),
);
