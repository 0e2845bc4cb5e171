// A ladder of points, on which the company stands by its strength.
import { FIRST_POINTS } from "../../GamePlay/pvp/duel/leagues";
import type { Player } from "../player";
import { companion, company } from "./company";

/** Points between two of them. */
const STEP = 5;
const pointsAt = (place: number): number => FIRST_POINTS + STEP * place;
export const pointsOf = (rival: Player): number => pointsAt(company().indexOf(rival));
/** Nothing for a player, whose points are their own. */
export function companyPoints(id: number): number | undefined {
  const member = companion(id);
  return member && pointsOf(member);
}

/** What a victory takes from the other: more from whoever stands higher. */
const [MOST, FAR] = [40, 400];
const stake = (winner: number, loser: number): number =>
  Math.max(Math.round(MOST / (1 + 10 ** ((winner - loser) / FAR))), 1);
/** What a battle moves from the rival to the player: never more than there is. */
export const pointsWon = (win: boolean, own: number, rival: number): number =>
  win ? stake(own, rival) : -Math.min(stake(rival, own), own);
