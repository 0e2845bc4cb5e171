/*
 * Draws a harbour crane with a dinosaur's head hanging from its beam on two cables. The head is
 * one group around its own origin, and the cables are worked out from the same position, so they
 * stretch and slant with it as it drops to strike. Legs and cables are painted before the beam,
 * which hides their upper ends.
 */
import { type Creature, goggle } from "../creature";
import { P } from "../palette";
import { at, box, flat, oval, shape, stroke } from "../shapes";

const steel = "#F08A3C";
const skin = "#4A86C5";
/**
 * The sign s mirrors the leg. The two calls pass opposite strides, so both lower ends shift the
 * same way: at stride 1 the outer edges go from -158 to -162 and from 158 to 154. The feet do not
 * move.
 */
const leg = (s: number, stride: number) =>
  shape(`M${s * 96},-300H${s * 128}L${s * (158 + stride * 4)},-18H${s * (118 + stride * 4)}Z`, steel, {
    dark: [6, 5],
    inside: stroke(`M${s * 90},-270L${s * 150},-210L${s * 96},-150L${s * 164},-90L${s * 104},-30`, 7, "#B8561C"),
  }) + shape(box(s * 138 - 36, -26, 72, 28, 12), P.black, { dark: [4, 3] });
const container = shape(box(-34, -34, 68, 46, 5), P.red, {
  dark: [5, 4],
  inside: stroke("M-18,-40V20M-2,-40V20M14,-40V20", 5, "#B8302B"),
});

/** A crane that waits for its ship, and eats what comes by meanwhile. */
export const dockosaur: Creature = {
  shadow: 146,
  draw: (a) => {
    const [strike, wound] = [Math.max(0, a.strike), Math.max(0, -a.strike)];
    // The head hangs at -150, is pulled up to -190 to wind up and falls to -88 at full strike.
    const head = { x: a.stride * 16, y: -150 - wound * 40 + strike * 62 };
    const eye = (s: number) =>
      goggle(s * 36, -34, 26, 26, { lid: "#2F5F96", cover: 0.3, tilt: -s * 15, look: [0, 6], mood: a.mood });
    // These points already run from right to left, because the skull's outline ends at its right
    // corner and closes on the left.
    const fangs = "L56,18L42,40L28,16L14,38L0,16L-14,38L-28,16L-42,40L-58,18";
    // The upper end stays on the beam, nearer the middle than the lower one. The lower end stops
    // 60 above the head's origin, inside the skull, which is painted later and covers it.
    const cable = (x: number) => `M${x * 0.7},-296L${head.x + x},${head.y - 60}`;
    return at(
      0,
      0,
      a.lean * 0.4,
      leg(-1, a.stride) +
        leg(1, -a.stride) +
        stroke(cable(-34) + cable(34), 11) +
        stroke(cable(-34) + cable(34), 4, P.steel) +
        at(
          head.x,
          head.y,
          a.stride * 5,
          [
            at(0, a.open * 20, 0, shape("M-62,12Q-56,66 0,68Q56,66 62,12Z", "#2F5F96")),
            shape("M-54,-62L-92,-86L-70,-30ZM54,-62L92,-86L70,-30Z", P.teal, { dark: [3, 3] }),
            shape(`M-68,18C-84,-48 -52,-92 0,-92C52,-92 84,-48 68,18${fangs}Z`, skin, {
              dark: [11, 8],
              inside:
                flat(oval(-14, 0, 6, 5), "#3B2416") +
                flat(oval(14, 0, 6, 5), "#3B2416") +
                flat(oval(0, -84, 30, 14), "#A9D2F2"),
            }),
            eye(-1),
            eye(1),
          ].join(""),
        ) +
        shape(box(-178, -330, 356, 42, 10), steel, {
          dark: [7, 6],
          inside: stroke(
            "M-170,-292L-140,-326L-110,-292L-80,-326L-50,-292L-20,-326L10,-292L40,-326L70,-292L100,-326L130,-292L160,-326",
            7,
            "#B8561C",
          ),
        }) +
        shape(box(-40, -378, 80, 52, 10), P.yellow, {
          dark: [5, 4],
          inside: flat(box(-26, -368, 52, 24, 5), "#BDEBFA"),
        }) +
        stroke("M156,-290V-250", 9) +
        at(156, -214 + a.stride * 5, a.stride * 8, container, 0.9) +
        shape(oval(-162, -340, 11), P.red, { line: 5, dark: [2, 2] }) +
        shape(oval(162, -340, 11), P.red, { line: 5, dark: [2, 2] }),
    );
  },
};
