// A part of the game opens: the street before its shop, who cuts the ribbon, and who has been waiting since yesterday.
import { heroes } from "../characters/cast";
import { raccoon } from "../characters/enemies/raccoon";
import { beast, rays, who } from "../characters/placed";
import { at, box, f, flat, INK, oval, type Point, shape, stroke } from "../characters/shapes";
import type { Pictures } from "../pictures";
import type { Drawing } from "../svg";
import { digit, text } from "../text";
import { cloud } from "../windows";

/**
 * Builds the pictures for an opening scene as SVG strings: sky, pavement, roof sign, cut ribbon,
 * two characters and a coin. The exported table holds functions, so a picture is assembled when
 * its function is called, while the ticket and nightcap strings are made once on load. Pieces are
 * joined in paint order, so later ones cover earlier ones. The ribbon takes the longest path: a
 * few points become a sampled curve, the curve is widened into a band, and the band is used for
 * both halves.
 */
const balloon = (x: number, y: number, color: string, [tx, ty]: Point) =>
  stroke(`M${x},${y + 40}Q${x + 8},${(y + ty) / 2} ${tx},${ty}`, 3.5) +
  shape(
    `M${x},${y + 42}C${x - 44},${y + 16} ${x - 40},${y - 44} ${x},${y - 44}C${x + 40},${y - 44} ${x + 44},${y + 16} ${x},${y + 42}Z`,
    color,
    { line: 6, dark: [7, 5], light: [6, 5] },
  );
/** Over a colored ground: light, clouds and balloons, down to the roof. */
const sky = (): Drawing => ({
  svg:
    rays(360, 760, 20, "#FFFFFF", 0.42, 1100, 0.2) +
    cloud(120, 350, 1) +
    cloud(610, 310, 0.8) +
    balloon(66, 500, "#F0584C", [60, 670]) +
    balloon(118, 450, "#FFC629", [66, 670]) +
    balloon(664, 556, "#5CC84B", [662, 680]),
  w: 720,
  h: 680,
});
/**
 * Rows start at y 100 and are 130 apart, so the seventh starts at 880, just inside the 900 high
 * picture. An eighth would start at 1010 and never show.
 */
const ROWS = 7;
const pavement = (): Drawing => ({
  svg:
    flat("M0,0H720V900H0Z", "#EED9AE") +
    Array.from({ length: ROWS }, (_, r) => {
      // Odd rows shift their joints left by 95, half of the 190 spacing, which gives the brick
      // pattern. Even rows have joints at 40, 230, 420, 610 and 800, odd ones at -55, 135, 325,
      // 515 and 705, so the fifth joint matters just for the odd rows.
      const y = 100 + r * 130;
      return stroke(
        `M0,${y}H720${[0, 1, 2, 3, 4].map((i) => `M${i * 190 - (r % 2) * 95 + 40},${y}v130`).join("")}`,
        4,
        "#DFC692",
      );
    }).join("") +
    flat("M0,4H720v14H0Z", INK, 0.14) +
    stroke("M-10,0H730", 7),
  w: 720,
  h: 900,
});

/** The sign on the roof, without its bulbs; it stretches. */
const [SIGN, LEGS] = [132, 50];
/**
 * The legs start 10 above the sign's nominal height, at y 122, and are painted first, so the
 * board, which reaches down to 128, hides their tops.
 */
const marquee = (): Drawing => ({
  svg:
    [70, 180]
      .map(
        (x) =>
          stroke(`M${x},${SIGN - 10}V${SIGN + LEGS}`, 20) + stroke(`M${x},${SIGN - 10}V${SIGN + LEGS}`, 10, "#9DB2C8"),
      )
      .join("") +
    shape(box(4, 4, 242, SIGN - 8, 34), "#A9682F", { line: 7, dark: [0, 9], light: [0, 5] }) +
    shape(box(30, 30, 190, SIGN - 60, 16), "#7C4519", { line: 4, plain: true }),
  w: 250,
  h: SIGN + LEGS,
  slice: [120, 60, 120, 120],
});
/**
 * Takes the state first and returns the drawing function that the table needs. Both states share
 * size and circles, so swapping them does not shift the bulb.
 */
const bulb = (on: boolean) => (): Drawing => ({
  svg:
    flat(oval(14, 14, 13), "#FFE483", on ? 0.5 : 0.2) +
    flat(oval(14, 14, 8.5), INK) +
    flat(oval(14, 14, 5.5), on ? "#FFFDF5" : "#FFD34D"),
  w: 28,
  h: 28,
});

