// The tip jar: the same tasks anew every day, and gifts for all that is in it.
import { TIP } from "#content/items";
import { jarGifts, jarOf } from "../../GamePlay/activities/points/pointRules";
import { jobsOf } from "../../GamePlay/activities/tasks/taskRules";
import type { Call, Feature } from "../Feature";
import { countDone, settle, takeGift } from "../scores";
import { runningWith } from "./activities";
import { finishRunTask } from "./activityTasks";

/** The player had a jar on the last day on which they were here. */
function hadJar({ player, own, clock }: Call, jar: number): boolean {
  const run = player.act.open.find(({ openId }) => openId === jar);
  return !!run && run.startT < clock.dayStart(own.dayHere + 1) && run.stageLimit <= player.battle.stageId;
}

export default {
  activities: {
    21: {
      part: "score",
      first: ({ openId, actId }) => ({ openId, task: { jobs: jobsOf(jarOf(actId).actTask) }, hasTaken: [] }),
      /** What was done is paid: its tips are in the jar already. */
      everyDay(record, call) {
        const left = hadJar(call, record.openId) ? countDone(call, record, TIP) : [];
        record.task.jobs = jobsOf(record.task.jobs.map(({ id }) => id));
        return left;
      },
      due: (record, call) => settle(call, record, jarGifts()),
    },
  },

  services: {
    ActScore: {
      GetDailyReward(call, { openId, taskId }) {
        finishRunTask(call, runningWith(call, "score", openId).record.task, taskId);
      },
      GetStageReward(call, { openId, stageId }) {
        const { run, record } = runningWith(call, "score", openId);
        takeGift(call, record, jarGifts(run.actId), stageId);
      },
    },
  },
} satisfies Feature;
