import { at, flat, oval, shape, stroke } from "../characters/shapes";

/** Popcorn from close by: 46 wide, light and buttery. */
export const corn = (x: number, y: number, size = 1, turn = 0): string =>
  at(
    x,
    y,
    turn,
    shape(
      "M-4,-21C4,-27 15,-21 13,-12C23,-12 26,0 18,6C21,16 10,23 2,17C-4,25 -18,21 -16,10C-26,7 -25,-7 -15,-8C-18,-17 -10,-24 -4,-21Z",
      "#FBE0A0",
      {
        line: 5.5,
        plain: true,
        inside:
          flat(oval(-4, -5, 20, 17), "#FFF6DA") +
          flat(oval(9, -13, 9, 8), "#FFFBEC") +
          flat(oval(-13, 6, 8, 7), "#FFF6DA") +
          stroke("M-3,-10q6,1 5,7M8,2q-5,0 -6,6M-9,2q4,0 5,4", 3.4, "#E3A63F"),
      },
    ),
    size,
  );
