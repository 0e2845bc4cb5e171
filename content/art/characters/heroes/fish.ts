/*
 * Describes one character as a Person: plain numbers and colours for the build, and functions that
 * return drawing strings. Details and hair take the view and follow the turn of the head; hat,
 * wear and tool ignore it and look the same from front and back. Within a part the strings are
 * joined in painting order, so a later piece covers an earlier one.
 */
import { cap } from "../head";
import { P } from "../palette";
import type { Person } from "../person";
import { short } from "../props";
import { at, f, flat, oval, shape, stroke } from "../shapes";

export const fish: Person = {
  iris: "#2E8BA0",
  // The six marks sit on a shallow arch, with every second one 2 lower: -30 at index 0 lands at y
  // 30 - 3.6 = 26.4, and -18 at index 1 at 30 - 2.16 + 2 = 29.84.
  details: (v) =>
    [-30, -18, -6, 8, 20, 32]
      .map((a, i) => stroke(`M${f(v.on(a).x)},${f(30 - Math.abs(a) * 0.12 + (i % 2) * 2)}l1,3`, 2, "#7A4E36"))
      .join("") + shape(oval(v.on(-46).x, 14, 5, 4), "#9BD6F0", { line: 2.2, plain: true }),
  skin: P.tan,
  brow: "bold",
  mouth: "shout",
  body: { shoulders: 27, belly: 27, colour: "#6FC3D8", arm: 18, leg: 22 },
  pants: P.orange,
  shoe: P.orange,
  sleeveColour: "#6FC3D8",
  sleeve: 0.5,
  shoeWidth: 13,
  hair: (v) => cap(v.yaw, "#6A4A3E", short, { radius: 44, top: 42 }),
  hat: () =>
    shape("M-34,-26C-36,-56 -20,-60 0,-60C20,-60 36,-56 34,-26Z", "#3F8F6B") +
    shape("M-38,-30Q0,-42 38,-30L54,-8Q0,-26 -54,-8Z", "#3F8F6B", { dark: [2, 4] }),
  wear: () => flat("M-40,-34H40V30H-40Z", P.orange) + flat("M-22,-60h9v40h-9zM14,-60h9v40h-9z", P.orange),
  tool: () =>
    shape("M-4,10C-28,-18 -30,-62 0,-104C30,-62 28,-18 6,10L20,30Q2,22 -18,32Z", "#8FB9E8", {
      dark: [8, 3],
      inside: flat("M-2,20C-22,-14 -20,-60 -2,-104L-50,-60V20Z", "#D5ECFA") + stroke("M-26,-66Q0,-56 26,-66", 4),
    }) +
    shape("M20,-48L38,-34L20,-24Z", "#5E8FD0", { dark: [2, 2] }) +
    at(8, -76, 0, stroke("M-4,-4L4,4M4,-4L-4,4", 4)),
  stand: {
    near: [-70, -66],
    far: { to: [36, -8], side: -1 },
    tool: -14,
    lean: 2,
    nearLeg: [-17, 8],
    farLeg: [19, -10],
  },
};
