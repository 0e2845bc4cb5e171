// Members wish for things, and the others help until a wish is full.
import { HELPS_FOR_ONE, HELPS_GIVEN, HELPS_GOT, WISH_HELPS } from "#content/settings";
import { Setting, tab } from "#content/tab";
import type { GuildNeedHelpInfo, Job, PlayerGuild } from "#proto/gen/messages";
import { sum } from "../heroes/power/sum";

/** Why a wish can't be helped any more: the player has no helps left, none for this member, or the member had enough today. */
export enum HelpState {
  Open = 1,
  NoneLeft,
  NoneForThem,
  HadEnough,
}
/** A wish as the board shows it. */
export interface Wish extends GuildNeedHelpInfo {
  /** What the player gave this member today, and what all did. */
  hasHelped: number;
  todayHasBeenHelpNum: number;
  userMax: HelpState;
}
type Counts = { [player: number]: number };

export const helpsOf = ({ hasHelpInfo }: GuildNeedHelpInfo): number =>
  sum(Object.values(hasHelpInfo).map(({ helpNum }) => helpNum));
export const isFull = (wish: GuildNeedHelpInfo): boolean => helpsOf(wish) >= Setting[WISH_HELPS];

function stateOf(hasHelped: number, todayHasBeenHelpNum: number, given: Counts): HelpState {
  if (todayHasBeenHelpNum >= Setting[HELPS_GOT]) return HelpState.HadEnough;
  if (hasHelped >= Setting[HELPS_FOR_ONE]) return HelpState.NoneForThem;
  return sum(Object.values(given)) < Setting[HELPS_GIVEN] ? HelpState.Open : HelpState.NoneLeft;
}

/** The others' wishes that are not full: first those that `me` can help, of these the oldest. `given`, `got`: helps of today. */
export const othersWishes = (all: readonly GuildNeedHelpInfo[], me: number, given: Counts, got: Counts): Wish[] =>
  all
    .filter((wish) => wish.needHelpPlayerId !== me && !isFull(wish))
    .map((wish) => {
      const [hasHelped, had] = [given, got].map((counts) => counts[wish.needHelpPlayerId] ?? 0) as [number, number];
      return Object.assign(wish, {
        hasHelped,
        todayHasBeenHelpNum: had,
        userMax: stateOf(hasHelped, had, given),
      });
    })
    .sort((a, b) => a.userMax - b.userMax || a.time - b.time);

/** Of a task for helpers: its reward can be taken, there is more to do, it is taken. */
export enum HelpTaskState {
  Done = 1,
  Open,
  Taken,
}
export interface HelpTask {
  id: number;
  progs: Job | undefined;
  canGet: HelpTaskState;
}

function taskState(job: Job | undefined, needs: number): HelpTaskState {
  if (job?.hasTake) return HelpTaskState.Taken;
  return (job?.progs[0]?.prog ?? 0) >= needs ? HelpTaskState.Done : HelpTaskState.Open;
}

/** What can be taken is on top. */
export const helpTasks = ({ task }: Pick<PlayerGuild, "task">): HelpTask[] =>
  Object.entries(tab.unionHT)
    .map(([key, row]): HelpTask => {
      const id = Number(key);
      const progs = task?.jobs.find((job) => job.id === id);
      return { id, progs, canGet: taskState(progs, row!.progressM) };
    })
    .sort((a, b) => a.canGet - b.canGet);
