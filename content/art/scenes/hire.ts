// The stand of everybody who has been hired: they fill one cup, and the employer sips from it.

import { resting } from "../characters/creature";
import { drawCreature } from "../characters/draw";
import { clock } from "../characters/enemies/clock";
import { at, box, f, flat, INK, oval, shape, stroke } from "../characters/shapes";
import { C, mix } from "../colours";
import type { Pictures } from "../pictures";
import { rays } from "../pieces/cells";
import { coinShape } from "../pieces/marks";
import { clip, type Drawing, type Slice } from "../svg";
import { text } from "../text";

/**
 * Draws the textures of the hiring scene, each made by a function that is handed on uncalled and
 * returns svg text with its box. The bear cup comes in three layers, cup, pearls and face, which
 * share one body outline and one origin, so they fit when laid over each other at the same point.
 * Wall and floor are tiles made to repeat, and the counters come from one factory that takes a
 * colour and a width.
 */
const coin = (x: number, y: number, r: number, turn = 0) => at(x, y, turn, coinShape(r));

// ---- the place
const BRICK = [96, 80] as const;
/**
 * One tile is a brick wide and two courses high. The lower course is shifted by half a brick: its
 * bricks start at -44 and 52 and are 88 wide, so the clip at 0 and 96 cuts both in half, and the
 * halves join again when the tile repeats.
 */
const wall = (): Drawing => {
  const [w, h] = BRICK;
  const bricks = [0, w].map((x) => box(x - w / 2 + 4, h + 4, w - 8, h - 8, 12)).join("");
  return {
    svg: clip(
      `<path d="M0,0H${w}V${2 * h}H0Z"/>`,
      flat(`M0,0H${w}V${2 * h}H0Z`, "#FFC7A6") + flat(box(4, 4, w - 8, h - 8, 12) + bricks, "#FFD3B6"),
    ),
    w,
    h: 2 * h,
    drawn: { x: -60, y: 0, w: 220, h: 2 * h },
  };
};
const TILE = 80;
/**
 * Two lighter squares on the diagonal of a 160 square are enough for a chequerboard once the tile
 * repeats.
 */
const floor = (): Drawing => ({
  svg:
    flat(`M0,0H${2 * TILE}V${2 * TILE}H0Z`, "#4FB3A0") +
    flat(`M0,0h${TILE}v${TILE}h${-TILE}ZM${TILE},${TILE}h${TILE}v${TILE}h${-TILE}Z`, "#58BCA9"),
  w: 2 * TILE,
  h: 2 * TILE,
});

// ---- whoever employs the player sits above
const [WINDOW, SILL] = [292, 336];
/**
 * The clip is set in by 7 on each side, so the ink box beneath stays visible as an even border,
 * whatever size the picture inside has.
 */
const frame = (inside: string): Drawing => ({
  svg:
    flat(box(0, 0, WINDOW, 190, 30), INK) +
    clip(`<path d="${box(7, 7, WINDOW - 14, 176, 24)}"/>`, flat(box(7, 7, WINDOW - 14, 176, 24), "#3F9C94") + inside),
  w: WINDOW,
  h: 190,
  drawn: { x: -400, y: -400, w: 1100, h: 1100 },
});
const window = () => frame(rays(146, 120, 260, "#55B3A9", { count: 14 }));
/**
 * The slats are 24 apart, and the eighth runs from 172 to 194, past the lower edge of the pane at
 * 183. The clip in frame trims it, as it does the ends at both sides.
 */
const shut = () =>
  frame(
    Array.from({ length: 8 }, (_, i) =>
      shape(box(2, 4 + i * 24, WINDOW - 4, 22, 5), "#E9A860", { line: 4, dark: [0, 4], light: [0, 2] }),
    ).join(""),
  );
/**
 * A stripe of 23 is followed by a gap of 23. Rounding up fills the whole width, so the last stripe
 * can overrun it: a width of 336 from x 4 gives eight stripes, the last from 326 to 349.
 */
const stripes = (x: number, y: number, w: number, h: number, colour: string) =>
  Array.from({ length: Math.ceil(w / 46) }, (_, i) => flat(`M${f(x + i * 46)},${y}h23v${h}h-23Z`, colour)).join("");
const sill = (): Drawing => ({
  svg: shape(box(4, 4, SILL - 8, 44, 12), "#F0584C", {
    line: 7,
    dark: [4, 7],
    inside: stripes(4, 0, SILL, 60, "#FFF4DC"),
  }),
  w: SILL,
  h: 54,
});

