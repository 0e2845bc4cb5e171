// Tasks of activities: how far they are and whom they are for. For lists, red dots and the server.
import { tab } from "#content/tab";
import type { ActTask } from "#content/tables/activities/actTask";
import { TaskCond } from "#content/tables/pve/taskContent";
import { TaskStateType } from "../../pve/taskState";

/** What tasks ask about a player. */
export interface TaskPlayer {
  stageId: number;
  lordLevel: number;
  vipLevel: number;
  loginDays: number;
  /** Minutes online today. */
  minutes: number;
}
interface Progress {
  hasTake?: boolean;
  progs: readonly { type?: number; prog?: number; hasTake?: boolean }[];
}
export interface TaskView {
  state: TaskStateType;
  /** What shows of its progress: so much of so much. */
  shown: number;
  target: number;
}

/** What it asks for, one after the other. */
const stepsOf = ({ prgesCplx, condition, progressM }: ActTask): readonly [kind: number, target: number][] =>
  prgesCplx ?? condition.slice(0, 1).map(([kind]) => [kind, progressM]);

/** Rows of actTask where nothing is done yet. */
export const jobsOf = (ids: readonly number[]) =>
  ids.map((id) => {
    const kinds = new Set(stepsOf(tab.actTask[id]!).map(([kind]) => kind));
    const progs = [...kinds].map((type) => ({ type, prog: 0, hasTake: false }));
    return { id, progs, hasTake: false, exTimes: 0 };
  });
/** Those of a row of "activity". */
export const newJobs = (actId: number) => jobsOf(tab.activity[actId]?.task ?? []);

export const isShown = ({ stageVis = 0, levelVis = 0, vipVis = 0, loginVis = 0 }: ActTask, who: TaskPlayer): boolean =>
  stageVis <= who.stageId &&
  (!who.lordLevel || levelVis <= who.lordLevel) &&
  vipVis <= who.vipLevel &&
  loginVis <= who.loginDays;

const { Available, None, Go, Received } = TaskStateType;

export function taskView(row: ActTask, job: Progress | undefined, { minutes }: TaskPlayer): TaskView {
  const open = row.jump || row.jumpA ? Go : None;
  let [isTaken, shown, target] = [!!job?.hasTake, 0, 0];
  for (const [kind, asked] of stepsOf(row)) {
    const step = job?.progs.find(({ type }) => type === kind);
    const done = kind === TaskCond.Minutes ? minutes : (step?.prog ?? 0);
    target = asked;
    if (job?.hasTake || step?.hasTake) [isTaken, shown] = [true, target];
    else if (done < target) return { state: isTaken ? Received : open, shown: done, target };
    else shown = target;
  }
  return { state: isTaken ? Received : Available, shown, target };
}

/** Minutes of today. All in seconds; `today`: when the server's day began. */
export const minutesOnline = (
  { onlineTime = 0, loginTime = 0 }: { onlineTime?: number; loginTime?: number },
  now: number,
  today: number,
): number => Math.floor((onlineTime + now - Math.max(loginTime, today)) / 60);
