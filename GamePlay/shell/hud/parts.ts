import type { Place } from "#engine/data";
import { bar, box, col, label, piece, row, sprite } from "#engine/prefab";
import { button, itemCell, sideEntry, textBar } from "#uikit/pieces";

type Side = "left" | "right";

/** Called out from the edge towards the street. */
const call = (side: Side) =>
  box(
    { pic: "tex/ui/panel/bubble", w: 272, h: 60, top: 14, [side]: 112, hidden: true },
    { call: label("", "tiny", { w: 240, fit: "shrink" }) },
  );
export const edgePlaceKids = (side: Side) => ({
  entry: sideEntry(),
  lock: sprite("tex/ui/mark/lock", { w: 44, h: 44, top: 26, right: 8, hidden: true }),
  progress: bar("tex/ui/bar/mainS", { w: 86, h: 20, top: 66, back: "tex/ui/bar/troughS", hidden: true }),
  bubble: call(side),
});
const place = (side: Side) => piece("EdgePlace", { w: 112, h: 112, hidden: true }, edgePlaceKids(side));

/** Five below each other; those that find no room stand beside them. */
export const edgeKids = (side: Side) => {
  const column = { w: 112, gap: 8, top: 0 };
  const at = place(side);
  return {
    _outer: col({ ...column, [side]: 0 }, { place1: at, place2: at, place3: at, place4: at, place5: at }),
    _inner: col({ ...column, [side]: 120 }, { place6: at, place7: at, place8: at, place9: at, place10: at }),
  };
};
/** The entries at an edge of the screen. */
export const edge = (side: Side, o: Place = {}) =>
  piece("Edge", { w: 112, h: 592, side, ...o } as Place, edgeKids(side));

export const taskStripKids = {
  ground: box({ pic: "tex/ui/panel/strip", w: "fill", h: "fill" }, {}),
  _line: row(
    { left: 12, right: 12, h: 92, gap: 14 },
    {
      reward: itemCell({ w: 72, h: 72 }),
      _texts: col(
        { w: "fill", gap: 6 },
        { text: label("", "body", { w: "fill", fit: "shrink", align: "left" }), progress: textBar({ w: "fill" }) },
      ),
      go: button("", { color: "second", size: "S" }),
    },
  ),
};
/** The task of the moment, and the way to it or to its reward. */
export const taskStrip = (o: Place = {}) => piece("TaskStrip", { w: "fill", h: 96, ...o }, taskStripKids);
