// What people do: every motion is a list of moments, each a small change of the standing pose.
import type { Mood } from "./head";
import { type Arm, type Leg, type Person, type Pose, standing, view } from "./person";
import { parcel } from "./props";
import { at, flat, type Point, rad, shape, spark, starPath, stroke } from "./shapes";

export type Side = "front" | "side" | "back";
export interface Moment {
  pose?: Partial<Pose>;
  mood?: Mood;
  /** Drawn behind and before the body. */
  under?: string;
  over?: string;
}
export type Motion = "idle" | "walk" | "attack" | "skill" | "die" | "hurt";
/**
 * Works out all moments of a motion at once from the person and the side; nothing is kept between
 * calls.
 */
type Play = (c: Person, side: Side) => Moment[];

/** From the front and from behind there is no room to the side: movements are that much smaller. */
export const room = (side: Side) => (side === "side" ? 1 : 0.28);
/**
 * Plain, so the star gets no tones and no clip, just its fill and an outline of 5.
 */
export const impact = (x: number, y: number, r: number) =>
  shape(starPath(x, y, r), "#FFE27A", { line: 5, plain: true });
const swoosh = (d: string) => flat(d, "#FFFFFF", 0.85);
/**
 * The legs of the general standing pose, not of a person's own stance: tea stands with the near
 * leg at [-20, 8] but draws back for a thrust with [-11, 5].
 */
const feet = { nearLeg: [-11, 5], farLeg: [13, -7] } satisfies Partial<Pose>;
const lunge = { nearLeg: [-26, 4], farLeg: [28, -22] } satisfies Partial<Pose>;
/**
 * The general pose with the person's own stance over it. Motions that sway an arm or tilt a tool
 * start from here, so that they move from where this person holds it: for tea the tool begins at
 * -4, not at 10.
 */
const upright = (c: Person): Pose => ({ ...standing, ...c.stand });

/** Moves an arm by some degrees, or a hand that must stay on something by a little. */
const sway = (arm: Arm, by: number): Arm =>
  "to" in arm ? { ...arm, to: [arm.to[0] + by * 0.25, arm.to[1] + Math.abs(by) * 0.15] } : [arm[0] + by, arm[1]];

const idle: Play = (c) => {
  const s = upright(c);
  // The body rises by the given amount, and head, arms and tool follow in proportion. At 2.6 a
  // free near arm turns by 5.2 degrees, while a hand tied to a place has 1.3 and 0.78 added to its
  // coordinates.
  const breath = (by: number): Moment => ({
    pose: { y: -by, head: s.head + by * 0.6, near: sway(s.near, by * 2), far: sway(s.far, -by * 2), tool: s.tool + by },
  });
  // Up and down again, ending on 1.4 so that the first moment can follow the last without a jump.
  return [breath(0), breath(1.4), breath(2.6), breath(1.4)];
};

/** The foot that comes forward is lifted. */
export const step = (side: Side, swing: number, lift: number): Leg => {
  // A negative lift means the foot is on its way back and stays on the ground.
  const up = Math.max(0, lift);
  // From the side the lifted leg mostly bends: at swing 0 and lift 1 this is [0, -44, 0.12]. From
  // the front a bend hardly shows, so the leg is drawn up instead: about [0, -12.3, 0.42].
  return [30 * swing * room(side), -up * 44 * room(side), up * (side === "side" ? 0.12 : 0.42)];
};
const walk: Play = (c, side) => {
  const s = upright(c);
  // Six moments, 60 degrees apart, make one full round, so the motion closes on itself. The far
  // leg gets both values negated and is half a round behind. The arms swing against the leg of
  // their own side. The body rises twice in a round, since its height takes the cosine without its
  // sign: 6 at moments 0 and 3, 3 at the others.
  return [0, 1, 2, 3, 4, 5].map((i): Moment => {
    const [sin, cos] = [Math.sin(rad(i * 60)), Math.cos(rad(i * 60))];
    return {
      pose: {
        nearLeg: step(side, sin, cos),
        farLeg: step(side, -sin, -cos),
        y: -Math.abs(cos) * 6,
        lean: s.lean + (side === "side" ? 5 : sin * 4),
        head: s.head + (side === "side" ? cos * 3 : -sin * 5),
        near: sway(s.near, -sin * 10),
        far: sway(s.far, sin * 10),
        tool: s.tool + sin * 4,
      },
    };
  });
};

const hurt: Play = (_c, side) => {
  // Shrinks lean and slide for the front and back, where -18 becomes about -5; head and arms keep
  // their full movement.
  const r = room(side);
  const mood: Mood = { eyes: "hurt", mouth: "o", brow: "worry" };
  return [
    {
      pose: { lean: -18 * r, head: -12, x: -8 * r, near: [-95, -30], far: [80, 50], ...feet },
      mood,
      over: side === "side" ? impact(46, -104, 26) : impact(52, -150, 26),
    },
    { pose: { lean: -9 * r, head: 8, x: -4 * r, near: [-60, -20], far: [60, 40], ...feet }, mood },
  ];
};

