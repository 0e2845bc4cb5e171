import { BUN, CUP_COINS, DIAMONDS, GOLD, MEDALS } from "#content/items";
import type { Table } from "#content/tab";
import { table } from "#content/table";
import type { Price } from "#content/tables/items/itemBuy";

/** The leagues of the arena, from below. */
export interface ArenaStage {
  name: string;
  /** Its bottle cap, tex/ui/arena/<icon>; with an "s" behind it the small one. */
  icon: string;
  /** 1: from so many points on; 2: for so many of the best. */
  score: [kind: 1 | 2, value: number];
  /** What whoever gets there is given, once a season. */
  rd: Price[];
}

declare module "#content/tab" {
  interface Tables {
    arenaStage: Table<ArenaStage>;
  }
}

const from = (points: number, name: string, icon: string, ...rd: Price[]): ArenaStage => ({
  name,
  icon,
  rd,
  score: [1, points],
});

export default table<ArenaStage>({
  1: from(0, "饭团", "rice", [GOLD, 5000], [CUP_COINS, 20]),
  2: from(1040, "饺子", "dumpling", [CUP_COINS, 40], [GOLD, 10_000]),
  3: from(1090, "面条", "noodles", [DIAMONDS, 50], [CUP_COINS, 40]),
  4: from(1150, "辣椒", "chili", [BUN, 2], [CUP_COINS, 60]),
  // Who gets here until Thursday is in the city's cup.
  5: from(1220, "王牌", "ace", [DIAMONDS, 100], [CUP_COINS, 80]),
  6: from(1320, "火锅", "hotpot", [MEDALS, 100], [CUP_COINS, 100]),
  7: from(1450, "蛋糕", "cake", [DIAMONDS, 150], [CUP_COINS, 120]),
  8: from(1650, "星星", "star", [MEDALS, 200], [CUP_COINS, 150]),
  9: {
    name: "皇冠",
    icon: "crown",
    score: [2, 50],
    rd: [
      [DIAMONDS, 300],
      [CUP_COINS, 200],
    ],
  },
  10: {
    name: "金锅",
    icon: "legend",
    score: [2, 10],
    rd: [
      [DIAMONDS, 500],
      [CUP_COINS, 300],
    ],
  },
});
