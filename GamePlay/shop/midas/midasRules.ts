// Gold at a touch: for the screen and for the server.
import { Setting, tab } from "#content/tab";
import type { Price } from "#content/tables/items/itemBuy";
import type { Midas } from "#proto/gen/messages";
import { purchaseCost } from "#shared/itemRules";

/** Its row of reflashBuy, and of advertiseAdd. */
export const MIDAS = 6;
export const MIDAS_VIDEO = 13;
/** What is paid with. */
export const [FREE, FOR_DIAMONDS] = [0, 2];
/** Settings: diamonds that one takes at least, and touches at once. */
const [LEAST, AT_ONCE] = [11004, 11005] as const;
/** Never more at once, whatever the setting says. */
const MOST = 10;

/** What one brings at least; nothing beyond the last stage. */
export function goldOf(stageId: number): number | undefined {
  const rows = Object.values(tab.midas);
  const next = rows.findIndex((row, i) => i > 0 && stageId < row!.stageId);
  return next < 0 ? undefined : rows[next - 1]!.minimum;
}
/** For diamonds, a day; `talent`: what talents add. */
export const touchesADay = (talent: number): number => tab.reflashBuy[MIDAS]!.time + talent;
/** How many `several` of them are when so many are left. */
export const atOnce = (left: number): number => Math.min(left, MOST, Setting[AT_ONCE]);
/** Of the next ones. */
export function priceOf({ diamondTimes = 0 }: Partial<Midas>, times: number): Price {
  const [total, item] = purchaseCost(tab.reflashBuy[MIDAS]!.cost, diamondTimes, times);
  return [item, total];
}
export const leastFor = (times: number): number => times * Setting[LEAST];
