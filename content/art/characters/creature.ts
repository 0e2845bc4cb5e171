// Enemies are things and animals run wild: white goggle eyes under slanted lids, teeth. Each is one drawing that takes part in the same acts.
import type { Side } from "./motions";
import { P } from "./palette";
import type { Leg } from "./person";
import { at, blob, f, flat, INK, limb, oval, type Point, shape, stroke, swing } from "./shapes";

/** A moment of an enemy; what it does with its own arms, wings or jaws is its drawing's matter. */
export interface Act {
  x: number;
  y: number;
  lean: number;
  turn: number;
  near: Leg;
  far: Leg;
  /** Swing of the walk, -1 to 1. */
  stride: number;
  /** -1 wound up, 0 at rest, 1 striking. */
  strike: number;
  /** How far the mouth is open, 0 to 1. */
  open: number;
  mood?: "hurt" | "out";
  under?: string;
  over?: string;
}
export const resting: Act = {
  x: 0,
  y: 0,
  lean: 0,
  turn: 0,
  near: [-6, 4],
  far: [8, -4],
  stride: 0,
  strike: 0,
  open: 0,
};

export interface Creature {
  /** Width of its shadow's half. */
  shadow: number;
  /** "side" looks to the right. */
  draw: (act: Act, side: Side) => string;
}

interface Goggles {
  look?: Point;
  /** Share of the eye under its lid, the lid's colour and slant. */
  cover?: number;
  lid: string;
  tilt?: number;
  mood?: Act["mood"];
}
export function goggle(x: number, y: number, rx: number, ry: number, g: Goggles): string {
  const [lx, ly] = g.look ?? [2, 2];
  const edge = -ry + (g.cover ?? 0.28) * 2 * ry;
  const small = Math.min(rx, ry);
  const cross = `M${f(-rx * 0.45)},${f(-ry * 0.45)}L${f(rx * 0.45)},${f(ry * 0.45)}M${f(rx * 0.45)},${f(-ry * 0.45)}L${f(-rx * 0.45)},${f(ry * 0.45)}`;
  const pupil = {
    out: () => stroke(cross, 4.5),
    hurt: () => flat(oval(lx, ly, small * 0.22), INK),
    calm: () =>
      flat(oval(lx, ly, small * 0.46), INK) +
      flat(oval(lx - rx * 0.14, ly - ry * 0.18, rx * 0.16), "#FFF") +
      at(0, 0, g.tilt ?? 0, flat(`M-40,-60H40V${f(edge)}H-40Z`, g.lid) + stroke(`M-40,${f(edge)}H40`, 5)),
  }[g.mood ?? "calm"]();
  return at(x, y, 0, shape(oval(0, 0, rx, ry), "#FFFFFF", { line: 5, plain: true, inside: pupil }));
}
/** Two angry eyes, `gap` apart around x; the farther one is a little smaller when seen from the side. */
export function glare(x: number, y: number, r: number, gap: number, lid: string, act: Act, side: Side): string {
  const k = side === "side" ? 0.82 : 1;
  const look: Point = side === "side" ? [4, 3] : [1, 4];
  const eye = (s: number, rx: number) =>
    goggle(x + (s * gap * k) / 2, y, rx, r, { lid, tilt: -s * 15, look, cover: 0.26, mood: act.mood });
  return eye(-1, r) + eye(1, r * (side === "side" ? 0.86 : 1));
}

/** A row of teeth from x0 to x1; a negative height points up. */
export function teeth(x0: number, x1: number, y: number, count: number, height: number): string {
  const w = (x1 - x0) / count;
  let d = `M${f(x0)},${f(y)}`;
  for (let i = 0; i < count; i++) d += `L${f(x0 + w * (i + 0.5))},${f(y + height)}L${f(x0 + w * (i + 1))},${f(y)}`;
  return flat(d, "#FFF");
}
/** A mouth full of teeth, x0 to x1 wide and h high around y; it opens with the act. */
export function maw(x0: number, x1: number, y: number, h: number, open: number, count = 6): string {
  const top = y - h / 2 - open * h * 0.3;
  const foot = y + h / 2 + open * h * 0.3;
  const m = (x0 + x1) / 2;
  return shape(
    `M${f(x0)},${f(top + 4)}Q${f(m)},${f(top - 4)} ${f(x1)},${f(top + 4)}Q${f(x1 - 1)},${f(foot)} ${f(m)},${f(foot + 2)}Q${f(x0 + 1)},${f(foot)} ${f(x0)},${f(top + 4)}Z`,
    P.mouth,
    {
      line: 5,
      plain: true,
      inside:
        flat(oval(m + 2, foot + 3, (x1 - x0) * 0.24, h * 0.24), P.tongue) +
        teeth(x0 - 3, x1 + 3, top - 2, count, h * 0.42) +
        (open > 0.3 ? teeth(x0 + 4, x1 - 4, foot + 4, count - 1, -h * 0.3) : ""),
    },
  );
}

/** A leg with its shoe, which is drawn around 0, 0. */
export function leg(
  x: number,
  y: number,
  pose: Leg,
  length: number,
  width: number,
  colour: string,
  foot: string,
): string {
  const joints = swing([x, y], pose, (length / 2) * (1 - (pose[2] ?? 0)));
  return limb(joints, width, colour) + at(...joints[2], Math.max(0, -pose[1]) * 0.5, foot);
}
export const boot = (colour: string, toe = 14) =>
  shape(`M-11,-6Q-12,7 -6,7H${toe - 2}Q${toe + 4},7 ${toe},-3Z`, colour, { dark: [2, 2], light: [1, 1] });

/** A thin arm with a white glove. */
export function gloved(
  from: Point,
  pose: readonly [number, number],
  length: number,
  colour: string,
  width = 12,
): string {
  const joints = swing(from, pose, length);
  const glove = blob([
    [-11, 0],
    [-6, -11],
    [6, -11],
    [12, 0],
    [5, 10],
    [-7, 10],
  ]);
  return (
    limb(joints, width, colour) +
    at(...joints[2], 0, shape(glove, P.white, { dark: [3, 2], light: [0, 0] }) + stroke("M1,-5q5,2 2,6", 3))
  );
}
