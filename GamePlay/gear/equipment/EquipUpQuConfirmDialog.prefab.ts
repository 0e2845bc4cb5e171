/*
 * Lays out the question before a quality rise: the same column twice, now and next, with an arrow
 * between and two buttons below. The right column has keys of its own because the dialog class
 * reaches both sides through one ui.
 */
import { col, label, row, sprite } from "#engine/prefab";
import { button, dialog, foot } from "#uikit/pieces";
import { gearTile } from "./parts";

const half = { w: 240, gap: 12 };
const line = { w: 240, fit: "shrink" } as const;

export default dialog(
  "equipView",
  "升品",
  {
    _change: row(
      { gap: 24 },
      {
        _now: col(half, {
          ...gearTile("tile", "thing"),
          name: label("", "q1", line),
          quality: label("", "side", line),
        }),
        _arrow: sprite("tex/ui/mark/up", { w: 52, h: 50, angle: -90 }),
        _next: col(half, {
          ...gearTile("nextTile", "nextThing"),
          nextName: label("", "q1", line),
          nextQuality: label("", "side", line),
        }),
      },
    ),
    _foot: foot({ cancel: button("取消", { color: "second" }), go: button("升品") }),
  },
  "price",
);
