// A tub of ice, and who waits in it. 0, 0 is the middle of its rim.
import { at, box, flat, INK, oval, shape, starPath, stroke } from "../characters/shapes";
import type { Drawing } from "../svg";

/**
 * `side` is half an edge: 30 makes a cube 60 wide. The box is centred on 0, 0, so `turn` spins the
 * cube on the spot, and the glint is given in parts of `side` to keep its place at any size.
 */
const cube = (x: number, y: number, side: number, turn: number) =>
  at(
    x,
    y,
    turn,
    shape(box(-side, -side, 2 * side, 2 * side, 9), "#D9F5FF", {
      line: 5,
      dark: [6, 6],
      light: [0, 0],
      inside: stroke(`M${-side * 0.5},${-side * 0.1}V${-side * 0.5}H${side * 0.1}`, 5, "#FFFFFF"),
    }),
  );
const steam = (x: number, y: number, size = 1) =>
  at(
    x,
    y,
    0,
    flat(
      "M-50,0q-18,-2 -16,-18q2,-16 20,-14q6,-22 30,-20q20,2 24,18q24,-6 30,10q18,2 14,16q-2,8 -14,8Z",
      "#FFFFFF",
      0.85,
    ),
    size,
  );

/**
 * The ice is split in two pictures so that somebody can stand between them. These cubes sit higher
 * than those in front, or the tub would hide them.
 */
const behind = () => cube(-96, -14, 30, 12) + cube(104, -16, 28, -16) + cube(-44, -30, 26, -8) + cube(62, -34, 25, 20);
/**
 * The cubes are drawn before the tub, whose wall and rim then cover their lower parts. The steam
 * comes last and spills over the rim.
 */
const before = () =>
  cube(-70, 2, 27, 24) +
  cube(-8, 8, 27, -10) +
  cube(50, 4, 28, 14) +
  cube(116, 8, 22, 30) +
  cube(-122, 8, 22, -20) +
  shape("M-156,0H156L140,104Q138,116 126,116H-126Q-138,116 -140,104Z", "#B9C8D6", {
    line: 7,
    dark: [12, 8],
    light: [6, 0],
    inside: flat("M-170,22H170V34H-170Z", "#93A6BA") + flat("M-170,86H170V96H-170Z", "#93A6BA"),
  }) +
  shape(box(-166, -8, 332, 24, 12), "#DCE7F0", { line: 7, dark: [0, 4], light: [0, 2] }) +
  steam(-134, 18) +
  steam(152, 22);

/**
 * Every coordinate is counted from `x`, so one outline serves both eyes. At -20 and 22 the glasses
 * span -39 to -1 and 3 to 41, and the line across the face joins them.
 */
const lens = (x: number) =>
  shape(`M${x - 19},-160H${x + 19}V-146Q${x + 17},-128 ${x},-128Q${x - 17},-128 ${x - 19},-146Z`, "#54465A", {
    line: 5,
    dark: [0, 0],
    light: [0, 0],
    inside: stroke(`M${x - 8},-132L${x + 6},-160`, 6, "#8C7F96"),
  });
/** A soda in no hurry at all. */
const fizzy = () =>
  shape("M-46,-2V-168C-46,-206 -20,-214 -18,-246V-290H18V-246C20,-214 46,-206 46,-168V-2Z", "#4FC9B8", {
    line: 7,
    dark: [12, 0],
    light: [7, 0],
    inside:
      flat("M-60,-96H60V10H-60Z", "#2A9FD6") +
      flat(oval(-24, -60, 9), "#BFEBFF") +
      flat(oval(22, -74, 12), "#BFEBFF") +
      flat("M-34,-196q10,-14 14,-30l8,2q-4,22 -14,34z", "#E6FFF9"),
  }) +
  shape(box(-24, -312, 48, 30, 8), "#F0433A", { line: 6, dark: [4, 5], light: [3, 3] }) +
  stroke("M-44,-150L44,-150", 7) +
  lens(-20) +
  lens(22) +
  stroke("M-12,-112Q4,-102 16,-116", 6) +
  flat(oval(-34, -120, 9, 6), "#FF8F7F", 0.7) +
  flat(oval(38, -120, 8, 6), "#FF8F7F", 0.7);

/** On the last slice, and on the street while only that is left. */
const small = () =>
  shape("M-24,0V-86C-24,-106 -11,-110 -10,-126V-146H10V-126C11,-110 24,-106 24,-86V0Z", "#4FC9B8", {
    line: 7,
    dark: [6, 0],
    light: [4, 0],
    inside:
      flat("M-40,-50H40V10H-40Z", "#2A9FD6") + flat(oval(-10, -30, 6), "#BFEBFF") + flat(oval(10, -20, 5), "#BFEBFF"),
  }) +
  shape(box(-14, -160, 28, 18, 5), "#F0433A", { line: 6, dark: [2, 3] }) +
  stroke("M-22,-78H22", 5) +
  [-10, 11].map((x) => flat(oval(x, -73, 9, 8), INK)).join("");

/**
 * One frame for both halves, so they fit when laid on the same spot. Its top at -70 is close: the
 * cube at 62, -34 reaches about 32 above its middle, turned as it is, plus half its outline.
 */
const tub = (draw: () => string) => (): Drawing => ({ svg: draw(), x: -210, y: -70, w: 420, h: 200 });

/**
 * The bottles stand on 0, 0 in their own coordinates and are moved down into the picture here.
 * `small` is about 160 high, so at 0.9 from y 160 its cap ends near 16. The star shares that turn
 * and scale and stays centred behind it.
 */
export const ice = {
  "tex/week/tubBehind": tub(behind),
  "tex/week/tub": tub(before),
  "tex/week/fizzy": (): Drawing => ({ svg: at(0, 0, -7, fizzy()), x: -100, y: -330, w: 200, h: 340 }),
  "tex/week/bottle": (): Drawing => ({
    svg: at(80, 160, 8, flat(starPath(0, -76, 82, 12, 0.8), "#FFFDF0", 0.9) + small(), 0.9),
    w: 160,
    h: 180,
  }),
  "tex/week/bottleToGo": (): Drawing => ({ svg: at(54, 104, 14, small(), 0.66), w: 128, h: 128, x: -20, y: -8 }),
};
