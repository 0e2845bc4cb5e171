import { boot, type Creature, glare, leg } from "../creature";
import { P } from "../palette";
import { at, box, flat, shape, stroke } from "../shapes";

/** Stands in for whoever has no pictures yet: nobody knows what is in the box. */
export const missing: Creature = {
  shadow: 46,
  draw: (a, side) => {
    const foot = boot(P.black);
    const question =
      stroke("M-12,-66Q-12,-82 2,-82Q16,-82 14,-68Q12,-60 2,-56V-50", 8, "#8A5A2C") +
      flat("M-3,-42h9v8h-9Z", "#8A5A2C");
    return (
      leg(18, -28, a.far, 24, 13, P.black, foot) +
      leg(-18, -28, a.near, 24, 13, P.black, foot) +
      at(
        0,
        0,
        a.lean,
        shape(box(-48, -128, 96, 104, 6), P.card, { inside: flat("M-9,-130h18v26h-18z", "#F6DDA6") + question }) +
          (side === "back" ? "" : glare(side === "side" ? 10 : 0, -104, 14, 36, P.card, a, side)),
      )
    );
  },
};
