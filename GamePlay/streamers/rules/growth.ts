// How streamers grow: levels end with gifts, breakthroughs are paid for. Screens and the server ask the same.
import { tab } from "#content/tab";
import type { VtuberBreak } from "#content/tables/streamers/vtuberBreak";
import type { VtuberData } from "#proto/gen/messages";

export type Grown = Pick<VtuberData, "level" | "extraExp" | "lastBreakPoint">;

const RAISES = 1;
export const stepRow = (step: number): VtuberBreak => tab.vtuberBreak[step]!;
export const topLevel = (id: number): number => tab.vtuber[id]!.levelMax;
export const levelRow = (id: number, level: number) => tab.vtuberLevel[10_000 * tab.vtuber[id]!.qu + level];
/** What ends a level; at the top, what fills the last bar. */
export const expOf = (id: number, level: number): number => levelRow(id, level)?.exp ?? 0;
/** What ends all levels from one to another. */
export function expBetween(id: number, from: number, to: number): number {
  let sum = 0;
  for (let level = from; level <= Math.min(to, topLevel(id)); level++) sum += expOf(id, level);
  return sum;
}
export const isComplete = (id: number, { level, extraExp }: Grown): boolean =>
  level === topLevel(id) && extraExp >= expOf(id, level);

// ---- breakthroughs ----
/** Those behind the streamer, in their order. */
export const stepsDone = (id: number, last: number): number[] =>
  last ? tab.vtuber[id]!.bre.filter((step) => step <= last) : [];
export const lendsTalent = (step: number): boolean => stepRow(step).type !== RAISES;
/** The first at the streamer's level that is not the last one done. */
export const nextStep = (id: number, { level, lastBreakPoint }: Grown): number | undefined =>
  tab.vtuber[id]!.bre.find((step) => stepRow(step).level === level && step !== lastBreakPoint);
/** The bar is full, and only a breakthrough leads on. */
export function mustBreak(id: number, { level, extraExp, lastBreakPoint }: Grown): boolean {
  const step = tab.vtuber[id]!.bre.find((step) => stepRow(step).level === level);
  return !!step && step !== lastBreakPoint && extraExp >= expOf(id, level);
}

// ---- gifts ----
/** After so much more: levels rise up to the next breakthrough, where all further exp waits. Beyond the top it is lost. */
export function grownBy<G extends Grown>(id: number, grown: G, exp = 0): G {
  let { level, extraExp } = grown;
  extraExp += exp;
  while (level < topLevel(id) && extraExp >= expOf(id, level) && !mustBreak(id, { ...grown, level, extraExp }))
    extraExp -= expOf(id, level++);
  if (level === topLevel(id)) extraExp = Math.min(extraExp, expOf(id, level));
  return { ...grown, level, extraExp };
}

/** 1: all of it counts at once. 2: it goes beyond the next breakthrough, as far as a level. 3: beyond the top. */
export interface Overflow {
  canLvStatus: 1 | 2 | 3;
  targetLv?: number;
  leftExp?: number;
}
export function overflow(id: number, { level, extraExp, lastBreakPoint }: Grown, exp: number): Overflow {
  const fits: Overflow = { canLvStatus: 1 };
  const cap = tab.vtuber[id]!.bre.find((step) => step > lastBreakPoint);
  if (!cap) return fits;
  const [capLevel, top] = [stepRow(cap).level, topLevel(id)];
  const room = expBetween(id, level, capLevel) - extraExp;
  if (exp <= room || room === 0) return fits;
  const leftExp = exp - room;
  if (capLevel === top) return expOf(id, top) ? { canLvStatus: 3, leftExp } : fits;
  let left = leftExp;
  for (let targetLv = capLevel + 1; targetLv <= top; targetLv++) {
    const need = expOf(id, targetLv);
    if (need > left) return { canLvStatus: 2, targetLv, leftExp };
    if (targetLv === top) return { canLvStatus: 3, leftExp };
    left -= need;
  }
  return fits;
}
