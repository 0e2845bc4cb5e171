// Events with one thing to take, or none.
import { MINI_PROGRAM_GIFTS } from "#content/settings";
import { Setting } from "#content/tab";
import { RET } from "#proto/RET";
import { type Feature, Refusal } from "../Feature";
import { running, runningWith } from "./activities";
import { finishRunTask, newTasks, rewardsDue } from "./activityTasks";
import { grant } from "./items";

export default {
  activities: {
    15: { part: "addition", first: ({ openId }) => ({ openId }) },
    /** A treat: whoever has had it sees no more of it, and whoever was away finds it in a letter. */
    23: {
      part: "normal",
      first: ({ openId, actId }) => ({ openId, task: newTasks(actId) }),
      due: ({ task }, call) => rewardsDue(call, task),
      isFinished: ({ task }) => task.jobs.every(({ hasTake }) => hasTake),
    },
  },

  services: {
    DsfAct: {
      TakeReward(call, { openId }) {
        const { task } = runningWith(call, "normal", openId).record;
        for (const { id } of task.jobs) finishRunTask(call, task, id);
      },
    },
    ActAddMiniProgram: {
      TakeReward(call, { openId }) {
        const { addMiniProgram } = call.player.act;
        running(call, openId);
        if (addMiniProgram.received) throw new Refusal(RET.Refused);
        addMiniProgram.received = true;
        grant(call, Setting[MINI_PROGRAM_GIFTS]);
      },
    },
  },
} satisfies Feature;
