import { Setting } from "#content/tab";
import type { Price } from "../shared/itemRules";

/** Settings: what each further change costs, and whether the first is free. */
const [COSTS, FIRST_FREE] = [4600, 4602] as const;

/** What the next change of name costs after so many; nothing when it is free. */
export function renameCost(renamed: number): Price | undefined {
  if (!renamed && Setting[FIRST_FREE] > 0) return undefined;
  const costs = Setting[COSTS];
  return costs[Math.min(renamed, costs.length - 1)];
}
