// The chocolate factory: bars of squares, golden kernels in them, and the machine that wants three of each bar.

import { at, box, f, flat, INK, oval, type Point, shape, starPath, stroke } from "../characters/shapes";
import type { Pictures } from "../pictures";
import type { Drawing } from "../svg";
import { around } from "../svg";

/**
 * Shared by the closed square, the crumbs and the icing of the machine, so that they look like the
 * same chocolate.
 */
const MILK = "#A9623B";
/** A square with its gap. */
const [W, H] = [115, 102];
/**
 * One outline for the golden kernel, the relief on a closed square and the hollow in an empty
 * place. Kernel and hollow use the same scale 1.28 and turn -8, so one fills the other exactly;
 * change them together.
 */
const POPPED =
  "M-4,-21C4,-27 15,-21 13,-12C23,-12 26,0 18,6C21,16 10,23 2,17C-4,25 -18,21 -16,10C-26,7 -25,-7 -15,-8C-18,-17 -10,-24 -4,-21Z";

/** Popcorn that came out golden: 46 wide. */
export const golden = (scale = 1, turn = 0) =>
  at(
    0,
    0,
    turn,
    shape(POPPED, "#F2A01F", {
      line: 5,
      plain: true,
      inside:
        flat(oval(-4, -5, 20, 17), "#FFC629") +
        flat(oval(9, -13, 9, 8), "#FFE483") +
        flat(oval(-12, -8, 7, 6), "#FFF3A8") +
        stroke("M-3,-10q6,1 5,7M8,2q-5,0 -6,6M-9,2q4,0 5,4", 3.2, "#B46A05"),
    }),
    scale,
  );
/** Its place in the machine. */
const place = (lit: boolean) =>
  shape(oval(0, 0, 43), lit ? "#FFF3A8" : "#7A2346", {
    line: 5,
    plain: true,
    inside: flat(oval(0, 7, 39), lit ? "#FFE483" : "#94305A"),
  }) +
  (lit
    ? flat(starPath(0, 0, 38, 12, 0.78), "#FFFDF0") + golden(1.28, -8)
    : at(0, 0, -8, flat(POPPED, "#7A2346"), 1.28));

const closed = () => {
  // The square is 7 smaller than its cell, 108 by 95, which leaves a gap of 3.5 at every side.
  const [w, h] = [W - 7, H - 7];
  // cut is taken off the whole height, so cut - top remains free at the bottom: inset 3, top 6 and
  // cut 17 give a layer of 102 by 78 with 11 free below it.
  const inner = (inset: number, top: number, cut: number, r: number, colour: string) =>
    flat(box(-w / 2 + inset, -h / 2 + top, w - 2 * inset, h - cut, r), colour);
  // The order makes the relief. The second layer is 9 shorter than the first, which shows as a lip
  // below. The last two end at the same height but start 3 apart, so a dark line at the top makes
  // the middle look pressed in.
  return (
    inner(0, 0, 0, 16, "#6B371F") +
    inner(0, 0, 9, 16, "#D39565") +
    inner(3, 6, 17, 14, MILK) +
    inner(16, 18, 41, 10, "#94522F") +
    inner(16, 21, 44, 10, "#B87148") +
    at(0, -5, 0, flat(POPPED, "#94522F"), 0.82) +
    stroke(`M${-w / 2 + 14},${-h / 2 + 12}h18M${-w / 2 + 44},${-h / 2 + 12}h1`, 6, "#F0C49A")
  );
};
/** A broken square: the wafer shows. */
const open = (seed: number) => {
  // Twelve points, 30 degrees apart, go round the square and are joined by straight lines.
  const corners = Array.from({ length: 12 }, (_, i): Point => {
    const a = (i / 6) * Math.PI;
    const [x, y] = [Math.cos(a), Math.sin(a)];
    // With an exponent of 1 the points would lie on the edges of a rectangle; 0.82 draws the
    // corners in. At 30 degrees the larger side is 0.866, so far is about 1.125 instead of 1.155.
    // That larger side is never below 0.7, so nothing is divided by zero.
    const far = 1 / Math.max(Math.abs(x), Math.abs(y)) ** 0.82;
    // Odd points are drawn in to 0.88; even ones vary from 0.94 to 1.02 in steps of 0.02. Seed 1
    // at i = 2 gives 13 % 5 = 3, so 0.96. Seeds that differ by 5 give the same outline.
    const bite = i % 2 ? 0.88 : 1.02 - ((seed * 7 + i * 3) % 5) * 0.02;
    return [x * far * bite * 47, y * far * bite * 41];
  });
  const edge = `M${corners.map((q) => q.map(f).join(",")).join("L")}Z`;
  // Each q draws two diagonals that cross at q, 0, which makes the lattice of the wafer. The broad
  // half-clear stroke over it is the chocolate left along the edge.
  return shape(edge, "#F4D9A4", {
    line: 5,
    plain: true,
    inside:
      [-40, -20, 0, 20, 40]
        .map((q) => stroke(`M${q - 60},-60L${q + 60},60M${q + 60},-60L${q - 60},60`, 3, "#E2B879"))
        .join("") + at(0, -4, 0, stroke(edge, 20, "#8C4C2C", 0.55)),
  });
};
/**
 * The round corners end at most 38 from the edge of the picture, within the 40 or more that slice
 * gives each side. A larger radius needs larger slices.
 */
