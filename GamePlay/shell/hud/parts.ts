import type { Clips } from "#engine/clip";
import type { Place } from "#engine/data";
import { bar, box, col, label, piece, row, sprite } from "#engine/prefab";
import { button, itemCell, redDot, several, sideEntry, textBar } from "#uikit/pieces";

type Side = "left" | "right";

/** Called out from the edge to the pavement: two lines, the tail to whoever speaks. */
const call = (side: Side) =>
  box(
    { pic: "tex/ui/panel/bubble", w: 196, h: 86, top: 6, [side]: 112, hidden: true },
    {
      _tail: sprite("tex/ui/panel/bubbleTail", { [side]: -38, top: 22, angle: side === "left" ? -90 : 90 }),
      call: label("", "tiny", { w: 168 }),
    },
  );
export const edgePlaceKids = (side: Side) => ({
  ring: sprite("tex/ui/entry/ring", { top: -13, hidden: true }),
  entry: sideEntry(),
  lock: sprite("tex/ui/mark/lock", { w: 44, h: 44, top: 26, right: 8, hidden: true }),
  progress: bar("tex/ui/bar/mainS", { w: 86, h: 20, top: 66, back: "tex/ui/bar/troughS", hidden: true }),
  bubble: call(side),
});
const PITCH = 120;
const place = (side: Side, row: number, column = 0) =>
  piece(
    "EdgePlace",
    { w: 112, h: 112, top: PITCH * row, [side]: PITCH * column, hidden: true } as Place,
    edgePlaceKids(side),
  );
/** It steams while something in it waits. */
const steams: Clips = {
  steam: {
    loop: true,
    tracks: {
      steam: {
        y: [
          [0, 0],
          [1.6, 8],
        ],
        opacity: [
          [0, 0],
          [0.5, 255],
          [1.6, 0],
        ],
      },
    },
  },
};

export const edgeKids = (side: Side) => ({
  place1: place(side, 0),
  place2: place(side, 1),
  place3: place(side, 2),
  place4: place(side, 3),
  beside: place(side, 0, 1),
  steamer: box(
    { w: 112, h: 112, top: 3 * PITCH, [side]: 0, hidden: true, clips: steams, play: "steam" },
    {
      steam: sprite("tex/ui/entry/steam", { left: 8, top: -30 }),
      _stack: sprite("tex/ui/entry/steamer", { top: -16 }),
      _pill: box(
        { pic: "tex/ui/pill/label", bottom: 0, h: 30 },
        { _pad: row({ pad: 12 }, { many: label("", "badge") }) },
      ),
      waits: redDot({ top: -4, right: 10 }),
    },
  ),
});
/** The entries at an edge of the screen. */
export const edge = (side: Side, o: Place = {}) =>
  piece("Edge", { w: 112, h: 472, side, ...o } as Place, edgeKids(side));

/** The steamer's basket, pulled out. */
export const basket = (o: Place = {}) =>
  box(
    { w: 564, h: 164, hidden: true, ...o },
    {
      _wood: sprite("tex/ui/entry/basket", { bottom: 0 }),
      warm: several({ top: 14, h: 112 }, box({ w: 108, h: 112 }, { entry: sideEntry({ w: 102 }) })),
    },
  );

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
export const bossLineKids = {
  _ground: box({ pic: "tex/ui/panel/stripBoss", w: "fill", h: "fill" }, {}),
  _line: row(
    { left: 12, right: 16, h: 92, gap: 14 },
    {
      face: sprite("", { w: 84, h: 84 }),
      _texts: col(
        { w: "fill", gap: 2 },
        {
          who: label("", "bossName", { w: "fill", fit: "shrink", align: "left" }),
          ask: label("", "body", { w: "fill", fit: "shrink", align: "left" }),
        },
      ),
      _more: sprite("tex/ui/icon/info", { w: 40, h: 40 }),
    },
  ),
};
/** Who comes, and what he asks for. */
export const bossLine = (o: Place = {}) => piece("BossLine", { w: "fill", h: 96, ...o }, bossLineKids);

/** The task of the moment, and the way to it or to its reward. */
export const taskStrip = (o: Place = {}) => piece("TaskStrip", { w: "fill", h: 96, ...o }, taskStripKids);
