// Who stands where on the ladder of duels.
import { company } from "../../company/company";
import { pointsOf } from "../../company/ladder";
import { type Call, everybody } from "../../Feature";
import type { Player } from "../../player";
import { isOpen } from "../../unlocks";
import { duelSeason } from "./seasons";

export interface Duelist {
  player: Player;
  score: number;
}
/** The company lives all over the city, so many streets. */
const STREETS = 6;
const isNeighbour = ({ user }: Player): boolean => user.id % STREETS === 0;

/** Everybody who duels this season, the best first; of equals players stand above the company. */
export function duelists(call: Call, inStreet = false): Duelist[] {
  const season = duelSeason(call);
  const players = everybody(call).flatMap((other): Duelist[] => {
    const { player } = other;
    return player.duel.seasonId === season && isOpen(other, "rollArena") ? [{ player, score: player.duel.score }] : [];
  });
  const members = inStreet ? company().filter(isNeighbour) : company();
  return [...players, ...members.map((player) => ({ player, score: pointsOf(player) }))].sort(
    (a, b) => b.score - a.score,
  );
}
