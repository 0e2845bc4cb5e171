// The week's pizza: a slice for each day. Slices are drawn with their tip at 0, 0 and point up; the screen turns them.
import { at, box, f, flat, oval, type Point, rad, shape, starPath, stroke } from "../characters/shapes";
import { around, clip } from "../svg";

/** Its size, the width of its crust, and the angle of one slice. */
const [R, CRUST, STEP] = [322, 46, 360 / 7];
/**
 * About 25.7 degrees. A slice reaches this far to each side of straight up.
 */
const HALF = STEP / 2;
/** Today's slice is larger, and pulled out by so much. */
const [BIG, DROP] = [1.13, 82];

/**
 * Degrees run clockwise from the top, not from the right as usual: `on(0, 100)` is 0, -100 and
 * `on(90, 100)` is 100, 0. `x` and `y` move the centre.
 */
const on = (angle: number, r: number, x = 0, y = 0): Point => [
  x + Math.sin(rad(angle)) * r,
  y - Math.cos(rad(angle)) * r,
];
/**
 * `back` turns the sweep round for the way home along an inner edge. The large-arc flag stays 0,
 * so an arc has to be under 180 degrees.
 */
const arc = (r: number, to: Point, back = false) => `A${r},${r} 0 0,${back ? 0 : 1} ${to.map(f)}`;
/** A ring's piece around 0, 0, its middle pointing up. */
function piece(from: number, to: number, half: number): string {
  const outer = `${on(-half, to).map(f)}${arc(to, on(half, to))}`;
  // With no inner radius the piece is a wedge that starts at the tip. Otherwise the path goes out,
  // along the outer arc, in again and back along the inner one.
  if (!from) return `M0,0L${outer}Z`;
  return `M${on(-half, from).map(f)}L${outer}L${on(half, from).map(f)}${arc(from, on(-half, from), true)}Z`;
}
/** Cheese runs over the crust in soft waves. */
function cheese(half: number, r: number): string {
  // Keep it even. Even points lie at r - 3 and odd ones at r + 9, so both cut edges end at the
  // same height. On a slice r is 272, and the points come every 12.9 degrees at 269, 281, 269, 281
  // and 269.
  const waves = 4;
  const p = (i: number): Point => on(-half + (2 * half * i) / waves, r + (i % 2 ? 9 : -3));
  let d = `M0,0L${p(0).map(f)}`;
  for (let i = 1; i <= waves; i++)
    d += `Q${on(-half + (2 * half * (i - 0.5)) / waves, r + (i % 2 ? 12 : 4)).map(f)} ${p(i).map(f)}`;
  return `${d}Z`;
}

const leaf = ([x, y]: Point, turn: number) =>
  at(
    x,
    y,
    turn,
    shape("M0,-16Q16,-4 0,18Q-16,-4 0,-16Z", "#4FA63E", { line: 4, dark: [3, 1], light: [1, 1] }) +
      stroke("M0,-8V10", 2.4, "#2F7A2B"),
  );
/**
 * Offsets in plain units that don't grow with the sausage. The farthest reaches about 12 from the
 * middle, which fits the radii of 19 to 22 used here.
 */
const spots: [x: number, y: number, r: number][] = [
  [-6, -4, 3],
  [5, 5, 3.4],
  [6, -7, 2.4],
];
const sausage = ([x, y]: Point, r = 21) =>
  shape(oval(x, y, r), "#E4503C", {
    line: 4.5,
    dark: [3, 3],
    inside: spots.map(([dx, dy, size]) => flat(oval(x + dx, y + dy, size), "#F58A6C")).join(""),
  });
const olive = ([x, y]: Point) =>
  shape(oval(x, y, 10), "#54465A", { line: 4, dark: [1, 1] }) + flat(oval(x, y, 3.6), "#FFD95E");

/**
 * Functions, placed by angle and distance from the tip. Angles have to stay well within 25.7
 * either way, or a topping would hang over the cut.
 */
