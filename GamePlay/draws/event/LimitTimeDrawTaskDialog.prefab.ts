import { col, label, list } from "#engine/prefab";
import { dialog } from "#uikit/pieces";
import { taskRow } from "../../pve/taskParts";

export default dialog("activity", "嘉宾任务", {
  _about: label("LIMIT_RECRUIT_TASKS", "side", { w: "fill" }),
  tasks: list({ w: "fill", h: 900, gap: 10 }, col({ w: "fill", h: 116 }, { task: taskRow() })),
});
