// The city's streets, and who is about.
import { box, flat, INK, oval, at as placed, shape, stroke } from "../characters/shapes";
import { awning, board, broccoli, door, pane, puff, thing } from "../city/parts";
import { C } from "../colours";
import type { Pictures } from "../pictures";
import { rays } from "../pieces/cells";
import { at, circle, clip, type Drawing, path, rect } from "../svg";
import { emoji, picture } from "../symbols";
import { cloud, foe, foeLeft } from "../windows";

/**
 * The width of a scene, the height of the sky and that of one lawn. The lawn's street is measured
 * up from `ROW`, so its pavement starts at 560 - 66 = 494 and moves along if `ROW` changes.
 */
const [W, SKY, ROW] = [720, 900, 560];
/** More of the sky, for tall screens. */
const HIGH = 300;

/** Behind the street that the player looks at. */
const sky = (): Drawing => ({
  svg:
    rect(0, -HIGH, W, SKY + HIGH, 0, "#FFD0B5") +
    rays(360, 380, 900, "#FFE0C8", { count: 15 }) +
    circle(360, 350, 190, "#FFF0CE", 0.75) +
    circle(360, 350, 140, "#FFF8E4", 0.8) +
    cloud(90, 208, 1.05) +
    cloud(640, 212, 1.1) +
    cloud(226, 156, 0.5) +
    path("M-20 360Q90 250 230 330Q360 270 500 326Q640 250 740 350V560H-20Z", "#F4B7A0") +
    path("M-20 400Q120 320 280 380Q430 330 560 376Q660 340 740 392V600H-20Z", "#A5D68A") +
    rect(0, 400, W, 520, 0, "#97CF74") +
    path("M-20 430Q160 392 360 420T740 424V480H-20Z", "#A9DC84") +
    rect(-10, 590, 740, 76, 0, "#FFF1CF") +
    rect(-10, 598, 740, 62, 0, "#A9B3CC") +
    [20, 130, 240, 470, 580, 690].map((x) => rect(x - 28, 625, 56, 8, 4, "#F4F1E6")).join(""),
  y: -HIGH,
  w: W,
  h: SKY + HIGH,
});
/** One below the other, each with a street on it. */
const lawn = (): Drawing => ({
  svg:
    rect(0, 0, W, ROW, 0, "#97CF74") +
    [40, 190, 340]
      .map((y) =>
        path(`M-20 ${y}Q180 ${y - 34} 360 ${y}T740 ${y}v56Q560 ${y + 26} 360 ${y + 56}T-20 ${y + 56}Z`, "#A3D780"),
      )
      .join("") +
    broccoli(34, ROW - 92, 0.9) +
    broccoli(690, ROW - 106, 1.1) +
    broccoli(664, ROW - 80, 0.7) +
    rect(0, ROW - 66, W, 66, 0, "#FFF1CF") +
    rect(0, ROW - 59, W, 52, 0, "#A9B3CC") +
    [0, 1, 2, 3, 4, 5].map((i) => rect(32 + i * 120, ROW - 37, 56, 8, 4, "#F4F1E6")).join(""),
  w: W,
  h: ROW,
});
/**
 * Must keep the green of `lawn` and of the meadow in `sky`, or an edge shows where they meet.
 */
const grass = (): Drawing => ({ svg: rect(0, 0, 8, 8, 0, "#97CF74"), w: 8, h: 8, slice: [2, 2, 2, 2] });

/**
 * The board is 60 wider than the 720 of a scene. `DEEP` is the thickness below its surface, and is
 * therefore part of the picture's height but not of `h`.
 */
const [BOARD, DEEP] = [780, 24];
/**
 * Returns a function that draws, not the drawing. The frame leaves 8 at the left, right and top,
 * and 16 below the thickness: with the usual `h` of 150 it is 796 by 198.
 */
const street =
  (colour: string, h = 150) =>
  (): Drawing => ({
    svg: board(BOARD, h, colour, DEEP),
    x: -8,
    y: -8,
    w: BOARD + 16,
    h: h + DEEP + 24,
  });
/**
 * The place in this list becomes the name, counted from 1: the first colour is
 * `tex/city/street/1`. Add new ones at the end, since inserting one shifts the names of those
 * after it.
 */
const pavements = ["#FBE7BC", "#E4F2C4", "#FFDFB8", "#FFF3C0", "#FFE0EA"];

