/*
 * Draws a box from which two crowned heads spring, one pink and one blue. Both come from the same
 * face function and hang on springs whose upper ends follow them, so moving a head stretches its
 * spring. The pink head strikes hard and the blue one follows with less; it is painted last, in
 * front of its twin.
 */
import { type Act, type Creature, goggle, maw } from "../creature";
import { P } from "../palette";
import { at, box, flat, oval, shape, starPath, stroke } from "../shapes";
import { crown } from "./claw";

const [left, right] = ["#FF8FB3", "#7CC4F2"];
const spring = (x: number, y: number, toX: number, toY: number) => {
  const turns = Array.from({ length: 9 }, (_, i) => {
    // Bends sit at the middle of nine equal parts, from 1/18 to 17/18 of the way, so the spring
    // leaves and meets its ends with a half step.
    const t = (i + 0.5) / 9;
    return `L${x + (toX - x) * t + (i % 2 ? 24 : -24)},${y + (toY - y) * t}`;
  }).join("");
  const d = `M${x},${y}${turns}L${toX},${toY}`;
  return stroke(d, 15) + stroke(d, 7, P.steel);
};
/**
 * With s at -1 for the left head and 1 for the right one, cheek and gaze both turn inward, toward
 * the twin.
 */
const face = (a: Act, colour: string, s: number) => {
  const eye = (e: number) =>
    goggle(e * 25, -12, 20, 21, { lid: colour, cover: 0.3, tilt: -e * 14, look: [-s * 3, 5], mood: a.mood });
  return (
    shape(oval(0, 0, 66, 62), colour, { dark: [10, 8], inside: flat(oval(-s * 46, 20, 14, 9), "#F2705E", 0.5) }) +
    eye(-1) +
    eye(1) +
    maw(-34, 34, 28, 24, a.open, 5) +
    at(0, 98, 0, crown, 0.56)
  );
};

/** He looked into a mirror, and the mirror came along. */
export const kingTwice: Creature = {
  shadow: 118,
  draw: (a) => {
    const [strike, wound] = [Math.max(0, a.strike), Math.max(0, -a.strike)];
    // The absolute value gives a hop on both halves of a stride.
    const hop = Math.abs(a.stride) * 7;
    // Full strike brings this head from -236 down to -152, while the other one only goes from -246
    // to -206. Winding up lifts this one by 26 and lowers the other by 12, and pushes them 12
    // further apart on each side.
    const one = { x: -92 - a.stride * 14 - wound * 12, y: -236 - wound * 26 + strike * 84 };
    const two = { x: 92 - a.stride * 14 + wound * 12, y: -246 + wound * 12 + strike * 40 };
    const lid = (s: number) =>
      shape(`M${s * 100},-126L${s * 164},-150L${s * 170},-132L${s * 106},-108Z`, P.yellow, { dark: [3, 3] });
    return at(
      0,
      -hop,
      a.lean * 0.5,
      lid(-1) +
        lid(1) +
        spring(-34, -112, one.x + 8, one.y + 50) +
        spring(34, -112, two.x - 8, two.y + 50) +
        shape(box(-108, -124, 216, 124, 12), left, {
          dark: [13, 9],
          inside:
            flat("M0,-140H130V20H0Z", right) +
            flat(starPath(-54, -62, 34, 5), P.cream) +
            flat(starPath(54, -62, 34, 5), P.cream) +
            flat("M-120,-130H120V-110H-120Z", P.yellow),
        }) +
        stroke("M0,-110V-4", 6) +
        at(two.x, two.y, 10 + strike * 12 + a.stride * 5, face(a, right, 1)) +
        at(one.x, one.y, -10 + strike * 14 + a.stride * 5, face(a, left, -1)),
    );
  },
};
