// The schools: heroes teach from behind their desks, the team sits on the benches before them.
import { people } from "../characters/cast";
import { drawPerson, yaws } from "../characters/draw";
import type { Person } from "../characters/person";
import { shape, at as turned } from "../characters/shapes";
import { C, mix, outline } from "../colours";
import type { Pictures } from "../pictures";
import { rays } from "../pieces/cells";
import { at, clip, type Drawing, line, path, rect, times } from "../svg";
import { foeLeft, slab } from "../windows";

/**
 * Draws a classroom in separate layers: wall, tiled floor, boards, desks, chairs and the people on
 * them seen from behind. Small helpers return SVG strings that several pictures share, while the
 * entries at the end are functions that build a picture when called. Variants of a desk, chair or
 * sign come from one builder given other colours. Wall and floor are drawn far beyond their stated
 * size.
 */
const W = 720;

// ---- the room
/** Each school paints it in its own colour. */
const wall = (): Drawing => ({
  svg:
    rect(0, 0, W, 820, 0, "#F1EEF5") +
    clip(rect(0, 0, W, 820, 0, "#000"), rays(444, 574, 900, "#FFFFFF", { count: 15 })) +
    times(3, (i) => rect(0, 560 + i * 100, W, 4, 0, "#D2CADD")) +
    rect(0, 548, W, 14, 0, "#BDB2CC") +
    rect(0, 548, W, 5, 0, "#FFFFFF"),
  w: W,
  h: 820,
  drawn: { x: -600, y: -500, w: 2000, h: 2000 },
});
/** The platform, and a floor that comes nearer. */
function floor(): Drawing {
  const rows = 8;
  // The square makes each row deeper than the one before: y is 68, 103, 164, 251, so the rows
  // measure 35, 61 and 87. This is what makes the floor come nearer.
  const y = (row: number) => 68 + 22 * row + 13 * row * row;
  // Columns spread from the middle at 360 and widen by 15 a row, from 74 at the platform to 194 at
  // the last edge.
  const x = (column: number, row: number) => 360 + column * (74 + 15 * row);
  // The upper edge uses this row's width and the lower edge the next one's, so tiles meet exactly
  // at their corners.
  const tile = (i: number, row: number) =>
    path(`M${x(i, row)} ${y(row)}H${x(i + 1, row)}L${x(i + 1, row + 1)} ${y(row + 1)}H${x(i, row + 1)}Z`, "#EDB46C");
  // Columns run from -7 to 6, and only those with an even sum are painted; the others show the
  // lighter floor beneath. For negative sums the remainder is -1, which counts as true just as 1
  // does, so the pattern holds on both sides of the middle.
  const tiles = times(rows, (row) => times(14, (j) => ((j - 7 + row) % 2 ? "" : tile(j - 7, row))));
  return {
    svg:
      rect(0, 68, W, 900, 0, "#F8CD8E") +
      tiles +
      rect(0, 68, W, 14, 0, C.ink, 0.16) +
      rect(0, 0, W, 70, 0, C.ink) +
      rect(0, 5, W, 40, 0, "#D98F4E") +
      rect(0, 5, W, 7, 0, "#FFD09A") +
      rect(0, 45, W, 20, 0, "#9C5A2C"),
    w: W,
    h: 900,
    drawn: { x: -1200, y: 0, w: 3200, h: 1100 },
  };
}

// ---- boards
const CHALK = "#57A48F";
/**
 * Rectangles laid on each other, each smaller than the last: outline, wooden frame, inner outline,
 * then the surface, which starts 22 from the edge. The streaks run over the whole height and lean
 * 170 to the left, so the clip is needed to keep them off the frame.
 */
const green = (w: number, h: number, colour: string, streak: string) =>
  rect(0, 0, w, h, 18, C.ink) +
  rect(5, 5, w - 10, h - 10, 14, "#A9682F") +
  rect(5, 5, w - 10, 8, 4, "#E2A45E") +
  rect(18, 18, w - 36, h - 36, 8, C.ink) +
  clip(
    rect(22, 22, w - 44, h - 44, 6, "#000"),
    rect(0, 0, w, h, 0, colour) +
      path(`M60 0h150l-170 ${h}h-150ZM420 0h60l-170 ${h}h-60Z`, streak, { "fill-opacity": 0.7 }) +
      rect(0, 22, w, 8, 0, C.ink, 0.25),
  );
