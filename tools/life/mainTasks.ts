/*
 * Takes the main line's rewards in a row, reading the next task from the model after each, until
 * one isn't finished or no task is left.
 */
import { TaskCond } from "#content/tables/pve/taskContent";
import { getModel } from "#main/ModelManager";
import { ask } from "#net/ask";
import { pointed } from "../../GamePlay/shell/hud/pointed";
import type { Habit } from "./playing/Habit";

/** The main line's tasks, one after the other, where the finger points. */
export default {
  door: "taskLine",
  glows: () => pointed() === "taskLine" || pointed() === "street",
  visit() {
    const tasks = getModel("TaskModel");
    const row = tasks.getMainCfg();
    // A task that asks for taps is fulfilled first, with as many taps as its row demands, so that
    // the loop below can take it.
    if (row && row.cd[0]![0] === TaskCond.Tap) ask("BattleServer", "ClickSol", { times: row.sb });
    for (let task = row; task && tasks.getMainRed(); task = tasks.getMainCfg())
      ask("TaskServer", "TakeRwd", { ids: [task.id] });
  },
} satisfies Habit;
