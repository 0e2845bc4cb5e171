import type { TaskContent } from "#content/tables/pve/taskContent";
import type { Job } from "#proto/gen/messages";
import { isTaskDone, isTaskOpen, type TaskView } from "./taskRules";

export enum TaskType {
  Daily = 1,
  Achv,
  Main,
  HideTask,
  CityAchv,
}
/** In the order in which lists show them. */
export enum TaskStateType {
  /** The reward can be taken. */
  Available,
  None,
  /** Not done, and there is a way to where it can be. */
  Go,
  Received,
}
/** What a tap on the battlefield did for the task that counts them. */
export enum TapResult {
  NoSuchTask,
  Counted,
  /** It was the last one. */
  Completed,
  DoneBefore = 4,
}
export type Jobs = { [id: number]: Job | undefined };

const MUCH = 100_000;

export function stateOf(row: TaskContent, job: Job | undefined): TaskStateType {
  if (job?.hasTake) return TaskStateType.Received;
  if (isTaskDone(row, job)) return TaskStateType.Available;
  return row.bt ? TaskStateType.Go : TaskStateType.None;
}
/** What is shown, of how much, and their ratio. */
export function progressOf({ sb }: TaskContent, job: Job | undefined): [shown: number, target: number, ratio: number] {
  const target = sb || MUCH;
  const shown = job?.hasTake ? target : Math.min(job?.progs[0]?.prog ?? 0, target);
  return [shown, target, shown / target];
}

export function sortTasks(rows: readonly TaskContent[], jobs: Jobs): TaskContent[] {
  const state = (row: TaskContent) => stateOf(row, jobs[row.id]);
  return [...rows].sort((a, b) => state(a) - state(b) || a.rank - b.rank || a.id - b.id);
}

/** Tasks that open after one another come by their places, all others by what opens them. */
const turn = ({ ul, rank }: TaskContent): number => (ul?.[0] === 1 ? rank : (ul?.[1] ?? 0));
/** Of each way to open, the tasks up to the first that is still closed; those without a condition are always there. */
export function openTasks(rows: readonly TaskContent[], view: TaskView): TaskContent[] {
  const blocked = new Set<number>();
  const inTurn = [...rows].sort((a, b) => turn(a) - turn(b) || a.id - b.id);
  return inTurn.filter((row) => {
    const kind = row.ul?.[0] ?? 0;
    if (!isTaskOpen(row, view)) blocked.add(kind);
    return !blocked.has(kind);
  });
}

/** Of each chain the last step that is open. */
export function currentSteps(rows: readonly TaskContent[], view: TaskView): TaskContent[] {
  const steps = new Map<number, TaskContent>();
  const ended = new Set<number>();
  for (const row of rows) {
    const chain = row.chain ?? row.id;
    if (!isTaskOpen(row, view)) ended.add(chain);
    if (!ended.has(chain)) steps.set(chain, row);
  }
  return [...steps.values()];
}
