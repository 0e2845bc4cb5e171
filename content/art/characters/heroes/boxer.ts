/*
 * Describes one person as measures, colours and functions that return markup. He has no hair
 * entry, only a shine and a band for a hat, and his mouth is switched off in the face because the
 * beard brings its own. Front details such as the buckle return nothing when seen from behind.
 */
import { P } from "../palette";
import type { Person } from "../person";
import { blob, f, flat, oval, shape, stroke } from "../shapes";

export const boxer: Person = {
  iris: "#5A7FB0",
  // Every stitch has its own angle, so the scar draws together as the head turns.
  details: (v) =>
    stroke(`M${f(v.on(20).x)},-20l8,13M${f(v.on(22).x - 2)},-13l7,-3M${f(v.on(26).x - 2)},-8l7,-3`, 2.4, "#A85E40") +
    stroke(`M${f(v.on(-34).x)},17q5,3 10,0M${f(v.on(20).x)},17q5,3 10,0`, 2.2, "#A85E40"),
  attack: "punch",
  skin: "#E2A070",
  brow: "bold",
  browWidth: 8,
  browColour: "#F4F1EC",
  nose: "big",
  faceY: 3,
  eyes: "open",
  mouth: "none",
  body: { shoulders: 46, belly: 29, height: 58, colour: P.cream, leg: 18, arm: 25 },
  pants: P.red,
  shoe: P.black,
  sleeve: 0,
  hand: 18,
  armLength: 23,
  hips: 1.1,
  neck: 8,
  // The glove is the same for both hands; only the crease changes sides.
  fist: (near) =>
    shape(
      blob([
        [-21, 2],
        [-16, -18],
        [4, -23],
        [21, -12],
        [22, 8],
        [9, 20],
        [-14, 19],
      ]),
      P.red,
      { dark: [4, 4] },
    ) +
    stroke(near ? "M7,-9Q16,0 7,9" : "M-6,-8Q-14,2 -5,9", 4) +
    flat(oval(-8, -12, 5, 3.5), "#FFFFFF", 0.6),
  hat: () =>
    flat(oval(-18, -35, 9, 4), "#FFFFFF", 0.7) +
    shape("M-41,-24Q0,-38 41,-24L43,-13Q0,-27 -43,-13Z", P.blue, { dark: [1, 2], light: [0, 1] }),
  shadeY: -60,
  // The ends stay at the sides of the head while the middle, with the mouth in it, follows the
  // nose: at yaw 30 m is 20.
  beard: (v) => {
    const m = v.on(0, 40).x;
    return shape(
      `M-42,6Q-36,20 ${f(m - 14)},19Q${f(m)},13 ${f(m + 14)},19Q38,20 43,4C46,30 34,46 ${f(m + 2)},50C-22,46 -44,30 -42,4Z`,
      "#F4F1EC",
      { inside: stroke(`M${f(m - 7)},28Q${f(m)},34 ${f(m + 9)},26`, 5, "#8C2B34") },
    );
  },
  // The belt must follow the red, which it overlaps from -4 to 3. The neckline repeats the skin
  // colour, so change both together.
  wear: (v) =>
    flat("M-60,-4H60V30H-60Z", P.red) +
    flat("M-60,-9H60V3H-60Z", P.yellow) +
    (v.back ? "" : flat("M-14,-60Q4,-28 22,-60Z", "#E2A070")),
  over: (v) =>
    v.back
      ? ""
      : shape(oval(v.on(8, 30).x, -3, 12, 10), P.yellow, {
          line: 5,
          dark: [2, 2],
          inside: flat(oval(v.on(8, 30).x, -3, 4), P.red),
        }),
  stand: {
    near: { to: [-42, -16], side: 1 },
    far: { to: [66, -48], side: -1 },
    lean: 3,
    nearLeg: [-18, 8],
    farLeg: [20, -10],
  },
  farArmInFront: true,
};
