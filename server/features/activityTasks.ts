// Tasks of activities: what a player has done while one runs, and what that brings.
import { tab } from "#content/tab";
import type { ActTask } from "#content/tables/activities/actTask";
import type { Tasks } from "#proto/gen/messages";
import { RET } from "#proto/RET";
import { isShown, minutesOnline, newJobs, type TaskPlayer, taskView } from "../../GamePlay/activities/tasks/taskRules";
import { TaskStateType } from "../../GamePlay/pve/taskState";
import type { Price } from "../../GamePlay/shared/itemRules";
import { type Call, type Feature, Refusal, type Whole } from "../Feature";
import { wholeCount } from "../limits";
import { runningWith } from "./activities";
import { grant, pay } from "./items";

/**
 * Whole tasks as the record keeps them; every function below works on these same objects in place.
 */
type OwnTasks = Whole<Tasks>;

export const newTasks = (actId: number): OwnTasks => ({ jobs: newJobs(actId) });

/**
 * What the task rules want to know of a player, taken afresh for each call; minutes run from the
 * start of today to now.
 */
const playerOf = ({ player, now, clock }: Call): TaskPlayer => ({
  stageId: player.battle.stageId,
  lordLevel: player.heroes.laird.level,
  vipLevel: player.vip.level,
  loginDays: player.user.loginDays,
  minutes: minutesOnline(player.user, now, clock.dayStart(clock.day())),
});
/** Minutes online on the last day on which the player was here, until its midnight. */
function minutesThen({ player: { user }, own, clock }: Call): number {
  // Both ends of the day in dayHere: its own start and the start of the day after.
  const [from, until] = [own.dayHere, own.dayHere + 1].map((day) => clock.dayStart(day)) as [number, number];
  // A logout no earlier than the last login means the session is closed, so onlineTime already
  // holds all its seconds: 3,599 of them give 59 minutes. An open session is counted up to
  // midnight instead of now, or minutes of the new day would slip in.
  const hasLeft = own.logoutTime >= user.loginTime;
  return hasLeft ? Math.floor(user.onlineTime / 60) : minutesOnline(user, until, from);
}
function isDone(job: OwnTasks["jobs"][number], who: TaskPlayer): boolean {
  const row = tab.actTask[job.id];
  // Rows with an exchangeB never count as done here; they go through swap.
  return !!row && !row.exchangeB && isShown(row, who) && taskView(row, job, who).state === TaskStateType.Available;
}

export function finishRunTask(call: Call, { jobs }: OwnTasks, id: number): void {
  const job = jobs.find((one) => one.id === id);
  if (!job || !isDone(job, playerOf(call))) throw new Refusal(RET.Refused);
  // Marked before the reward is granted; countInRuns also stops counting for a job once this is
  // set.
  job.hasTake = true;
  grant(call, tab.actTask[id]!.reward);
}
/** What was done and not claimed when the day ended. */
export function rewardsDue(call: Call, { jobs }: OwnTasks): Price[] {
  // Only the minutes are those of the last day here; stage, levels and login days are the present
  // ones. Nothing is marked as taken, because lookAfterRuns has removed the record before it asks
  // for what is due.
  const who = { ...playerOf(call), minutes: minutesThen(call) };
  return jobs.flatMap((job) => (isDone(job, who) ? tab.actTask[job.id]!.reward : []));
}

/** What somebody gives away for something else. */
function swap(call: Call, { jobs }: OwnTasks, id: number, times: number): void {
  const job = jobs.find((one) => one.id === id);
  // An unknown id leaves exchangeB empty and is refused below; a row without times has no limit.
  const { exchangeA = [], exchangeB = [], times: most = Infinity, ...row } = tab.actTask[id] ?? {};
  const mayDo = job && exchangeB.length && isShown(row as ActTask, playerOf(call));
  // The limit itself may be reached: with 3 done and 5 allowed, 2 more pass and 3 are refused.
  if (!mayDo || job.exTimes + wholeCount(times) > most) throw new Refusal(RET.Refused);
  for (const [item, each] of exchangeA) pay(call, item, each * times);
  job.exTimes += times;
  grant(
    call,
    exchangeB.map(([item, each]) => [item, each * times]),
  );
}

export default {
  activities: {
    1: {
      part: "normal",
      first: ({ openId, actId }) => ({ openId, task: newTasks(actId) }),
      // Type 1 sends unclaimed rewards when its run ends. Type 17 has no due, so there they lapse.
      due: ({ task }, call) => rewardsDue(call, task),
    },
    17: { part: "normal", first: ({ openId, actId }) => ({ openId, task: newTasks(actId) }) },
  },

  services: {
    ActNormal: {
      TakeReward(call, { openId, id }) {
        // runningWith comes first, so a run that is over or not yet open is refused before any
        // task is looked at.
        finishRunTask(call, runningWith(call, "normal", openId).record.task, id);
      },
      ActExchangeItem(call, { openId, num, id }) {
        swap(call, runningWith(call, "normal", openId).record.task, id, num);
      },
    },
  },
} satisfies Feature;
