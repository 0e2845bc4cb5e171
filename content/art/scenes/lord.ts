// The float on which the main gun stands, as it grows with the lord; and the lord, who minds the counter on it.
import { stall } from "../battle/bunkers";
import { cashew } from "../characters/chef";
import { at, box, flat, limb, oval, shape, stroke } from "../characters/shapes";
import type { Pictures } from "../pictures";
import { type Drawing, times } from "../svg";
import { emoji } from "../symbols";

const NUT = "#F2C98A";
const hand = (x: number, y: number) => shape(oval(x, y, 17, 16), "#FFFFFF", { line: 9, dark: [4, 4], light: [2, 2] });
const counter =
  flat(oval(0, -4, 232, 16), "#3B2416", 0.25) +
  shape(box(-196, -112, 392, 112, 14), "#C98845", {
    line: 11,
    dark: [10, 10],
    inside: times(7, (i) => stroke(`M${i * 56 - 168},-110V10`, 5, "#A9682F")),
  }) +
  shape(box(-216, -140, 432, 36, 12), "#EDB878", { line: 11, dark: [0, 9], light: [0, 6] }) +
  at(0, -50, 0, emoji("popcorn", 74, 6));
const boss = (): Drawing => ({
  svg:
    // One hand greets, the other one lies on the counter.
    limb(
      [
        [84, -214],
        [142, -224],
        [158, -300],
      ],
      34,
      NUT,
    ) +
    hand(160, -312) +
    at(-6, -226, -4, cashew, 2.5) +
    counter +
    limb(
      [
        [-88, -210],
        [-140, -190],
        [-128, -142],
      ],
      34,
      NUT,
    ) +
    hand(-124, -142) +
    at(140, -164, 0, emoji("bellhop-bell", 64, 6)),
  x: -236,
  y: -480,
  w: 472,
  h: 492,
});

export default {
  "tex/scene/stall1": () => stall(1),
  "tex/scene/stall2": () => stall(2),
  "tex/scene/stall3": () => stall(3),
  "tex/scene/boss": boss,
} satisfies Pictures;
