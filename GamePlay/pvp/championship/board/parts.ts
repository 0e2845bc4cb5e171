// The two sides of a match: who they are, and both of their teams.
import { pictureOf } from "#content/itemPicture";
import { BUN_CHIPS } from "#content/items";
import type { Clips } from "#engine/clip";
import type { Place } from "#engine/data";
import { box, label, mask, piece, row, sprite } from "#engine/prefab";
import { heroFace, itemCell, named, playerHead, several, slip } from "#uikit/pieces";

// ---- the crowd
/** Now and then they hop behind their barrier, first the ones and then the others. */
const hops = (at: number): Clips => ({
  hop: {
    loop: true,
    tracks: {
      "": {
        y: [
          [at, 0],
          [at + 0.16, 12, "quadOut"],
          [at + 0.32, 0, "quadIn"],
          [at + 0.48, 12, "quadOut"],
          [at + 0.64, 0, "quadIn"],
          [5, 0],
        ],
      },
    },
  },
});
const fans = (color: Color, at: number, o: Place) =>
  box(
    { w: 360, h: 206, ...o },
    {
      _hop: box(
        { w: "fill", h: "fill", clips: hops(at), play: "hop" },
        { _who: sprite(`tex/championship/${color}Fans`, { w: "fill", h: "fill" }) },
      ),
    },
  );
export const crowd = (o: Place) =>
  box(
    { w: 720, h: 206, ...o },
    {
      _red: fans("red", 0.5, { left: 0 }),
      _blue: fans("blue", 2.5, { right: 0 }),
      _barrier: sprite("tex/championship/barrier", { bottom: 0 }),
    },
  );

const leaf = <N extends string>(name: N) =>
  box(
    { w: 52, h: 76 },
    { _leaf: sprite("tex/ui/championship/leaf"), ...named(name, label("", "odds", { w: 44, fit: "shrink" })) },
  );
export const oddsKids = {
  _line: row(
    { gap: 4, left: 0 },
    {
      _times: label("×", "levelOnCard"),
      _ones: leaf("ones"),
      point: label(".", "levelOnCard", { y: -22 }),
      _tenths: leaf("tenths"),
      arrow: sprite("tex/ui/mark/up", { w: 38, h: 38, hidden: true }),
    },
  ),
};

export type Color = "red" | "blue";
/** A card of 336 x 496, its name plate on top. */
export const teamBoardKids = (color: Color) => ({
  _ground: box({ pic: `tex/ui/championship/${color}Side`, left: 0, right: 0, top: 44, bottom: 0 }, {}),
  plate: box(
    { pic: `tex/ui/championship/${color}Name`, left: 0, right: 0, top: 0, h: 88 },
    {
      name: label("", "scene", { left: 16, right: 16, top: 8, fit: "shrink" }),
      _power: row(
        { top: 42, h: 34, gap: 4 },
        { _flash: sprite("tex/ui/icon/power", { w: 32, h: 32 }), power: label("", "onPicture") },
      ),
      self: slip("green", "_selfWord", "我", { left: -6, top: -30 }),
      bet: slip("purple", "_betWord", "我押的", { right: -4, top: -30 }),
    },
  ),
  odds: piece("Odds", { left: 12, top: 100, w: 212, h: 80, hidden: true }, oddsKids),
  ofTeam: row(
    { left: 18, top: 112, h: 56, gap: 6 },
    { _flash2: sprite("tex/ui/icon/power", { w: 40, h: 40 }), teamPower: label("", "value") },
  ),
  turn: box(
    { pic: "tex/ui/tab/sub", right: 12, top: 100, w: 104, h: 76 },
    { team: label("", "tiny", { left: 6, right: 6, y: 3, fit: "shrink" }) },
  ),
  // Whatever they wear stays on their side.
  _heroes: mask(
    { w: 324, h: 216, top: 184 },
    { heroes: several({ columns: 3, gap: 12 }, box({ w: 96, h: 96 }, { face: heroFace({ w: 96, h: 96 }) })) },
  ),
  _kit: row(
    { top: 410, h: 72, gap: 8 },
    {
      gun: itemCell({ w: 68, h: 68 }),
      skills: several({ gap: 8 }, box({ w: 54, h: 54 }, { skill: sprite("", { w: 54, h: 54 }) })),
    },
  ),
});
export const teamBoard = (color: Color, o: Place = {}) =>
  piece("TeamBoard", { w: 336, h: 496, ...o }, teamBoardKids(color));

// ---- the clock of a round
export const tomatoKids = {
  _pic: sprite("tex/ui/championship/tomato"),
  time: label("", "timer", { w: 116, y: -20, fit: "shrink" }),
  _until: box(
    { pic: "tex/ui/pill/tip", bottom: -32, h: 44 },
    { _pad: row({ pad: 18 }, { until: label("", "tinyLight") }) },
  ),
};
/** It shakes when there is little left. */
export const tomato = (o: Place = {}) =>
  piece(
    "Tomato",
    {
      w: 232,
      h: 180,
      clips: {
        shake: {
          tracks: {
            _pic: {
              angle: [
                [0, 0],
                [0.1, 6],
                [0.2, -6],
                [0.3, 5],
                [0.4, -4],
                [0.5, 0],
              ],
            },
          },
        },
      },
      ...o,
    } as Place,
    tomatoKids,
  );

// ---- two who met or will meet, small
const somebody = (color: Color, o: Place) => piece("Somebody", { w: 260, h: 142, ...o }, somebodyKids(color));
export const somebodyKids = (color: Color) => ({
  _ground: box({ pic: `tex/ui/championship/${color}Side`, w: "fill", h: "fill" }, {}),
  head: playerHead({ w: 76, h: 76, top: 26 }),
  name: label("", "tiny", { left: 10, right: 10, bottom: 8, fit: "shrink" }),
  won: slip("green", "wonWord", "", { left: -6, top: -12 }),
  bet: sprite(pictureOf(BUN_CHIPS), { w: 52, h: 52, right: -8, top: -14, hidden: true }),
});
/** Side by side; `showMeeting` fills them. */
export const meeting = (o: Place = {}) =>
  row(
    { gap: 12, ...o },
    {
      red: somebody("red", {}),
      _vs: label("VS", "levelOnCard"),
      blue: somebody("blue", {}),
    },
  );
