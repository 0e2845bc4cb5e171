/*
 * Describes one person as colours, measures and functions that return markup, with a flower helper
 * for the shirt. The hair is in two parts: bunches that belong behind the head, and a cap cut
 * along a hairline of its own. Marks on the face are placed by angle and so move with the turning
 * head, while hat, shirt and tool are drawn at fixed places.
 */
import { cap } from "../head";
import { P } from "../palette";
import type { Person } from "../person";
import { at, box, f, flat, oval, shape, stroke } from "../shapes";

/**
 * One petal above the middle is turned about it in steps of 72, and the yellow heart goes on last
 * to hide where the five meet.
 */
const flower = (x: number, y: number, colour: string) =>
  [0, 72, 144, 216, 288].map((a) => at(x, y, a, flat(oval(0, -4.6, 3.2, 4), colour))).join("") +
  flat(oval(x, y, 2.4), P.yellow);

export const camera: Person = {
  iris: "#2BB7A8",
  // The start, bend and end of the white smear are placed one by one, so it shortens towards the
  // edge of the face.
  details: (v) =>
    stroke(`M${f(v.on(-50).x)},14Q${f(v.on(-36).x)},20 ${f(v.on(-22).x)},15`, 3, P.white, 0.8) +
    [36, 42, 48].map((a, i) => flat(oval(v.on(a).x, 15 + (i % 2) * 5, 1.7), "#C9794A")).join(""),
  attack: "thrust",
  skin: P.skin,
  eyes: "wink",
  brow: "up",
  mouth: "grin",
  noEars: true,
  body: { shoulders: 20, belly: 25, height: 52, colour: "#2FB5C0", leg: 16 },
  pants: "#F6E3B8",
  shoe: P.orange,
  sleeveColour: "#2FB5C0",
  sleeve: 0.5,
  hairBack: (v) =>
    [-1, 1]
      .map((side) => {
        // An angle of 104 lies a little behind the ears; at yaw 0 it gives x 48.5 on either side,
        // just outside the head. The k is not needed, since both bunches are drawn in every view.
        const { x } = v.on(side * 104, 50);
        return (
          shape(oval(x, 20, 12, 13), "#A8552E") +
          shape(oval(x + side * 3, 40, 10, 12), "#A8552E") +
          shape(oval(x + side * 4, 53, 6, 5), P.pink, { line: 4, plain: true })
        );
      })
      .join(""),
  // The angles must rise, as cap expects. Hair hangs to 24 at the back and lifts to about -15 over
  // the forehead; the stretch from 110 to 180 is closed by going round to the first point.
  hair: (v) =>
    cap(
      v.yaw,
      "#A8552E",
      [
        [-180, 24],
        [-110, 22],
        [-84, 14],
        [-66, -6],
        [-30, -15],
        [4, -10],
        [36, -16],
        [66, -4],
        [84, 14],
        [110, 22],
      ],
      { radius: 45, top: 46, round: true },
    ),
  /** Wide enough to lose everybody else of the tour. */
  hat: () =>
    shape("M-36,-28C-38,-64 -22,-74 0,-74C22,-74 38,-64 36,-28Z", "#F7DE9A", {
      inside: flat("M-50,-46H50V-26H-50Z", P.pink),
    }) +
    shape("M-80,-12C-84,-32 -40,-42 0,-42C40,-42 84,-32 80,-12C76,-4 50,-22 0,-22C-50,-22 -76,-4 -80,-12Z", "#F7DE9A", {
      dark: [4, 4],
    }),
  // The extra flower fills the middle of the back.
  wear: (v) =>
    flower(-14, -36, P.white) +
    flower(12, -22, P.pink) +
    flower(-12, -10, P.pink) +
    flower(20, -44, P.white) +
    (v.back ? flower(2, -32, P.white) : ""),
  /** It sees the next bus before it leaves. */
  tool: () =>
    shape("M16,-17H46V-21H74Q78,-21 78,-17V17Q78,21 74,21H46V17H16Z", "#6E6A86", {
      dark: [3, 6],
      inside: flat("M50,-30H57V30H50Z", P.red),
    }) +
    shape(oval(77, 0, 8, 20), "#9BE6FF", { plain: true, inside: flat(oval(74, -8, 3, 6), P.white, 0.9) }) +
    shape("M-8,-24H6V-32H22V-24Z", P.black, { line: 5, plain: true }) +
    shape(box(-20, -24, 42, 46, 7), P.black, { dark: [4, 4], inside: flat("M-30,-14H30V-7H-30Z", P.grey) }) +
    flat(oval(-11, -17, 3), P.red),
  stand: { near: { to: [20, -28], side: 1 }, far: { to: [48, -20], side: -1 }, tool: -10, lean: -3, head: 3 },
  holdsFar: true,
};