/** Builds whatever is not open yet, and used to do the opposite. */
const digger = (): Drawing => ({
  svg: flat(oval(0, 0, 150, 24), INK, 0.2) + foeLeft("digger", 0, 0, 1) + thing("brick", -158, -196, 62, -8),
  x: -230,
  y: -360,
  w: 460,
  h: 400,
});
/** Under a dialog's awning, 674 wide: the board tells what will be built, and its builder is early. */
const plot = (): Drawing => ({
  svg:
    clip(
      rect(0, 0, 674, 262, 0, "#000"),
      rect(0, 0, 674, 262, 0, "#FFD0B5") +
        rays(520, 150, 560, "#FFE0C8", { count: 15 }) +
        path("M-20 170Q90 110 230 160Q360 110 500 156Q600 110 700 160V262H-20Z", "#A5D68A") +
        rect(0, 200, 674, 62, 0, "#97CF74") +
        rect(0, 228, 674, 34, 0, "#FBE7BC") +
        [76, 304].map((x) => shape(box(x - 9, 120, 18, 126, 4), "#C98845")).join("") +
        shape(box(24, 44, 332, 182, 14), "#DE9C55", { line: 6, dark: [0, 8], light: [0, 4] }) +
        flat(oval(520, 244, 96, 12), INK, 0.2) +
        foeLeft("digger", 526, 244, 0.56),
    ) + rect(0, 258, 674, 4, 0, INK),
  w: 674,
  h: 262,
  drawn: { x: -200, y: -200, w: 1100, h: 700 },
});
/**
 * Posts first, so that the rails lie in front of them. The stripes are 58 apart and go 2 beyond
 * the rail above and below, so no bare sliver is left. The last starts at -330 + 11 * 58 = 308 and
 * reaches 356, past the rail's end at 330.
 */
const fence = (): Drawing => ({
  svg:
    [-300, -180, -60, 60, 180, 300].map((x) => placed(x, 0, 0, shape(box(-9, -70, 18, 76, 5), "#C98845"))).join("") +
    [-58, -30]
      .map((y) =>
        shape(box(-330, y, 660, 20, 5), "#FFC629", {
          inside: Array.from({ length: 12 }, (_, i) => flat(`M${-330 + i * 58},${y + 22}l24,-24h24l-24,24Z`, INK)).join(
            "",
          ),
        }),
      )
      .join(""),
  x: -345,
  y: -90,
  w: 690,
  h: 110,
});

// ---- bubbles, with their tails down
const round = (): Drawing => ({
  svg:
    path("M-16 38L0 66L16 38Z", C.white, { stroke: INK, "stroke-width": 9, "stroke-linejoin": "round" }) +
    circle(0, 0, 49, INK) +
    circle(0, 0, 44.5, "#E4D5C4") +
    circle(0, -3, 42, C.white) +
    path("M-13 38L0 58L13 38Z", C.white),
  x: -52,
  y: -52,
  w: 104,
  h: 126,
});
/**
 * The tail is drawn twice, as in `round`: first with its outline, then, over the bubble, a smaller
 * one without, which wipes out the line between bubble and tail. The bubble's line is the
 * difference of two boxes, 83 - 78.5 = 4.5, which equals the outer half of the tail's line of 9.
 */
const wide = (): Drawing => ({
  svg:
    path("M-16 34L0 58L16 34Z", C.white, { stroke: INK, "stroke-width": 9, "stroke-linejoin": "round" }) +
    rect(-83, -38, 166, 76, 26, INK) +
    rect(-78.5, -33.5, 157, 67, 22, C.white) +
    path("M-13 32L0 50L13 32Z", C.white),
  x: -86,
  y: -41,
  w: 172,
  h: 106,
});
/**
 * The circle has no centre given, so it lies at 0,0, and with half its line it reaches 39 of the
 * 40 there are. Both colours share this shape and so cover each other exactly.
 */
const ring = (colour: string) => (): Drawing => ({
  svg: `<circle r="35" fill="none" stroke="${colour}" stroke-width="8"/>`,
  x: -40,
  y: -40,
  w: 80,
  h: 80,
});
/** Around the card that comes next. */
const hot = (): Drawing => ({
  svg:
    rect(0, 0, 140, 140, 32, "#FF8A2B") + rect(4, 4, 132, 132, 28, "#FFE483") + rect(10, 10, 120, 120, 24, "#FFC629"),
  w: 140,
  h: 140,
  slice: [40, 40, 40, 40],
});

