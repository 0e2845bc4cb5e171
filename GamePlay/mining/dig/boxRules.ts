// Three crates, one with the grand prize; and where a gift for credits begins.
import { FREE_BOXES, GIFT_CREDITS } from "#content/settings";
import { Setting } from "#content/tab";

export interface Opened {
  normalIndex: number;
  getSuper: boolean;
}
const CRATES = 3;
export const opensOf = ({ normalIndex = 0, getSuper }: Partial<Opened>): number => normalIndex + (getSuper ? 1 : 0);
/** Diamonds for the next crate; nothing when there is none. */
export function nextPrice(opens: number): number | undefined {
  if (opens >= CRATES) return undefined;
  const free = Setting[FREE_BOXES];
  return opens < free ? 0 : Setting[4708][opens - free]?.[1];
}
export const creditsGoal = (): number => Setting[GIFT_CREDITS] ?? 0;