/**
 * Wide and faint, so that it looks like wiped chalk and whatever is written on top stays readable.
 */
const smear = (d: string) =>
  path(d, "none", { stroke: CHALK, "stroke-width": 16, "stroke-linecap": "round", "stroke-opacity": 0.35 });
/**
 * Only the ledge follows w; chalk and eraser keep their places near the left end. They stick out
 * up to 7 above y 0, which is why the tray's own picture moves it down by 8.
 */
const tray = (w: number) =>
  slab(0, 0, w, 22, 8, "#D99A5E", 6) + rect(70, -7, 34, 11, 4, C.white) + rect(114, -5, 22, 9, 4, "#FFB5C5");

/** Low screens have a lower one. */
const board = (): Drawing => ({
  svg:
    green(664, 270, "#2F7F6C", "#3A8E7A") +
    smear("M40 100q80 -30 180 -6t210 -10M360 60q90 20 240 0") +
    at(22, 256, tray(620)) +
    slab(392, 246, 46, 15, 4, "#5AA9F2", 3),
  w: 664,
  h: 282,
  slice: [300, 60, 300, 60],
});
/** Over a school's door; `wiped`: nobody teaches there yet. */
const sign = (wiped: boolean) => (): Drawing => ({
  svg:
    green(688, 200, wiped ? "#6E8580" : "#2F7F6C", wiped ? "#7C938E" : "#3A8E7A") +
    (wiped
      ? path("M50 60q60 -20 120 10t140 -10t160 20M70 120q90 30 180 0t200 10t160 -14M420 70q80 -20 190 10", "none", {
          stroke: "#A9BBB6",
          "stroke-width": 26,
          "stroke-linecap": "round",
          "stroke-opacity": 0.4,
        })
      : smear("M60 140q80 -30 180 -6t210 -10")),
  w: 688,
  h: 200,
});

// ---- desks, 168 wide
const desk = (top: string, front: string) => (): Drawing => ({
  svg:
    rect(4, 22, 160, 164, 16, C.ink, 0.18) +
    slab(6, 20, 156, 156, 14, front, 8) +
    rect(12, 40, 144, 120, 10, mix(front, "#5A1646", 0.25)) +
    rect(14, 40, 140, 118, 9, "#FFF9EA") +
    slab(0, 0, 168, 30, 12, top, 8),
  w: 168,
  h: 188,
});
/** Around the desk where somebody has just come. */
const glow = (): Drawing => ({
  svg: rect(0, 0, 190, 206, 26, "#FF8A2B") + rect(4, 4, 182, 198, 22, "#FFE483"),
  w: 190,
  h: 206,
});
/** School is out: the chair stands on the desk. */
function upturned(): Drawing {
  // Drawn twice, so that the wide dark stroke leaves 4.5 on both sides of the grey one.
  const pole = (d: string) => line(d, 17, C.ink) + line(d, 8, "#B9C3D0");
  return {
    svg: at(
      70,
      -496,
      pole("M-40 604L-45 512") +
        pole("M40 604L45 512") +
        pole("M-52 604L-58 534") +
        pole("M52 604L58 534") +
        slab(-62, 596, 124, 26, 11, "#9AA6B8", 7) +
        pole("M-46 618V668M46 618V668") +
        slab(-60, 634, 120, 30, 11, "#9AA6B8", 7),
    ),
    w: 140,
    h: 182,
  };
}
/**
 * Three stars with the same angles, the largest first, so their points line up as rings of colour.
 */
const burst = (): Drawing => {
  const star = (r: number) => {
    // Odd points are the notches at 0.8 of r; even ones alternate between 1.08 and 0.97. For r 112
    // the radii go 121, 89.6, 108.6, 89.6 and so on, which makes seven long tips. The longest
    // leaves about 5 for the outline inside the box of 126 each way. The 0.1 tilts the whole star
    // a little.
    const points = Array.from({ length: 28 }, (_, i) => {
      const [a, far] = [(i * Math.PI) / 14 - 0.1, i % 2 ? r * 0.8 : r * (i % 4 ? 0.97 : 1.08)];
      return `${(far * Math.cos(a)).toFixed(1)} ${(far * Math.sin(a)).toFixed(1)}`;
    });
    return `M${points.join("L")}Z`;
  };
  return {
    svg: path(star(112), "#FF9A3C", outline(4)) + path(star(92), "#FFE483") + path(star(66), "#FFF9DC"),
    x: -126,
    y: -126,
    w: 252,
    h: 252,
  };
};

