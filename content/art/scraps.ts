// What is left of a claim slip and of golden thread, until there is enough for a whole one.
import { at, flat, shape, stroke } from "./characters/shapes";

const lines = (from: number, to: number) =>
  stroke(`M${from},-14H${to}M${from},-2H${to}M${from},10H${to}`, 4, "#9A9A9A");
const paper = { line: 4, dark: [3, 3] as [number, number] };

export const slipScraps = (): string =>
  at(
    -4,
    4,
    -10,
    shape("M-30,-32H-2L-8,-20L0,-8L-8,4L0,16L-6,30H-30Z", "#DCDCDC", {
      ...paper,
      inside: flat("M-24,-26H-10V-20H-24Z", "#9A9A9A") + lines(-24, -12),
    }),
  ) +
  at(
    6,
    -3,
    14,
    shape("M2,-32H30V30H-2L4,16L-4,4L4,-8L-4,-20Z", "#DCDCDC", {
      ...paper,
      inside: flat("M8,-26H24V-20H8Z", "#9A9A9A") + lines(10, 24),
    }),
  );

const ends = ["M-30,-18Q-14,-34 -2,-20T26,-24", "M-32,4Q-18,-12 -4,4T30,0", "M-24,28Q-10,10 4,24T32,20"];
export const threadEnds = (): string => ends.map((end) => stroke(end, 12) + stroke(end, 5, "#FFC629")).join("");
