// Gifts for points: an item counts them, and each gift asks for so many.
import type { ScoreGift } from "#content/tables/activities/carnivalG";

export const needOf = ({ score: [, need] }: ScoreGift): number => need;
export const reached = (gifts: readonly ScoreGift[], points: number, taken: readonly number[]): ScoreGift[] =>
  gifts.filter((gift) => needOf(gift) <= points && !taken.includes(gift.id));

/** How full their bar is: each gift stands at the end of an equal part of it. */
export function scoreFill(points: number, gifts: readonly ScoreGift[]): number {
  const next = gifts.findIndex((gift) => points < needOf(gift));
  if (next < 0) return 1;
  const before = next ? needOf(gifts[next - 1]!) : 0;
  return (next + (points - before) / (needOf(gifts[next]!) - before)) / gifts.length;
}
