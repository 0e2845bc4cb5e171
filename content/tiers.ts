// What the tiers of both dungeons have in common.
import { powerBy, roundly } from "#content/enough";
import { DIAMONDS } from "#content/items";
import type { Price } from "#content/tables/items/itemBuy";
import type { StageRow } from "#content/tables/stages/stage";

export interface TierRow extends StageRow {
  lv: number;
  mc: string;
  /** Power that is enough for it. */
  power: number;
  /** Quality whose color its number has. */
  ys: number;
  /** For the first victory, and for each sweep from then on. */
  reward: Price[];
  rewards: Price[];
  /** It opens when this stage of the main line is won, by its number. */
  gq: number;
  /** How many tiers are listed while this is the next one to win. */
  kj: number;
  /** Main guns and heroes who shine here. */
  zp: number[];
  hs: number[];
}

export const TIERS = 20;
const [FIRST_GATE, EVERY] = [16, 2];
/** Each a little ahead of the next: whoever has just come needs some growth for the last ones. */
const LISTED_AHEAD = 4;

/**
 * `worth`: what a sweep brings to somebody who has come to this stage of the main line; one's level there is its number.
 * `first`: as many sweeps' worth comes with the first victory.
 */
export const tier = (
  n: number,
  item: number,
  worth: (stage: number) => number,
  first: number,
): Omit<TierRow, "mc" | "zp" | "hs"> => {
  const gq = FIRST_GATE + EVERY * (n - 1);
  const stage = gq + 1;
  const sweep = roundly(worth(stage));
  return {
    lv: stage,
    power: powerBy(stage),
    ys: 1 + Math.floor((n - 1) / 3.5),
    reward: [
      [item, roundly(first * sweep)],
      [DIAMONDS, 20],
    ],
    rewards: [[item, sweep]],
    gq,
    kj: Math.min(n + LISTED_AHEAD, TIERS),
  };
};