// ---- what comes onto the houses
const lamps = (): Drawing => ({
  svg: [-104, 104].map((x) => stroke(`M${x},-88v14`, 5) + thing("red-paper-lantern", x, -52, 44)).join(""),
  x: -140,
  y: -125,
  w: 280,
  h: 250,
});
/**
 * The pole is stroked twice, 11 wide and then 5 wide in wood, which leaves an outline of 3 on
 * either side. The star comes last and covers the pole's upper end.
 */
const flag = (): Drawing => ({
  svg:
    stroke("M-84,0V-104", 11) +
    stroke("M-84,0V-104", 5, "#E2B879") +
    shape("M-82,-104L-128,-90L-82,-74Z", "#FFC629") +
    thing("glowing-star", -84, -112, 30),
  x: -140,
  y: -160,
  w: 280,
  h: 320,
});

/** The same on a card, for whoever builds towards it. */
const newLamps = (): Drawing => ({ svg: thing("red-paper-lantern", 0, 0, 44), x: -30, y: -30, w: 60, h: 60 });
/**
 * Not a scaled copy of `flag`: the pole is 48 long instead of 104 while the lines stay as thick,
 * so that it can still be read when small. Changes to `flag` have to be repeated here by hand.
 */
const newFlag = (): Drawing => ({
  svg:
    stroke("M14,28V-20", 11) +
    stroke("M14,28V-20", 5, "#E2B879") +
    shape("M16,-20L-28,-6L16,10Z", "#FFC629") +
    thing("glowing-star", 14, -22, 22),
  x: -34,
  y: -38,
  w: 68,
  h: 72,
});

// ---- dialogs are floors of the steamer house
const [WIDE, RIM] = [698, 26];
/**
 * Nothing in here changes from top to bottom, so the weave can be made any height and stretched
 * downwards without showing it. The strips sit evenly: the first is 17 from the left edge (26 -
 * 9), the last, at 672, is 17 from the right edge at 689.
 */
const woven = (h: number): string =>
  flat(`M9,0H${WIDE - 9}V${h}H9Z`, "#EDBC6B") +
  Array.from({ length: 20 }, (_, i) => stroke(`M${26 + i * 34},0V${h}`, 6, "#D39A45")).join("") +
  flat(`M${WIDE - 30},0h21v${h}h-21Z`, "#9A4E1E", 0.22) +
  stroke(`M9,0V${h}M${WIDE - 9},0V${h}`, 7);
/**
 * The 3 left free at the sides is half of the line. In `storey` this fits exactly: the upper beam
 * at 3 has its line from 0, the lower one ends at 131 + 26 + 3 = 160, the full height.
 */
const beam = (y: number, colour: string): string =>
  shape(box(3, y, WIDE - 6, RIM, 13), colour, { line: 6, dark: [0, 6], light: [0, 4] });
/** With a light inside, where things are written. */
const storey = (): Drawing => ({
  svg:
    woven(160) +
    shape(box(31, 28, WIDE - 62, 104, 20), "#FFF6E0", {
      line: 5,
      plain: true,
      inside: flat(`M0,0H${WIDE}V44H0Z`, "#E2B879", 0.55),
    }) +
    beam(3, "#D99A45") +
    beam(131, "#C4822F"),
  w: WIDE,
  h: 160,
  slice: [100, 74, 100, 74],
});
/**
 * The weave without beams or light. It keeps the width of `storey` and the same 100 at either
 * side, so that the strips of both still line up when they are stretched to one width.
 */
const wall = (): Drawing => ({ svg: woven(40), w: WIDE, h: 40, slice: [100, 10, 100, 10] });
/**
 * `lit` is the colour of the glass, and the dark window uses it too. Nothing else differs, so a
 * light can go on or off without the window moving.
 */
const tenant = (lit: string) => (): Drawing => ({
  svg: shape("M6,112V62Q6,6 84,6Q162,6 162,62V112Z", lit, {
    line: 6,
    plain: true,
    inside: flat("M70,0h40l-60,120h-40Z", "#FFFFFF", 0.4),
  }),
  w: 168,
  h: 116,
});
/**
 * The height comes first, then as many places from left to right as are wanted; without places it
 * draws nothing.
 */
