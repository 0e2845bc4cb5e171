import { coinShape } from "../../pieces/marks";
import { boot, type Creature, glare, gloved, leg, maw } from "../creature";
import { P } from "../palette";
import { at, box, flat, oval, rad, shape, stroke } from "../shapes";

const yaws = { front: 4, side: 50, back: 172 };
const [GOLD, EDGE] = ["#FFC93C", "#C9820F"];
const ice = (x: number, long: number) => `M${x - 7},-152Q${x},${-152 + 2 * long} ${x + 7},-152Z`;

/** Rich and cold: it keeps its money on ice, and cannot close the lid any more. */
export const freezer: Creature = {
  shadow: 58,
  draw: (a, side) => {
    const [right, front] = [Math.sin(rad(yaws[side])), Math.cos(rad(yaws[side]))];
    const back = side === "back";
    const width = 104 * Math.abs(front);
    const depth = 60 * Math.abs(right);
    const all = width + depth;
    const left = -all / 2;
    const face = left + (back ? 0 : depth);
    const middle = face + width / 2;
    const k = Math.max(0.5, Math.abs(front));
    const doors = back
      ? stroke(`M${face + 18},-60H${face + width - 18}M${face + 18},-48H${face + width - 18}`, 5, EDGE)
      : stroke(`M${face},-86H${left + all}`, 5) +
        flat(box(left + all - 16, -74, 7, 26, 3), EDGE) +
        maw(face + 10, left + all - 24, -56, 26, a.open, 5) +
        glare(middle, -114, 17 * Math.sqrt(k), 46 * k, EDGE, a, side);
    const cabinet = shape(box(left, -152, all, 130, 12), GOLD, {
      inside:
        (back ? "" : flat(`M${left},-200H${face}V0H${left}Z`, "#E8A51E")) +
        flat(`M${left},-160H${left + all}V-143H${left}Z`, "#E8F8FF") +
        [0.14, 0.36, 0.62, 0.86].map((t, i) => flat(ice(left + all * t, 12 + ((i * 7) % 10)), "#E8F8FF")).join(""),
    });
    const hoard = [-0.34, 0.3, -0.12, 0.1]
      .map((t, i) => at(t * all, -156 - (i > 1 ? 10 : 0) - a.open * 6, (i - 1.5) * 22, coinShape(17)))
      .join("");
    const swing = (s: number): readonly [number, number] =>
      a.strike > 0 ? [s * 100, s * 10] : a.mood ? [s * 110, s * 20] : [s * (50 + a.stride * 14), s * 80];
    const arm = (x: number, s: number) => gloved([x, -78], swing(s), 17, EDGE);
    const foot = boot(P.black);
    return (
      leg(all * 0.25, -28, a.far, 24, 14, EDGE, foot) +
      leg(-all * 0.22, -28, a.near, 24, 14, EDGE, foot) +
      at(
        0,
        -26,
        a.lean,
        at(
          0,
          26,
          0,
          hoard +
            (back ? arm(left + 4, -1) + arm(left + all - 4, 1) : arm(left + all - 3, 1)) +
            cabinet +
            (back ? "" : stroke(`M${face},-148V-26`, 4)) +
            doors +
            (back ? "" : arm(left + 4, -1) + flat(oval(left + 14, -136, 4, 7), "#FFFFFF", 0.8)),
        ),
      )
    );
  },
};
