// What the mine is made of. Cells join by themselves: each has a picture for every way in which others lie beside it.
import { at, box, flat, INK, oval, shape, stroke } from "../characters/shapes";
import { mix } from "../colours";
import type { Pictures } from "../pictures";
import { rays } from "../pieces/cells";
import type { Drawing } from "../svg";

export const CELL = 116;
/** The outline reaches as far into free neighbours, and the dark so far into lit ones. */
const [LINE, DUSK] = [6, 22];
const ROUND = 22;
const SOIL = "#B96F42";
export const DARK = "#43234A";

/** Beside which of its sides something lies: above, on the right, below, on the left. */
const sides = [1, 2, 4, 8] as const;
const joints = Array.from({ length: 16 }, (_, joint) => joint);

/**
 * A cell that is `out` larger where nothing lies beside it, and round where two such sides meet. Joined ones lie a little
 * over each other, lest a line shows; what can be seen through must not.
 */
function cell(joint: number, out: number, round: number, { top = 0, foot = 0, over = 0.6 } = {}): string {
  const [above, right, below, left] = sides.map((side) => !!(joint & side)) as [boolean, boolean, boolean, boolean];
  const reach = (joined: boolean) => (joined ? over : out);
  const [x, y] = [-reach(left), -reach(above) + (above ? 0 : top)];
  const [x2, y2] = [CELL + reach(right), CELL + reach(below) - (below ? 0 : foot)];
  const corner = (one: boolean, other: boolean) => (one || other ? 0 : round);
  const [a, b, c, d] = [corner(above, left), corner(above, right), corner(below, right), corner(below, left)];
  return `M${x + a},${y}H${x2 - b}Q${x2},${y} ${x2},${y + b}V${y2 - c}Q${x2},${y2} ${x2 - c},${y2}H${x + d}Q${x},${y2} ${x},${y2 - d}V${y + a}Q${x},${y} ${x + a},${y}Z`;
}
const framed = (svg: string, out: number): Drawing => ({ svg, x: -out, y: -out, w: CELL + 2 * out, h: CELL + 2 * out });

const pebble = (x: number, y: number, size: number) => flat(oval(x, y, 9 * size, 6 * size), mix(SOIL, "#5A1646", 0.2));
const soil = (joint: number): Drawing =>
  framed(
    flat(cell(joint, LINE, ROUND + LINE), INK) +
      flat(cell(joint, 0, ROUND), "#8A4632") +
      flat(cell(joint, 0, ROUND, { foot: 11 }), "#E9A767") +
      flat(cell(joint, 0, ROUND, { foot: 11, top: 9 }), SOIL) +
      stroke(box(8, 10, CELL - 16, CELL - 20, 16), 4, "#8E4B33", 0.26) +
      pebble(34, 82, 1) +
      pebble(84, 36, 0.7) +
      flat(oval(40, 30, 12, 5), "#D08A55"),
    LINE + 2,
  );
/** Nobody has been there; some of it falls on what lies beside it. */
const dark = (joint: number): Drawing =>
  framed(
    flat(cell(joint, DUSK, ROUND + DUSK, { over: 0 }), "#2B1740", 0.4) +
      flat(cell(joint, LINE, ROUND + LINE), mix(DARK, "#000000", 0.16)) +
      flat(cell(joint, 0, ROUND), DARK),
    DUSK,
  );

const boulder = (isCracked: boolean): Drawing => ({
  svg: at(
    58,
    58,
    0,
    shape("M-46,-24Q-44,-46 -18,-48L22,-50Q46,-46 50,-20L48,26Q42,48 18,48L-26,50Q-50,44 -50,16Z", "#9A93B4", {
      line: 5,
      dark: [8, 8],
      light: [5, 5],
      inside:
        flat("M-20,-50L4,-12L-12,20L20,60H80V-60Z", "#8880A6") +
        stroke("M-20,-50L4,-12L-12,20L14,54M4,-12L30,-4", 4, "#6A6190") +
        (isCracked ? stroke("M4,-12L-30,4L-48,-6M-12,20L-36,34M4,-12L18,-50M14,54L30,20L50,26", 7) : ""),
    }),
  ),
  w: CELL,
  h: CELL,
});

/** Street food of long ago. */
const fossil = (svg: string): Drawing => ({ svg: at(44, 44, 0, svg), w: 88, h: 88 });
const BONE = "#E0A06A";
const swissRoll = () =>
  fossil(stroke("M0,0Q10,-2 8,9Q2,20 -11,13Q-24,2 -12,-14Q4,-28 22,-12Q36,8 20,26", 6, BONE, 0.8));
const fish = () =>
  fossil(
    at(
      0,
      0,
      -14,
      stroke("M-28,0H24M-14,-11V11M-2,-12V12M10,-10V10M-28,0L-38,-11M-28,0L-38,11", 5.5, BONE, 0.8) +
        stroke("M24,-11Q40,-6 40,0Q40,6 24,11Z", 5.5, BONE, 0.8),
    ),
  );

const eyes = (): Drawing => ({
  svg: [-1, 1]
    .map((side) => flat(oval(40 + 14 * side, 24, 11, 13), "#FFFFFF") + flat(oval(43 + 14 * side, 26, 5, 6), INK))
    .join(""),
  w: 80,
  h: 48,
});

/** One lamp lights it: the nearer, the warmer. Larger than it is drawn, for it has no edges. */
const lamp = (): Drawing => ({
  svg:
    flat(oval(170, 170, 165), "#7C3F45") +
    flat(oval(170, 170, 125), "#B3663F") +
    flat(oval(170, 170, 86), "#E8A045") +
    rays(170, 170, 84, "#F5BE58", { count: 18 }),
  w: 340,
  h: 340,
});
const SHADE = { w: 370, h: 500 };
const shade = (): Drawing => ({
  svg: [83, 112]
    .map(
      (r, i) =>
        `<path d="M0,0H${SHADE.w}V${SHADE.h}H0Z${oval(SHADE.w / 2, SHADE.h / 2, r)}" fill="#3A1646" fill-opacity="${i ? 0.2 : 0.14}" fill-rule="evenodd"/>`,
    )
    .join(""),
  ...SHADE,
});

/** What may become of a cell under a tool. */
const mark = (colour: string) => (): Drawing => ({
  svg:
    stroke(box(9, 9, 98, 98, 20), 9) +
    flat(box(9, 9, 98, 98, 20), colour, 0.42) +
    stroke(box(9, 9, 98, 98, 20), 4, colour),
  w: CELL,
  h: CELL,
});

export const ground: Pictures = {
  ...Object.fromEntries(joints.map((joint) => [`tex/mine/soil/${joint}`, () => soil(joint)])),
  ...Object.fromEntries(joints.map((joint) => [`tex/mine/dark/${joint}`, () => dark(joint)])),
  "tex/mine/rock": () => boulder(false),
  "tex/mine/rockCracked": () => boulder(true),
  "tex/mine/fossil1": swissRoll,
  "tex/mine/fossil2": fish,
  "tex/mine/eyes": eyes,
  "tex/mine/lamp": lamp,
  "tex/mine/shade": shade,
  "tex/mine/can": mark("#5CC84B"),
  "tex/mine/cannot": mark("#F0433A"),
};
