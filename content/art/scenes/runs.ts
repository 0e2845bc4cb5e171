// Trials behind a shop window, and what the adventure does to heroes.
import { C, faces } from "../colours";
import type { Pictures } from "../pictures";
import { type Drawing, path, rect } from "../svg";

const hole = (x: number, y: number, w: number, h: number, r: number) =>
  `M${x + r} ${y}H${x + w - r}A${r} ${r} 0 0 1 ${x + w} ${y + r}V${y + h - r}A${r} ${r} 0 0 1 ${x + w - r} ${y + h}H${x + r}A${r} ${r} 0 0 1 ${x} ${y + h - r}V${y + r}A${r} ${r} 0 0 1 ${x + r} ${y}Z`;
/** What lies between two rounded edges. */
const rim = (from: number, to: number, colour: string) =>
  path(
    hole(from, from, 96 - 2 * from, 96 - 2 * from, 26 - from / 2) + hole(to, to, 96 - 2 * to, 96 - 2 * to, 26 - to / 2),
    colour,
    { "fill-rule": "evenodd" },
  );
/** A wooden frame to look through. */
const window = (): Drawing => ({
  svg: rim(0, 20, C.ink) + rim(4, 16, C.wood) + rim(4, 8, C.woodLight) + rect(28, 9, 40, 3, 1.5, faces.main.rim, 0.5),
  w: 96,
  h: 96,
  slice: [34, 34, 34, 34],
});

export default {
  "tex/ui/trial/window": window,
} satisfies Pictures;
