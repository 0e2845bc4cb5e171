// Who stands where on the ladder of duels, how strong they are there, and who is still fighting.
import { FormationType } from "#shared/FormationType";
import { BattleMode } from "../../../GamePlay/battle/sim/enums";
import { teamPower } from "../../../GamePlay/heroes/power/powers";
import { FIRST_POINTS } from "../../../GamePlay/pvp/duel/leagues";
import type { Board, Card } from "../../cards";
import { companion } from "../../company/company";
import { companyPoints } from "../../company/ladder";
import type { Somebody } from "../../Feature";
import type { Player } from "../../player";
import { isOpen } from "../../unlocks";
import { duelSeason } from "./seasons";

export const TEAMS = [0, 1];
export const hasBoth = ({ forms }: Player, formation: FormationType): boolean =>
  forms.forms.some(
    ({ type, team }) => type === formation && TEAMS.every((i) => Object.keys(team[i]?.grid ?? {}).length),
  );
/** Of both teams, on average; 0 for whoever can't be a rival. */
function strengthOf(who: Somebody): number {
  const { player } = who;
  if (!isOpen(who, "rollArena") || !hasBoth(player, FormationType.DuelAttack)) return 0;
  const { team } = player.forms.forms.find(({ type }) => type === FormationType.DuelAttack)!;
  return TEAMS.reduce((sum, i) => sum + teamPower(player, team[i]!), 0) / TEAMS.length;
}

export const card = (who: Somebody) => {
  const { player, own } = who;
  const { seasonId, score } = player.duel;
  const duel = { seasonId, score, isOpen: isOpen(who, "rollArena"), power: strengthOf(who) };
  return { duel: { ...duel, fights: !!own.battles[BattleMode.JWDuel] }, lastDuel: own.lastDuel };
};
/** Whoever has not duelled in a season stands where all begin. */
function pointsIn({ id, duel, lastDuel }: Card, season: number): number | undefined {
  const record = [duel, lastDuel].find(({ seasonId }) => seasonId === season);
  return companyPoints(id) ?? (duel.isOpen ? (record?.score ?? FIRST_POINTS) : undefined);
}

/** The company lives all over the city, so many streets. */
const STREETS = 6;
const isNeighbour = ({ id }: Card): boolean => !companion(id) || id % STREETS === 0;

export const CITY_LADDER: Board = { season: duelSeason, score: pointsIn };
export const STREET_LADDER: Board = {
  season: duelSeason,
  score: (card, season) => (isNeighbour(card) ? pointsIn(card, season) : undefined),
};
export const RIVALS: Board = { score: ({ id, duel }) => (companion(id) ? undefined : duel.power || undefined) };
export const DUELLING: Board = { score: ({ duel }) => (duel.fights ? 1 : undefined) };
