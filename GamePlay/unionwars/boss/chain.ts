// The chain of the guild's bosses, as screens and server reckon with it.
import { tab } from "#content/tab";
import type { Price } from "#content/tables/items/itemBuy";

export const bossIds = (): number[] => Object.keys(tab.ghboss).map(Number);
export const lifeOf = (id: number): number => tab.ghboss[id]!.xt * tab.ghboss[id]!.w;

/** The one to fight after `beaten`, 0 being none; after the last one it is still that one. */
export function bossAfter(beaten: number): number {
  const ids = bossIds();
  return ids[ids.indexOf(beaten) + 1] ?? ids.at(-1)!;
}
export const isLast = (id: number): boolean => id === bossIds().at(-1);

/** A single fight takes at most this part of a boss. */
const MOST = 0.2;
/** What a hit on a boss who has lost so much can take at most. */
export const mostOf = (id: number, lost: number): number => Math.min(lifeOf(id) * MOST, lifeOf(id) - lost);

/** What a place among the hits on a boss is worth. */
export function prizeFor(id: number, place: number): readonly Price[] | undefined {
  const { jlmc, jlsl } = tab.ghboss[id]!;
  return jlsl[jlmc.findIndex(([first, last]) => first <= place && place <= last)];
}

/** Its row of reflashBuy. */
export const TRIES = 7;
export interface Tries {
  /** Every day, with those that talents add. */
  free: number;
  left: number;
  /** How many more can be bought. */
  more: number;
}
export function triesOf({ times = 0, buyTimes = 0 }: { times?: number; buyTimes?: number } = {}, talent = 0): Tries {
  const { time_free, time } = tab.reflashBuy[TRIES]!;
  const free = time_free + talent;
  return { free, left: free + buyTimes - times, more: time - buyTimes };
}