/** How a falling body turns and slides; people and enemies alike. */
export const fall = [
  { turn: -24, x: 6, y: -8 },
  { turn: -62, x: 46, y: -26 },
  { turn: -88, x: 84, y: -38 },
];
const die: Play = (c) => {
  // Without a choice the body ends at x 84, turned by -88. With 1 it goes the other way and slides
  // three quarters as far, to x -63, turned by 88.
  const way = c.falls ?? -1;
  // Two places for three moments: at the first the tool is still in the hand, so moment i takes
  // entry i - 1. Another step in the fall needs another place here.
  const flying: [x: number, y: number, turn: number][] =
    way > 0
      ? [
          [104, -150, 30],
          [36, 4, 84],
        ]
      : [
          [66, -150, 30],
          [34, 4, 84],
        ];
  // One thing at most is seen flying: that of the near hand, or else that of the far one.
  const tool = c.tool ?? c.farTool;
  return fall.map((q, i): Moment => {
    const last = i === 2;
    return {
      pose: {
        x: -q.x * way * (way > 0 ? 0.75 : 1),
        y: q.y,
        turn: -q.turn * way,
        near: [-150, -10],
        far: [140, 20],
        lean: 0,
        head: [-6, -4, 0][i]!,
        nearLeg: [-14, 20],
        farLeg: [22, -30],
        dropped: i > 0,
      },
      mood: { eyes: last ? "out" : "hurt", mouth: last ? "flat" : "o", brow: "worry" },
      over: i && tool ? at(...flying[i - 1]!, tool(view(c, 0))) : "",
    };
  });
};

type Fly = [x: number, y: number, turn: number];
const throwing: Play = (c, side) => {
  const lean = side === "side" ? 1 : 0.4;
  const flying: Record<Side, [Fly, Fly]> = {
    side: [
      [74, -108, 20],
      [104, -96, 70],
    ],
    front: [
      [36, -52, 20],
      [44, -10, 60],
    ],
    back: [
      [-30, -184, 20],
      [-34, -214, 60],
    ],
  };
  // What comes towards the viewer looks larger, what flies away smaller.
  const size = { front: 1.25, back: 0.8, side: 1 }[side];
  const poses: Partial<Pose>[] = [
    { far: { to: [52, -66], side: -1 }, lean: -8, head: -4, farTool: -20 },
    { far: { to: [46, -78], side: -1 }, lean: -15, head: -6, x: -4, farTool: -20 },
    { far: [100, -6], lean: 14, head: 4, x: 8, thrown: true },
    { far: [70, -10], lean: 16, head: 6, x: 8, thrown: true },
    { far: [50, 30], lean: 4, thrown: true },
  ];
  return poses.map((q, i): Moment => {
    // Moments 0, 1 and 4 ask for entries -2, -1 and 2, which do not exist, and so show no missile:
    // first it is still in the hand, at last it is gone.
    const fly = flying[side][i - 2];
    // The parcel stands on its lower edge, so 13, half its height of 26, puts its middle at the
    // origin and lets it turn around that.
    const missile = fly ? at(...fly, c.thrown?.() ?? parcel(0, 13, 34, 26), size) : "";
    // Two short lines trail the missile at its second place: from 104,-96 they start at 78,-108
    // and 76,-92 and run backwards.
    const speed =
      fly && side === "side" && i === 3
        ? stroke(`M${fly[0] - 26},${fly[1] - 12}h-16M${fly[0] - 28},${fly[1] + 4}h-12`, 5, "#FFF")
        : "";
    // The scaled lean must come after the spread, or the full one would win. Each entry of the
    // poses has to give a lean, or the product is not a number. From behind, the missile goes
    // under the body, as it flies away beyond it.
    return {
      pose: { ...feet, ...q, lean: q.lean! * lean },
      mood: { mouth: i === 2 || i === 3 ? "shout" : "grin" },
      [side === "back" ? "under" : "over"]: speed + missile,
    };
  });
};

const thrust: Play = (c, side) => {
  const s = upright(c);
  const r = room(side);
  // Thrust and punch share this motion and differ in what the arms do and where the star appears.
  const punch = c.attack === "punch";
  const target = ({ side: [86, -44], front: [20, -6], back: [40, -84] } satisfies Record<Side, Point>)[side] as Point;
  // Draw back twice, hit twice, return. The leans below are matched by index and need the same
  // count.
  return [-6, -10, 14, 18, 4].map((x, i): Moment => {
    const lean = [-8, -12, 12, 14, 2][i]!;
    const out = i === 2 || i === 3;
    // A punch sends the far hand to the target and pulls the near one back. A thrust leaves the
    // arms alone and tilts the tool by half the lean: tea's goes from -4 to 3 at lean 14.
    const arms: Partial<Pose> = punch
      ? {
          far: { to: out ? target : [30, -46], side: -1 },
          near: out ? { to: [-30, -34], side: 1 } : s.near,
        }
      : { tool: s.tool + lean * 0.5 };
    // From the front the lean of 14 shrinks to 4.2 and the step of 18 to about 5. A person without
    // a mouth must not get one by shouting.
    return {
      pose: {
        ...(out && side === "side" ? lunge : feet),
        x: x * r,
        lean: lean * Math.max(r, 0.3),
        y: out ? 0 : -2,
        ...arms,
      },
      mood: { brow: "bold", ...(out && c.mouth !== "none" && { mouth: "shout" }) },
      over: out && side === "side" ? impact(punch ? 122 : 118, i === 2 ? -92 : -100, i === 2 ? 22 : 12) : "",
    };
  });
};

