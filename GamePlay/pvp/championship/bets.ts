// Bets on matches of the championship, for screens and for the server.
import type { WarRollGuess, WarRollSide } from "#proto/gen/messages";

/** In thousandths, before anybody has bet. */
export const EVEN_ODDS = 1500;
type Side = Partial<WarRollSide>;
type Bet = Partial<Pick<WarRollGuess, "myBetId" | "myBetNum" | "winnerId">> & { opposingSides?: readonly Side[] };

export const oddsOf = (side: Side | undefined): number => side?.odds || EVEN_ODDS;
/** Whoever was wrong gets half of it back. */
export function payout({ opposingSides = [], myBetId = 0, myBetNum = 0, winnerId }: Bet): number {
  if (!myBetId) return 0;
  if (myBetId !== winnerId) return Math.floor(myBetNum / 2);
  // Whole thousandths: 100 tokens at 1.15 are 115, not 114.
  return Math.floor((oddsOf(opposingSides.find(({ id }) => id === myBetId)) * myBetNum) / 1000);
}

/** What each side has of all bets; `first` lies on either from the start. */
export function shares([left, right]: readonly (Side | undefined)[], first: number): [number, number] {
  const weight = (side: Side | undefined) => (side?.betAmount ?? 0) + first || 1;
  const share = weight(left) / (weight(left) + weight(right));
  return [share, 1 - share];
}
