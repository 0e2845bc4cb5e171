/*
 * Describes a character in a home-made rocket suit, together with the toy rocket that is both held
 * and thrown. `toyRocket` is one string that two callbacks place at different angles. The suit
 * depends on the side that is seen: window, patch and chest panel are for the front, the two
 * bottles for the back, and the fins for both.
 */
import { cap } from "../head";
import { P } from "../palette";
import type { Person } from "../person";
import { at, box, f, flat, oval, shape, starPath, stroke } from "../shapes";

/** Small enough to throw, fast enough to miss. */
export const toyRocket =
  shape("M-9,8L-20,20L-6,18ZM9,8L20,20L6,18Z", P.red, { line: 5, dark: [1, 1] }) +
  shape("M0,-30Q14,-14 10,18H-10Q-14,-14 0,-30Z", P.white, {
    line: 5,
    dark: [3, 2],
    inside: flat("M-20,-34H20V-14H-20Z", P.red) + flat(oval(0, -2, 4.5), P.blue),
  });
/**
 * Placed by its middle and 22 wide. At -14 and 14 the pair covers -25 to -3 and 3 to 25, which
 * leaves a gap of 6 between them.
 */
const bottle = (x: number) =>
  at(
    x,
    -44,
    0,
    shape("M-11,-34Q0,-44 11,-34V20H-11Z", "#5FD0C0", { dark: [4, 3], inside: flat("M-14,-16H14V0H-14Z", P.white) }) +
      shape("M-7,20H7L10,30H-10Z", P.grey, { line: 5, plain: true }),
  );

/** Cardboard, two bottles and a lot of tape: it has flown once, and landed here. */
export const rocket: Person = {
  iris: "#4A6FD0",
  details: (v) =>
    shape(starPath(v.on(-44).x, 18, 6.5, 5, 0.5), P.yellow, { line: 2.2, plain: true }) +
    [36, 44].map((a, i) => flat(oval(v.on(a).x, 16 + i * 5, 1.7), "#C9794A")).join(""),
  attack: "throw",
  // In flight the toy leans by 70, nearly on its side, while in the hand it leans by 20. Only the
  // placing differs, so a change to the drawing shows in both.
  thrown: () => at(0, 0, 70, toyRocket),
  skin: P.pale,
  eyes: "lash",
  brow: "up",
  mouth: "big",
  noEars: true,
  body: { shoulders: 24, belly: 27, height: 52, colour: P.card, leg: 16 },
  legLength: 38,
  pants: "#E9EEF4",
  shoe: P.blue,
  sleeveColour: "#E9EEF4",
  glove: P.blue,
  // The fins stick out on both sides of the body and are drawn in either view. The bottles are
  // added after them, and only when the back is turned to us.
  pack: (v) =>
    shape("M-20,-30L-62,6L-54,20L-18,6ZM20,-30L62,6L54,20L18,6Z", P.red, { dark: [3, 4] }) +
    (v.back ? bottle(-14) + bottle(14) : ""),
  hair: (v) =>
    cap(
      v.yaw,
      "#4E5FA8",
      [
        [-180, 28],
        [-110, 30],
        [-84, 26],
        [-68, 4],
        [-44, -8],
        [-20, -2],
        [0, -14],
        [24, -4],
        [48, -12],
        [68, 4],
        [84, 26],
        [110, 30],
      ],
      { radius: 45, top: 46 },
    ),
  // The window moves with the face but by 0.7 of its shift: a face at x 10 puts it at 7. Its glint
  // stays at x 0, so it wanders across the glass as the head turns.
  hat: (v) =>
    shape("M-47,-16C-40,-66 -18,-104 0,-120C18,-104 40,-66 47,-16Q0,-34 -47,-16Z", P.card, {
      dark: [8, 4],
      inside:
        flat("M-40,-130H40V-82Q0,-94 -40,-82Z", P.red) +
        flat(v.back ? "" : "M-34,-46L-18,-56L-12,-46L-28,-36Z", "#F6DDA6") +
        stroke("M-52,-32Q0,-50 52,-32", 4, "#B97F3C"),
    }) +
    (v.back
      ? ""
      : shape(oval(f(v.on(0).x * 0.7), -58, 11), "#9BE6FF", {
          line: 5,
          plain: true,
          inside: flat(oval(0, -64, 4), P.white, 0.8),
        })),
  wear: (v) =>
    stroke("M-50,-2H50", 4, "#B97F3C") +
    (v.back
      ? ""
      : flat(box(-14, -36, 34, 24, 4), "#F6DDA6") +
        flat(oval(-5, -27, 4), P.red) +
        flat(oval(5, -27, 4), P.green) +
        stroke("M-8,-18H13", 3, P.blue)),
  farTool: () => at(2, -20, 20, toyRocket),
  stand: { near: [-52, 96], far: [70, 60], farTool: 0, lean: 0, head: 2 },
  farArmInFront: true,
};
