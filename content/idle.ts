// What the shop earns while its boss is away.
import { ROUND } from "#content/places";

/** Stages with the same rate: an hour brings about what two of them do. */
export const STEP = 3;
/** Visitors tip: levels cost more and more. */
const VISITORS = 1.08;
/** Gold in a minute, by the stage reached. */
export function goldAMinute(stage: number): number {
  const first = stage - ((stage - 1) % STEP);
  return Math.max(2, Math.round((first - 1) * (first > ROUND ? VISITORS : 1)));
}
