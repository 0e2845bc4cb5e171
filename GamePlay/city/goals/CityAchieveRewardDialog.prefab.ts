/*
 * Lays out a dialog with a list of task rows and a stall of wares beneath.
 */
import { col, list } from "#engine/prefab";
import { dialog, wares } from "#uikit/pieces";
import { taskRow } from "../../pve/taskParts";

export default dialog(
  "cityBuild",
  "小城成就",
  { goals: list({ w: "fill", h: 760, gap: 10 }, col({ w: "fill", h: 116 }, { goal: taskRow() })) },
  { stall: "belt", goods: { wares: wares() } },
);
