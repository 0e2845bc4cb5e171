import { box, label, list, row, sprite } from "#engine/prefab";
import { dialog, itemCell } from "#uikit/pieces";

const CELL = 146;
/** Closed, or with what somebody has found in it. */
const prize = box(
  { w: CELL, h: 176 },
  {
    closed: sprite("", { top: 4, w: 120, h: 120 }),
    item: itemCell({ top: 8, w: 110, h: 110 }),
    star: sprite("tex/ui/icon/crown", { right: 6, top: -8, w: 48, h: 48 }),
    who: label("", "tiny", { w: 136, top: 132, fit: "shrink" }),
  },
);

export default dialog(
  "unionGvg",
  "",
  {
    _line: row(
      { w: "fill", gap: 12 },
      {
        whose: label("", "heading", { w: "fill", align: "left", fit: "shrink" }),
        opened: label("", "side"),
      },
    ),
    wait: label("", "warning", { w: "fill" }),
    boxes: list({ w: "fill", h: 560, columns: 4 }, prize),
  },
  "party",
);