// ---- the bear of the tea shop is the cup itself; what everybody earns are its pearls
const [WIDE, LOW, TOP, FOOT] = [132, 104, 0, 396];
/**
 * The sides lean in from 132 at the top to 104 at y 370, and the corners then curve to a foot 72
 * wide on each side of the middle. The left side repeats the numbers of the right with the sign
 * turned. Cup, pearls and face all use this outline, so a change here moves them together.
 */
const body =
  `M${-WIDE},${TOP}H${WIDE}L${LOW},${FOOT - 26}Q${LOW - 4},${FOOT} ${LOW - 32},${FOOT}` +
  `H${32 - LOW}Q${4 - LOW},${FOOT} ${-LOW},${FOOT - 26}Z`;
/**
 * Shared by cup and face so that both layers line up. The ears and the red rim, which runs from
 * -146 to 146, nearly fill it, so anything that grows needs a bigger box.
 */
const cupBox = { x: -150, y: -104, w: 300, h: 512 };
const ear = (side: number) =>
  shape(oval(side * 100, -56, 40, 38), "#C98746", { line: 7, dark: [6, 6] }) +
  flat(oval(side * 100, -52, 20, 19), "#FFC2B0");
const cup = (): Drawing => ({
  svg: ear(-1) + ear(1) + shape(body, "#FFE9D2", { line: 8, dark: [14, 10], light: [8, 0] }),
  ...cupBox,
});
/** All that fits into it. What is seen of it is its level. */
const pearls = (): Drawing => {
  // Sixteen rows, 25 apart, climb from the foot until the last is centred near y 3, so the cup is
  // filled to the brim. The scatter is calculated from row and column instead of being random,
  // which gives the same picture each time.
  const rows = Array.from({ length: 16 }, (_, row) =>
    Array.from({ length: 9 }, (_, i) => {
      const k = i - 4;
      // Odd rows move by half a step to sit in the gaps below. The remainder takes the sign of k
      // in JavaScript, so the scatter goes both ways: k -4 in row 0 gives -136 - 3 = -139.
      const x = k * 34 + (row % 2 ? 17 : 0) + ((k * 7 + row * 3) % 5);
      return coin(x, FOOT - 18 - row * 25 + ((k * 5 + row * 7) % 6), 21, ((k * 31 + row * 17) % 50) - 25);
    }).join(""),
  );
  // The box spans exactly TOP to FOOT, unlike cupBox, so a share of its height is the same share
  // of the cup's depth.
  return {
    svg: clip(
      `<path d="${body}"/>`,
      flat(`M-160,${TOP}H160V${FOOT}H-160Z`, "#E7AE78") +
        rows.join("") +
        flat(`M${WIDE - 26},${TOP}H${WIDE + 10}V${FOOT}H${LOW - 30}Z`, "#7A3A1C", 0.16),
    ),
    x: -136,
    y: TOP,
    w: 272,
    h: FOOT,
    drawn: { x: -200, y: -40, w: 400, h: 480 },
  };
};
/**
 * The side mirrors the place of the eye and its brow, but the offsets of the highlights stay as
 * they are, so both eyes catch the light from the same direction.
 */
const eye = (side: number) =>
  flat(oval(side * 50, 96, 19, 22), INK) +
  flat(oval(side * 50 + 1, 84, 9, 9) + oval(side * 50 - 7, 104, 4, 4), C.white) +
  stroke(`M${side * 68},58Q${side * 52},42 ${side * 34},54`, 7);
/**
 * The body is only stroked here, not filled, so this layer can lie over the pearls and still let
 * them show. The red rim comes last to cover the lower edge of the dome.
 */
const face = (): Drawing => ({
  svg:
    stroke(body, 8) +
    stroke(`M${22 - WIDE},40L${34 - WIDE},206`, 12, C.white, 0.75) +
    eye(-1) +
    eye(1) +
    flat(oval(-82, 130, 17, 11) + oval(82, 130, 17, 11), "#FF8F7F", 0.75) +
    shape(oval(0, 130, 32, 25), "#FFF4DC", { dark: [3, 4] }) +
    flat(oval(0, 120, 11, 8), INK) +
    shape(oval(0, 139, 8, 8), "#8C2B34", { line: 4, plain: true }) +
    shape("M-122,-10C-116,-86 116,-86 122,-10Z", "#FFF7EA", { line: 7, dark: [8, 6], light: [6, 6] }) +
    shape(box(-146, -18, 292, 32, 16), "#F0584C", { line: 7, dark: [4, 8], light: [0, 5] }),
  ...cupBox,
});
const drop = (): Drawing => ({
  svg: shape("M0,-24Q14,-4 14,8Q14,22 0,22Q-14,22 -14,8Q-14,-4 0,-24Z", "#8FD6FF", { line: 5, dark: [3, 3] }),
  x: -20,
  y: -30,
  w: 40,
  h: 58,
});
/** It loops because it can. */
const straw = (): Drawing => {
  // Both strokes must follow the same path: the 24 wide one on top of the 36 wide one leaves an
  // edge of 6 on each side.
  const way = "M50,196V130M50,130C50,70 134,70 134,106C134,146 60,150 52,96Q46,60 60,10";
  return { svg: stroke(way, 36) + stroke(way, 24, "#FFDCE8"), w: 170, h: 200, drawn: { x: 0, y: -20, w: 170, h: 240 } };
};

