// Take-away boxes. They stand on 0, 0.
import { at, flat, shape, stroke } from "../characters/shapes";
import type { Drawing } from "../svg";

const [PAPER, INSIDE, WIRE] = ["#FFF9EA", "#C9975A", "#C9D3DC"];
/**
 * Every x is multiplied by `side`, which mirrors the flap. It hinges on the carton's upper corner
 * at 46, -76.
 */
const flap = (side: 1 | -1) =>
  at(
    46 * side,
    -76,
    0,
    shape(`M0,0L${24 * side},-18L${10 * side},-30L${-14 * side},-4Z`, "#FFFFFF", { line: 5, dark: [2, 2] }),
  );
const top = {
  open: shape("M-46,-76L-36,-88H36L46,-76Z", INSIDE, { line: 5, plain: true }) + flap(-1) + flap(1),
  shut:
    shape("M-46,-76L-30,-96H30L46,-76Z", PAPER, { line: 5, dark: [2, 4] }) +
    stroke("M-30,-84Q0,-126 30,-84", 10) +
    stroke("M-30,-84Q0,-126 30,-84", 3.5, WIRE),
};
/**
 * The top goes first, so the front wall covers its lower edge. The frame fits both states: flaps
 * reach 70 to the side, and the handle's arc peaks at -105, or -110 with its stroke.
 */
export const carton = (state: keyof typeof top, colour: string) => (): Drawing => ({
  svg:
    top[state] +
    shape("M-46,-76H46L36,-4Q35,0 30,0H-30Q-35,0 -36,-4Z", PAPER, {
      line: 5,
      dark: [5, 3],
      light: [2, 2],
      inside: flat("M-60,-16H60V10H-60Z", colour) + flat("M-60,-76H60V-68H-60Z", colour),
    }),
  x: -74,
  y: -112,
  w: 148,
  h: 116,
});
