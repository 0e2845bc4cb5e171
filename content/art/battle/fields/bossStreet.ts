// Where the bosses walk: it has been here, and somebody misses a cat.
import { at, box, flat, oval, shape, stroke } from "../../characters/shapes";
import { onRoad, shadow, standing } from "../scenery";
import { lined } from "../street";
import { block, disc, type Field, icon, notice, words } from "./parts";

/**
 * Middle and radii of each oval, the large pad first. "as const" keeps the rows tuples of four, so
 * that taking them apart gives plain numbers.
 */
const toes = [
  [0, 14, 34, 28],
  [-38, -20, 13, 17],
  [-14, -40, 13, 18],
  [14, -40, 13, 18],
  [38, -20, 13, 17],
] as const;
/**
 * Gives back a function, so one drawing serves both feet with a turn of -8 or 8 and is made only
 * when needed.
 */
const paw = (turn: number) => () =>
  onRoad(at(0, 0, turn, toes.map(([x, y, rx, ry]) => flat(oval(x, y, rx, ry), "#A98997")).join(""), 1.7));
const crack = onRoad(stroke("M0,-60L18,-30L-8,-6L22,20L4,54M18,-30L48,-42M22,20L56,26M-8,-6L-44,8", 7, "#8E7184"));
/**
 * The index picks the colour: 0 is the left lamp, 1 the right. A dark disc of 10 below one of 6.5
 * leaves a rim of 3.5.
 */
const lamps = (left: string, right: string) =>
  [-50, 50].map((x, i) => disc(x, -76, 10, "#3B2416") + disc(x, -76, 6.5, i ? right : left)).join("");
/**
 * The lamps come last because they overlap the upper edge of the plank.
 */
const barrier = (left: string, right: string) => () =>
  shadow(60) +
  block(-50, -40, 10, 40, "#6F7B8E", 3) +
  block(40, -40, 10, 40, "#6F7B8E", 3) +
  shape(box(-64, -68, 128, 34, 8), "#FFC629", {
    line: 5,
    plain: true,
    inside: [-70, -30, 10, 50].map((x) => flat(`M${x},-30l22,-42h18l-22,42Z`, "#54465A")).join(""),
  }) +
  lamps(left, right);
const cone = () =>
  shadow(30) +
  block(-30, -10, 60, 12, "#F2792B", 4) +
  shape("M-20,-8L-6,-66H6L20,-8Z", "#FF8A2B", {
    line: 5,
    dark: [4, 2],
    inside: flat("M-30,-44H30V-28H-30Z", "#FFFFFF"),
  });
/**
 * The same curve twice, 15 wide and then 6, leaves a rim of 4.5 on either side of the pole.
 */
const bentLamp = () =>
  shadow(18) +
  stroke("M0,0V-80Q2,-128 52,-118", 15) +
  stroke("M0,0V-80Q2,-128 52,-118", 6, "#7E8FA0") +
  at(62, -108, 40, shape(oval(0, 0, 20), "#FFE483", { line: 5, dark: [3, 3] }));

const [LIT, DARK] = ["#FF8A2B", "#A9682F"];
/**
 * The two pictures of the barrier swap the lamp colours, so they blink in turn. A board takes only
 * the first picture, with the left one lit.
 */
export const bossStreet: Field = {
  floor: { slab: "#F2B48C", joint: "#E2A079", light: "#F8C4A0", dark: "#E9A67D" },
  lane: lined("#C3A9B8", [14, "#FFE9D6"], [14, "#A98D9E"]),
  things: {
    barrier: [barrier(LIT, DARK), barrier(DARK, LIT)],
    lostCat: [() => notice(at(0, -132, 0, words("寻猫", 20, 84)) + icon("cat-face", 0, -92, 58, 0, 3.5))],
    cone: [cone],
    bentLamp: [bentLamp],
    lostWheel: [() => standing("wheel", 90)],
    pawLeft: [paw(-8)],
    pawRight: [paw(8)],
    crack: [crack],
  },
  speaks: true,
  edge: ["barrier", "barrier", 210, 36],
  corners: ["lostCat", "bentLamp"],
};
