// The tower's floors: nobody has looked up from a screen for hours.
import { at, box, flat, shape, stroke } from "../../characters/shapes";
import { emoji } from "../../symbols";
import { onRoad, shadow, standing } from "../scenery";
import { lined } from "../street";
import { block, disc, type Field, icon, known, wall } from "./parts";

const desk = (on: string) =>
  shadow(74) +
  block(-64, -44, 12, 44, "#8A5A34", 3) +
  block(52, -44, 12, 44, "#8A5A34", 3) +
  block(-74, -58, 148, 20, "#D9964F", 6) +
  on;
const cubicle = () =>
  block(-92, -132, 184, 112, "#B7A0E8") +
  flat("M-86,-126H86V-116H-86Z", "#EBDFFF") +
  at(58, -92, 8, flat("M-12,-12H12V12H-12Z", "#FFE483")) +
  desk(icon("desktop-computer", -14, -84, 68) + icon("hot-beverage", 44, -74, 34, 0, 3));
const cooler = (bubble: number) => () =>
  shadow(26) +
  block(-22, -62, 44, 62, "#EEF3F7") +
  shape("M-18,-64Q-26,-120 0,-122Q26,-120 18,-64Z", "#7CC7E8", { line: 5, dark: [5, 3] }) +
  disc(-8, -82 - bubble, 5, "#FFFFFF", 0.8) +
  disc(7, -76 - ((bubble + 15) % 30), 4, "#FFFFFF", 0.8) +
  flat("M-6,-46h12v8h-12Z", "#5AA9F2");
const sheet = shape(box(-13, -17, 26, 34, 3), "#FFFFFF", {
  line: 4,
  plain: true,
  inside: stroke("M-7,-7H7M-7,0H7M-7,7H3", 3, "#9AB8D8"),
});
/** Nobody has told it to stop. */
const printer = () =>
  [0, 1, 2].map((i) => at(i * 32, i * 17 + (i % 2) * 7, i * 33, sheet)).join("") +
  shadow(44) +
  at(0, -34, 0, emoji("printer", 92, 4));
/** The sun comes through the blinds. */
const blinds = onRoad(
  [0, 1, 2, 3]
    .map((i) => flat(`M-150,${i * 42 - 70}L150,${i * 42 - 130}v26L-150,${i * 42 - 44}Z`, "#F6FAFA", 0.75))
    .join(""),
);

export const office: Field = {
  floor: { slab: "#7FA9BC", joint: "#739CB0", light: "#89B2C4", dark: "#779FB3" },
  lane: [...lined("#D3E0E3", [12, "#F4F8F8"], [16, "#9CC3CF"]), [-2, 2, "#C2D2D7"]],
  things: {
    partition: [() => wall(150, 74, "#B7A0E8", "#EBDFFF")],
    cubicle: [cubicle],
    cooler: [0, 10, 20].map(cooler),
    printer: [printer],
    deskNap: [() => desk(at(0, -56, 0, known("catNap"), 0.72))],
    wastebasket: [() => standing("wastebasket", 80)],
    blinds: [blinds],
  },
  edge: ["partition", "partition", 150, 8],
  corners: ["cubicle", "cooler"],
};
