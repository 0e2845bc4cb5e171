import type { Cycle } from "#content/tables/stages/cycle";

/** The second phase begins here. */
const PHASE = 0.6;
/** What a cycle's `mlType` can name. */
const [TWO_PHASES, BOSS] = [2, 3];

const has = (type: number) => (cycle: Cycle | undefined) => !!cycle?.mlType?.includes(type);
export const hasTwoPhases = has(TWO_PHASES);
export const hasBoss = has(BOSS);

const upTo1 = (v: number): number => Math.min(Math.max(v, 0), 1);

/** By time: the first of two phases fills the bar up to a mark. `seconds` of each phase; `ms` of the battle. */
export function timeProgress(seconds: readonly number[], ms: number, cycle: Cycle | undefined): number {
  const [first = 0, second = 0] = seconds.map((s) => s * 1000);
  if (!hasTwoPhases(cycle)) return upTo1(ms / first);
  return ms < first ? (PHASE * ms) / first : PHASE + (1 - PHASE) * upTo1((ms - first) / second);
}

/** By beaten enemies: their health at the start and now. A boss counts only where nobody else is. */
export function killProgress(full: number, now: number, withoutBoss: number): number {
  const of = withoutBoss || full;
  return of > 0 ? upTo1((full - now) / of) : 0;
}
