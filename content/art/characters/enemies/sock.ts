import { type Creature, goggle, teeth } from "../creature";
import { P } from "../palette";
import { at, flat, INK, oval, shape, stroke } from "../shapes";

const blue = "#7FB4E8";
const smell =
  stroke("M-52,-92q-10,-8 0,-16t0,-16M-70,-72q-10,-8 0,-16t0,-16M-36,-134q-8,-6 0,-13", 5, "#8DBB4E") +
  flat(oval(-60, -134, 5, 4), INK) +
  stroke("M-64,-139l-4,-4M-57,-139l4,-4", 3.5, "#FFF");
const patch =
  flat("M-8,-70q10,-8 18,0v14h-18z", "#9CCB6B") + stroke("M-10,-72l4,4M-11,-60l5,2M12,-70l-4,4M12,-58l-4,1M0,-76v5", 3);
/** The peg that it tore itself off the line with. */
const peg = shape("M-7,-22H7L6,16L0,12L-6,16Z", P.wood, { line: 5, dark: [2, 0] }) + stroke("M-7,-6H7", 4, P.steel);

const upright =
  "M-36,-2C-44,-26 -38,-44 -34,-62C-32,-84 -44,-104 -42,-126C-40,-150 -20,-160 0,-160C20,-160 40,-150 42,-126C44,-104 32,-84 34,-62C38,-44 44,-26 36,-2Q0,6 -36,-2Z";

/** The sock that lost its partner in the wash, and its temper. */
export const sock: Creature = {
  shadow: 44,
  draw: (a, side) => {
    // It hops: stretched in the air, flat on the ground; it strikes like a snake.
    const tall = 1 + Math.abs(a.stride) * 0.05 - (a.strike < 0 ? -a.strike * 0.1 : 0);
    const eyes = { lid: blue, mood: a.mood };
    if (side === "side")
      return at(
        0,
        0,
        a.lean + a.strike * 6,
        shape(
          "M-44,-4C-54,-30 -40,-50 -26,-62C-14,-74 -18,-96 -20,-118C-22,-150 8,-166 40,-156C76,-148 86,-120 78,-98C72,-84 50,-82 40,-86C34,-60 28,-50 24,-38Q20,-8 10,-3Q-20,4 -44,-4Z",
          P.cream,
          {
            dark: [8, 6],
            inside:
              flat("M-70,-34L50,-16V20H-70Z", P.red) +
              stroke("M-38,-28l-4,30M-26,-26l-3,30M-14,-24l-2,30M-2,-22l0,30M10,-20l2,30", 3, "#A82A36") +
              flat("M-60,-64L50,-46V-34L-60,-52Z", P.red) +
              flat(oval(-22, -128, 20, 28), blue) +
              flat(oval(86, -122, 24, 44), blue) +
              flat("M-30,-116L-20,-180H100L60,-150Q10,-150 0,-110Z", blue) +
              patch,
          },
        ) +
          shape(`M30,-112Q60,-118 82,-104Q76,${-80 + a.open * 14} 50,${-84 + a.open * 14}Q34,-88 30,-112Z`, P.mouth, {
            line: 5,
            plain: true,
            inside: teeth(28, 86, -116, 5, 14) + flat(oval(58, -84 + a.open * 14, 14, 9), P.tongue),
          }) +
          goggle(12, -134, 16, 17, { ...eyes, tilt: 14, look: [5, 4] }) +
          goggle(46, -138, 14, 16, { ...eyes, tilt: -14, look: [4, 4] }) +
          at(74, -132, 34, peg) +
          smell,
        tall,
        1,
      );
    const back = side === "back";
    const body = shape(upright, P.cream, {
      dark: [8, 6],
      inside:
        flat("M-60,-28H60V20H-60Z", P.red) +
        stroke("M-26,-24v30M-13,-24v30M0,-24v30M13,-24v30M26,-24v30", 3, "#A82A36") +
        flat("M-60,-56H60V-44H-60Z", P.red) +
        flat("M-60,-180H60V-146Q0,-136 -60,-146Z", blue) +
        (back ? at(-2, -34, 0, patch) : ""),
    });
    return at(
      0,
      0,
      a.lean,
      at(back ? -30 : 34, -150, back ? -24 : 24, peg) +
        body +
        (back
          ? ""
          : shape(
              `M-28,-104Q0,-114 28,-104Q28,${-74 + a.open * 14} 0,${-72 + a.open * 14}Q-28,${-74 + a.open * 14} -28,-104Z`,
              P.mouth,
              {
                line: 5,
                plain: true,
                inside: teeth(-32, 32, -110, 6, 15) + flat(oval(0, -72 + a.open * 14, 14, 9), P.tongue),
              },
            ) +
            goggle(-18, -130, 16, 17, { ...eyes, tilt: 14, look: [1, 4] }) +
            goggle(18, -130, 16, 17, { ...eyes, tilt: -14, look: [1, 4] })) +
        smell,
      tall,
      1,
    );
  },
};
