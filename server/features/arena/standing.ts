// Who stands where in the street's cup, and who is still fighting.
import { BattleMode } from "../../../GamePlay/battle/sim/enums";
import { cityStage } from "../../../GamePlay/pvp/arena/arenaRules";
import type { Board, Card } from "../../cards";
import { companion } from "../../company/company";
import { companyPoints } from "../../company/ladder";
import type { Somebody } from "../../Feature";
import { seasonNow } from "./seasons";

const { Arena, ArenaPeak } = BattleMode;
export const card = ({ player, own }: Somebody) => {
  const { seasonId, score, stage } = player.arena;
  const fights = !!own.battles[Arena] || !!own.battles[ArenaPeak];
  return { arena: { seasonId, score, stage, fights }, lastArena: own.lastArena };
};
/** Of a season, this one or the last. */
const recordIn = ({ arena, lastArena }: Card, season: number) =>
  [arena, lastArena].find(({ seasonId }) => seasonId === season);

export const STREET_CUP: Board = {
  season: seasonNow,
  score(card, season) {
    const record = recordIn(card, season);
    return companyPoints(card.id) ?? (record?.stage ? record.score : undefined);
  },
};
/** Players whose league is open to the city's cup, by power. */
export const FAR_ENOUGH: Board = {
  season: seasonNow,
  score: (card, season) =>
    !companion(card.id) && (recordIn(card, season)?.stage ?? 0) >= cityStage() ? card.power : undefined,
};
export const FIGHTING: Board = { score: ({ arena }) => (arena.fights ? 1 : undefined) };
