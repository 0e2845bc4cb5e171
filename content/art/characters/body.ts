// Draws a person in a pose, part by part.
import { clip } from "../svg";
import { face, headShape, type Mood } from "./head";
import type { Arm, Leg, Person, Pose, View } from "./person";
import { at, blob, dark, f, flat, limb, oval, type Point, rad, reach, shape, stroke, swing } from "./shapes";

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
  // Length of one of the leg's two halves. With the default 44 it is 23, so a straight leg from
  // the hip at -50 ends at -4; the pose's third value shortens both halves by that share.
  const length = ((c.legLength ?? 44) / 2 + 1) * (1 - (pose[2] ?? 0));
  const joints = swing(hip, pose, length);
  const [x, y] = joints[2];
  // The shoe's tip grows as the person turns sideways: about 2.3 from the front, the full 11 from
  // a yaw of 78 on, and a fixed 3 beyond 100, where the person is turning away.
  const toe = yaw > 100 ? 3 : 11 * Math.sin(rad(Math.min(yaw + 12, 90)));
  // The shoe tilts only once the second angle goes below -18: at -38 it is 12 degrees. At 0 the
  // tilt falls back to a fifth of the first angle, the other way round.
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

/**
 * Arm, tool and hand come back separately because bodyOf decides which covers which. A pose either
 * names a point for the hand, solved by `reach`, or gives two angles for `swing`.
 */
function arm(v: View, pose: Pose, near: boolean, shoulder: Point): { arm: string; tool: string; hand: string } {
  const { c, back } = v;
  const wanted = near ? pose.near : pose.far;
  const a = back ? mirrored(wanted, near) : wanted;
  const length = c.armLength ?? 21;
  const joints = "to" in a ? reach(shoulder, a.to, length, a.side ?? (near ? 1 : -1)) : swing(shoulder, a, length);
  const hand = joints[2];
  // Dropping empties both hands, throwing only the far one.
  const held = pose.dropped || (!near && pose.thrown) ? undefined : near ? c.tool : c.farTool;
  const angle = (near ? pose.tool : pose.farTool) * (back ? -1 : 1);
  const width = c.body.arm ?? 16;
  const skin = c.glove ?? c.skin;
  const r = c.hand ?? 10;
  // A closed hand has no thumb sticking up. `holdsFar` closes both hands, `holdsNear` only the
  // near one.
  const grips = !!held || !!c.holdsFar || (!!c.holdsNear && near);
  const thumb = grips ? "" : shape(oval((near ? 1 : -1) * 4, -r - 2, 6, 9), skin, { plain: true });
  // A person's own fist replaces all of this, the thumb included, because ?? binds more loosely
  // than +.
  const fist =
    c.fist?.(near) ??
    thumb +
      shape(blob(fistPoints(r)), skin, { dark: [2, 2], light: [1, 1] }) +
      (grips && !back ? stroke("M3,-4H8.5M3.5,1.5H9", 2.8) : "");
  const cloth = c.sleeveColour ?? c.body.colour;
  // A sleeve of 0 leaves the arm bare, and a missing one or 1 covers it all. For a share between,
  // skin goes over the cloth and then a slightly wider piece of cloth over that share of the arm.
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
  // Seen from the side, shoulders shrink to 72 percent and the belly only to 85, so 30 becomes
  // 21.6 and 25.5: people stay round when they turn.
  const s = b.shoulders * (0.72 + 0.28 * flatness);
  const w = b.belly * (0.85 + 0.15 * flatness);
  const d = `M${f(-s * 0.6)},${neck}Q${f(-s)},${neck + 1} ${f(-s - 1)},${neck + 14}C${f(-w)},${f(neck * 0.45)} ${f(-w)},-6 ${f(-w * 0.86)},4Q0,${b.hem ?? 12} ${f(w * 0.86)},4C${f(w)},-6 ${f(w)},${f(neck * 0.45)} ${f(s + 1)},${neck + 14}Q${f(s)},${neck + 1} ${f(s * 0.6)},${neck}Z`;
  return shape(d, b.colour, { inside: v.c.wear?.(v), dark: [6, 4] }) + (v.c.over?.(v) ?? "");
}

