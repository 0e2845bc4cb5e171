// What houses are stacked of: blocks, bands and whatever runs down over them.
import { box, flat, INK, oval, shape, stroke } from "../characters/shapes";
import { door, panes, shade } from "./parts";

/** Its width goes from the lower edge to the upper one. */
export const block = (low: number, high: number, h: number, colour: string, inside = "", r = 8): string =>
  shape(
    `M${-low},${-r}L${-high},${-h + r}Q${-high},${-h} ${-high + r},${-h}H${high - r}Q${high},${-h} ${high},${-h + r}L${low},${-r}Q${low},0 ${low - r},0H${-low + r}Q${-low},0 ${-low},${-r}Z`,
    colour,
    { line: 6, dark: [7, 0], light: [4, 3], inside },
  );
/**
 * w is half the width, as the box goes from -w to w; the radius h / 2 makes the ends round.
 */
export const band = (w: number, y: number, h: number, colour: string): string =>
  shape(box(-w, y, 2 * w, h, h / 2), colour, { line: 5, dark: [0, 3], light: [0, 2] });
/**
 * wide is how far each eye is from the middle. Both glints sit 2 to the left of their eye, so the
 * light seems to come from one side.
 */
export const face = (y: number, wide = 24): string =>
  flat(oval(-wide, y, 6, 8), INK) +
  flat(oval(wide, y, 6, 8), INK) +
  flat(oval(-wide - 2, y - 3, 2.4), "#FFFFFF") +
  flat(oval(wide - 2, y - 3, 2.4), "#FFFFFF") +
  stroke(`M-8,${y + 8}q8,8 16,0`, 4.5) +
  flat(oval(-wide - 16, y + 11, 7), "#FF9C8A", 0.8) +
  flat(oval(wide + 16, y + 11, 7), "#FF9C8A", 0.8);
export const entrance = (colour: string): string => door(0, 46, 66, colour) + panes(-36, -56, 56);
export const inShade = (w: number, svg: string): string => shade(w + 22, 20) + svg;
/** Something that runs down over an edge. */
export function drip(w: number, y: number, colour: string): string {
  // A fixed list keeps the drops uneven but the same in every drawing.
  const depths = [5, 15, 7, 18, 6, 12, 8, 16, 5];
  // w is half the width here and a drop takes two steps of s, so nine drops cover 2 w: with w =
  // 90, s is 10 and a drop 20 wide.
  const s = w / depths.length;
  // Goes down by d and back up by d, so each drop starts and ends on the edge at y.
  const drops = depths.map((d) => `q0,${d} ${-s},${d}q${-s},0 ${-s},${-d}`);
  return shape(`M${-w},${y}V${y - 8}q0,-6 6,-6H${w - 6}q6,0 6,6V${y}${drops.join("")}Z`, colour, {
    line: 5,
    dark: [0, 3],
    light: [2, 2],
  });
}
