/*
 * Describes one person together with a loaded barrow. The barrow is one drawing for all views:
 * seen from behind it is mirrored and moved from x -66 to 66, and it changes from the layer behind
 * him to the one before him. Inside it the pieces are stacked from back to front, the wheel last,
 * and the tilt applies before the mirroring, so it leans the opposite way there.
 */
import { cap } from "../head";
import { P } from "../palette";
import type { Person, View } from "../person";
import { dome, parcel, short, visor, wheel } from "../props";
import { at, box, f, flat, INK, oval, shape, stroke } from "../shapes";

/** His barrow of parcels; a cat has moved into the topmost. */
const cart = (v: View) =>
  `<g transform="translate(${v.back ? 66 : -66} ${v.back ? 4 : 0}) scale(${v.back ? -1 : 1} 1) rotate(-7)">` +
  stroke("M29,-10V-104", 14) +
  stroke("M29,-10V-104", 5, P.red) +
  shape("M-34,-14h66v8h-66z", P.red, { plain: true }) +
  parcel(-6, -16, 58, 42) +
  parcel(-8, -58, 48, 36, 2) +
  at(
    -3,
    -95,
    -5,
    shape("M-15,-22V-50L-6,-44H7L16,-50V-22Z", "#FFB25E", { line: 5, dark: [3, 0] }) +
      flat(oval(-5, -35, 2.6, 3.6), INK) +
      flat(oval(7, -35, 2.6, 3.6), INK) +
      flat("M-1,-30h4l-2,2z", P.red) +
      shape(box(-19, -25, 38, 26, 4), P.card, { inside: flat("M-5,-26h10v10h-10z", "#F6DDA6") }),
  ) +
  wheel(18, -4, 10) +
  "</g>";

export const courier: Person = {
  iris: "#3E7F5A",
  // Freckles at heights 15, 20 and 15, and a plaster on the other cheek; the plaster shifts with
  // the head but keeps its full width.
  details: (v) =>
    [-48, -40, -33].map((a, i) => flat(oval(v.on(a).x, 15 + (i % 2) * 5, 1.7), "#C9794A")).join("") +
    at(
      v.on(46).x,
      22,
      -18,
      shape(box(-8, -3.5, 16, 7, 3), "#F7D9B8", { line: 2.5, plain: true }) + stroke("M-2,-1v2M2,-1v2", 1.6),
    ),
  skin: P.skin,
  brow: "bold",
  mouth: "big",
  body: { shoulders: 23, belly: 23, colour: P.teal },
  pants: P.navy,
  shoe: P.red,
  sleeveColour: P.teal,
  sleeve: 0.55,
  hair: (v) => cap(v.yaw, "#8A5638", short, { radius: 44, top: 44 }),
  // Badge and tick share one x, 0.9 of the nose's, so they move together; both are left out from
  // behind.
  hat: (v) =>
    dome(P.yellow, -17, {
      inside: v.back
        ? ""
        : flat(oval(v.on(0).x * 0.9, -36, 11, 9), P.white) +
          stroke(`M${f(v.on(0).x * 0.9 - 5)},-36l4,4l7,-8`, 4, P.red),
    }) + visor(v, P.yellow, -19),
  wear: (v) => flat("M-40,-18H40V-8H-40Z", P.yellow) + (v.back ? "" : flat("M-4,-60h8v44h-8z", P.white, 0.9)),
  // This and before are exact opposites, so the barrow is drawn once in either view.
  behind: (v) => (v.back ? "" : cart(v)),
  before: (v) => (v.back ? cart(v) : ""),
  attack: "throw",
  falls: 1,
  holdsNear: true,
  farTool: () => at(4, -6, 0, parcel(0, 0, 34, 26)),
  stand: { near: { to: [-48, -40], side: -1 }, far: [66, 50], farTool: 0, lean: 3, head: -3 },
  farArmInFront: true,
};
