// What finds no place at the edge of the street is kept warm in here.
import { stack, steam } from "../arena/steamers";
import { at, box, shape, stroke } from "../characters/shapes";
import type { Drawing } from "../svg";

const lid =
  shape("M-37,0Q-36,-20 0,-22Q36,-20 37,0Q0,10 -37,0Z", "#E9B46B", { line: 4, dark: [3, 3], light: [2, 2] }) +
  stroke("M-24,-5Q0,-14 24,-5", 2.4, "#C98D45") +
  shape(box(-8, -29, 16, 9, 4), "#C98845", { line: 4, plain: true });
export const steamer = (): Drawing => ({
  svg: at(56, 44, 0, stack(158, 2, 54), 0.5) + at(56, 44, 0, lid),
  w: 112,
  h: 116,
});
export const wisp = (): Drawing => ({ svg: at(14, 34, 0, steam(0, 0), 0.5), w: 36, h: 44 });
/** Its lower basket, pulled out. */
export const basket = (): Drawing => ({
  svg: at(282, 26, 0, stack(556, 1, 92)),
  w: 564,
  h: 124,
});
