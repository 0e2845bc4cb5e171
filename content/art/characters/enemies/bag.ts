/*
 * Draws a floating carrier bag whose handles, body, face and wings share one tilt and one stretch.
 * Strike drives both the flapping and the swelling, and the side decides between a face and a
 * print on the back.
 */
import { type Creature, glare } from "../creature";
import { P } from "../palette";
import { at, flat, oval, shape, stroke } from "../shapes";

const plastic = "#F6FBFF";
const fold = "#B9CBDD";
/**
 * The same path is drawn twice, 17 wide and then 6 wide in a pale colour, which leaves an edge of
 * 5.5 on either side.
 */
const handle = (d: string) => stroke(d, 17) + stroke(d, 6, "#E6EEF7");

/** A plastic bag on the wind, out for revenge. */
export const bag: Creature = {
  shadow: 34,
  draw: (a, side) => {
    const back = side === "back";
    // Moves the face towards the right in the side view; the body's outline is the same from
    // everywhere.
    const t = side === "side" ? 12 : 0;
    // Winding up turns this to 20 and a full strike to -20. The wings take it with opposite signs,
    // so they beat as a mirrored pair.
    const flap = a.stride * 14 - a.strike * 20;
    // Air fills it before it strikes.
    const full = 1 + (a.strike < 0 ? -a.strike * 0.12 : 0);
    const wings =
      at(-52, -64, flap, shape("M0,-8Q-26,-16 -32,2Q-22,4 -20,10Q-10,4 -2,10Z", plastic, { dark: [2, 3] })) +
      at(56, -66, -flap, shape("M0,-10Q20,-28 34,-14Q24,-8 24,0Q12,-2 4,8Z", plastic, { dark: [2, 3] }));
    const print = back
      ? flat(oval(0, -74, 26, 22), P.red) +
        flat("M-14,-68Q0,-50 14,-68L10,-72Q0,-60 -10,-72ZM-12,-86h6v8h-6zM6,-86h6v8h-6z", "#FFF")
      : "";
    // Handles come first so that the body hides their ends. The streaks of wind stay outside the
    // group, so they neither lean nor stretch, and they vanish once the bag is out.
    return (
      at(
        0,
        -14,
        a.lean - 4,
        handle("M-34,-108C-46,-176 -2,-172 -6,-112") +
          handle("M12,-112C10,-172 54,-174 40,-108") +
          shape(
            "M-40,-116Q-20,-124 -4,-112Q4,-108 12,-112Q28,-124 46,-114C60,-96 62,-58 52,-30L60,-8L42,-16L30,0L16,-14L0,2L-14,-14L-32,0L-40,-16L-58,-8L-50,-32C-62,-62 -58,-96 -40,-116Z",
            plastic,
            {
              dark: [9, 7],
              inside:
                stroke("M-26,-112Q-20,-90 -34,-70M34,-108Q30,-94 38,-82", 4, fold) +
                flat("M-70,-44H70V-34H-70ZM-70,-28H70V-22H-70Z", P.red) +
                print,
            },
          ) +
          (back
            ? ""
            : glare(t + 3, -84, 17, 38, "#DCE8F3", a, side) +
              shape(
                `M${t - 11},-56Q${t + 4},-66 ${t + 19},-57Q${t + 18},${-46 + a.open * 14} ${t + 4},${-46 + a.open * 14}Q${t - 9},${-46 + a.open * 14} ${t - 11},-56Z`,
                P.mouth,
                { line: 4.5, plain: true },
              )) +
          wings,
        1,
        full,
      ) + (a.mood === "out" ? "" : stroke("M-40,-2h-16M-30,6h-20M50,0h18", 4, "#FFFFFF"))
    );
  },
};
