/*
 * Pays out tasks and the daily and weekly chests. A finished task adds its points to both the
 * day's and the week's count, and those counts decide which chests can be opened. Each request
 * gathers the prices of all its ids first and gives them in one reward call, so a refused id ends
 * it before anything is handed out.
 */
import { tab } from "#content/tab";
import type { TaskContent } from "#content/tables/pve/taskContent";
import type { TaskChest } from "#content/tables/pve/taskDailyAward";
import { RET } from "#proto/RET";
import { isTaskDone, isTaskOpen } from "../../GamePlay/pve/taskRules";
import type { Price } from "../../GamePlay/uikit/itemRules";
import { type Call, Refusal, type Service } from "../Call";
import { reward } from "../items";
import { jobOf, taskView } from "../tasks";
import { mustBeOpen } from "../unlocks";

const DAILY = "taskDaily";
/** The feature that each type of task belongs to. */
const features = { 1: DAILY, 2: "task", 3: "taskLine", 4: "task", 5: "task" } as const;

function finishTask(call: Call, row: TaskContent | undefined): readonly Price[] {
  const job = row && jobOf(call.player, row);
  if (!row || !job || job.hasTake || !isTaskDone(row, job) || !isTaskOpen(row, taskView(call.player)))
    throw new Refusal(RET.Refused);
  mustBeOpen(call, features[row.type]);
  // A row may hang on one more feature besides that of its type; both must be open.
  if (row.hd) mustBeOpen(call, row.hd);
  job.hasTake = true;
  const { day } = call.player.day;
  day.dayAct += row.jf ?? 0;
  day.weekAct += row.jf ?? 0;
  return row.aw;
}

function openChest(row: TaskChest | undefined, points: number, taken: number[]): readonly Price[] {
  if (!row || points < row.ac || taken.includes(row.id)) throw new Refusal(RET.Refused);
  // Noted at once, so an id named twice in one request is refused the second time.
  taken.push(row.id);
  return row.aw;
}

export const Task: Service<"TaskServer"> = {
  TakeRwd(call, { ids = [] }) {
    reward(
      call,
      ids.flatMap((id) => finishTask(call, tab.taskContent[id])),
    );
  },
  TakeDayRwd(call, { ids = [] }) {
    mustBeOpen(call, DAILY);
    const { day } = call.player.day;
    reward(
      call,
      ids.flatMap((id) => openChest(tab.taskDailyAward[id], day.dayAct, day.dayIds)),
    );
  },
  TakeWeekRwd(call, { ids = [] }) {
    mustBeOpen(call, DAILY);
    const { day } = call.player.day;
    reward(
      call,
      ids.flatMap((id) => openChest(tab.taskWeeklyAward[id], day.weekAct, day.weekIds)),
    );
  },
};
