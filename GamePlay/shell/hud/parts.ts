import type { Place } from "#engine/data";
import { bar, box, col, label, piece, row } from "#engine/prefab";
import { button, itemCell, sideEntry, textBar } from "#uikit/pieces";

export const edgePlaceKids = {
  entry: sideEntry(),
  progress: bar("tex/ui/bar/mainS", { w: 86, h: 20, top: 66, back: "tex/ui/bar/troughS", hidden: true }),
};
const place = () => piece("EdgePlace", { w: 112, h: 112, hidden: true }, edgePlaceKids);

export const edgeKids = { place1: place(), place2: place(), place3: place(), place4: place(), place5: place() };
/** A column of entries at an edge of the screen. */
export const edge = (side: "left" | "right", o: Place = {}) =>
  piece("Edge", { w: 112, dir: "col", gap: 8, side, ...o } as Place, edgeKids);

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

/** Their names are longer than those of features. */
const NAMED = 148;
const newcomer = () => sideEntry({ w: NAMED, hidden: true });
export const newcomersKids = { first: newcomer(), second: newcomer(), third: newcomer() };
/** Enemies whom the player has not met. */
export const newcomers = (o: Place = {}) => piece("Newcomers", { w: NAMED, dir: "col", gap: 8, ...o }, newcomersKids);
