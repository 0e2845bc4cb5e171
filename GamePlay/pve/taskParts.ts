/*
 * Builds the two pieces of the task screens: a line of five chests over a bar, and the row of a
 * single task. The labels start out empty, so the words and numbers have to be set from outside.
 * Cells, points and stars come from small functions, so that each place gets one of its own.
 */
import type { Place } from "#engine/data";
import { box, col, label, piece, row, sprite } from "#engine/prefab";
import { button, itemCell, several, textBar } from "#uikit/pieces";

const cell = () => itemCell({ w: 84, h: 84 });
/** What tasks give toward the chests. */
const point = (size: number) => sprite("tex/ui/item/star", { w: size, h: size });
const points = () => label("", "sideValue");
/**
 * Numbers the names, since all five chests belong to one piece: chest(3) makes chest3 and points3.
 * TypeScript would widen such computed keys to plain strings, so the cast restores the exact
 * names; keep it in step with the keys.
 */
const chest = <N extends number>(n: N) =>
  col({ w: "fill", gap: 4 }, { [`chest${n}`]: cell(), [`points${n}`]: points() } as {
    [K in `chest${N}`]: ReturnType<typeof cell>;
  } & { [K in `points${N}`]: ReturnType<typeof points> });

export const chestLineKids = {
  _head: row(
    { w: "fill", gap: 6 },
    { name: label("", "body", { w: "fill", align: "left" }), _point: point(36), have: label("", "value") },
  ),
  _chests: row({ w: "fill" }, { _1: chest(1), _2: chest(2), _3: chest(3), _4: chest(4), _5: chest(5) }),
  bar: textBar({ w: "fill", color: "main", size: "S" }),
};
/** Five chests for activity points, over the bar that leads to them. */
export const chestLine = (o: Place = {}) => piece("ChestLine", { w: "fill", dir: "col", gap: 8, ...o }, chestLineKids);

/**
 * `title` starts hidden beside the bar, so whoever shows it must do so explicitly.
 */
export const taskRowKids = {
  rewards: several({ gap: 10 }, box({ w: 84, h: 84 }, { reward: cell() })),
  _texts: col(
    { w: "fill", gap: 8 },
    {
      _line: row(
        { w: "fill", gap: 12 },
        {
          text: label("", "body", { w: "fill", fit: "shrink", align: "left" }),
          point: point(30),
          note: label("", "sideValue"),
        },
      ),
      _state: row(
        { w: "fill", gap: 12 },
        {
          progress: textBar({ w: "fill" }),
          title: label("", "side", { w: 132, fit: "shrink", align: "right", hidden: true }),
        },
      ),
    },
  ),
  action: button("", { size: "S", w: 140 }),
};
/** A task, how far it is, and what can be done about it. */
export const taskRow = () =>
  piece("TaskRow", { pic: "tex/ui/panel/card", w: "fill", h: 116, dir: "row", pad: 14, gap: 14 }, taskRowKids);
