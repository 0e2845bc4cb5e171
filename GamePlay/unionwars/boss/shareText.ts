import { Setting } from "#content/tab";
import { written } from "../../uikit/numbers";

/** Setting: decimals. */
const DECIMALS = 26_032;
/** Whoever did anything sees more than nothing. */
const LEAST = 0.1;

/** A part of a boss's hit points in percent. */
export function shareText(part: number, whole: number): string {
  const share = Number(((100 * part) / whole).toFixed(Setting[DECIMALS] ?? 1));
  return `${written(share || (part > 0 ? LEAST : 0))}%`;
}
