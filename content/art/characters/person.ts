// People: a row of choices (Person), drawn in any pose and from any side.
import { type brows, type eyes, face, headShape, type Mood, type mouths, on } from "./head";
import { at, blob, dark, f, flat, limb, oval, type Point, part, rad, reach, shape, stroke, swing } from "./shapes";

/** Upper angle and bend of the lower half, or the place where the hand must stay. */
export type Arm = readonly [upper: number, bend: number] | { to: Point; side?: 1 | -1 };
/** Upper angle, bend, and how much of the leg is drawn up. */
export type Leg = readonly [upper: number, bend: number, lifted?: number];

export interface Pose {
  near: Arm;
  far: Arm;
  nearLeg: Leg;
  farLeg: Leg;
  lean: number;
  head: number;
  x: number;
  y: number;
  /** Angles of what the hands hold. */
  tool: number;
  farTool: number;
  /** Turns the whole body: it falls. */
  turn: number;
  /** The hands hold nothing any more. */
  dropped: boolean;
  /** What is thrown has left the far hand. */
  thrown: boolean;
}
export const standing: Pose = {
  near: [-18, 30],
  far: [22, 30],
  nearLeg: [-11, 5],
  farLeg: [13, -7],
  lean: 0,
  head: 0,
  x: 0,
  y: 0,
  tool: 10,
  farTool: 0,
  turn: 0,
  dropped: false,
  thrown: false,
};

/** From where somebody is looked at. */
export interface View {
  yaw: number;
  back: boolean;
  on: (angle: number, radius?: number) => { x: number; k: number };
  /** Who it is. */
  c: Person;
}
type Part = (v: View) => string;

export interface Person {
  skin: string;
  eyes?: keyof typeof eyes;
  brow?: keyof typeof brows;
  browWidth?: number;
  browColour?: string;
  nose?: "big";
  mouth?: keyof typeof mouths;
  /** Height of the eyes, and of the shade under hair or hat. */
  faceY?: number;
  shadeY?: number;
  noEars?: boolean;
  /** Half the width of shoulders and belly, height of the trunk, its lower edge, width of legs and arms. */
  body: {
    shoulders: number;
    belly: number;
    height?: number;
    colour: string;
    hem?: number;
    leg?: number;
    arm?: number;
  };
  legLength?: number;
  armLength?: number;
  hips?: number;
  neck?: number;
  pants: string;
  shoe?: string;
  shoeWidth?: number;
  /** How much of the arm a sleeve covers; the whole arm when left out. */
  sleeve?: number;
  sleeveColour?: string;
  glove?: string;
  hand?: number;
  /** In the order in which they are drawn. */
  hairBack?: Part;
  hair?: Part;
  beard?: Part;
  hat?: Part;
  /** On the trunk, cut off at its edge; over it; on the back. */
  wear?: Part;
  over?: Part;
  pack?: Part;
  /** Held by the near and the far hand; drawn around the grip. */
  tool?: Part;
  farTool?: Part;
  fist?: (near: boolean) => string;
  /** A companion, drawn behind and before the body. */
  behind?: Part;
  before?: Part;
  /** The hand closes around something it does not hold itself. */
  holdsFar?: boolean;
  holdsNear?: boolean;
  farArmInFront?: boolean;
  toolUnder?: boolean;
  attack?: "swing" | "throw" | "thrust" | "punch";
  /** Where they fall: 1 backwards. */
  falls?: 1 | -1;
  stand: Partial<Pose>;
}

export const view = (c: Person, yaw: number): View => ({
  yaw,
  back: yaw > 100,
  on: (angle, radius) => on(yaw, angle, radius),
  c,
});

const fistPoints = (r: number): Point[] => [
  [-r, -2],
  [-r + 3, -r + 1],
  [3, -r],
  [r, -4],
  [r, 4],
  [3, r - 1],
  [-r + 2, r - 2],
];

function leg(c: Person, hip: Point, pose: Leg, yaw: number): string {
  const length = ((c.legLength ?? 44) / 2 + 1) * (1 - (pose[2] ?? 0));
  const joints = swing(hip, pose, length);
  const [x, y] = joints[2];
  const toe = yaw > 100 ? 3 : 11 * Math.sin(rad(Math.min(yaw + 12, 90)));
  const lift = Math.max(0, -pose[1] - 18) * 0.6;
  const w = c.shoeWidth ?? 11;
  const shoe = shape(
    `M${f(-w)},-7Q${f(-w - 1)},6 ${f(-w + 4)},6H${f(w + toe * 0.6)}Q${f(w + toe + 1)},6 ${f(w + toe)},-1Q${f(w + toe - 4)},-7 ${f(w - 3)},-9Z`,
    c.shoe ?? "#6B4A3A",
    { dark: [2, 3], light: [1, 1] },
  );
  return (
    limb([joints[0], joints[1], [x, y - 6]], c.body.leg ?? 19, c.pants) + at(x, y + 2, lift || pose[0] * -0.2, shoe)
  );
}

/** Seen from behind, left and right change places. */
const mirrored = (arm: Arm, near: boolean): Arm =>
  "to" in arm
    ? { to: [-arm.to[0], arm.to[1]], side: (arm.side ?? (near ? 1 : -1)) === 1 ? -1 : 1 }
    : [-arm[0], -arm[1]];

