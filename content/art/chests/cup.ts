// The chests' level is a cup of bubble tea that fills.
import { flat, oval, shape, stroke } from "../characters/shapes";
import { at, clip, type Drawing } from "../svg";

const glass = "M-42,-96L-32,-6Q-31,2 -22,2H22Q31,2 32,-6L42,-96Z";
const picture = (svg: string): Drawing => ({ svg: at(54, 140, svg), w: 108, h: 148 });
const pearls = [
  [-24, -9],
  [-8, -10],
  [9, -9],
  [24, -10],
  [-17, -22],
  [0, -23],
  [17, -22],
]
  .map(([x, y]) => flat(oval(x!, y!, 6.8), "#5A3020") + flat(oval(x! - 2, y! - 2, 2), "#FFF", 0.7))
  .join("");

/** Below the tea, the tea of a full cup, and what stands before it. */
export const cup = () =>
  picture(stroke("M14,-90L26,-132", 15) + stroke("M14,-90L26,-132", 7, "#F0433A") + flat(glass, "#F4FBFF"));
export const tea = (): Drawing => ({
  svg: at(
    54,
    94,
    clip(
      `<path d="${glass}"/>`,
      flat("M-50,-92H50V10H-50Z", "#E9A86A") + flat("M-50,-92H50V-82H-50Z", "#F8CF9A") + pearls,
    ),
  ),
  w: 108,
  h: 98,
});
export const cupFront = () =>
  picture(
    stroke(glass, 6) +
      stroke("M-32,-84L-27,-44", 6, "#FFF", 0.8) +
      shape("M-48,-104H48V-92H-48Z", "#FFF", { dark: [2, 3] }) +
      shape("M-36,-104Q-30,-120 0,-120Q30,-120 36,-104Z", "#E8F6FB", { dark: [4, 2] }),
  );
