// Gifts for points: an item counts them, and each gift asks for so many.
import type { ScoreGift } from "#content/tables/activities/carnivalG";

export const needOf = ({ score: [, need] }: ScoreGift): number => need;
export const reached = (gifts: readonly ScoreGift[], points: number, taken: readonly number[]): ScoreGift[] =>
  gifts.filter((gift) => needOf(gift) <= points && !taken.includes(gift.id));