function head(v: View, mood: Mood): string {
  const { c, yaw, back } = v;
  // In profile the face is drawn inside the head's shape and the nose is added outside it, since
  // it sticks out over the edge.
  const profile = yaw >= 40 && !back;
  const features = back ? "" : face(v, mood);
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
    // The limit is a little below zero so that an ear just past the edge still shows.
    return k > -0.1 && !c.noEars
      ? shape(oval(x * 0.95, 8, 8, 9.5), c.skin, {
          dark: [1, 2],
          light: [1, 1],
          inside: flat(oval(x * 0.95 + 1, 9, 3, 4.5), dark(dark(c.skin)), 0.6),
        })
      : "";
  };
  // The second oval has no outline; it covers the nose's outline on the inner side, so that nose
  // and cheek run together.
  const nose = shape(oval(43, 13, 7, 5.5), c.skin, { dark: [1, 2], light: [0, 0] }) + flat(oval(38, 13, 6, 6), c.skin);
  // From back to front: hair behind the head first, hat last. Parts a person lacks are undefined,
  // which join turns into nothing.
  return [
    c.hairBack?.(v),
    shape(headShape, c.skin, { dark: [5, 4], light: [2, 2], inside: shade + (profile ? features : "") }),
    profile ? nose : features,
    v.close && c.details ? clip(`<path d="${headShape}"/>`, c.details(v)) : "",
    c.hair?.(v),
    ear(-1) + ear(1),
    back ? "" : c.beard?.(v),
    c.hat?.(v),
  ].join("");
}

export interface BodyPart {
  name: string;
  svg: string;
  /** Where it turns; over the ground for legs, over the hip for all others. */
  joint: Point;
}
export interface Body {
  hip: Point;
  legs: BodyPart[];
  /** From back to front. */
  upper: BodyPart[];
}

/** The parts of somebody in a pose: a picture joins them, a skeleton keeps them apart. */
export function bodyOf(v: View, pose: Pose, mood: Mood): Body {
  const { c, yaw, back } = v;
  // 1 from the front and from behind, 0 from the side; all widths of the body depend on it.
  const flatness = Math.abs(Math.cos(rad(yaw)));
  const hip: Point = [0, -(c.legLength ?? 44) - 6];
  const neck = -(c.body.height ?? 54);
  const shoulderX = c.body.shoulders * (0.55 + 0.4 * flatness) * (back ? -1 : 1);
  const hipX = 12 * (0.35 + 0.65 * flatness) * (c.hips ?? 1);
  const shoulders: Record<"near" | "far", Point> = { near: [-shoulderX, neck + 13], far: [shoulderX, neck + 13] };
  const N = arm(v, pose, true, shoulders.near);
  const F = arm(v, pose, false, shoulders.far);
  // A far hand that holds on to something must lie over the near arm and its tool, so it becomes a
  // part of its own. It keeps the far shoulder as its joint, or it would come off its arm when
  // that turns.
  const handOver = !!c.holdsFar && !back;
  const far = { name: "armFar", svg: F.arm + F.tool + (handOver ? "" : F.hand), joint: shoulders.far };
  const grip = { name: "handFar", svg: handOver ? F.hand : "", joint: shoulders.far };
  const near = {
    name: "armNear",
    svg: c.toolUnder ? N.tool + N.arm + N.hand : N.arm + N.tool + N.hand,
    joint: shoulders.near,
  };
  const body: BodyPart = { name: "body", svg: trunk(v, neck, flatness), joint: [0, 0] };
  const pack: BodyPart = { name: "pack", svg: c.pack?.(v) ?? "", joint: [0, neck] };
  const headY = neck - 29 + (c.neck ?? 0);
  const top: BodyPart = { name: "head", svg: at(0, headY, pose.head, head(v, mood)), joint: [0, neck] };
  const legAt = (name: string, x: number, side: Leg): BodyPart => {
    const joint: Point = [hip[0] + x, hip[1]];
    return { name, svg: leg(c, joint, side, yaw), joint };
  };
  // From behind, the arms come first and the body covers them, and the pack lies on the back.
  // Otherwise the pack is under the body, and the near arm comes after the head.
  const upper = back
    ? [near, far, body, pack, top]
    : c.farArmInFront
      ? [pack, body, top, near, grip, far]
      : [pack, far, body, top, near, grip];
  // Empty parts are dropped, such as a missing pack, so callers can't count on finding each name.
  return {
    hip,
    legs: [legAt("legFar", hipX, pose.farLeg), legAt("legNear", -hipX, pose.nearLeg)],
    upper: upper.filter((p) => p.svg),
  };
}

export function person(v: View, pose: Pose, mood: Mood): string {
  const { hip, legs, upper } = bodyOf(v, pose, mood);
  const join = (parts: BodyPart[]) => parts.map((p) => p.svg).join("");
  // Only what is above the hip leans. The legs are already placed over the ground, while the upper
  // parts are drawn around the hip and moved there.
  return join(legs) + at(...hip, pose.lean, join(upper));
}
