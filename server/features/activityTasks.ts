// Tasks of activities: what a player has done while one runs, and what that brings.
import { tab } from "#content/tab";
import type { Tasks } from "#proto/gen/messages";
import { RET } from "#proto/RET";
import { isShown, minutesOnline, newJobs, type TaskPlayer, taskView } from "../../GamePlay/activities/tasks/taskRules";
import { TaskStateType } from "../../GamePlay/pve/taskState";
import type { Price } from "../../GamePlay/uikit/itemRules";
import { type Call, type Feature, Refusal, type Whole } from "../Feature";
import { runningWith } from "./activities";
import { grant } from "./items";

type OwnTasks = Whole<Tasks>;

export const newTasks = (actId: number): OwnTasks => ({ jobs: newJobs(actId) });

const playerOf = ({ player, now, clock }: Call): TaskPlayer => ({
  stageId: player.battle.stageId,
  lordLevel: player.heroes.laird.level,
  vipLevel: player.vip.level,
  loginDays: player.user.loginDays,
  minutes: minutesOnline(player.user, now, clock.dayStart(clock.day())),
});
function isDone(call: Call, job: OwnTasks["jobs"][number]): boolean {
  const row = tab.actTask[job.id];
  const who = playerOf(call);
  return !!row && isShown(row, who) && taskView(row, job, who).state === TaskStateType.Available;
}

export function finishRunTask(call: Call, { jobs }: OwnTasks, id: number): void {
  const job = jobs.find((one) => one.id === id);
  if (!job || !isDone(call, job)) throw new Refusal(RET.Refused);
  job.hasTake = true;
  grant(call, tab.actTask[id]!.reward);
}
/** What is done and not claimed. */
export const rewardsDue = (call: Call, { jobs }: OwnTasks): Price[] =>
  jobs.flatMap((job) => (isDone(call, job) ? tab.actTask[job.id]!.reward : []));

export default {
  activities: {
    1: {
      part: "normal",
      first: ({ openId, actId }) => ({ openId, task: newTasks(actId) }),
      due: ({ task }, call) => rewardsDue(call, task),
    },
  },

  services: {
    ActNormal: {
      TakeReward(call, { openId, id }) {
        finishRunTask(call, runningWith(call, "normal", openId).record.task, id);
      },
    },
  },
} satisfies Feature;
