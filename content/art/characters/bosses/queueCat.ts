/*
 * Draws a tall cat behind a rope barrier, holding a numbered ticket like a sign. The parts are
 * joined into one string in which later ones cover earlier ones, so their order is their depth.
 * Stride sways body and head, strike moves the ticket arm, and the side is ignored because the
 * cast asks for the front only.
 */
import type { Creature } from "../creature";
import { P } from "../palette";
import { at, box, flat, limb, oval, shape, stroke } from "../shapes";
import { catHead, paw } from "./cat";

const fur = "#F3D9A4";
const mask = "#A5674F";
/** Number one. There is no number two. */
const ticket =
  shape("M-5,0H5V58H-5Z", P.wood, { dark: [2, 1] }) +
  shape(oval(0, -30, 40), P.red, { dark: [6, 5], inside: flat(oval(0, -30, 29), P.white) }) +
  stroke("M-9,-38L3,-47V-14M-9,-14H14", 9);
const post = (x: number) =>
  shape(oval(x, -4, 27, 9), P.yellow, { dark: [4, 2] }) +
  shape(box(x - 7, -92, 14, 88, 5), P.yellow, { dark: [3, 2] }) +
  shape(oval(x, -96, 13), P.yellow, { dark: [3, 3] });

/** He only wants to ask something, and stretches over the whole queue to do so. */
export const queueCat: Creature = {
  shadow: 112,
  draw: (a) => {
    // At most one of the two is above zero: a strike of -0.5 gives strike 0 and wound 0.5.
    const [strike, wound] = [Math.max(0, a.strike), Math.max(0, -a.strike)];
    const sway = a.stride * 7;
    // Only the upper points carry the sway, so the base stays planted; shoulders, bands and head
    // must add the same sway or they come loose.
    const trunk = `M-50,-6C-64,-60 ${-46 + sway},-130 ${-44 + sway},-226H${46 + sway}C${48 + sway},-130 66,-60 52,-6Q0,8 -50,-6Z`;
    const bands = [-190, -150, -110]
      .map((y) => `M${40 + sway},${y}L${18 + sway},${y + 8}M${-38 + sway},${y}L${-16 + sway},${y + 8}`)
      .join("");
    // Arm, ticket and paw all hang on this point. It rests at 118, -240, rises to y -266 when
    // fully wound up and comes down to 92, -144 at full strike.
    const hit = { x: 118 - strike * 26, y: -240 - wound * 26 + strike * 96 };
    return at(
      0,
      0,
      a.lean * 0.5,
      shape("M44,-30C120,-20 142,-70 120,-112C112,-128 92,-118 98,-102C108,-74 92,-62 44,-70Z", mask) +
        shape(trunk, fur, {
          dark: [12, 6],
          inside: flat(oval(0, -62, 30, 52), P.cream) + stroke(bands, 11, mask),
        }) +
        paw(-30, -6, mask, -4 + a.stride * 6) +
        paw(32, -6, mask, 4 - a.stride * 6) +
        stroke("M-112,-84Q-56,-34 0,-40Q56,-34 112,-84", 18) +
        stroke("M-112,-84Q-56,-34 0,-40Q56,-34 112,-84", 10, P.red) +
        post(-112) +
        post(112) +
        limb(
          [
            [-38 + sway, -178],
            [-92, -160],
            [-98, -112],
          ],
          28,
          fur,
        ) +
        paw(-100, -108, mask) +
        at(sway, -268 - a.open * 4, a.stride * 3, catHead(a, { fur, marks: flat(oval(6, -206, 58, 46), mask, 0.45) })) +
        limb(
          [
            [38 + sway, -178],
            [96, -176],
            [hit.x, hit.y + 20],
          ],
          28,
          fur,
        ) +
        at(hit.x, hit.y - 20, 8 + strike * 52 - wound * 18, ticket) +
        paw(hit.x, hit.y + 22, mask),
    );
  },
};
