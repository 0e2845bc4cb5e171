import { tab } from "#content/tab";
import type { TaskChest } from "#content/tables/pve/taskDailyAward";
import { getModel } from "#main/ModelManager";
import { ask } from "#net/ask";
import { TaskStateType } from "../../GamePlay/pve/taskState";
import type { Habit } from "./playing/Habit";

const { Available } = TaskStateType;
const ids = (rows: readonly { id: number }[]): number[] => rows.map(({ id }) => id);

/** The day's tasks with their chests, and the achievements, which follow one another. */
export default {
  door: "taskDaily",
  visit() {
    const tasks = getModel("TaskModel");
    for (let done = [0]; done.length; ) {
      done = ids([...tasks.getDCfg(), ...tasks.getAchvCfg()].filter((row) => tasks.getTaskState(row) === Available));
      if (done.length) ask("TaskServer", "TakeRwd", { ids: done });
    }
    const full = (chests: object, state: "getDayState" | "getWeekState") =>
      ids((Object.values(chests) as TaskChest[]).filter((row) => tasks[state](row.id, row) === Available));
    const day = full(tab.taskDailyAward, "getDayState");
    const week = full(tab.taskWeeklyAward, "getWeekState");
    if (day.length) ask("TaskServer", "TakeDayRwd", { ids: day });
    if (week.length) ask("TaskServer", "TakeWeekRwd", { ids: week });
  },
} satisfies Habit;
