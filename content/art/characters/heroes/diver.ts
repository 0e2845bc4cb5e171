/*
 * Describes one person in a diving suit, with most of the work in the helmet. Its front is a
 * copper shell with a real opening: the window's outline runs against the shell's within one path,
 * so the fill leaves it empty and the face can show through. Seen from behind the shell is whole.
 * Valve, shell outline and side windows are shared by both pictures.
 */
import { P } from "../palette";
import type { Person } from "../person";
import { at, f, flat, oval, shape, stroke } from "../shapes";

const COPPER = "#DE9350";
const SUIT = "#E6C48C";

/** A hole in whatever is drawn around it: it runs the other way. */
const hole = (x: number, y: number, rx: number, ry: number) =>
  `M${f(x - rx)},${f(y)}a${f(rx)},${f(ry)} 0 1,0 ${f(2 * rx)},0a${f(rx)},${f(ry)} 0 1,0 ${f(-2 * rx)},0Z`;

export const diver: Person = {
  iris: "#2E8BA0",
  details: (v) => stroke(`M${f(v.on(-40).x)},17q3,5 8,5M${f(v.on(34).x)},17q-3,5 -7,5`, 2.2, "#C98B62"),
  skin: P.skin,
  brow: "worry",
  mouth: "flat",
  nose: "big",
  noEars: true,
  body: { shoulders: 32, belly: 34, height: 54, colour: SUIT, leg: 23, arm: 21 },
  hips: 1.2,
  neck: 4,
  legLength: 36,
  pants: SUIT,
  shoe: "#7A6A82",
  shoeWidth: 15,
  sleeveColour: SUIT,
  glove: P.red,
  hand: 12,
  /** He has not taken it off since he dropped a coin into the soup. */
  hat: (v) => {
    const window = v.on(0, 12);
    // Leaves out a window that has turned to the edge or beyond. At yaw 0 the pair at 84 has k
    // 0.105 and shows as slivers 3.1 in half width; at yaw 10 the right one is gone and the left
    // has grown to 5.
    const side = (angle: number) => {
      const { x, k } = v.on(angle, 52);
      return k > 0.1
        ? shape(oval(x, 0, 11 * k + 2, 13), "#9BD6F0", {
            line: 5,
            plain: true,
            inside: flat(oval(x - 2, -6, 4 * k, 3), P.white, 0.8),
          })
        : "";
    };
    const shell = "M-56,2C-56,-38 -34,-58 0,-58C34,-58 56,-38 56,2C56,28 40,42 0,42C-40,42 -56,28 -56,2Z";
    const valve = stroke("M0,-58V-70M-12,-70H12", 13) + stroke("M0,-58V-70M-12,-70H12", 6, P.red);
    if (v.back)
      return (
        valve + shape(shell, COPPER, { dark: [8, 8], inside: stroke("M0,-60V50", 4, "#A8602C") }) + side(-78) + side(78)
      );
    // The opening moves only a little, by radius 12, and keeps at least half its width while it
    // faces front: 36 at yaw 0, 27 at yaw 60.
    const [x, y, rx, ry] = [window.x, 5, 36 * (0.5 + 0.5 * window.k), 30] as const;
    // The rim comes after the shell because it hides the cut edge; the gleam goes over both.
    return (
      valve +
      shape(shell + hole(x, y, rx, ry), COPPER, { dark: [6, 6] }) +
      stroke(oval(x, y, rx + 2, ry + 2), 13) +
      stroke(oval(x, y, rx + 2, ry + 2), 6, "#F0B26A") +
      flat(
        `M${f(x - rx + 8)},-4Q${f(x - rx + 12)},-18 ${f(x - 10)},-21L${f(x - 14)},-15Q${f(x - rx + 18)},-12 ${f(x - rx + 14)},-2Z`,
        P.white,
        0.75,
      ) +
      side(-84) +
      side(84)
    );
  },
  wear: () => flat("M-60,-4H60V6H-60Z", "#9A6A3C"),
  // The rivets follow the collar's curve, the outer two at -44 and the middle one at -42.
  over: (v) =>
    shape("M-34,-58H34Q40,-36 0,-30Q-40,-36 -34,-58Z", COPPER, { line: 5, dark: [4, 4] }) +
    (v.back ? "" : [-20, 0, 20].map((x) => flat(oval(x, -42 + Math.abs(x) * -0.1, 3), "#8A4E22")).join("")),
  // All dark strokes come before all the grey ones, so the bars merge where they cross, with no
  // outline between them. The ring is added last.
  tool: () => {
    const iron = "M0,20V-66M-20,-44H20M-34,-92Q-26,-112 0,-112Q26,-112 34,-92";
    return at(
      0,
      0,
      0,
      stroke("M0,-66V-110", 16) +
        stroke(iron, 17) +
        stroke("M0,-66V-110", 8, "#8FA0B4") +
        stroke(iron, 9, "#8FA0B4") +
        shape("M-44,-84L-36,-106L-22,-92ZM44,-84L36,-106L22,-92Z", "#8FA0B4", { line: 5, dark: [1, 2] }) +
        stroke(oval(0, 28, 9), 12) +
        stroke(oval(0, 28, 9), 5, "#8FA0B4"),
    );
  },
  stand: { near: [-64, -40], far: [34, 40], tool: -16, lean: 2, head: 0, nearLeg: [-15, 6], farLeg: [17, -8] },
};
