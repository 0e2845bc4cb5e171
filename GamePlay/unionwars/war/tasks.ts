// What a day of the guilds' war asks of players and guilds.
import { tab } from "#content/tab";
import type { UnionPvpAward } from "#content/tables/union/unionPvpAward";

/** What tasks count. */
export enum WarJob {
  Attacks = 1,
  Wins,
  Spies,
  Points,
  People,
}
export type Jobs = { readonly [job: number]: number | undefined };

export enum WarTaskState {
  Taken = 1,
  Open,
  Ready,
}

const OWN = 1;
export interface WarTask extends UnionPvpAward {
  progress: number;
  state: WarTaskState;
}
/** All of them, as their rows stand. */
export const warTasks = (own: Jobs, guild: Jobs, taken: readonly number[]): WarTask[] =>
  Object.values(tab.unionPvpAward).map((row) => {
    const { id, type1, type2, param } = row!;
    const progress = (type2 === OWN ? own : guild)[type1] ?? 0;
    const isReady = progress >= (param ?? 0);
    const state = taken.includes(id) ? WarTaskState.Taken : isReady ? WarTaskState.Ready : WarTaskState.Open;
    return { ...row!, progress, state };
  });
