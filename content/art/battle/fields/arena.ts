// The arena: noodle ropes between steamers, and whoever has a seat on the wrong side of them.
import { bun } from "../../arena/steamers";
import { at, flat, oval, shape, starPath, stroke } from "../../characters/shapes";
import { onRoad, shadow, standing } from "../scenery";
import { lined } from "../street";
import { block, type Field, fan, rope } from "./parts";

/**
 * The length of a rope from one post to the next. It must equal the third number of edge below, or
 * the ropes end short of the next steamer or run past it.
 */
const POSTS = 230;
const NOODLE = "#FFE08A";
const tiers = [0, 1, 2];
/**
 * The tiers are 30 high but only 26 apart, so each overlaps the one below by 4 and no gap shows.
 * The ropes come last and pass in front of the steamers.
 */
const corner = () =>
  shadow(44) +
  tiers
    .map((i) => block(-38, -30 - i * 26, 76, 30, "#E9C184", 9) + flat(`M-34,${-16 - i * 26}h68v5h-68Z`, "#C99A59"))
    .join("") +
  at(0, -82, 0, shape(oval(0, 0, 38, 11), "#FFE7BE", { line: 5, plain: true })) +
  bun(-15, -88, 0.72) +
  bun(13, -86, 0.72) +
  rope(POSTS, 74, NOODLE) +
  rope(POSTS, 46, NOODLE);
/**
 * The ground is at y = 0 and what stands goes up into negative y. The beam follows the posts and
 * covers their tops.
 */
const gong = () =>
  shadow(50) +
  block(-52, -120, 10, 120, "#C2281F", 4) +
  block(42, -120, 10, 120, "#C2281F", 4) +
  block(-60, -130, 120, 14, "#F0433A", 5) +
  shape(oval(0, -66, 36), "#FFC629", { dark: [6, 6], light: [4, 4] }) +
  flat(oval(0, -66, 14), "#E8A317");
const stool = () =>
  shadow(30) +
  block(-26, -16, 8, 16, "#2A6DB5", 2) +
  block(18, -16, 8, 16, "#2A6DB5", 2) +
  block(-32, -32, 64, 18, "#5AA9F2", 7);
const ring = () => onRoad(stroke(oval(0, 0, 190), 16, "#C9D8EA")) + flat(starPath(0, 0, 120, 5, 0.5), "#D3DFEE");

/**
 * Names in edge and corners must be keys of things, since the board looks them up unchecked and a
 * wrong one throws. The pieces are functions and are drawn only when asked for.
 */
export const arena: Field = {
  floor: { slab: "#8FB5E2", joint: "#81A8D8", light: "#A0C3EC", dark: "#86ACDB" },
  lane: lined("#E4ECF5", [20, "#5AA9F2"], [8, "#FFFFFF"]),
  things: {
    ringCorner: [corner],
    arenaRing: [ring],
    gong: [gong],
    stool: [stool],
    bucket: [() => standing("bucket", 84)],
    glove: [() => standing("boxing-glove", 84)],
    fanRaccoon: fan("raccoon"),
    fanBag: fan("bag"),
    fanCrab: fan("crab"),
    fanSock: fan("sock"),
  },
  edge: ["ringCorner", "ringCorner", 230, 12],
  corners: ["fanCrab", "gong"],
};