const bar = (): Drawing => ({
  svg:
    flat(box(6, 14, 108, 108, 26), INK, 0.28) +
    shape(box(6, 4, 108, 108, 26), "#8C4C2C", { line: 6, dark: [0, 10], light: [0, 5] }),
  w: 120,
  h: 124,
  slice: [40, 40, 40, 48],
});
const crumb = () => shape("M-16,-10L6,-15L17,2L4,14L-14,9Z", MILK, { line: 5, dark: [4, 4], light: [3, 3] });
/**
 * Four stars with 13 points, one on the other from the largest to the smallest, so each leaves a
 * rim of the colour before it.
 */
const crack = () =>
  flat(starPath(0, 0, 116, 13, 0.62), INK) +
  flat(starPath(0, 0, 108, 13, 0.62), "#FF9A3C") +
  flat(starPath(0, 0, 82, 13, 0.62), "#FFE483") +
  flat(starPath(0, 0, 52, 13, 0.66), "#FFFDF0");

// ---- the factory
const gear = () =>
  shape(starPath(0, 0, 40, 9, 0.76), "#FFC629", { line: 6, dark: [4, 5], light: [3, 3] }) +
  shape(oval(0, 0, 12), "#FFF4DC", { line: 5, plain: true });
/**
 * Dark lines of 5 at the top and the bottom join to one of 10 when pieces are stacked.
 */
const slats = (): Drawing => ({
  svg: flat("M0,0H120V90H0Z", "#54465A") + flat("M0,5H120V85H0Z", "#6C5D78") + flat("M0,5H120V15H0Z", "#8C7F9E"),
  w: 120,
  h: 90,
});
const rail = (): Drawing => ({ svg: flat("M0,0H16V40H0Z", INK) + flat("M5,0H11V40H5Z", "#FFC629"), w: 16, h: 40 });
/** Pipes at both sides; nothing happens there, so they stay pale. */
const wall = (): Drawing => {
  // The strokes start above the wall and end below it, so their ends stay out of the picture. The
  // two pipes at 34 and 686 are equally far from the edges of the 720.
  const pipe = (x: number) =>
    stroke(`M${x},-30V350`, 44, "#86D1BB") +
    stroke(`M${x - 8},-30V350`, 10, "#C9F3E6") +
    flat(box(x - 30, 140, 60, 26, 8), "#6FBFA8") +
    flat(box(x - 30, 140, 60, 8, 4), "#A6E3D0");
  return { svg: flat("M0,0H720V320H0Z", "#A6E3D0") + pipe(34) + pipe(686), w: 720, h: 320 };
};

/**
 * The colour follows from the place in this list, i % 3, so a new entry in the middle recolours
 * those after it.
 */
