/*
 * Puts a lion costume on an existing person: the spread of granny comes first, then the new
 * colours, head, clothes and tool. The body is spread again so that its measures stay.
 */
import { granny } from "../heroes/granny";
import { P } from "../palette";
import type { Person } from "../person";
import { at, curls, flat, oval, shape, stroke } from "../shapes";

/** Granny Bun has led the lion dance since before the street had a name. The lion is full of buns. */
export const lionGranny: Person = {
  ...granny,
  body: { ...granny.body, colour: P.red },
  pants: P.yellow,
  shoe: P.red,
  // Painted from back to front: mane, head, knob, ears, then the face, which from behind gives way
  // to a wavy line. Ears and brows are mirrored by the sign of side, but pupils are shifted by 2
  // and glints by -1 on both sides, so that both eyes look the same way.
  hat: (v) =>
    shape(curls(0, -54, 60, 34, 13), P.white, { dark: [5, 5] }) +
    shape("M-50,-56C-56,-104 -34,-124 0,-124C34,-124 56,-104 50,-56Q0,-44 -50,-56Z", P.red, {
      inside: flat("M-60,-130H60V-112Q0,-98 -60,-112Z", P.yellow),
    }) +
    at(0, -126, 0, shape(oval(0, 0, 12), P.yellow, { line: 5, dark: [2, 2] })) +
    [-1, 1]
      .map((side) =>
        at(side * 50, -104, side * 24, shape("M-12,10Q-14,-20 0,-26Q14,-20 12,10Z", P.yellow, { line: 5 })),
      )
      .join("") +
    (v.back
      ? stroke("M-26,-80q12,-12 26,0t26,0", 6, P.yellow)
      : [-1, 1]
          .map(
            (side) =>
              shape(oval(side * 22, -84, 16, 15), P.white, { line: 5, plain: true }) +
              flat(oval(side * 22 + 2, -82, 8, 9), "#3B2416") +
              flat(oval(side * 22 - 1, -86, 3), P.white) +
              stroke(`M${side * 10},-103Q${side * 24},-112 ${side * 38},-102`, 7, P.green),
          )
          .join("") +
        shape(oval(0, -68, 11, 8), P.green, { line: 4, dark: [1, 2] }) +
        shape("M-34,-58Q0,-46 34,-58V-46Q0,-32 -34,-46Z", P.white, { line: 4, plain: true }) +
        stroke("M-17,-54V-42M0,-51V-39M17,-54V-42", 3)),
  wear: (v) =>
    flat("M-50,-4H50V20H-50Z", P.yellow) +
    stroke("M-40,-22q10,12 20,0t20,0t20,0t20,0", 5, P.yellow) +
    (v.back ? "" : flat(oval(4, -34, 7), P.yellow)),
  // The cross runs past the ball, from -20 to 20 at a radius of 17, and is cut off at its edge.
  tool: () =>
    stroke("M0,12V-36", 11) +
    stroke("M0,12V-36", 4, P.yellow) +
    shape(oval(0, -48, 17), P.red, { inside: stroke("M-20,-48H20M0,-70V-28", 4, P.yellow) }),
};
