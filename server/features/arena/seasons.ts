// The player's record of the arena, which begins anew with each season.
import { tab } from "#content/tab";
import { RET } from "#proto/RET";
import { cityStage } from "../../../GamePlay/pvp/arena/arenaRules";
import { FIRST_POINTS } from "../../../GamePlay/pvp/duel/leagues";
import { seasonAt, timeAt } from "../../../GamePlay/pvp/seasons";
import { type Call, type Keeps, Refusal } from "../../Feature";

type Arena = Keeps<"arena">["arena"];

/** What is counted by the day. */
export const freshDay = () => ({
  rfTimes: 0,
  battleTimes: 0,
  chapTimes: 0,
  dayIds: [] as number[],
  peakRfTimes: 0,
  peakBuyTimes: 0,
  peakChapTimes: 0,
  peakMaxTimes: tab.reflashBuy[9]!.time_free,
});
export const freshSeason = (seasonId: number) => ({
  seasonId,
  score: FIRST_POINTS,
  stage: 0,
  maxStage: 0,
  peakScore: 0,
  hasSignUp: false,
  stageIds: [] as number[],
});

const zoneOf = ({ clock }: Pick<Call, "clock">): number => clock.timeZone;
export const seasonNow = (call: Pick<Call, "now" | "clock">): number => seasonAt(tab.arenaTime, call.now, zoneOf(call));

/** The record, of the season that runs. The last one still counts for what was due in it. */
export function arenaOf(call: Call): Arena {
  const { player, own } = call;
  const season = seasonNow(call);
  if (player.arena.seasonId !== season) {
    const { seasonId, score, stage } = player.arena;
    own.lastArena = { seasonId, score, stage };
    Object.assign(player.arena, freshSeason(season));
    player.peakArena = { oldRank: 0, newRank: 0 };
  }
  return player.arena;
}

/** Seconds at which something of the season happens. */
export function seasonTime(at: Pick<Call, "now" | "clock">, what: "ot1" | "ft"): number {
  const row = tab.arenaTime[seasonNow(at)];
  return row ? timeAt(row[what], zoneOf(at)) : Number.POSITIVE_INFINITY;
}

/** Whoever has come far enough is in the city's cup once it has begun. */
export function signUp(call: Call): void {
  const arena = arenaOf(call);
  const runs = call.now >= seasonTime(call, "ot1") && call.now <= seasonTime(call, "ft");
  if (runs && arena.stage >= cityStage()) arena.hasSignUp = true;
}
export function mustBeInCity(call: Call): void {
  signUp(call);
  if (!arenaOf(call).hasSignUp) throw new Refusal(RET.Refused);
}
