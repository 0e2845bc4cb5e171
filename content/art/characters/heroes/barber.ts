/*
 * Describes one person as plain colours and measures plus small functions that return markup.
 * Those given a view place their marks by its angles or change with its back flag, so one record
 * serves front, turned and rear pictures. Hair and hat share a colour and so read as one mass.
 */
import { cap } from "../head";
import { P } from "../palette";
import type { Person } from "../person";
import { short } from "../props";
import { f, flat, INK, oval, shape, stroke } from "../shapes";

export const barber: Person = {
  iris: "#2A6DB5",
  // The pale nick sits on the right brow: the sly lift puts that at 3 - 16 - 3 = -16, and the nick
  // runs from -17 to -11.
  details: (v) => stroke(`M${f(v.on(34).x)},-17l3,6`, 3, "#FFD2A6") + flat(oval(v.on(-40).x, 19, 2.2), INK),
  skin: P.skin,
  brow: "sly",
  eyes: "open",
  mouth: "grin",
  browColour: "#1F2A44",
  body: { shoulders: 22, belly: 18, height: 58, colour: P.white, leg: 16 },
  legLength: 46,
  pants: "#5A6290",
  shoe: P.red,
  sleeveColour: P.white,
  hair: (v) => cap(v.yaw, "#34508C", short, { radius: 45, top: 46 }),
  hat: (v) => {
    // From behind only the points right of the middle shrink, so the tip goes from 96 to 38.4
    // while the lower edge stays on the head.
    const q = v.back ? 0.4 : 1;
    return shape(
      `M-44,-12C-58,-50 -30,-84 ${f(14 * q)},-80C${f(64 * q)},-92 ${f(96 * q)},-60 ${f(84 * q)},-36C${f(78 * q)},-18 ${f(56 * q)},-18 46,-12C36,-26 10,-26 -10,-22C-24,-22 -36,-20 -44,-12Z`,
      "#34508C",
      { dark: [7, 7], inside: stroke("M-30,-30C-16,-64 34,-72 66,-54M-6,-30C14,-50 44,-52 66,-38", 5, "#6C8FD0") },
    );
  },
  wear: () => flat("M-30,-60h9v80h-9zM-12,-60h9v80h-9zM6,-60h9v80h-9zM22,-60h9v80h-9z", P.red),
  over: (v) => (v.back ? "" : shape("M4,-52L-9,-60V-44ZM4,-52L17,-60V-44Z", P.blue, { line: 3, plain: true })),
  // Each ring is stroked 12 wide and again 5 wide in red, which leaves an outline of 3.5 on both
  // sides.
  tool: () =>
    shape("M-3,-8L-20,-86Q-8,-80 4,-20Z", P.steel, { dark: [2, 0] }) +
    shape("M3,-8L22,-84Q12,-82 -4,-20Z", P.steel, { dark: [3, 0] }) +
    shape(oval(0, -18, 4.5), P.yellow, { line: 4, plain: true }) +
    stroke(oval(-11, 10, 9, 11), 12) +
    stroke(oval(-11, 10, 9, 11), 5, P.red) +
    stroke(oval(11, 10, 9, 11), 12) +
    stroke(oval(11, 10, 9, 11), 5, P.red),
  stand: { near: [-62, -20], far: [60, 80], tool: -22, lean: -4, head: 5, nearLeg: [-16, 6], farLeg: [20, -10] },
};
