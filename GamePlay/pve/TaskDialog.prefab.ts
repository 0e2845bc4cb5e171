import { col, list, row } from "#engine/prefab";
import { button, dialog, topTabs } from "#uikit/pieces";
import { chestLine, taskRow } from "./taskParts";

export default dialog(
  "task",
  "任务",
  {
    tabs: topTabs(["日常任务", "成就"]),
    // As high on both tabs: nothing moves away under the finger.
    _page: col(
      { w: "fill", h: 852, gap: 24 },
      {
        chests: col({ w: "fill", gap: 18 }, { day: chestLine(), week: chestLine() }),
        tasks: list({ w: "fill", h: "fill", gap: 10 }, col({ w: "fill", h: 116 }, { task: taskRow() })),
      },
    ),
    _foot: row(
      { w: "fill", gap: 20 },
      { share: button("分享", { color: "second", w: 200, hidden: true }), all: button("", { w: 336 }) },
    ),
  },
  "papers",
);