/** A smooth open curve through points, with the way across it at each place. */
function curve(points: Point[], steps = 10) {
  // Clamps the index, so the first and last points stand in for the neighbours they lack: q(-1) is
  // the first point again.
  const q = (i: number) => points[Math.max(0, Math.min(points.length - 1, i))]!;
  const line: Point[] = [];
  for (let i = 0; i < points.length - 1; i++)
    for (let s = 0; s < steps; s++) {
      // Runs from 0 to 0.9 with ten steps. The value 1 is left out because it is the next
      // segment's 0. Six points give 5 × 10 samples, plus the last point added after the loop.
      const t = s / steps;
      const [a, b, c, d] = [q(i - 1), q(i), q(i + 1), q(i + 2)];
      // A Catmull-Rom spline for one coordinate, 0 for x and 1 for y. It yields b at t = 0 and c
      // at t = 1, so the curve passes through the given points; a and d shape just the bend.
      const v = (k: 0 | 1) =>
        0.5 *
        (2 * b[k] +
          (c[k] - a[k]) * t +
          (2 * a[k] - 5 * b[k] + 4 * c[k] - d[k]) * t * t +
          (3 * b[k] - a[k] - 3 * c[k] + d[k]) * t * t * t);
      line.push([v(0), v(1)]);
    }
  line.push(q(points.length - 1));
  return line.map(([x, y], i) => {
    const [a, b] = [line[Math.max(0, i - 1)]!, line[Math.min(line.length - 1, i + 1)]!];
    // Falls back to 1 when both neighbours coincide, so the division gives a zero normal and not
    // NaN. A line heading right gets a normal pointing down the screen, one heading left gets one
    // pointing up.
    const d = Math.hypot(b[0] - a[0], b[1] - a[1]) || 1;
    return { x, y, nx: -(b[1] - a[1]) / d, ny: (b[0] - a[0]) / d };
  });
}
const poly = (points: { x: number; y: number }[]) => `M${points.map(({ x, y }) => `${f(x)},${f(y)}`).join("L")}`;
const band = (points: Point[]) => {
  const line = curve(points);
  const side = (w: number) => line.map(({ x, y, nx, ny }) => ({ x: x + nx * w, y: y + ny * w }));
  // The end and the sample two before it give the direction of the cut. The notch lies 1.3 times
  // that distance back from the end, which makes the swallowtail.
  const [last, before] = [line.at(-1)!, line.at(-3)!];
  const notch = { x: last.x - (last.x - before.x) * 1.3, y: last.y - (last.y - before.y) * 1.3 };
  return (
    shape(`${poly([...side(-17), notch, ...side(17).reverse()])}Z`, "#F0433A", {
      line: 7,
      dark: [0, 9],
      light: [0, 0],
    }) + stroke(poly(side(-8).slice(0, -4)), 4, "#FF9C8A", 0.9)
  );
};
/** Cut a moment ago; each half hangs from its own edge of the screen. */
const left = (): Drawing => ({
  svg: band([
    [-40, 36],
    [120, 76],
    [250, 84],
    [330, 64],
    [372, 104],
    [366, 162],
  ]),
  w: 400,
  h: 190,
});
/**
 * Listed from the screen edge inwards, because band cuts the notch at the last point. The first
 * point lies 40 outside the picture, so the square end of the ribbon stays out of sight.
 */
const right = (): Drawing => ({
  svg: band([
    [380, 36],
    [260, 72],
    [140, 86],
    [66, 72],
    [34, 110],
    [50, 168],
  ]),
  w: 340,
  h: 190,
});

/**
 * The two arcs of radius 8 bend inwards and bite a half circle out of each short side.
 */
const ticket = at(
  262,
  206,
  -8,
  shape("M-30,-24H30V-8A8,8 0 0,0 30,8V24H-30V8A8,8 0 0,0 -30,-8Z", "#FFF9EA", { line: 5, dark: [3, 4] }) +
    text("1", { size: 36, fill: "#D9342B", face: digit }),
);
const nightcap =
  shape("M-58,26Q-50,-34 8,-44Q70,-52 92,6Q70,-14 46,-4Q56,12 56,26Q0,8 -58,26Z", "#5AA9F2", {
    line: 7,
    dark: [6, 6],
    inside: stroke("M-30,-30L-12,30M6,-50L24,24M40,-50L54,10", 10, "#FFFDF5", 0.85),
  }) +
  shape(oval(94, 12, 14), "#FFFDF5", { line: 6, dark: [3, 3] }) +
  shape("M-64,24Q0,4 62,24Q66,38 58,42Q0,24 -60,42Q-68,36 -64,24Z", "#FFFDF5", { line: 6, dark: [2, 4] });
const shadow = (x: number, y: number, w: number) => flat(oval(x, y, w, w * 0.18), INK, 0.2);
/** First in line. He brought his bed; he lives in it. */
const first = (): Drawing => ({
  svg: shadow(132, 382, 96) + beast(raccoon, 132, 382, 1.62, { open: 1 }) + at(124, 132, -5, nightcap, 1.04) + ticket,
  w: 310,
  h: 410,
});
const cutter = (): Drawing => ({
  svg:
    shadow(230, 384, 90) +
    who(
      heroes.barber,
      230,
      384,
      1.56,
      { near: { to: [-64, -92], side: 1 }, tool: -82, head: -4 },
      { mouth: "big", eyes: "happy" },
    ),
  w: 400,
  h: 410,
});

/** It flies to its button when the time is up. */
const coin = (): Drawing => ({
  svg:
    flat(oval(66, 72, 62), INK, 0.25) +
    flat(oval(66, 66, 62), INK) +
    stroke(oval(66, 66, 53), 10, "#7A5C43") +
    flat(oval(66, 66, 46), "#FFC629") +
    flat(oval(66, 62, 38), "#FFE483"),
  w: 132,
  h: 136,
});
/**
 * Same radius and width as the coin's brown groove, so it covers that groove when their centres
 * meet. The coin's centre is at 66,66, which is 2 above the middle of its 136 high picture.
 */
const ring = (): Drawing => ({ svg: stroke(oval(58, 58, 53), 10, "#5CC84B"), w: 116, h: 116 });

/** Takes any color: the sky's. */
const plain = (): Drawing => ({ svg: flat("M0,0H12V12H0Z", "#FFFFFF"), w: 12, h: 12, slice: [4, 4, 4, 4] });

export default {
  "tex/opened/plain": plain,
  "tex/opened/sky": sky,
  "tex/opened/pavement": pavement,
  "tex/opened/marquee": marquee,
  "tex/opened/bulb": bulb(false),
  "tex/opened/bulbOn": bulb(true),
  "tex/opened/ribbonLeft": left,
  "tex/opened/ribbonRight": right,
  "tex/opened/first": first,
  "tex/opened/cutter": cutter,
  "tex/opened/coin": coin,
  "tex/opened/ring": ring,
} satisfies Pictures;
