// Whoever runs the shop, for those who show no other face: a cashew with a tall hat.
import { type Drawing, rect } from "../svg";
import { eyes, mouths } from "./head";
import { at, box, flat, oval, shape, stroke } from "./shapes";

const nut =
  "M-34,18C-46,-14 -24,-40 4,-40C36,-40 52,-12 42,16C36,34 16,38 10,22C6,12 -4,12 -8,22C-14,38 -28,34 -34,18Z";
const hat =
  shape("M-30,-34C-52,-44 -40,-72 -20,-66C-14,-86 20,-86 24,-66C46,-72 54,-44 32,-34Z", "#FFFFFF", { dark: [6, 3] }) +
  shape(box(-30, -42, 62, 18, 6), "#FFFFFF", { dark: [4, 2] });

/** Around the middle of the nut, 90 wide. */
export const cashew =
  shape(nut, "#F2C98A", { dark: [8, 5], inside: stroke("M-20,-18Q-4,-30 14,-26", 5, "#FFE8C2") }) +
  [-1, 1].map((side) => at(4 + side * 16, -6, 0, eyes.open(1, side, "#C98845", "#8C5B36"))).join("") +
  flat(oval(-24, 8, 7, 4), "#F2705E", 0.6) +
  flat(oval(32, 6, 7, 4), "#F2705E", 0.6) +
  at(4, 10, 0, mouths.big(), 0.9) +
  hat;

export const chef = (): Drawing => ({
  svg: rect(0, 0, 92, 89, 14, "#FFE3A8") + at(44, 60, -6, cashew, 0.74),
  w: 92,
  h: 92,
});
