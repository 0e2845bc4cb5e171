// How often a player may look for a duel each day, and what it costs. Pure, for screens and for the server.
import { tab } from "#content/tab";
import type { Price } from "../../shared/itemRules";

/** The row of reflashBuy, and the player's counter of the day. */
export const CHALLENGES = 10;

export interface ChallengeOffer {
  /** Free ones left, and how many there are a day. */
  free: number;
  ofFree: number;
  /** Paid ones left, and how many there are a day. */
  paid: number;
  ofPaid: number;
  /** Of the next one. */
  price: Price;
}
export function challengeOffer(made: number): ChallengeOffer {
  const { time_free, time, cost } = tab.reflashBuy[CHALLENGES]!;
  const bought = Math.max(made - time_free, 0);
  const [item, price] = cost[bought] ?? cost.at(-1)!;
  return {
    free: Math.max(time_free - made, 0),
    ofFree: time_free,
    paid: Math.max(time - bought, 0),
    ofPaid: time,
    price: [item, made < time_free ? 0 : price],
  };
}
