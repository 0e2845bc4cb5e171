import { withId } from "#content/rows";
import type { Table } from "#content/tab";
import { table } from "#content/table";
import heroBase, { type HeroBase } from "#content/tables/heroes/heroBase";

/** What a hire can bring: at each level of the open fair, and in the fair of each camp. */
export interface HeroOdds {
  id: number;
  /** The pool, a row of cardConfig. */
  configId: number;
  lv: number;
  /** Hires that bring the fair to this level. */
  times: number;
  /** What the new level brings: 1 another group, 2 better odds. */
  tips?: 1 | 2;
  /** 2: the bar begins anew with each level. */
  lvUpBar?: 2;
  /** By group of heroes, in percent: somebody whole, and pieces. */
  showP: [group: number, whole: number, pieces: number][];
  showT: number[][];
}

declare module "#content/tab" {
  interface Tables {
    cardUp: Table<HeroOdds>;
  }
}

/** Who can be hired, by group. */
const heroes = Object.entries(heroBase.rows as { [id: number]: HeroBase }).filter(([, { is, qu1 }]) => is && qu1);
const inGroup = (group: number, camp?: number): number[] =>
  heroes.filter(([, { qu1, lb2 }]) => qu1 === group && (!camp || lb2 === camp)).map(([id]) => Number(id));

type Percents = HeroOdds["showP"];
const level = (lv: number, times: number, tips: HeroOdds["tips"], showP: Percents): Omit<HeroOdds, "id"> => ({
  configId: 1,
  lv,
  times,
  tips,
  lvUpBar: 2,
  showP,
  showT: showP.map(([group]) => inGroup(group)),
});
const camp = (order: number, showP: Percents): Omit<HeroOdds, "id"> => ({
  configId: order + 1,
  lv: 1,
  times: 0,
  showP,
  showT: showP.map(([group]) => inGroup(group, order)),
});
/** In the first camp there is nobody in between. */
const common: Percents = [
  [4, 2, 10],
  [3, 6, 30],
  [2, 9, 43],
];

export default table<HeroOdds>(
  withId<HeroOdds>({
    1: level(1, 0, undefined, [
      [4, 0, 5],
      [3, 3, 22],
      [2, 9, 61],
    ]),
    2: level(2, 20, 1, [
      [4, 0.5, 6.5],
      [3, 4, 24],
      [2, 9, 56],
    ]),
    3: level(3, 60, 2, [
      [4, 1, 8],
      [3, 5, 26],
      [2, 9, 51],
    ]),
    4: level(4, 120, 2, [
      [4, 1.5, 9.5],
      [3, 6, 28],
      [2, 9, 46],
    ]),
    5: level(5, 250, 2, [
      [4, 2, 11],
      [3, 7, 30],
      [2, 9, 41],
    ]),
    6: camp(1, [
      [4, 2, 10],
      [2, 15, 73],
    ]),
    7: camp(2, common),
    8: camp(3, common),
    9: camp(4, common),
  }),
);
