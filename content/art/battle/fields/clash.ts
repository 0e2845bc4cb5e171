// The unions' clash: a food fight on the meadow.
import { at, curls, flat, oval, shape, stroke } from "../../characters/shapes";
import { C } from "../../colours";
import { onRoad, shadow } from "../scenery";
import type { Stripe } from "../street";
import { block, disc, type Field, icon } from "./parts";

const tent = (colour: string) => () =>
  shadow(100) +
  shape("M-96,0L-70,-78H70L96,0Z", "#FFF4DC", {
    dark: [8, 5],
    inside: [-80, -26, 28, 82].map((x) => flat(`M${x * 0.75},-80h20L${x + 22},4h-28Z`, colour)).join(""),
  }) +
  shape("M-22,0L0,-60L22,0Z", "#54465A", { line: 5, plain: true }) +
  shape("M-84,-74L0,-140L84,-74Q0,-56 -84,-74Z", colour, { dark: [6, 5] }) +
  stroke("M0,-140V-182", 11) +
  stroke("M0,-140V-182", 4, "#D9964F") +
  shape("M2,-184L44,-170L2,-156Z", colour, { line: 5, dark: [3, 3] });
const wheel = (x: number) => disc(x, 0, 17, C.ink) + disc(x, 0, 11, "#FFC629");
/** It throws tomatoes. */
const ladle = () =>
  shadow(64) +
  block(-56, -22, 112, 20, C.wood, 6) +
  wheel(-40) +
  wheel(40) +
  stroke("M30,-28L-40,-104", 17) +
  stroke("M30,-28L-40,-104", 9, "#C9D3DC") +
  shape(oval(-50, -112, 30, 22), "#C9D3DC", { line: 5, dark: [4, 4] }) +
  icon("tomato", -50, -126, 46, -20);
const heap = [
  [-34, -18, "leafy-green"],
  [30, -18, "leafy-green"],
  [0, -22, "tomato"],
  [-16, -54, "tomato"],
  [18, -54, "leafy-green"],
] as const;
const vegetables = () => shadow(60) + heap.map(([x, y, name]) => icon(name, x, y, 52)).join("");
const crate = () =>
  shadow(46) + block(-42, -62, 84, 62, "#C98845", 6) + stroke("M-38,-42H38M-38,-22H38M-34,-58L34,-6", 5, "#A9682F");
const splat = (colour: string) => () =>
  at(
    0,
    0,
    0,
    flat(curls(0, 0, 46, 26, 9, 0.6), colour) +
      flat(oval(66, 14, 10, 6), colour) +
      flat(oval(-62, -16, 8, 5), colour) +
      flat(oval(-14, -8, 12, 6), "#FFFFFF", 0.35),
    1.2,
  );
const tuft = stroke("M-14,6Q-12,-8 -18,-14M0,6V-18M14,6Q12,-8 18,-14", 5, "#7FB350");
const flower =
  [0, 72, 144, 216, 288].map((a) => at(0, 0, a, flat(oval(0, -8, 5, 7), "#FFFFFF"))).join("") +
  disc(0, 0, 5, "#FFC629");
const edge: Stripe[] = [
  [-324, 324, "#8FBF60"],
  [-312, 312, "#EFE0B8"],
  [-312, -286, "#DDCB9C"],
];

export const clash: Field = {
  floor: {
    slab: "#A9D478",
    joint: "#A9D478",
    light: "#B3DB85",
    dark: "#A0CC6E",
    on: (n) => (n % 9 === 4 ? tuft : n % 23 === 7 ? flower : ""),
  },
  lane: edge,
  things: {
    tentBlue: [tent("#4A90E2")],
    tentRed: [tent("#F0584C")],
    ladle: [ladle],
    vegetables: [vegetables],
    crate: [crate],
    splatRed: [splat("#F0786A")],
    splatGreen: [splat("#9CCB62")],
    pebbles: [onRoad([0, 1, 2].map((i) => flat(oval(i * 150 - 150, (i % 2) * 60, 20 + i * 8, 7), "#E2D1A4")).join(""))],
  },
  edge: ["crate", "crate", 110, 30],
  corners: ["tentBlue", "tentRed"],
};
