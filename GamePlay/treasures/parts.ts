// What the screens of treasures are made of: the treasures themselves, their places on a shelf, and shelves.
import type { Place } from "#engine/data";
import { box, col, label, piece, rich, row, sprite } from "#engine/prefab";
import { button, redDot, several, skillButton, squareButton, stars, textBar } from "#uikit/pieces";

export const wonderKids = {
  body: sprite(""),
  face: sprite(""),
  snore: box(
    { w: 44, h: 48, hidden: true },
    { _z: label("z", "snore", { left: 0, bottom: -1 }), _zz: label("z", "snore", { right: 0, top: -7, scale: 0.7 }) },
  ),
};
/** A treasure that fills its place, on the lower edge of it. */
export const wonder = (o: Place) => piece("Wonder", o, wonderKids);

/** Height of a place, and where the board runs through it. */
export const [PLACE, BOARD] = [296, 196];
export const treasureCellKids = {
  dish: sprite("tex/treasure/dish4", { top: 154, w: 132, h: 38 }),
  wonder: wonder({ left: 8, right: 8, top: 14, h: 160 }),
  plate: box(
    { pic: "tex/ui/pill/stamp", left: 2, right: 2, top: BOARD - 2, h: 42 },
    { name: label("", "wonder4", { left: 6, right: 6, y: 2, fit: "shrink" }) },
  ),
  kind: sprite("tex/treasure/cast", { left: 4, top: 246 }),
  stars: stars({ left: 38, top: 248 }),
  bits: textBar({ left: 42, w: 118, top: 249, color: "main", hidden: true }),
  level: label("", "onPicture", { left: 10, top: 4 }),
  // In place of the pieces: there are enough.
  ready: box(
    { pic: "tex/ui/pill/green", left: 40, w: 122, top: 245, h: 38, hidden: true },
    { _ready: label("可合成", "tinyLight", { left: 8, right: 8, fit: "shrink" }) },
  ),
  // What the album has not seen yet.
  fresh: row(
    { pic: "tex/ui/pill/yellow", h: 44, pad: 10, top: 150, gap: 4, hidden: true },
    { _star: sprite("tex/ui/mark/starL1", { w: 30, h: 30 }), worth: label("", "value") },
  ),
  red: redDot({ top: BOARD - 18, right: -4 }),
};
/** A treasure's place on a shelf: who it is, and how far it has come. */
const treasureCell = (o: Place = {}) => piece("TreasureCell", { w: 164, h: PLACE, ...o }, treasureCellKids);

const board = box(
  { w: "fill", h: PLACE },
  {
    niche: box({ pic: "tex/treasure/niche", left: 8, right: 8, top: 0, h: BOARD + 10 }, {}),
    lit: sprite("tex/treasure/lit", { left: 8, top: -8, hidden: true }),
    _board: box({ pic: "tex/treasure/shelf", left: 0, right: 0, top: BOARD, h: 34 }, {}),
    // Where half of the places stay empty there is something for him, too.
    raccoon: sprite("tex/hero/raccoon", { right: 40, top: 6, w: 200, h: 193, hidden: true }),
    members: several({ left: 14, top: 0, gap: 1 }, box({ w: 164, h: PLACE }, { member: treasureCell() })),
  },
);

/** In a dialog: who belongs to a suit, side by side on a shelf; `showSuitMembers` fills it. */
export const suitMembers = () =>
  box(
    { w: "fill", h: 176 },
    {
      niche: box({ pic: "tex/treasure/niche", left: 8, right: 8, top: 0, h: 150 }, {}),
      _edge: box({ pic: "tex/treasure/shelf", left: 0, right: 0, top: 142, h: 34 }, {}),
      members: several({ top: 14, gap: 14 }, box({ w: 128, h: 132 }, { one: wonder({ w: "fill", h: "fill" }) })),
    },
  );

/** A suit, a group, or a part of one: `showShelf` fills it. */
export const shelfRow = () =>
  box(
    { w: "fill" },
    {
      ring: box({ pic: "tex/treasure/ring", left: -10, right: -10, top: -10, bottom: -10, hidden: true }, {}),
      _paper: box({ pic: "tex/ui/panel/card", left: 0, right: 0, top: 20, bottom: 0 }, {}),
      _all: col(
        { w: "fill" },
        {
          plate: box(
            { pic: "tex/treasure/plate4", w: "fill", h: 58, z: 1 },
            {
              shelfName: label("", "shelf4", { left: 24, right: 150, y: 3, align: "left", fit: "shrink" }),
              count: label("", "shelf4", { right: 24, y: 3 }),
            },
          ),
          boards: several({ w: "fill", dir: "col" }, board),
          words: several(
            { w: "fill", dir: "col", pad: 14, gap: 4, align: "start" },
            box({ w: 640 }, { line: rich("", { w: 640, style: "body", theme: "light" }) }),
          ),
        },
      ),
      skill: skillButton({ right: 36, top: 112, w: 104, h: 104, hidden: true }),
      skillKind: box(
        { pic: "tex/ui/pill/red", right: 14, top: 58 + BOARD - 2, w: 148, h: 42, hidden: true },
        { kindWord: label("", "tinyLight", { left: 6, right: 6, fit: "shrink" }) },
      ),
      bang: box(
        { w: 244, h: 124, top: -46, x: 64, hidden: true },
        { _burst: sprite("tex/treasure/bang"), _word: label("咔哒！", "click", { angle: 7, w: 170, fit: "shrink" }) },
      ),
    },
  );

/** What a treasure or a suit does, part by part: `showSections` fills it. */
export const sections = () =>
  several(
    { w: "fill", dir: "col", gap: 10 },
    col(
      { pic: "tex/ui/panel/card", w: "fill", pad: 18, gap: 6, align: "start" },
      {
        _head: row(
          { w: "fill", gap: 12 },
          {
            icon: skillButton({ w: 76, h: 76, hidden: true }),
            _words: col(
              { w: "fill", gap: 0, align: "start" },
              {
                title: label("", "heading", { w: "fill", align: "left", fit: "shrink" }),
                note: label("", "side", { w: "fill", align: "left", fit: "shrink" }),
              },
            ),
            info: squareButton("tex/ui/icon/info", { color: "second", small: true, hidden: true }),
          },
        ),
        lines: several(
          { w: "fill", dir: "col", gap: 6 },
          row(
            { w: "fill", gap: 10 },
            {
              lock: sprite("tex/ui/mark/lock", { w: 30, h: 30, hidden: true }),
              text: rich("", { w: "fill", style: "side", theme: "light" }),
              value: label("", "value"),
              gain: label("", "gain"),
            },
          ),
        ),
      },
    ),
  );

/** The player's four slots for skills. */
export const slots = (o: Place & { gap?: number } = {}) =>
  several(
    { gap: 14, align: "start", ...o },
    col(
      { w: 146, gap: 8 },
      {
        _tile: box(
          { w: 112, h: 112 },
          { skill: skillButton({ w: 112, h: 112 }), free: redDot({ right: -10, top: -8 }) },
        ),
        name: label("", "tiny", { w: 144, fit: "shrink" }),
        act: button("", { color: "good", size: "S", w: 140 }),
      },
    ),
  );