const row = (y: number, ...places: number[]): string => places.map((x) => pane(x, y, 66, 76)).join("");
/**
 * These columns are also those of `entrance`, which counts from its middle: 340 - 250 = 90 and 340
 * - 130 = 210, and the same to the right. The one at 340 is left out there for the door. Move them
 * together, or the windows of two floors no longer stand above each other.
 */
const windows = (): Drawing => ({ svg: row(80, 90, 210, 340, 470, 590), w: 680, h: 150 });
/** The way in, under the last floor. */
const entrance = (): Drawing => ({
  svg: at(
    340,
    232,
    row(-70, -250, -130, 130, 250) + door(0, 104, 150, "#E8544A") + at(0, -172, awning(190, "#F0433A", 5, 26)),
  ),
  w: 680,
  h: 240,
});
/** Not built yet, and already lived in. */
const newFloor = (): Drawing => ({
  svg: placed(
    160,
    110,
    -9,
    shape(box(-150, -70, 300, 118, 10), "#EDBC6B", {
      line: 6,
      inside: Array.from({ length: 9 }, (_, i) => stroke(`M${-134 + i * 34},-70v120`, 6, "#D39A45")).join(""),
    }) +
      [-96, 96].map((x) => pane(x, -4, 54, 56, "#FFFBE0")).join("") +
      pane(0, -6, 92, 76, "#FFFBE0") +
      at(-6, 54, foe("pigeon", 0, 0, 0.62, [1, 0, 7])) +
      shape(box(-158, -82, 316, 24, 12), "#D99A45", { line: 6, dark: [0, 5] }) +
      shape(box(-158, 36, 316, 24, 12), "#C4822F", { line: 6, dark: [0, 5] }),
  ),
  x: -10,
  y: -30,
  w: 340,
  h: 250,
});

/**
 * The left side is part of the picture's name, `tex/city/event/wallet`, and the right side names
 * the emoji. The symbol can be exchanged freely; renaming a key renames the picture.
 */
const events: { [icon: string]: string } = {
  wallet: "clutch-bag",
  cat: "cat",
  chest: "package",
  log: "wood",
  ants: "ant",
  gift: "wrapped-gift",
  queue: "penguin",
  rooster: "rooster",
  cherry: "cherries",
};

/**
 * The values are functions: calls such as `street(colour)` or `tenant(...)` fix the colours now
 * and leave the drawing for later. Pictures that stand on something or hang from something give an
 * `x` and `y` below zero, so that their 0,0 is the point to place them by: for the tree, 14 above
 * the lower edge.
 */
export default {
  "tex/city/sky": sky,
  "tex/city/lawn": lawn,
  "tex/city/grass": grass,
  ...Object.fromEntries(pavements.map((colour, i) => [`tex/city/street/${i + 1}`, street(colour)])),
  "tex/city/site": street("#D9A46F"),
  "tex/city/digger": digger,
  "tex/city/plot": plot,
  "tex/city/fence": fence,
  "tex/city/tree": () => ({ svg: broccoli(0, 0, 1), x: -40, y: -96, w: 80, h: 110 }),
  "tex/city/puff": () => ({ svg: puff(), x: -40, y: -34, w: 80, h: 68 }),
  "tex/city/bubble": round,
  "tex/city/bubbleWide": wide,
  "tex/city/ring": ring("#5CC84B"),
  "tex/city/ringBack": ring("#E4D5C4"),
  "tex/city/hot": hot,
  "tex/city/storey": storey,
  "tex/city/wall": wall,
  "tex/city/window": tenant("#FFF0A8"),
  "tex/city/windowOff": tenant("#BFE0E6"),
  "tex/city/sill": () => ({ svg: shape(box(4, 4, 172, 17, 8), "#FFE3AE", { line: 5, dark: [0, 4] }), w: 180, h: 26 }),
  "tex/city/newFloor": newFloor,
  "tex/city/entrance": entrance,
  "tex/city/windows": windows,
  "tex/city/roof/lamps": lamps,
  "tex/city/roof/flag": flag,
  "tex/city/new/lamps": newLamps,
  "tex/city/new/flag": newFlag,
  ...Object.fromEntries(
    Object.entries(events).map(([name, symbol]) => [`tex/city/event/${name}`, () => picture(emoji(symbol, 84, 4), 92)]),
  ),
  "tex/city/star": () => ({ svg: at(0, 0, emoji("sparkles", 60, 3)), x: -34, y: -34, w: 68, h: 68 }),
} satisfies Pictures;