function arm(v: View, pose: Pose, near: boolean, shoulder: Point): { arm: string; tool: string; hand: string } {
  const { c, back } = v;
  const wanted = near ? pose.near : pose.far;
  const a = back ? mirrored(wanted, near) : wanted;
  const length = c.armLength ?? 21;
  const joints = "to" in a ? reach(shoulder, a.to, length, a.side ?? (near ? 1 : -1)) : swing(shoulder, a, length);
  const hand = joints[2];
  const held = pose.dropped || (!near && pose.thrown) ? undefined : near ? c.tool : c.farTool;
  const angle = (near ? pose.tool : pose.farTool) * (back ? -1 : 1);
  const width = c.body.arm ?? 16;
  const skin = c.glove ?? c.skin;
  const r = c.hand ?? 10;
  const grips = !!held || !!c.holdsFar || (!!c.holdsNear && near);
  const thumb = grips ? "" : shape(oval((near ? 1 : -1) * 4, -r - 2, 6, 9), skin, { plain: true });
  const fist =
    c.fist?.(near) ??
    thumb +
      shape(blob(fistPoints(r)), skin, { dark: [2, 2], light: [1, 1] }) +
      (grips && !back ? stroke("M3,-4H8.5M3.5,1.5H9", 2.8) : "");
  const cloth = c.sleeveColour ?? c.body.colour;
  return {
    arm:
      limb(joints, width, c.sleeve === 0 ? c.skin : cloth) +
      (c.sleeve && c.sleeve < 1 ? limb(joints, width - 1, c.skin) + limb(joints, width + 3, cloth, c.sleeve) : ""),
    tool: held ? at(...hand, angle, held(v)) : "",
    hand: at(...hand, held ? angle * 0.5 : 0, fist),
  };
}

function trunk(v: View, neck: number, flatness: number): string {
  const b = v.c.body;
  const s = b.shoulders * (0.72 + 0.28 * flatness);
  const w = b.belly * (0.85 + 0.15 * flatness);
  const d = `M${f(-s * 0.6)},${neck}Q${f(-s)},${neck + 1} ${f(-s - 1)},${neck + 14}C${f(-w)},${f(neck * 0.45)} ${f(-w)},-6 ${f(-w * 0.86)},4Q0,${b.hem ?? 12} ${f(w * 0.86)},4C${f(w)},-6 ${f(w)},${f(neck * 0.45)} ${f(s + 1)},${neck + 14}Q${f(s)},${neck + 1} ${f(s * 0.6)},${neck}Z`;
  return shape(d, b.colour, { inside: v.c.wear?.(v), dark: [6, 4] }) + (v.c.over?.(v) ?? "");
}

function head(v: View, mood: Mood): string {
  const { c, yaw, back } = v;
  const profile = yaw >= 40 && !back;
  const features = back ? "" : face(c, yaw, mood);
  const shadeY = c.shadeY ?? -10;
  const cheeks = [-1, 1].map((side) => {
    const { x, k } = v.on(side * 46);
    return k > 0.1 ? flat(oval(x, (c.faceY ?? 3) + 15, 7 * k + 1, 4.8), "#F2705E", 0.5) : "";
  });
  const shade = back
    ? ""
    : flat(`M-60,-60H60V${shadeY}Q0,${shadeY - 10} -60,${shadeY}Z`, "#5A1646", 0.2) + cheeks.join("");
  const ear = (side: number) => {
    const { x, k } = v.on(side * 92, 42);
    return k > -0.1 && !c.noEars
      ? shape(oval(x * 0.95, 8, 8, 9.5), c.skin, {
          dark: [1, 2],
          light: [1, 1],
          inside: flat(oval(x * 0.95 + 1, 9, 3, 4.5), dark(dark(c.skin)), 0.6),
        })
      : "";
  };
  const nose = shape(oval(43, 13, 7, 5.5), c.skin, { dark: [1, 2], light: [0, 0] }) + flat(oval(38, 13, 6, 6), c.skin);
  return [
    c.hairBack?.(v),
    shape(headShape, c.skin, { dark: [5, 4], light: [2, 2], inside: shade + (profile ? features : "") }),
    profile ? nose : features,
    c.hair?.(v),
    ear(-1) + ear(1),
    back ? "" : c.beard?.(v),
    c.hat?.(v),
  ].join("");
}

/** The body in a pose; its parts carry names, so that a skeleton can be cut from it. */
export function person(v: View, pose: Pose, mood: Mood): string {
  const { c, yaw, back } = v;
  const flatness = Math.abs(Math.cos(rad(yaw)));
  const hip: Point = [0, -(c.legLength ?? 44) - 6];
  const neck = -(c.body.height ?? 54);
  const shoulder = c.body.shoulders * (0.55 + 0.4 * flatness) * (back ? -1 : 1);
  const hipX = 12 * (0.35 + 0.65 * flatness) * (c.hips ?? 1);
  const N = arm(v, pose, true, [-shoulder, neck + 13]);
  const F = arm(v, pose, false, [shoulder, neck + 13]);
  const handOver = !!c.holdsFar && !back;
  const far = part("arm-far", F.arm + F.tool + (handOver ? "" : F.hand));
  const grip = handOver ? part("hand-far", F.hand) : "";
  const near = part("arm-near", c.toolUnder ? N.tool + N.arm + N.hand : N.arm + N.tool + N.hand);
  const body = part("body", trunk(v, neck, flatness));
  const pack = part("pack", c.pack?.(v) ?? "");
  const top = part("head", at(0, neck - 29 + (c.neck ?? 0), pose.head, head(v, mood)));
  const order = back
    ? [near, far, body, pack, top]
    : [pack, c.farArmInFront ? "" : far, body, top, near, grip, c.farArmInFront ? far : ""];
  return (
    part("leg-far", leg(c, [hip[0] + hipX, hip[1]], pose.farLeg, yaw)) +
    part("leg-near", leg(c, [hip[0] - hipX, hip[1]], pose.nearLeg, yaw)) +
    at(...hip, pose.lean, order.join(""))
  );
}
