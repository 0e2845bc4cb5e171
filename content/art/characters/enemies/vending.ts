import { boot, type Creature, glare, gloved, leg, maw } from "../creature";
import { P } from "../palette";
import { at, box, flat, oval, rad, shape, stroke } from "../shapes";

const yaws = { front: 4, side: 50, back: 172 };
const tins = [P.yellow, P.green, P.blue];
const tin = (x: number, y: number, colour: string, turn = 0, scale = 1) =>
  at(
    x,
    y,
    turn,
    shape(box(-6, -10, 12, 19, 3), colour, {
      line: 3.5,
      dark: [2, 1],
      light: [1, 0],
      inside: flat("M-9,-1H9V2H-9Z", "#FFF"),
    }),
    scale,
  );

interface Paint {
  body: string;
  /** Of its side, its top and its sign. */
  shade: string;
  light: string;
  sign: string;
  window: string;
}
const painted = ({ body, shade, light, sign, window }: Paint): Creature => ({
  shadow: 52,
  draw: (a, side) => {
    const [right, front] = [Math.sin(rad(yaws[side])), Math.cos(rad(yaws[side]))];
    const back = side === "back";
    const width = 88 * Math.abs(front);
    const depth = 56 * Math.abs(right);
    const all = width + depth;
    const left = -all / 2;
    const face = left + (back ? 0 : depth);
    /** A place across the front, 0 to 1. */
    const u = (t: number) => face + width * t;
    const middle = u(0.5);
    const k = Math.max(0.5, Math.abs(front));
    const paint = back
      ? stroke(`M${u(0.2)},-60H${u(0.8)}M${u(0.2)},-50H${u(0.8)}M${u(0.2)},-70H${u(0.8)}`, 4, sign) +
        flat(box(u(0.3), -124, width * 0.4, 24, 4), P.yellow) +
        stroke(`M${u(0.55)},-122l-7,11h9l-7,11`, 4)
      : flat(`M${u(0.08)},-134H${u(0.92)}V-96H${u(0.08)}Z`, sign) +
        shape(box(u(0.1), -92, width * 0.62, 26, 4), window, {
          line: 4,
          plain: true,
          inside: tins.map((c, i) => tin(u(0.2 + i * 0.21), -77, c)).join(""),
        }) +
        flat(oval(u(0.85), -86, 4 * k, 4), P.yellow) +
        flat(oval(u(0.85), -75, 4 * k, 4), P.green) +
        maw(u(0.1), u(0.91), -47, 22, a.open, 5) +
        glare(middle, -114, 15 * Math.sqrt(k), 40 * k, sign, a, side);
    const cabinet = shape(box(left, -150, all, 126, 10), body, {
      inside:
        (back ? "" : flat(`M${left},-200H${face}V0H${left}Z`, shade)) +
        flat(`M${left},-160H${left + all}V-139H${left}Z`, light),
    });
    const swing = (s: number): readonly [number, number] =>
      a.strike > 0
        ? [s * 100, s * 10]
        : a.mood
          ? [s * 110, s * 20]
          : [s * (44 + a.strike * -30 + a.stride * 14), s * 86];
    const arm = (x: number, s: number) => gloved([x, -74], swing(s), 17, P.black);
    const shot = a.strike > 0 && !back && !a.mood ? 50 + (1 - a.strike) * 180 : 0;
    const foot = boot(P.black);
    return (
      leg(all * 0.25, -28, a.far, 24, 13, P.black, foot) +
      leg(-all * 0.22, -28, a.near, 24, 13, P.black, foot) +
      at(
        0,
        -26,
        a.lean - 2,
        at(
          0,
          26,
          0,
          (back ? arm(left + 4, -1) + arm(left + all - 4, 1) : arm(left + all - 3, 1)) +
            cabinet +
            (back ? "" : stroke(`M${face},-147V-27`, 4)) +
            paint +
            (shot ? tin(middle + shot * (0.25 + right), -44 + shot * front * 0.45, P.green, 70, 1.9) : "") +
            (back ? "" : arm(left + 4, -1)),
        ),
      )
    );
  },
});

/** A vending machine that has been kicked once too often. */
export const vending = painted({
  body: P.red,
  shade: "#B3283A",
  light: "#FF8B7A",
  sign: "#8A1F33",
  window: "#D8F1FA",
});
/** Its lamp is out, and so nobody sees it. */
export const darkVending = painted({
  body: "#5B4B8A",
  shade: "#43366B",
  light: "#7F6CB8",
  sign: "#2E2450",
  window: "#3A2F63",
});
