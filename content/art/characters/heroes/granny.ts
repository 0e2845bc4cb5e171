/*
 * Describes one character and exports her hair separately, so that another Person can wear the
 * same cut. The hair and the glasses are placed through the view, while the tall hat is a fixed
 * stack built in a loop. Wear is empty from behind, because the apron and its button belong to the
 * front.
 */
import { cap } from "../head";
import { P } from "../palette";
import type { Person } from "../person";
import { at, box, f, flat, oval, shape, stroke } from "../shapes";

/** Under a bun. */
export const silver: Person["hair"] = (v) =>
  cap(
    v.yaw,
    "#E4DEE6",
    [
      [-180, 24],
      [-110, 22],
      [-84, 12],
      [-60, -6],
      [-30, -16],
      [4, -26],
      [34, -16],
      [62, -6],
      [84, 12],
      [110, 22],
    ],
    { radius: 45, top: 47, round: true },
  );

export const granny: Person = {
  iris: "#6B4A2E",
  // Lenses narrow with k, from a half-width of 16 at k = 1 to 9 at k = 0.5, while their height
  // stays 13. The bridge is tied to the lens centres, so it shortens along with them.
  details: (v) =>
    [-26, 26].map((a) => stroke(oval(v.on(a).x, 4, 14 * v.on(a).k + 2, 13), 3.4, P.wood)).join("") +
    stroke(`M${f(v.on(-26).x + 14)},2Q${f(v.on(0).x)},-2 ${f(v.on(26).x - 13)},2`, 3.4, P.wood) +
    stroke(`M${f(v.on(-46).x)},19q3,5 8,6M${f(v.on(34).x)},19q-3,5 -8,6M-12,-15q12,-4 24,0`, 2, "#C98B62"),
  skin: "#F6C79E",
  eyes: "happy",
  brow: "up",
  browColour: "#BDB5C0",
  mouth: "soft",
  body: { shoulders: 20, belly: 29, height: 44, colour: "#C7507A", hem: 14, leg: 16 },
  legLength: 20,
  pants: "#5B6B96",
  shoe: P.black,
  armLength: 18,
  hair: silver,
  // Boxes climb by 19 but are 21 high, so neighbours overlap by 2 and no gap opens when they tilt:
  // they sit at -49, -68 and -87, with widths 86, 82 and 78. The lid at -106 takes the next step
  // of 19; a fourth box would need it moved up.
  hat: () =>
    shape(box(-30, -52, 60, 12, 6), P.red, { dark: [2, 2] }) +
    [0, 1, 2]
      .map((i) =>
        at(
          i % 2 ? 4 : -3,
          -49 - i * 19,
          i % 2 ? 2 : -3,
          shape(box(-43 + i * 2, -20, 86 - i * 4, 21, 5), "#E5B36A", {
            dark: [4, 3],
            inside: flat("M-60,-10H60V-5H-60Z", "#B97F3C"),
          }),
        ),
      )
      .join("") +
    at(
      -2,
      -106,
      -4,
      shape("M-38,0Q-34,-18 0,-20Q34,-18 38,0Z", "#E5B36A", {
        inside: stroke("M-20,-14L-12,4M20,-14L12,4M0,-20V4", 3, "#B97F3C"),
      }) + shape(oval(0, -22, 6, 5), "#B97F3C", { plain: true }),
    ),
  wear: (v) => (v.back ? "" : flat("M-20,-30H26V30H-20Z", P.cream) + flat(oval(4, -8, 7), P.yellow)),
  tool: () =>
    shape(box(-8, -44, 16, 50, 7), P.wood, { dark: [3, 2] }) +
    stroke("M0,6V14M0,-44V-52", 10) +
    stroke("M0,6V14M0,-44V-52", 3, "#8A5A2C"),
  stand: { near: [-40, 60], far: [64, 74], tool: -20, lean: 4, head: -4 },
};
