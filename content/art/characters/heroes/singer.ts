/*
 * Describes a performer with star-shaped glasses, a big star behind the shoulders and a microphone
 * on a stand. The eyes are set to "none" and no iris is given; the glasses come from `hat`, which
 * paints them after the bun. The star in `pack` has eleven points and is turned by 180 / 11 from
 * behind, half the step between two points, so a point that was up becomes a gap.
 */
import { cap } from "../head";
import { P } from "../palette";
import type { Person } from "../person";
import { at, f, flat, oval, shape, starPath, stroke } from "../shapes";

const GLITTER = "#8E5BE0";
/**
 * Shared by the shoes, the waistband and the large star, which belong to one costume.
 */
const GOLD = "#FFD04A";

export const singer: Person = {
  details: (v) =>
    stroke(`M${f(v.on(2).x - 13)},17Q${f(v.on(2).x)},13 ${f(v.on(2).x + 14)},17`, 3, "#E0346A") +
    flat(oval(v.on(34).x, 22, 2.2), "#5A2A3A"),
  attack: "thrust",
  skin: "#C98A62",
  brow: "up",
  eyes: "none",
  mouth: "big",
  noEars: true,
  body: { shoulders: 21, belly: 29, height: 54, colour: GLITTER, hem: 14, leg: 16 },
  pants: GLITTER,
  shoe: GOLD,
  sleeveColour: GLITTER,
  /** Made from the curtain of the first hall that sent her home. */
  pack: (v) =>
    at(
      0,
      v.back ? -66 : -78,
      v.back ? 180 / 11 : 0,
      shape(starPath(0, 0, 84, 11, 0.68), GOLD, {
        dark: [8, 8],
        inside: flat(starPath(0, 0, 62, 11, 0.68), "#FF9ADB"),
      }),
    ),
  hair: (v) =>
    cap(
      v.yaw,
      "#5A3A56",
      [
        [-180, 34],
        [-110, 34],
        [-86, 28],
        [-70, 2],
        [-40, -12],
        [-8, -20],
        [30, -8],
        [60, -2],
        [84, 28],
        [110, 34],
      ],
      { radius: 46, top: 50, round: true },
    ),
  hat: (v) => {
    const bun = shape(oval(2, -58, 24, 20), "#5A3A56", {
      dark: [4, 4],
      inside: stroke("M-14,-56Q0,-72 18,-62", 4, "#8A6486"),
    });
    // Leaving here keeps the glasses off the back of the head; the bun is the only part seen from
    // both sides.
    if (v.back) return bun;
    const [a, b] = [v.on(-26), v.on(26)];
    // The last number passed to `at` shrinks with k but never by the full amount: k = 1 gives 1, k
    // = 0.5 gives 0.7 and k = 0 gives 0.4. Without the 0.4 a glass near the edge would fold away
    // to nothing.
    const glass = (x: number, k: number) =>
      at(
        x,
        4,
        0,
        shape(starPath(0, 0, 19, 5, 0.56), "#FF5FA8", {
          line: 4,
          plain: true,
          inside: flat("M-14,-16L2,-16L-14,10Z", P.white, 0.4),
        }),
        1,
        0.4 + 0.6 * k,
      );
    return bun + glass(a.x, a.k) + glass(b.x, b.k);
  },
  // Stars alternate between size 6 and 4, four large and three small. From behind their x changes
  // sign, so the pattern is mirrored with the body, and the gold band is painted last, over any
  // star that reaches it.
  wear: (v) =>
    [
      [-16, -38],
      [8, -44],
      [-6, -24],
      [16, -26],
      [-20, -10],
      [4, -8],
      [22, -6],
    ]
      .map(([x, y], i) => flat(starPath((v.back ? -1 : 1) * x!, y!, i % 2 ? 4 : 6, 4, 0.4), "#E9DBFA"))
      .join("") + flat("M-60,2H60V20H-60Z", GOLD),
  tool: () =>
    stroke("M0,70V-26", 11) +
    stroke("M0,70V-26", 4, P.steel) +
    shape("M-9,-26H9L6,-2H-6Z", P.black, { line: 5, dark: [2, 2] }) +
    shape(oval(0, -40, 17, 18), P.steel, {
      dark: [5, 5],
      inside: stroke("M-20,-46H20M-20,-36H20M-8,-60V-20M6,-60V-20", 3, "#7F8C99"),
    }),
  stand: {
    near: { to: [44, -26], side: 1 },
    far: [118, 10],
    tool: 20,
    lean: -4,
    head: -5,
    nearLeg: [-12, 4],
    farLeg: [20, -14],
  },
};
