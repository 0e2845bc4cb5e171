import { tab } from "#content/tab";
import type { TaskContent } from "#content/tables/taskContent";
import type { TaskChest } from "#content/tables/taskDailyAward";
import { RET } from "#proto/RET";
import { isTaskDone, isTaskOpen } from "../../GamePlay/pve/taskRules";
import { type Call, Refusal, type Service } from "../Call";
import { grant } from "../items";
import { jobOf, taskView } from "../tasks";

function takeTask(call: Call, row: TaskContent | undefined): void {
  const job = row && jobOf(call.player, row);
  if (!row || !job || job.hasTake || !isTaskDone(row, job) || !isTaskOpen(row, taskView(call.player)))
    throw new Refusal(RET.Refused);
  job.hasTake = true;
  const { day } = call.player.day;
  day.dayAct += row.jf ?? 0;
  day.weekAct += row.jf ?? 0;
  grant(call, row.aw);
}

function takeChest(call: Call, row: TaskChest | undefined, points: number, taken: number[]): void {
  if (!row || points < row.ac || taken.includes(row.id)) throw new Refusal(RET.Refused);
  taken.push(row.id);
  grant(call, row.aw);
}

export const Task: Service<"TaskServer"> = {
  TakeRwd(call, { ids = [] }) {
    for (const id of ids) takeTask(call, tab.taskContent[id]);
  },
  TakeDayRwd(call, { ids = [] }) {
    const { day } = call.player.day;
    for (const id of ids) takeChest(call, tab.taskDailyAward[id], day.dayAct, day.dayIds);
  },
  TakeWeekRwd(call, { ids = [] }) {
    const { day } = call.player.day;
    for (const id of ids) takeChest(call, tab.taskWeeklyAward[id], day.weekAct, day.weekIds);
  },
};