type Stroke = [near: Arm, tool: number, lean: number, x: number];
/**
 * Five rows for each side: two to raise the tool, two for the blow, one to return. The motion
 * below picks the blow by rows 2 and 3, so their order matters.
 */
const strokes: Record<Side, Stroke[]> = {
  side: [
    [[-120, -30], -50, -14, -4],
    [[-172, -6], -6, -8, 0],
    [[78, 6], 98, 18, 10],
    [[52, 8], 122, 22, 12],
    [[10, 30], 50, 8, 4],
  ],
  front: [
    [[-130, -20], -30, -4, 0],
    [[-165, -10], -8, -2, 0],
    [{ to: [2, -20], side: 1 }, 176, 4, 0],
    [{ to: [6, -12], side: 1 }, 166, 5, 0],
    [[-40, 40], 20, 2, 0],
  ],
  back: [
    [[-40, -10], -120, -4, 0],
    [[-66, -20], -96, -6, 0],
    [[-140, -10], -34, 6, 0],
    [[-146, -14], -22, 8, 0],
    [[-90, -20], -30, 2, 0],
  ],
};
/**
 * Closed sickles, because they are filled and have no outline.
 */
const arcs: Record<Side, string> = {
  side: "M0,-222C78,-224 132,-160 122,-92C104,-140 70,-186 0,-222Z",
  front: "M-70,-178C-112,-120 -90,-50 -30,-16C-62,-64 -72,-120 -70,-178Z",
  back: "M112,-40C134,-90 124,-150 96,-188C104,-140 106,-90 112,-40Z",
};
const swinging: Play = (_c, side) =>
  strokes[side].map(([near, tool, lean, x], i): Moment => {
    const out = i === 2 || i === 3;
    // The arc belongs to row 2 alone, where the tool jumps furthest: from -6 to 98 seen from the
    // side. From behind it lies under the body.
    return {
      pose: {
        ...(out && side === "side" ? lunge : feet),
        near,
        tool,
        lean,
        x,
        y: i === 1 ? -6 : 0,
        far: out ? [-30, -20] : [50, 50],
      },
      mood: { brow: "bold", ...(i > 0 && i < 4 && { mouth: "shout" }) },
      [side === "back" ? "under" : "over"]: i === 2 ? swoosh(arcs[side]) : "",
    };
  });
/**
 * Each kind of attack needs an entry, or the types do not fit. The shared thrust looks at the
 * person again to know which of its two kinds is meant.
 */
const attacks: Record<NonNullable<Person["attack"]>, Play> = {
  swing: swinging,
  throw: throwing,
  thrust,
  punch: thrust,
};

/** A ring of light around the feet, and sparks that rise. */
const glow = (size: number, sparks: Point[]) => ({
  under:
    `<ellipse cy="-2" rx="${62 * size}" ry="${20 * size}" fill="#FFE27A" fill-opacity=".55"/>` +
    `<ellipse cy="-2" rx="${62 * size}" ry="${20 * size}" fill="none" stroke="#FFF6C8" stroke-width="6"/>`,
  over: sparks.map(([x, y]) => spark(x, y, 12, "#FFF3A8")).join(""),
});
/**
 * Crouch, gather, two moments with raised arms, then let go. The ring grows from half size to 1.2
 * and is gone at the end, while the sparks climb from -40 to -128.
 */
const skill: Play = (c, side) => {
  const s = upright(c);
  const lean = side === "side" ? 1 : 0.3;
  const raised: Partial<Pose> = { near: [-152, -8], far: [152, 8], tool: -10, farTool: 10 };
  return [
    { pose: { ...feet, y: 5, lean: 8 * lean, head: 8 }, mood: { eyes: "happy", mouth: "flat" }, ...glow(0.5, []) },
    {
      pose: { ...feet, y: 2, near: sway(s.near, -30), far: sway(s.far, 30) },
      mood: { mouth: "grin" },
      ...glow(0.8, [[-56, -40]]),
    },
    {
      pose: { ...feet, ...raised, y: -12, lean: -6 * lean },
      mood: { mouth: "shout", brow: "bold" },
      ...glow(1.1, [
        [-66, -88],
        [62, -64],
      ]),
    },
    {
      pose: { ...feet, ...raised, y: -8, lean: -4 * lean },
      mood: { mouth: "shout", brow: "bold" },
      ...glow(1.2, [
        [-60, -128],
        [68, -108],
      ]),
    },
    { pose: { ...feet, near: sway(s.near, -14), far: sway(s.far, 14) }, mood: { mouth: "grin" } },
  ];
};

export const plays: Record<Motion, Play> = {
  idle,
  walk,
  // Who names no attack swings.
  attack: (c, side) => attacks[c.attack ?? "swing"](c, side),
  skill,
  die,
  hurt,
};
