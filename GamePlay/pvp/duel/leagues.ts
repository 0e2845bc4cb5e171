// The leagues of the duels. Pure, for screens and for the server.
import { tab } from "#content/tab";

/** Everybody begins a season with them. */
export const FIRST_POINTS = 1000;

export interface League {
  stage: number;
  /** Where it begins, and where the next one does; the last one ends where it begins. */
  from: number;
  next: number;
}

export const topLeague = (): number => Math.max(1, ...Object.keys(tab.rollArenaStage).map(Number));

export function leagueOf(score: number): League {
  const rows = Object.entries(tab.rollArenaStage).map(([id, row]) => ({ id: Number(id), from: row!.score }));
  const above = rows.findIndex(({ from }) => from > score);
  const own = rows.at(above < 0 ? -1 : Math.max(above - 1, 0))!;
  return { stage: own.id, from: own.from, next: rows[above]?.from ?? own.from };
}
