/*
 * Lays out the sheet on which the player picks a street rival, and the clips that move it. The
 * dialog plays "rise" on the sheet, "drop" and "tear" on a rival's slip, so those names and the
 * nodes that carry the clips belong together. Names without an underscore are read straight off
 * the dialog's ui or off a cell, however deep they are nested. Texts and pictures that depend on
 * the player start empty and are filled at each refresh.
 */
import { pictureOf } from "#content/itemPicture";
import { BUN } from "#content/items";
import type { Clips } from "#engine/clip";
import { box, label, mask, prefab, row, sprite } from "#engine/prefab";
import { closeButton, costButton, figure, playerHead, roof, several, sign, textBar, tickBox } from "#uikit/pieces";
import { PANEL_FOOT } from "./podium/parts";

/**
 * HEIGHT is both the sheet's height and the distance it slides, so the sheet starts a full height
 * below its place. QUICK is the length of that slide in seconds.
 */
const [HEIGHT, QUICK] = [696, 0.25];
/** It slides up over the steamers. */
const comes: Clips = {
  rise: {
    tracks: {
      "": {
        y: [
          [0, -HEIGHT],
          [QUICK, 0, "backOut"],
        ],
      },
    },
  },
};
/** A slip drops onto its rail and swings once; an old one is torn off. */
const hangs: Clips = {
  drop: {
    tracks: {
      "": {
        y: [
          [0, 90],
          [0.22, 0, "quadIn"],
        ],
        angle: [
          [0, -7],
          [0.22, -7],
          [0.4, 5, "sineInOut"],
          [0.58, -2, "sineInOut"],
          [0.72, 0, "sineInOut"],
        ],
        opacity: [
          [0, 0],
          [0.1, 255],
        ],
      },
    },
  },
  tear: {
    tracks: {
      "": {
        y: [
          [0, 0],
          [0.22, -160, "quadIn"],
        ],
        angle: [
          [0, 0],
          [0.22, 16],
        ],
        opacity: [
          [0, 255],
          [0.22, 0],
        ],
      },
    },
  },
};

/**
 * The peg hangs beside the slip, not inside it, so it stays put while the slip drops or is torn
 * off. In "drop" the slip keeps its tilt of -7 until it lands at 0.22 s, then swings to 5, to -2
 * and comes to rest at 0.72 s.
 */
const rival = box(
  { w: 216, h: 362 },
  {
    slip: box(
      { w: 208, h: 350, clips: hangs },
      {
        _paper: sprite("tex/ui/arena/slip", { w: 208, h: 350 }),
        ground: sprite("tex/ui/arena/equal", { w: 184, h: 128, top: 20 }),
        _portrait: mask({ w: 176, h: 138, top: 6 }, { who: figure({ w: 230, h: 210, top: 0 }) }),
        cap: sprite("", { w: 64, h: 66, left: 4, top: 88 }),
        points: label("", "onPicture", { right: 20, top: 118 }),
        name: label("", "body", { left: 12, right: 12, top: 156, fit: "shrink" }),
        strength: box(
          { pic: "tex/ui/pill/night", w: 172, h: 44, top: 196 },
          {
            _line: row(
              { gap: 2, x: -12 },
              { _flash: sprite("tex/ui/icon/power", { w: 32, h: 32 }), power: label("", "chip") },
            ),
            taste: sprite("", { w: 46, h: 46, right: -12, top: -10 }),
          },
        ),
        fight: costButton({ w: 180, h: 84, top: 250 }),
      },
    ),
    _peg: sprite("tex/ui/arena/peg", { w: 72, h: 46, top: -16 }),
  },
);
/**
 * The bun is wider than its cell, 54 against 47, so with no gap neighbours overlap by 7.
 */
const free = box({ w: 47, h: 50 }, { bun: sprite("tex/ui/arena/bun", { w: 54, h: 48 }) });

/**
 * The free fights and the tickets share one spot, and the dialog shows one of the two rows. It
 * hides the free fights through the parent of the buns, so these must stay a direct child of that
 * row. The heights add up: rivals from 152 with 362 end at 514, where the player's own bar begins.
 * On a screen 720 wide three slips fit exactly: 3 * 216 + 2 * 16 = 680, which is 720 less the
 * margins of 16 and 24.
 */
export default prefab(
  "arena",
  { w: "fill", h: "fill" },
  {
    sheet: box(
      { left: 8, right: 8, bottom: PANEL_FOOT, h: HEIGHT, clips: comes },
      {
        _paper: box({ pic: "tex/ui/panel/panel", left: 0, right: 0, top: 10, bottom: 0 }, {}),
        _tries: row(
          { left: 28, top: 64, h: 60, gap: 12 },
          { _free: label("免费场次", "heading"), buns: several({ gap: 0 }, free) },
        ),
        tickets: row(
          { left: 28, top: 64, h: 60, gap: 10, hidden: true },
          {
            _bun: sprite(pictureOf(BUN), { w: 56, h: 56 }),
            stock: label("", "value"),
            _more: label("每场一个", "side"),
          },
        ),
        again: costButton({ w: 176, h: 84, right: 24, top: 56 }),
        _rail: box({ pic: "tex/ui/arena/rail", left: 14, right: 14, top: 148, h: 20 }, {}),
        rivals: several({ left: 12, right: 12, top: 152, h: 362, gap: 16 }, rival),
        _me: box(
          { pic: "tex/ui/panel/lord", left: 24, right: 24, top: 514, h: 104 },
          {
            head: playerHead({ left: 16, w: 76, h: 76 }),
            _rank: box(
              { left: -12, top: -14, w: 62, h: 64 },
              { _cap: sprite("tex/ui/arena/place", { w: "fill", h: "fill" }), rank: label("", "onBar") },
            ),
            myName: label("", "body", { left: 112, w: 176, top: 14, align: "left", fit: "shrink" }),
            _power: row(
              { left: 108, top: 52, h: 36, gap: 4 },
              { _flash: sprite("tex/ui/icon/power", { w: 34, h: 34 }), myPower: label("", "value") },
            ),
            myCap: sprite("", { left: 296, w: 92, h: 95 }),
            league: label("", "body", { left: 400, right: 16, top: 14, align: "left", fit: "shrink" }),
            way: textBar({ left: 400, w: 236, top: 54, color: "main" }),
          },
        ),
        skip: tickBox({ left: 28, top: 621 }),
        _roof: roof(15, { top: 0 }),
        _sign: sign("下一位是谁？", { top: -26 }),
        close: closeButton({ right: -4, top: -22 }),
      },
    ),
  },
);
