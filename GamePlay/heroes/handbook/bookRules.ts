// How the heroes' handbook grows: for screens and for the server.
import { tab } from "#content/tab";
import type { HandbookAward } from "#content/tables/heroes/handbookaward";

export interface Reached {
  level: number;
  /** Progress within the level. */
  exp: number;
}

/** With so much more progress. At the last level there is none. */
export function grown({ level, exp }: Reached, more: number): Reached {
  let rest = exp + more;
  let need = tab.handbook[level]?.exp;
  while (need && rest >= need) {
    rest -= need;
    need = tab.handbook[++level]?.exp;
  }
  return { level, exp: need ? rest : 0 };
}
export const isTopLevel = (level: number): boolean => !tab.handbook[level]?.exp;

/** All progress between two levels. */
export function expBetween(from: number, to: number): number {
  let sum = 0;
  for (let level = from; level < to; level++) sum += tab.handbook[level]?.exp ?? 0;
  return sum;
}

/** The next award, if the handbook has come so far. */
export function dueAward(level: number, takenId: number): HandbookAward | undefined {
  const next = tab.handbookaward[takenId + 1];
  return next && level >= next.level ? next : undefined;
}
