// The duel: at night between two rows of banners, dumplings against noodles.
import { at, flat, oval, shape, stroke } from "../../characters/shapes";
import { onRoad, shadow } from "../scenery";
import { lined } from "../street";
import { between, block, disc, type Field, icon, post, rope } from "./parts";

const [POSTS, STRING] = [260, 188];
const lantern = (colour: string) =>
  stroke("M0,-46V-30", 5) +
  disc(0, 0, 58, "#FFE2A0", 0.16) +
  disc(0, 0, 40, "#FFE2A0", 0.24) +
  shape("M-22,-18Q-34,0 -22,18H22Q34,0 22,-18Z", colour, {
    line: 5,
    dark: [5, 3],
    light: [4, 3],
    inside: flat(oval(0, 0, 10, 17), "#FFE9A8"),
  }) +
  block(-14, -25, 28, 9, "#FFC629", 3) +
  block(-14, 16, 28, 9, "#FFC629", 3);
/** With a lantern on the string to the next one, swaying. */
const banner = (colour: string, mark: string, light: string) =>
  [0, 3, 0, -3].map(
    (sway) => () =>
      rope(POSTS, STRING, "#8A7AB0", { sag: 34, wide: 2 }) +
      between(POSTS, at(0, 20 - STRING, sway, at(0, 46, 0, lantern(light)))) +
      post(206, "#C98845", 11) +
      shape("M-2,-196H66V-86L32,-106L-2,-86Z", colour, {
        line: 5,
        dark: [6, 5],
        light: [4, 3],
        inside: flat("M-2,-196H66V-182H-2Z", "#FFE483"),
      }) +
      icon(mark, 32, -142, 46, 0, 3.5) +
      disc(0, -210, 9, "#3B2416") +
      disc(0, -210, 5.5, "#FFC629"),
  );
const sticks = "M-24,-92L2,-66M30,-94L10,-66";
const drum = () =>
  shadow(46) +
  shape("M-40,-64Q-54,-34 -40,-6H40Q54,-34 40,-64Z", "#F0433A", {
    dark: [7, 5],
    inside: [-34, -12, 12, 34].map((x) => disc(x, -18, 4, "#FFC629") + disc(x, -50, 4, "#FFC629")).join(""),
  }) +
  shape(oval(0, -64, 40, 13), "#FFF4DC", { line: 5, plain: true }) +
  stroke(sticks, 13) +
  stroke(sticks, 6, "#D9964F");

export const duel: Field = {
  floor: { slab: "#6A64A0", joint: "#5E5893", light: "#756FAC", dark: "#625C97" },
  lane: lined("#9A9CC6", [12, "#E4DBFA"], [12, "#8183B2"]),
  things: {
    bannerBlue: banner("#4A90E2", "dumpling", "#FF7F6B"),
    bannerRed: banner("#F0584C", "steaming-bowl", "#FFB23E"),
    drum: [drum],
    nightDash: [onRoad(flat("M-7,-37Q-7,-44 0,-44Q7,-44 7,-37V37Q7,44 0,44Q-7,44 -7,37Z", "#C9C8E6", 0.8))],
  },
  edge: ["bannerBlue", "bannerRed", 260, 16],
  corners: ["drum", "drum"],
};
