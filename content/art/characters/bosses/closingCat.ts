/*
 * Draws a cat behind a shop shutter, whose lower edge is his weapon. One number, foot, is worked
 * out from the strike and then places the shutter's edge, its yellow bar, both front paws and the
 * hanging sign, so they move together. The view is not asked for: the same picture serves from
 * every side.
 */
import type { Creature } from "../creature";
import { P } from "../palette";
import { at, box, flat, oval, shape, stroke } from "../shapes";
import { catHead, paw } from "./cat";

const fur = "#9FB0C8";
const metal = "#5E93A8";
/**
 * Joins count separate lines, 22 apart, into one path: from -196, nine slats reach down to -20.
 */
const slats = (y: number, count: number) => Array.from({ length: count }, (_, i) => `M-140,${y + 22 * i}H140`).join("");
/** It says when this shop opens again. */
const sign =
  stroke("M-34,-30L0,-54L34,-30", 4) +
  shape(box(-52, -32, 104, 58, 10), P.cream, {
    dark: [5, 4],
    inside: flat("M8,-22A20,20 0 1,0 22,10A17,17 0 0,1 8,-22Z", P.purple) + flat(oval(-30, -10, 4), P.purple),
  });

/** Three hours before closing time he is already at the shutters. */
export const closingCat: Creature = {
  shadow: 128,
  draw: (a) => {
    const [strike, wound] = [Math.max(0, a.strike), Math.max(0, -a.strike)];
    // He pulls it down onto whoever stands before him.
    const foot = -34 - wound * 46 + strike * 30;
    // The top stays at -214 while foot moves from -34 at rest up to -80 when wound up and down to
    // -4 at full strike. The slats keep their places.
    const shutter = shape(`M-122,-214H122V${foot}H-122Z`, metal, {
      dark: [12, 8],
      inside: stroke(slats(-196, 9), 5, "#3F6E82") + flat(`M-130,${foot - 16}H130V${foot + 4}H-130Z`, P.yellow),
    });
    const feet = paw(-54, -2 - Math.max(0, a.stride) * 9, fur) + paw(56, -2 - Math.max(0, -a.stride) * 9, fur);
    // Painting order matters here: the awning hides the shutter's top edge, and the paws come last
    // to grip the bar. The sign follows at half the travel, 15 down for the shutter's 30.
    return at(
      0,
      0,
      a.lean * 0.5,
      shape("M110,-40C170,-40 186,-96 158,-126C146,-138 130,-122 140,-110C152,-92 140,-78 110,-82Z", fur) +
        feet +
        shape(box(-110, -210, 220, 204, 12), "#7C5A94", { plain: true }) +
        shutter +
        at(
          0,
          -278 - a.open * 5,
          a.stride * 2,
          catHead(a, { fur, marks: flat("M-90,-262L6,-300L100,-262V-330H-90Z", "#7D8FA9"), sleepy: 0.5 }),
        ) +
        shape(box(-142, -224, 284, 44, 20), P.orange, {
          dark: [6, 6],
          inside: stroke("M-96,-230V-170M-48,-230V-170M0,-230V-170M48,-230V-170M96,-230V-170", 13, P.cream),
        }) +
        at(0, -112 + (foot + 34) * 0.5, a.stride * 5, sign) +
        paw(-78, foot - 6, fur) +
        paw(80, foot - 6, fur),
    );
  },
};
