// The last two matches: both finalists under the golden wok, and third place on a card below.
import type { Clips } from "#engine/clip";
import type { Place } from "#engine/data";
import { box, label, mask, piece, row, sprite } from "#engine/prefab";
import { button, playerHead } from "#uikit/pieces";
import { somebody } from "../../../social/somebody";
import { type Color, oddsKids } from "../board/parts";

// ---- the wok
/** Its rim hangs so far below the point around which it swings. */
export const CHAIN = 160;
/** One after the other they rise and burst. */
const rises = (at: number): Clips => ({
  idle: {
    loop: true,
    tracks: {
      "": {
        y: [
          [0, 20],
          [at, 20],
          [at + 2, 150, "sineInOut"],
          [5, 150],
        ],
        opacity: [
          [0, 0],
          [at, 0],
          [at + 0.2, 255],
          [at + 1.9, 255],
          [at + 2, 0],
          [5, 0],
        ],
      },
    },
  },
});
const bubble = (x: number, at: number, scale: number) =>
  box(
    { x, w: 36, h: 36, clips: rises(at), play: "idle" },
    { _b: sprite("tex/finals/bubble", { w: 36 * scale, h: 36 * scale }) },
  );
export const wokKids = {
  all: box(
    { w: "fill", h: "fill" },
    {
      chains: sprite("tex/finals/chains", { y: 90 - CHAIN }),
      wok: box(
        { w: 300, h: 270, y: -CHAIN },
        {
          _back: sprite("tex/finals/back", { y: -13 }),
          bather: sprite("tex/finals/bather", { y: 47 }),
          bubbles: box(
            { w: 320, h: 40 },
            {
              _b1: bubble(-84, 0, 0.9),
              _b2: bubble(96, 1.4, 0.75),
              _b3: bubble(64, 2.8, 0.5),
              _b4: bubble(-40, 2, 0.6),
            },
          ),
          _bowl: sprite("tex/finals/bowl", { y: -51 }),
          cup: sprite("tex/ui/icon/rank", { w: 62, h: 62, y: -82 }),
        },
      ),
    },
  ),
  towel: sprite("tex/finals/towel", { hidden: true }),
};

// ---- who plays
/** As large as there is room between both plates. */
const SCALE = 0.92;
export const finalistKids = (color: Color) => ({
  plate: box(
    { pic: `tex/ui/championship/${color}Name`, w: "fill", h: 96 },
    {
      name: label("", "scene", { left: 16, right: 16, top: 10, fit: "shrink" }),
      strength: row(
        { top: 48, h: 34, gap: 4 },
        { _flash: sprite("tex/ui/icon/power", { w: 34, h: 34 }), power: label("", "levelOnCard") },
      ),
    },
  ),
  odds: piece("Odds", { top: 104, w: 212, h: 80 }, oddsKids),
});
const finalist = (color: Color, o: Place) => piece("Finalist", { w: 340, h: 96, bottom: 0, ...o }, finalistKids(color));

/** How high the plates stand over the foot: with odds and a button below them, with the button alone, or with nothing. */
export const PLATES = { bets: 236, over: 152, waits: 92 } as const;
/** What hides the finalists' feet begins in the middle of their plates; low screens hide more of them. */
export const [BEHIND, SUNK] = [46, -120];
const THIRD = 120;

/** One of both who play for third place. */
export const thirdKids = (side: "left" | "right") => ({
  head: playerHead({ w: 88, h: 88, [side]: 14 }),
  name: label("", "body", { w: 186, [side]: 114, top: 22, align: side, fit: "shrink" }),
  mark: row(
    { pic: "tex/ui/pill/green", h: 36, [side]: 112, bottom: 20, pad: 12 },
    { won: label("", "tinyLight", { fit: "shrink" }) },
  ),
});
const half = (side: "left" | "right") =>
  piece("ThirdPlace", { w: 310, h: "fill", [side]: 0 } as Place, thirdKids(side));

export const finalsKids = {
  light: sprite("tex/finals/glow"),
  wok: piece("Wok", { w: 300, h: 10 }, wokKids),
  pair: box(
    { left: 0, right: 0, bottom: 0, h: 520 },
    {
      _seen: mask(
        { left: 0, right: 0, top: -200, bottom: BEHIND },
        {
          redHero: somebody(SCALE, 0),
          blueHero: somebody(SCALE, 0),
          versus: sprite("tex/championship/versus", { w: 216, h: 216, bottom: 70 }),
        },
      ),
      red: finalist("red", { left: 12 }),
      blue: finalist("blue", { right: 12 }),
    },
  ),
  go: button("", { size: "L", w: 688, bottom: THIRD + 24 }),
  soon: row(
    { pic: "tex/ui/pill/tip", bottom: THIRD + 22, h: 52, pad: 20, gap: 12 },
    { next: label("", "onPicture"), _until: label("距离下一轮", "tinyLight") },
  ),
  time: row(
    { pic: "tex/ui/pill/label", right: 40, bottom: THIRD + 56, h: 50, pad: 16 },
    { left: label("", "powerBig") },
  ),
  third: box(
    { pic: "tex/ui/panel/card", left: 16, right: 16, bottom: 0, h: THIRD },
    {
      one: half("left"),
      other: half("right"),
      _medal: sprite("tex/ui/championship/third", { w: 60, h: 60, top: 4 }),
      again: sprite("tex/ui/championship/again", { w: 60, h: 62, bottom: 2 }),
    },
  ),
};
export const finals = (o: Place = {}) => piece("Finals", o, finalsKids);