// ---- counters
const counters = { red: "#F0584C", blue: "#5AA9F2", purple: "#A45DE0", green: "#7CCB9A", grey: "#A9B1B8" };
/**
 * Takes colour and width at once and returns the function that draws later. Only the width varies;
 * the height stays 82.
 */
const counter =
  (colour: string, w = 208) =>
  (): Drawing => ({
    svg:
      flat(box(6, 62, w - 12, 18, 9), INK, 0.2) +
      shape(box(8, 12, w - 16, 58, 12), colour, {
        dark: [4, 6],
        inside: stripes(0, 0, w, 80, mix(colour, C.white, 0.72)),
      }) +
      shape(box(4, 4, w - 8, 24, 10), "#D9964F", { dark: [0, 5], light: [0, 4] }),
    w,
    h: 82,
  });
const chosen = (): Drawing => ({
  svg: flat(box(0, 0, 64, 64, 26), "#FF9A3C") + flat(box(4, 4, 56, 56, 22), "#FFE483"),
  w: 64,
  h: 64,
  slice: [28, 28, 28, 28] as Slice,
});
/** Nobody works here yet. */
const free = (): Drawing => {
  const nobody =
    "M-78,0C-78,-50 -52,-68 -26,-72C-50,-88 -58,-112 -54,-136C-48,-176 48,-176 54,-136C58,-112 50,-88 26,-72C52,-68 78,-50 78,0Z";
  // The first closing mark in the stroke's text is replaced to add the dashes. This counts on
  // stroke returning a self-closing element; without one, the outline would silently stay solid.
  return {
    svg:
      flat(nobody, C.white, 0.6) +
      stroke(nobody, 6, "#C98B62").replace("/>", ' stroke-dasharray="13 13"/>') +
      flat(oval(0, -76, 39), INK) +
      flat(oval(0, -76, 33), "#2E8B2B") +
      flat(oval(0, -79, 32), "#5CC84B") +
      stroke("M-15,-79H15M0,-94V-64", 19) +
      stroke("M-15,-79H15M0,-94V-64", 9, C.white),
    x: -84,
    y: -172,
    w: 168,
    h: 176,
  };
};
/** Somebody has been away for long: the alarm tries its best. */
const alarm = (): Drawing => ({
  svg: at(0, 0, 0, drawCreature(clock, { ...resting, strike: 1, open: 1 }, "front", false), 0.66),
  x: -60,
  y: -110,
  w: 120,
  h: 116,
});
const snore = (): Drawing => {
  const z = (x: number, y: number, size: number, turn: number) =>
    at(x, y, turn, text("Z", { size, fill: C.white, outline: INK, width: size * 0.32 }));
  return { svg: z(34, 60, 32, -14) + z(20, 22, 24, 10), w: 60, h: 90, drawn: { x: -20, y: -20, w: 120, h: 130 } };
};
/**
 * The inner triangle reaches 2 lower than the outer one, so the base has no border and can run
 * into whatever it is attached to.
 */
const tip = (): Drawing => ({
  svg: flat("M0,34L28,0L56,34Z", "#E2B879") + flat("M6,36L28,8L50,36Z", "#FFF4DC"),
  w: 56,
  h: 36,
});

export default {
  "tex/hire/wall": wall,
  "tex/hire/floor": floor,
  "tex/hire/window": window,
  "tex/hire/shut": shut,
  "tex/hire/sill": sill,
  "tex/hire/cup": cup,
  "tex/hire/pearls": pearls,
  "tex/hire/face": face,
  "tex/hire/drop": drop,
  "tex/hire/straw": straw,
  "tex/hire/red": counter(counters.red),
  "tex/hire/blue": counter(counters.blue),
  "tex/hire/purple": counter(counters.purple),
  "tex/hire/green": counter(counters.green),
  "tex/hire/grey": counter(counters.grey, 184),
  "tex/hire/chosen": chosen,
  "tex/hire/free": free,
  "tex/hire/alarm": alarm,
  "tex/hire/snore": snore,
  "tex/hire/tip": tip,
} satisfies Pictures;
