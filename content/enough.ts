// How strong players are by a stage of the main line.
import { levelBy } from "#content/levels";

/** In two digits, as people say it. */
export function roundly(n: number): number {
  const step = 10 ** Math.max(Math.floor(Math.log10(n)) - 1, 0);
  return Math.round(n / step) * step;
}
/** Power that their team has by then; a test keeps it true. */
export function powerBy(stage: number): number {
  const level = levelBy(stage);
  return roundly(290 + 320 * level + 3.5 * level ** 2);
}