const toppings = {
  1: () => sausage(on(-15, 236)) + leaf(on(17, 232), 40) + olive(on(13, 92)),
  2: () => leaf(on(-16, 238), -30) + sausage(on(16, 238)) + olive(on(-12, 100)),
  3: () => sausage(on(-9, 250), 19) + sausage(on(17, 236), 22) + leaf(on(4, 88), 10),
  today: () => olive(on(0, 78)),
  gold: () => leaf(on(-17, 236), 20) + olive(on(0, 62)),
  todayGold: () => olive(on(0, 78)),
};
type Topping = keyof typeof toppings;

function slice(topping: Topping): string {
  // The name picks the colours: any topping with "gold" in it is golden. The `i` is needed for
  // `todayGold`, and the template turns the numbered keys into text for the test.
  const [crust, edge, top, middle] = /gold/i.test(`${topping}`)
    ? (["#FFC629", "#FFF3B0", "#FFF0A0", "#FFF9D0"] as const)
    : (["#E89A44", "#FFC67A", "#FFD95E", "#FFE68C"] as const);
  const seeds = [-17, -6, 6, 17].map((a) => stroke(`M${on(a, R - 16).map(f)}L${on(a + 3, R - 22).map(f)}`, 5, edge));
  // The order inside matters. The sauce is a band around radius 276, and the cheese laid over it
  // leaves it showing where the waves dip. Seeds come last, on the crust.
  return shape(piece(0, R, HALF), crust, {
    line: 6,
    dark: [0, 9],
    light: [0, 7],
    inside:
      stroke(piece(R - CRUST, R - CRUST + 1, HALF), 14, "#D9432F") +
      flat(cheese(HALF, R - CRUST - 4), top) +
      flat(piece(0, R - CRUST - 40, HALF * 0.66), middle, 0.75) +
      toppings[topping]() +
      seeds.join(""),
  });
}

const crumbs: Point[] = [
  [-34, -98],
  [26, -84],
  [-62, -258],
  [60, -262],
  [4, -62],
  [-46, -160],
  [70, -208],
];
/** What is left of an eaten one: the crust with a bite in it, at this angle, and crumbs. */
function gnawed(bite: number): string {
  // Four circles, 3.6 degrees apart. At this radius that is about 17, less than their width of 25,
  // so they merge into one ragged bite. For a bite at 14 they sit at 8.6, 12.2, 15.8 and 19.4
  // degrees.
  const bites = [-5.4, -1.8, 1.8, 5.4].map((a, i) => oval(...on(bite + a, R - CRUST + [0, 7, 6, -1][i]!), 12.5));
  // Nothing is cut out of the crust. The circles are stroked inside its outline and then filled
  // with the wood colour of `board`, so the two colours have to change together. The clip begins 3
  // further in to take in the crust's own line.
  const rim = piece(R - CRUST, R, HALF - 1.5);
  return (
    stroke(piece(24, R - CRUST - 8, HALF - 4), 3.5, "#B9864A", 0.7) +
    shape(rim, "#E89A44", { line: 6, dark: [0, 8], light: [0, 6] }) +
    clip(`<path d="${piece(R - CRUST - 3, R, HALF - 1.5)}"/>`, bites.map((d) => stroke(d, 12)).join("")) +
    bites.map((d) => flat(d, "#DDAE72")).join("") +
    crumbs.map(([x, y], i) => at(x, y, i * 40, flat("M-5,-3L3,-5L6,2L-2,5Z", i % 3 ? "#B97A3C" : "#E4503C"))).join("")
  );
}
/** Today's slice is ringed in gold. */
const ringed = (topping: Topping) => {
  const edge = piece(0, R, HALF - 0.5);
  // Widest first, since each ring covers the middle of the one before. The slice then hides their
  // inner halves, so 33 stay visible around it. Enlarged, that reaches about 401 from the tip, far
  // more than a plain slice.
  const rings: [width: number, colour: string, alpha?: number][] = [
    [66, "#FFE483", 0.35],
    [46, "#FFF3A8", 0.7],
    [30, "#3B2416"],
    [22, "#FF8A2B"],
    [13, "#FFE483"],
  ];
  return at(
    0,
    0,
    0,
    rings.map(([width, colour, alpha]) => stroke(edge, width, colour, alpha)).join("") + slice(topping),
    BIG,
  );
};

