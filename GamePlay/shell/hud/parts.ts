import type { Clips } from "#engine/clip";
import type { Place } from "#engine/data";
import { bar, box, col, type Kids, label, piece, row, sprite } from "#engine/prefab";
import { button, itemCell, redDot, sideEntryKids, textBar } from "#uikit/pieces";

type Side = "left" | "right";

/** One place of a corner, and what lies between two of them. */
const [W, H, GAP] = [90, 102, 14];
/** As wide as the words below it may become, whose pill is tighter than elsewhere: two long ones don't touch. */
const ENTRY = 100;
const pill = <K extends Kids>(k: K) =>
  box(
    { w: ENTRY, h: 30, bottom: 0 },
    { _pill: box({ pic: "tex/ui/pill/label", h: 30 }, { _pad: row({ pad: 4 }, k) }) },
  );
const entry = () =>
  piece(
    "SideEntry",
    { w: ENTRY, h: H },
    {
      ...sideEntryKids,
      _pill: pill({ name: label("", "tinyLight", { fit: "shrink" }) }),
    },
  );

export const edgePlaceKids = {
  ring: sprite("tex/ui/entry/ring", { top: -13, hidden: true }),
  entry: entry(),
  lock: sprite("tex/ui/mark/lock", { w: 44, h: 44, top: 26, right: 0, hidden: true }),
  progress: bar("tex/ui/bar/mainS", { w: 80, h: 18, top: 60, back: "tex/ui/bar/troughS", hidden: true }),
};
const place = () => piece("EdgePlace", { w: W, h: H, hidden: true }, edgePlaceKids);

const SIGN = 46;
export const edgeKids = {
  place1: place(),
  place2: place(),
  place3: place(),
  place4: place(),
  steamer: box(
    { w: W, h: H, hidden: true },
    {
      // Who is in it looks out.
      second: sprite("", { w: SIGN, h: SIGN, x: 17, top: 1, angle: -10 }),
      first: sprite("", { w: SIGN, h: SIGN, x: -16, top: 5, angle: 10 }),
      _stack: sprite("tex/ui/entry/steamer", { top: 0 }),
      _pill: pill({ name: label("", "tinyLight", { fit: "shrink" }) }),
      count: box(
        { pic: "tex/ui/pill/label", top: -8, right: -8, h: 30 },
        { _pad: row({ pad: 8 }, { many: label("", "badge") }) },
      ),
      waits: redDot({ top: -10, right: -6 }),
    },
  ),
};
/** The entries in an upper corner of the street, two by two; the last ones stand farthest outside. */
export const edge = (side: Side, o: Place = {}) =>
  piece(
    "Edge",
    { w: 2 * W + GAP, columns: 2, gap: GAP, align: side === "left" ? "start" : "end", side, ...o } as Place,
    edgeKids,
  );
/** What comes out of the steamer, between the corners. */
export const kept = box({ w: W, h: H }, { entry: entry() });

/** The strip's height, and where the next reward lies on it. */
const [STRIP, REWARD] = [96, 16];
/** The cat breathes, and waves when somebody may have what it keeps. */
const lives: Clips = {
  lives: {
    loop: true,
    tracks: {
      head: {
        y: [
          [0, 0],
          [1.5, -3, "sineInOut"],
          [3, 0, "sineInOut"],
        ],
      },
      arm: {
        angle: [
          [0, 0],
          [0.2, -22, "sineInOut"],
          [0.4, 6, "sineInOut"],
          [0.6, -22, "sineInOut"],
          [0.8, 0, "sineInOut"],
          [3, 0],
        ],
      },
    },
  },
};
export const taskStripKids = {
  ground: box({ pic: "tex/ui/panel/strip", w: "fill", h: "fill" }, {}),
  _line: row(
    { left: 12, right: 12, h: 92, gap: 14 },
    {
      room: box({ w: 78, h: 1 }, {}),
      _texts: col(
        { w: "fill", gap: 6 },
        {
          _head: row(
            { w: "fill", gap: 8 },
            {
              first: box(
                { pic: "tex/ui/pill/yellow", h: 34 },
                { _pad: row({ pad: 10 }, { _this: label("先做", "tiny") }) },
              ),
              text: label("", "body", { w: "fill", fit: "shrink", align: "left" }),
            },
          ),
          progress: textBar({ w: "fill" }),
        },
      ),
      go: button("", { color: "second", size: "S" }),
    },
  ),
  cat: box(
    { left: 0, bottom: 0, w: 150, h: STRIP, clips: lives, play: "lives" },
    {
      arm: box(
        { left: 68, bottom: 42, w: 68, h: 66, hidden: true },
        { _arm: sprite("tex/ui/cat/arm", { w: 68, h: 66 }) },
      ),
      head: sprite("tex/ui/cat/asleep", { left: -8, bottom: 54, w: 112, h: 78 }),
      reward: itemCell({ left: REWARD, bottom: 8, w: 64, h: 64 }),
      _paws: sprite("tex/ui/cat/paws", { left: REWARD, bottom: 53, w: 64, h: 27 }),
    },
  ),
};
/** The task of the moment, and the way to it or to its reward. */
export const taskStrip = (o: Place = {}) => piece("TaskStrip", { h: STRIP, ...o }, taskStripKids);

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
export const bossLine = (o: Place = {}) => piece("BossLine", { h: STRIP, ...o }, bossLineKids);
