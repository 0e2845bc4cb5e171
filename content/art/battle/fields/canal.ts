// The walk through the city: along the canal, on which a pigeon has gone to sea.

import { resting } from "../../characters/creature";
import { drawCreature } from "../../characters/draw";
import { pigeon } from "../../characters/enemies/pigeon";
import { at, flat, INK, oval, shape, stroke } from "../../characters/shapes";
import { onRoad, shadow } from "../scenery";
import { HALF, type Stripe } from "../street";
import { disc, type Field, icon, post, rope, words } from "./parts";

/**
 * The same 96 stands in edge below as the distance between pieces, so each rail reaches the next
 * post. Change both together.
 */
const POSTS = 96;
const railing = () => rope(POSTS, 48, "#FFF4DC", { sag: 0, wide: 5 }) + post(56, "#FFF4DC");
/**
 * Colour, side (1 points right, -1 left), height on the post and word. The heights are 42 apart
 * and an arm is 36 high, which leaves 6 between them.
 */
const arms = [
  ["#F0584C", 1, -158, "小吃"],
  ["#5AA9F2", -1, -116, "午睡"],
  ["#5CC84B", 1, -74, "麻烦"],
] as const;
/**
 * The side multiplies the x values and does not flip the whole group, so the word stays readable.
 * With -1 the tip lies at -82 and the blunt end at 16.
 */
const arm = ([colour, side, y, word]: (typeof arms)[number]) => {
  const d = `M${-16 * side},-18H${62 * side}L${82 * side},0L${62 * side},18H${-16 * side}Z`;
  return at(
    0,
    y,
    0,
    shape(d, colour, { line: 5, dark: [3, 4], light: [2, 2] }) + at(26 * side, 0, 0, words(word, 20, 68, "#FFFFFF")),
  );
};
const signpost = () => shadow(20) + post(170, "#C98845") + arms.map(arm).join("");
/**
 * Four functions, each drawing the thing 0, 3, 5 or 3 lower. The way back up is in the list, so a
 * loop has no jerk.
 */
const bobbing = (draw: () => string) => [0, 3, 5, 3].map((y) => () => at(0, y, 0, draw()));
/**
 * The pigeon comes after the hull, at half its size, and so lies over the pale rail.
 */
const boat = () =>
  flat(oval(0, 4, 84, 14), "#FFFFFF", 0.4) +
  shape("M-78,-30H78Q66,4 40,4H-40Q-66,4 -78,-30Z", "#F0584C", {
    dark: [7, 5],
    inside: flat("M-90,-32H90V-22H-90Z", "#FFF4DC"),
  }) +
  at(0, -28, 0, drawCreature(pigeon, resting, "front", false), 0.5);
const ducks = () => icon("duck", 0, -24, 74) + icon("duck", -58, -6, 54);
/**
 * The tip is at 0, 0, so the pin marks the very point at which it is placed.
 */
const pin = () =>
  shadow(18) +
  shape("M0,0Q-34,-40 -34,-66A34,34 0 1 1 34,-66Q34,-40 0,0Z", "#F0433A", { dark: [6, 5], light: [4, 3] }) +
  disc(0, -66, 14, INK) +
  disc(0, -66, 10, "#FFFFFF");
/** A piece of the way on the map. */
const route = onRoad(
  [-96, -32, 32, 96].map((y, i) => flat(`M${i % 2 ? 4 : -10},${y - 17}h14v34h-14Z`, "#F0584C", 0.75)).join(""),
);
/**
 * The planks reach 28 past the lane, which leaves ground below the railing, set 6 outside it.
 */
const edge = HALF + 28;
/**
 * From the widest to the narrowest, so that what is left of each shows as a border: 5 of ink, 13
 * of brown, 24 of cream.
 */
const planks: Stripe[] = [
  [-edge, edge, INK],
  [5 - edge, edge - 5, "#C9A27B"],
  [-HALF - 10, HALF + 10, "#FFF1DA"],
  [14 - HALF, HALF - 14, "#F1D9BC"],
  ...[-88, 88].flatMap((x): Stripe[] => [
    [x - 8, x + 8, "#BFA58A"],
    [x - 3, x + 3, "#FFFFFF"],
  ]),
];

/**
 * Slab and joint share one colour, which hides the joints and turns the pavement into water.
 */
export const canal: Field = {
  floor: {
    slab: "#7CCBDD",
    joint: "#7CCBDD",
    light: "#84D0E1",
    dark: "#76C5D8",
    // A ripple on 3, 10, 17 and so on, and an empty string for the rest.
    on: (n) => (n % 7 === 3 ? stroke("M-30,0q8,-9 16,0t16,0t16,0t12,0", 6, "#B6E8F1") : ""),
  },
  lane: planks,
  things: {
    railing: [railing],
    signpost: [signpost],
    boat: bobbing(boat),
    ducks: bobbing(ducks),
    pin: [pin],
    route: [route],
  },
  speaks: true,
  edge: ["railing", "railing", 96, 6],
  corners: ["boat", "ducks"],
};
