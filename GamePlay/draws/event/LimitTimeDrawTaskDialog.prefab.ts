/*
 * Lays out the task dialog: an explanation, a list of task rows, and a stall showing what the
 * tasks give.
 */
import { col, label, list } from "#engine/prefab";
import { dialog, wares } from "#uikit/pieces";
import { taskRow } from "../../pve/taskParts";

export default dialog(
  "activity",
  "嘉宾任务",
  {
    _about: label("LIMIT_RECRUIT_TASKS", "side", { w: "fill" }),
    tasks: list({ w: "fill", h: 660, gap: 10 }, col({ w: "fill", h: 116 }, { task: taskRow() })),
  },
  { stall: "belt", goods: { wares: wares() } },
);