// ---- the benches
/** Those who learn, from behind; the ground between their feet is 10 above the lower edge. */
const learner = (who: Person) => (): Drawing => ({
  svg: drawPerson(who, {}, yaws.back, false, true),
  x: -150,
  y: -260,
  w: 300,
  h: 270,
});
/**
 * What is given as glows is painted first and therefore lies behind the chair; left empty, it adds
 * nothing.
 */
const chair =
  (colour: string, glows = "") =>
  (): Drawing => {
    // The posts are a darker mix of the chair's colour, and the back goes over them, so they show
    // mainly above and below it.
    const post = (x: number) => slab(x, 6, 18, 104, 8, mix(colour, "#5A1646", 0.12), 3);
    return {
      svg:
        glows +
        post(0) +
        post(138) +
        slab(3, 18, 150, 82, 14, colour, 8) +
        rect(17, 29, 122, 54, 7, C.ink) +
        rect(20, 32, 116, 48, 5, "#FFFDF3") +
        rect(62, 23, 32, 12, 2, "#FFD6E0", 0.95),
      x: -14,
      y: -8,
      w: 184,
      h: 126,
    };
  };
/**
 * Measured in the chair's own coordinates: it reaches 8 past the posts on both sides and stays
 * within the chair's picture, which begins at x -14. It must be defined before the list below,
 * which passes it on while the module loads.
 */
const halo = rect(-8, 6, 172, 108, 22, "#FF8A2B") + rect(-4, 10, 164, 100, 18, "#FFF0A8");
/** It has just become more. */
const risen = (): Drawing => {
  // The first pass makes the outline, the second fills the arrow, and a smaller light shape gives
  // its head a shine.
  const arrow = "M0 -24L22 0H10V20H-10V0H-22Z";
  return {
    svg:
      path(arrow, "#5CC84B", outline(9)) + path(arrow, "#5CC84B") + path("M0 -20L16 -3H8L0 -12L-8 -3H-16Z", "#A2EB84"),
    x: -28,
    y: -30,
    w: 56,
    h: 56,
  };
};

/** No chalk for lunch, says the board. */
const pigeon = (): Drawing => ({
  svg:
    foeLeft("pigeon", 0, 0, 0.56) + turned(-66, -50, -8, shape("M-13,-7H13V7H-13Z", C.white, { line: 4, plain: true })),
  x: -90,
  y: -110,
  w: 150,
  h: 120,
});

/**
 * The last entry makes one picture from behind for each of the people in the cast, so somebody
 * added there gets a place on the benches without a change here. The name in the cast becomes the
 * end of the key, so renaming a person renames the picture.
 */
export default {
  "tex/camps/wall": wall,
  "tex/camps/floor": floor,
  "tex/camps/board": board,
  "tex/camps/sign": sign(false),
  "tex/camps/signWiped": sign(true),
  "tex/camps/tray": () => ({ svg: at(0, 8, tray(660)), w: 660, h: 32 }),
  "tex/camps/line": () => ({ svg: rect(0, 0, 4, 104, 2, "#9CCBB8"), w: 4, h: 104 }),
  "tex/camps/desk": desk("#E2A45E", "#C9803F"),
  "tex/camps/deskNew": desk("#FFC629", "#F2A01F"),
  "tex/camps/deskClosed": desk("#A9A4B4", "#A9A4B4"),
  "tex/camps/glow": glow,
  "tex/camps/upturned": upturned,
  "tex/camps/burst": burst,
  "tex/camps/chair": chair("#35B5A6"),
  "tex/camps/chairOwn": chair("#FFC629", halo),
  "tex/camps/risen": risen,
  "tex/camps/pigeon": pigeon,
  ...Object.fromEntries(Object.entries(people).map(([name, who]) => [`tex/camps/back/${name}`, learner(who)])),
} satisfies Pictures;
