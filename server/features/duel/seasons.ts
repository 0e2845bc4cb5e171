// The player's record of the duels, which begins anew with each season.
import { tab } from "#content/tab";
import { FIRST_POINTS } from "../../../GamePlay/pvp/duel/leagues";
import { seasonAt, timeAt } from "../../../GamePlay/pvp/seasons";
import type { Call, Keeps } from "../../Feature";

type Duel = Keeps<"duel">["duel"];
type Times = Pick<Call, "now" | "clock">;

/** What is counted by the day. */
export const freshDay = () => ({ takenDayIds: [] as number[], winTimes: 0, failTimes: 0 });
export const freshSeason = (seasonId: number) => ({
  seasonId,
  score: FIRST_POINTS,
  maxStage: 1,
  takenStageIds: [] as number[],
});

export const duelSeason = ({ now, clock }: Times): number => seasonAt(tab.rollArenaTime, now, clock.timeZone);
/** On Friday evening it is over; the last duel counts until then. */
export function seasonRuns(call: Times): boolean {
  const row = tab.rollArenaTime[duelSeason(call)];
  return !!row && call.now <= timeAt(row.ft, call.clock.timeZone);
}

/** The record, of the season that runs or was the last. The one before still counts for what was due in it. */
export function duelOf(call: Call): Duel {
  const { duel } = call.player;
  const season = duelSeason(call);
  if (duel.seasonId !== season) {
    call.own.lastDuel = { seasonId: duel.seasonId, score: duel.score };
    Object.assign(duel, freshSeason(season));
  }
  return duel;
}