/** Where two slices part: cheese, wide at both edges and thin between them. Today's slice hangs on its neighbor by it. */
function web(r: number, wide: number, thin: number): string {
  // A unit vector along the left edge of a slice that hangs straight down, about -0.43, 0.90.
  const [ex, ey] = on(180 + HALF, 1);
  // Dividing by `r` makes the step about 7.3 units long at any radius, so each strand starts
  // equally far inside the neighbor.
  const a = on(180 + HALF + 420 / r, r);
  // The other end, on the slice pulled down by `DROP` and a little in from its edge. For r 248 the
  // strand runs from about -114, 220 to -71, 258.
  const b: Point = [ex * (r - 58) + 11, DROP + ey * (r - 58) + 5];
  // The four points of one side's curve. `wide` applies to the ends and `thin` to the control
  // points, so the strand narrows between them; `k` picks the side.
  const side = (k: number) => {
    const p = ([x, y]: Point, w: number, dx: number, dy: number) =>
      `${f(x + ex * w * k + dx)},${f(y + ey * w * k + dy)}`;
    return [p(a, wide, 0, 0), p(a, thin, 16, 16), p(b, thin, -18, 4), p(b, wide, 0, 0)];
  };
  const [p, q] = [side(-1), side(1)];
  // The fill goes along one side and back along the other. The stroke follows the two sides alone,
  // so no line shows where the cheese meets a slice.
  return (
    flat(`M${p[0]}C${p[1]} ${p[2]} ${p[3]}L${q[3]}C${q[2]} ${q[1]} ${q[0]}Z`, "#FFDF70") +
    stroke(`M${p[0]}C${p[1]} ${p[2]} ${p[3]}M${q[0]}C${q[1]} ${q[2]} ${q[3]}`, 5)
  );
}

const board = () =>
  flat(oval(0, 18, R + 30), "#B5563F", 0.3) +
  shape(oval(0, 0, R + 24), "#C98845", { line: 7, dark: [0, 14], light: [0, 8] }) +
  flat(oval(0, 0, R + 4), "#DDAE72");
const disc = (colour: string) => shape(oval(0, 0, 25), colour, { line: 5, dark: [2, 4], light: [2, 3] });
const rays = () =>
  at(
    0,
    0,
    8,
    flat(starPath(0, 0, 348, 20, 0.74), "#FFE483", 0.75) + flat(starPath(0, 0, 290, 20, 0.76), "#FFF9D0", 0.9),
  );
/** A slice to take away: the entry on the street. */
const toGo = () =>
  at(
    0,
    0,
    18,
    shape("M0,52L-42,-34Q0,-56 42,-34Z", "#FFD95E", {
      line: 7,
      dark: [5, 3],
      inside: flat(oval(-10, -10, 11), "#E4503C") + flat(oval(14, -6, 8), "#E4503C") + flat(oval(1, 20, 7), "#E4503C"),
    }) + shape(box(-48, -52, 96, 24, 12), "#E89A44", { line: 7, dark: [3, 4] }),
  );

/**
 * The bites lean to opposite sides, so two eaten slices don't look alike. With 5.4 degrees more on
 * each side, 14 and -13 keep them within the crust. The three strands get thinner towards the tip.
 */
export const pizza = {
  "tex/week/board": around(360, board),
  "tex/week/slice1": around(330, () => slice(1)),
  "tex/week/slice2": around(330, () => slice(2)),
  "tex/week/slice3": around(330, () => slice(3)),
  "tex/week/gold": around(330, () => slice("gold")),
  "tex/week/crust1": around(330, () => gnawed(14)),
  "tex/week/crust2": around(330, () => gnawed(-13)),
  "tex/week/today": around(420, () => ringed("today")),
  "tex/week/todayGold": around(420, () => ringed("todayGold")),
  "tex/week/web": around(330, () => web(248, 18, 7) + web(172, 16, 6) + web(104, 14, 5)),
  "tex/week/rays": around(350, rays),
  "tex/week/done": around(30, () => disc("#C9B08A")),
  "tex/week/later": around(30, () => disc("#FFF9EA")),
  "tex/week/last": around(30, () => disc("#F0433A")),
  "tex/week/toGo": around(64, toGo),
};
