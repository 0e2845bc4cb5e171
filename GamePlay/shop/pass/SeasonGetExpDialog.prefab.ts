/*
 * Lays out the season's tasks as a list of rows 116 high, below the level, its progress and a line
 * for the countdown.
 */
import { box, label, list } from "#engine/prefab";
import { dialog, textBar } from "#uikit/pieces";
import { taskRow } from "../../pve/taskParts";

export default dialog(
  "activity",
  "添炭",
  {
    level: label("", "heading", { w: "fill", fit: "shrink" }),
    progress: textBar({ color: "main", size: "L", w: "fill" }),
    next: label("", "side", { w: "fill", fit: "shrink" }),
    tasks: list({ w: "fill", h: 700, gap: 10, pad: 2 }, box({ w: "fill", h: 116 }, { task: taskRow() })),
  },
  "busy",
);
