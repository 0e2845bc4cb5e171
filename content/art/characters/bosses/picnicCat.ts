/*
 * Draws a cat on a picnic rug who swings his basket at others. The layers go from rug and pole
 * over body and head to the parasol, then the striking arm on top, so the blow is never hidden.
 * One hand position joins arm, basket and paw.
 */
import type { Creature } from "../creature";
import { P } from "../palette";
import { at, box, flat, limb, oval, shape, stroke } from "../shapes";
import { catHead, paw } from "./cat";

const fur = "#FFF1DE";
const patch = "#E8894A";
const cloth = P.red;
/**
 * Columns lie 60 apart and change between the upper and the lower row, so the cream gaps between
 * them make up the check pattern.
 */
const squares = [-150, -90, -30, 30, 90]
  .flatMap((x, i) => [flat(`M${x},${i % 2 ? -40 : -20}h30v20h-30z`, cloth)])
  .join("");
const parasol = shape(
  "M-172,-262C-160,-352 -70,-392 0,-394C70,-392 160,-352 172,-262Q143,-284 115,-262Q86,-284 57,-262Q29,-284 0,-262Q-29,-284 -57,-262Q-86,-284 -115,-262Q-143,-284 -172,-262Z",
  P.green,
  {
    dark: [14, 8],
    inside: flat("M0,-394Q-130,-340 -115,-250H-57Q-60,-340 0,-394Q60,-340 57,-250H115Q130,-340 0,-394Z", P.cream),
  },
);
/**
 * The handle comes first, so the lid hides its ends. Its curve peaks at -34, halfway to the
 * control point at -66, and that is where the paw has to hold it.
 */
const basket =
  stroke("M-32,-2Q0,-66 32,-2", 13) +
  stroke("M-32,-2Q0,-66 32,-2", 5, P.card) +
  shape("M-46,-6H46L36,46H-36Z", P.wood, {
    dark: [6, 5],
    inside: stroke("M-50,10H50M-50,27H50M-22,-8L-16,48M0,-8V48M22,-8L16,48", 4, "#8F5A2A"),
  }) +
  shape(box(-50, -14, 100, 15, 6), P.cream, {
    dark: [2, 2],
    inside: flat("M-34,-20h16v30h-16zM-2,-20h16v30h-16zM30,-20h16v30h-16z", cloth),
  });

/** A rug, cushions and a parasol. Lunch is what the others have brought. */
export const picnicCat: Creature = {
  shadow: 140,
  draw: (a) => {
    const [strike, wound] = [Math.max(0, a.strike), Math.max(0, -a.strike)];
    // The hand moves straight up and down: from -120 to -160 when wound up and to -58 at full
    // strike.
    const hit = { x: 128, y: -120 - wound * 40 + strike * 62 };
    // The body hides the pole's lower end and the parasol its top. The basket is set 34 below the
    // hand, which brings the peak of its handle to the paw, and the paw is painted last to close
    // around it. The parasol sways with the stride while its pole stands still.
    return at(
      0,
      0,
      a.lean * 0.5,
      shape("M-150,-42H148L172,4Q0,22 -174,4Z", P.cream, { dark: [5, 4], inside: squares }) +
        stroke("M-6,-300L-2,-120", 20) +
        stroke("M-6,-300L-2,-120", 10, P.wood) +
        shape("M-96,-20C-126,-96 -76,-170 0,-172C76,-170 126,-96 98,-20Q0,4 -96,-20Z", fur, {
          dark: [13, 9],
          inside: flat(oval(74, -120, 50, 46), patch) + flat("M-58,-168H62L40,-130H-36Z", P.red),
        }) +
        paw(-58, -16, fur, -a.stride * 8) +
        paw(58, -16, patch, a.stride * 8) +
        limb(
          [
            [-74, -122],
            [-116, -96],
            [-84, -62],
          ],
          32,
          fur,
        ) +
        paw(-78, -62, fur) +
        at(
          0,
          -212 - a.open * 4,
          a.stride * 2,
          catHead(a, { fur, marks: flat(oval(62, -262, 48, 52), patch), sleepy: 0.44 }),
        ) +
        at(0, 0, a.stride * 1.5, parasol + shape(oval(0, -396, 11), P.yellow, { dark: [2, 2] })) +
        limb(
          [
            [74, -122],
            [124, -122],
            [hit.x, hit.y],
          ],
          32,
          patch,
        ) +
        at(hit.x + 6, hit.y + 34, strike * 24 - wound * 12 + a.stride * 6, basket) +
        paw(hit.x, hit.y + 4, patch),
    );
  },
};
