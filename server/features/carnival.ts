// The welcome party: every day opens its tasks, and they count from then on.
import { TaskCond } from "#content/tables/pve/taskContent";
import { daysOfTasks, openDays, partyGifts } from "../../GamePlay/activities/party/partyRules";
import { jobsOf } from "../../GamePlay/activities/tasks/taskRules";
import type { Call, Feature } from "../Feature";
import type { RecordOf } from "../runs";
import { settle, takeGift } from "../scores";
import { runningWith } from "./activities";
import { finishRunTask } from "./activityTasks";
import { did } from "./tasks";

type Party = RecordOf<"Carnival">;
function openTasks({ openId, task }: Party, { player, now }: Call): void {
  const run = player.act.open.find((one) => one.openId === openId);
  const ids = run ? daysOfTasks().slice(0, openDays(run, now)).flat() : [];
  task.jobs.push(...jobsOf(ids.filter((id) => !task.jobs.some((job) => job.id === id))));
}

export default {
  /** Whoever was here already when the party came has all its days, too. */
  login(call) {
    for (const party of call.player.act.Carnival) openTasks(party, call);
  },

  activities: {
    12: {
      part: "Carnival",
      first: ({ openId }) => ({ openId, task: { jobs: jobsOf(daysOfTasks()[0]!) }, hasTaken: [] }),
      everyDay: openTasks,
      due: (record, call) => settle(call, record, partyGifts()),
    },
  },

  services: {
    Carnival: {
      GetDailyReward(call, { openId, taskId }) {
        finishRunTask(call, runningWith(call, "Carnival", openId).record.task, taskId);
      },
      GetStageReward(call, { openId, stageId }) {
        takeGift(call, runningWith(call, "Carnival", openId).record, partyGifts(), stageId);
      },
      /** People talk whether there is a party or not. */
      SendChatRecord: (call) => void did(call, TaskCond.Talk),
    },
  },
} satisfies Feature;
