/*
 * Describes a character with a feathered hat and a long wooden instrument. In the hat the order of
 * the strings matters: the feather comes first so that the crown covers its foot, and the brim
 * last so that it covers the crown's lower edge. The instrument is drawn around its own origin and
 * does not depend on the view.
 */
import { cap } from "../head";
import { P } from "../palette";
import type { Person } from "../person";
import { short } from "../props";
import { flat, oval, shape, stroke } from "../shapes";

/**
 * Crown and brim are two separate shapes and must share this colour to read as one hat.
 */
const FELT = "#6F9A56";

export const horn: Person = {
  iris: "#4A90E2",
  details: (v) =>
    flat(oval(v.on(-44).x, 17, 9, 6), "#F0604A", 0.45) + flat(oval(v.on(40).x, 17, 8, 6), "#F0604A", 0.45),
  attack: "thrust",
  skin: P.pale,
  brow: "up",
  browColour: "#C98A3A",
  mouth: "o",
  body: { shoulders: 23, belly: 26, height: 54, colour: P.white, leg: 17 },
  pants: "#9A6A42",
  shoe: "#6B4A3A",
  sleeveColour: P.white,
  sleeve: 0.6,
  hair: (v) => cap(v.yaw, "#E8B04A", short, { radius: 44, top: 43 }),
  /** The feather still points to the mountains. */
  hat: (v) =>
    shape("M26,-40C34,-78 56,-98 82,-100C80,-70 62,-44 34,-32Z", P.cream, {
      dark: [4, 4],
      inside: stroke("M28,-36Q50,-70 80,-98", 4, "#C9B48A"),
    }) +
    shape("M-34,-24C-40,-52 -28,-70 -6,-62C8,-76 36,-64 36,-24Z", FELT, {
      inside: flat("M-50,-38H50V-20H-50Z", P.red),
    }) +
    shape(`M-54,-14Q0,-42 54,-14Q${v.back ? 40 : 46},-26 34,-30Q0,-40 -34,-30Q-46,-26 -54,-14Z`, FELT, {
      dark: [2, 3],
    }),
  // From behind, the braces lean towards the middle as they go down, from 20 at the top to 8 at
  // the waist. In front they hang straight, and only there does a crossbar join them.
  wear: (v) =>
    flat("M-50,-6H50V20H-50Z", "#9A6A42") +
    flat(v.back ? "M-20,-60L-8,0H-16L-26,-50ZM20,-60L8,0H16L26,-50Z" : "M-20,-60h8v60h-8zM14,-60h8v60h-8z", P.red) +
    (v.back ? "" : flat("M-16,-30H18V-21H-16Z", P.red)),
  /** Three metres of wood. The echo comes free. */
  tool: () => {
    // One path for two strokes: 17 wide and then 10 in wood, which leaves an edge of 3.5 on both
    // sides. Changing it in one place keeps edge and filling together.
    const tube = "M-16,-26L34,34Q46,52 66,44";
    return (
      stroke(tube, 17) +
      stroke(tube, 10, P.wood) +
      shape("M24,12L42,2Q54,26 64,28L84,14Q98,30 92,52Q70,70 46,58Q34,50 24,12Z", P.wood, { dark: [5, 5] }) +
      shape(oval(89, 33, 9, 20), "#7A4A28", { plain: true }) +
      stroke("M0,2L9,-6M12,17L21,10", 5, P.red)
    );
  },
  stand: {
    near: { to: [34, -34], side: 1 },
    far: { to: [52, -14], side: -1 },
    tool: 0,
    lean: -5,
    head: -4,
    nearLeg: [-15, 6],
    farLeg: [17, -8],
  },
  holdsFar: true,
};