const sprinkles: [x: number, y: number, turn: number][] = [
  [70, 192, 20],
  [180, 190, 70],
  [560, 190, 110],
  [640, 194, 30],
  [600, 188, 60],
  [120, 188, 140],
];
/** Icing runs down between its windows: one for the prize of the bar, one for what it takes. */
const machine = (): Drawing => {
  // A drip is 53 wide, 26 and then 27, and t mirrors the curve before it, so a dip is followed by
  // an equal rise. Twelve of them lead from x = 678 back to 42, where the left leg of the icing
  // begins; another count or width would break that join.
  const drips = Array.from({ length: 12 }, (_, i) => `q-13,${[20, 12, 17][i % 3]} -26,0t-27,0`).join("");
  const icing = `M20,150H710V246Q694,270 678,246V200${drips}V262Q34,288 20,262Z`;
  // Here x is the left edge, not the middle. The windows go from 52 to 334 and from 346 to 668,
  // with 12 between them.
  const pane = (x: number, w: number, r: number, colour: string, shade: string) =>
    shape(box(x, 216, w, 126, r), colour, {
      line: 5,
      plain: true,
      inside: flat(`M${x},216h${w}v8h${-w}Z`, shade),
    });
  // Drawn in the same 720 units as the wall, with the middle at 360. The frame from 20 to 700 and
  // 156 to 388 leaves room for the outline and for the shadow, which ends at 384.
  return {
    svg:
      flat(box(28, 172, 664, 212, 34), INK, 0.2) +
      shape(box(28, 164, 664, 212, 34), "#F0708F", {
        line: 7,
        dark: [0, 12],
        light: [0, 8],
        inside:
          stroke(icing, 12) +
          flat(icing, MILK) +
          stroke("M52,178H200M236,178H250M520,178H640", 6, "#D39565") +
          sprinkles
            .map(([x, y, turn], i) => at(x, y, turn, stroke("M-5,0H5", 7, ["#FFE483", "#FFFFFF", "#8EC2FA"][i % 3])))
            .join(""),
      }) +
      pane(52, 282, 22, "#FFF4DC", "#E2B879") +
      pane(346, 322, 30, "#B83A66", "#94305A") +
      [46, 674].map((x) => flat(oval(x, 354, 6), "#FFC6D3")).join(""),
    x: 20,
    y: 156,
    w: 680,
    h: 232,
  };
};

/**
 * The frame is the full cell with its gap, so squares laid edge to edge keep their distance. draw
 * must work around 0, 0.
 */
const square = (draw: () => string) => (): Drawing => ({ svg: draw(), x: -W / 2, y: -H / 2, w: W, h: H });

/**
 * The values are functions, so nothing is drawn until one is called. The number given to around is
 * a little more than the radius with its outline: the ring of placeNext reaches 49.5 and needs 52
 * where a plain place takes 48.
 */
export const chocolate = {
  "tex/dig/closed": square(closed),
  "tex/dig/open1": square(() => open(1)),
  "tex/dig/open2": square(() => open(2)),
  "tex/dig/open3": square(() => open(3)),
  "tex/dig/bar": bar,
  "tex/dig/crumb": around(22, crumb),
  "tex/dig/crack": around(120, crack),
  "tex/dig/kernel": around(30, () => golden()),
  "tex/dig/shine": around(
    60,
    () => flat(starPath(0, 0, 58, 14, 0.74), "#FFF3A8", 0.9) + flat(starPath(0, 0, 46, 14, 0.78), "#FFFFFF", 0.95),
  ),
  "tex/dig/place": around(48, () => place(false)),
  "tex/dig/placeLit": around(48, () => place(true)),
  "tex/dig/placeNext": around(52, () => place(false) + stroke(oval(0, 0, 46), 7, "#FFE483")),
  "tex/dig/gear": around(46, gear),
  "tex/dig/slats": slats,
  "tex/dig/rail": rail,
  "tex/dig/wall": wall,
  "tex/dig/machine": machine,
} satisfies Pictures;
