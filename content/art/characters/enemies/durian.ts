import { boot, type Creature, glare, leg, maw } from "../creature";
import { P } from "../palette";
import { at, f, flat, oval, rad, shape, stroke } from "../shapes";

const SPIKES = 17;
const husk = Array.from({ length: 2 * SPIKES }, (_, i) => {
  const angle = rad((i * 180) / SPIKES);
  const reach = i % 2 ? 46 : 61;
  return `${i ? "L" : "M"}${f(reach * Math.sin(angle))},${f(-reach * Math.cos(angle))}`;
});
const thorns = (places: [x: number, y: number][]) =>
  stroke(places.map(([x, y]) => `M${x - 6},${y + 4}L${x},${y - 6}L${x + 6},${y + 4}`).join(""), 4, "#7C8F2B");

/** The children's ball, or what is left of it. */
const ball =
  shape("M-34,4Q-38,-30 -8,-34Q-2,-22 8,-33Q38,-28 34,4Q18,14 0,10Q-18,14 -34,4Z", P.white, {
    dark: [5, 4],
    inside: flat("M-12,-14L2,-20L14,-10L8,4H-8ZM-40,-10L-26,-6L-28,10H-40ZM40,-12L27,-6L30,10H40Z", P.black),
  }) + stroke("M40,-30l9,-7M44,-18h11M30,-40l5,-10", 4, P.white);

/** A durian that nobody may hug. It rolls its weight into whatever stands in its way. */
export const durian: Creature = {
  shadow: 46,
  draw: (a, side) => {
    const x = side === "side" ? 14 : 0;
    const face =
      flat(oval(x, 8, 36, 30), "#E9D77A") +
      glare(x, -8, 16, 36, "#A9B83E", a, side) +
      maw(x - 20, x + 20, 22, 18, a.open, 5);
    const back = thorns([
      [0, -26],
      [-22, -10],
      [22, -10],
      [0, 6],
      [-20, 24],
      [20, 24],
    ]);
    return (
      leg(16, -30, a.far, 30, 13, P.wood, boot(P.red)) +
      leg(-16, -30, a.near, 30, 13, P.wood, boot(P.red)) +
      at(
        a.strike * 8,
        -80,
        a.lean + a.strike * 16,
        shape(`${husk.join("")}Z`, "#B9C64A", { dark: [8, 7] }) +
          (side === "back"
            ? back
            : thorns([
                [x - 28, -30],
                [x + 26, -30],
              ]) + face) +
          at(-6, -54, -8 + a.stride * 5, ball),
      )
    );
  },
};
