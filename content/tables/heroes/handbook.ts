import { each } from "#content/rows";
import type { Table } from "#content/tab";
import { table } from "#content/table";
import { awards, levelsPerAward } from "#content/tables/heroes/handbookaward";

/** Levels of the heroes' handbook, from 0; they strengthen every hero. */
export interface HandbookLevel {
  /** Progress that leads to the next level; the last has none. */
  exp?: number;
  /** Attack and hit points, once and for each point of progress within the level. */
  atkall: number;
  hpall: number;
  atkper: number;
  hpper: number;
  /** How much of it is a present of this level; only such levels are celebrated. */
  atk?: number;
  hp?: number;
  /** Power: the same. */
  zhanliall: number;
  zhanliper: number;
  /** The last award that the player may look at. */
  hiding: number;
}

declare module "#content/tab" {
  interface Tables {
    handbook: Table<HandbookLevel>;
  }
}

/** About as many as the stars of all heroes and main guns fill. */
const topLevel = 75;
/** Awards ahead that are shown. */
const ahead = 5;
/** Every so many levels bring a present. */
const [presentEvery, present] = [5, 20];
const expOf = (level: number) => level + 3;
/** Progress that all levels before took. */
const expBefore = (level: number) => (level * (level + 5)) / 2;

export default table<HandbookLevel>(
  each(0, topLevel, (level) => {
    const atkall = 10 + expBefore(level) + present * Math.floor(level / presentEvery);
    return {
      ...(level < topLevel && { exp: expOf(level) }),
      atkall,
      hpall: 10 * atkall,
      atkper: 1,
      hpper: 10,
      ...(level && level % presentEvery === 0 ? { atk: present, hp: 10 * present } : {}),
      zhanliall: 2 * atkall,
      zhanliper: 2,
      hiding: Math.min(awards, Math.floor(level / levelsPerAward) + ahead),
    };
  }),
);
