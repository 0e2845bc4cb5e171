import { Setting } from "#content/tab";
import { written } from "../../uikit/numbers";

/** Setting: decimals. */
const DECIMALS = 26_032;
/** Whoever did anything sees more than nothing, and what has lost anything is not whole. */
const [LEAST, MOST] = [0.1, 99.9];

/** A part of a boss's hit points in percent. */
export function shareText(part: number, whole: number): string {
  const share = Number(((100 * part) / whole).toFixed(Setting[DECIMALS] ?? 1));
  if (part > 0 && part < whole) return `${written(Math.min(Math.max(share, LEAST), MOST))}%`;
  return `${written(share)}%`;
}
