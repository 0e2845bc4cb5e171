// Skeletons for large moving portraits, cut from the same parts as all other pictures, in the Spine 4.3 format.
import type { Drawing } from "../svg";
import { bodyOf } from "./body";
import { heroes } from "./cast";
import { yaws } from "./draw";
import { type Person, standing, view } from "./person";

/** Units for one unit of the drawing. */
const scale = 2;
/** Every part is drawn in the same frame, so that all fit together; empty edges take no room. */
const frame = { x: -160, y: -300, w: 320, h: 320 };
/**
 * Every length given to keys should make a whole number of frames: 2.5 seconds make 30 steps and
 * 31 keys, the last at turn 1. With 0.3 seconds, 3.6 steps are rounded to 4, and the last key lies
 * past the end, at turn 1.11.
 */
const FPS = 12;

/**
 * One name serves as slot, as attachment and as the end of the picture's path, so it must be
 * unique within a person.
 */
interface Piece {
  name: string;
  bone: string;
  svg: string;
}
/**
 * Places are absolute here, not relative to the parent; skeleton() takes the difference when it
 * writes the data.
 */
interface Bone {
  name: string;
  parent?: string;
  /** Where it turns, in the drawing's units, y down. */
  x: number;
  y: number;
}

/** The picture of a part, over the ground. */
const shown = (x: number, y: number, svg: string) => `<g transform="translate(${x} ${y})">${svg}</g>`;

/**
 * Joints of the legs are measured from the ground, those of the upper parts from the hip, which is
 * why only the latter get hx and hy added. The lean is set last, so that it wins over one from
 * c.stand.
 */
function cut(c: Person): { bones: Bone[]; pieces: Piece[] } {
  const v = view(c, yaws.stand, true);
  const pose = { ...standing, ...c.stand, lean: 0 };
  const { hip, legs, upper } = bodyOf(v, pose, {});
  // The same pose is drawn again with closed eyes, and only its head is kept. It hangs on the bone
  // of the first head, so both must be drawn from the same pose. An upper part called "head" has
  // to exist.
  const blink = bodyOf(v, pose, { eyes: "happy" }).upper.find((p) => p.name === "head")!;
  const [hx, hy] = hip;
  // Parents come before their children, as Spine reads bones in order. The body gets no bone of
  // its own, since it rides on the hip.
  const bones: Bone[] = [
    { name: "root", x: 0, y: 0 },
    { name: "hip", parent: "root", x: hx, y: hy },
    ...legs.map((l) => ({ name: l.name, parent: "root", x: l.joint[0], y: l.joint[1] })),
    ...upper
      .filter((p) => p.name !== "body")
      .map((p) => ({ name: p.name, parent: "hip", x: hx + p.joint[0], y: hy + p.joint[1] })),
  ];
  // The order is the order of drawing, from back to front. The companion hangs on the root, so it
  // stays still when the hip breathes or turns.
  const pieces: Piece[] = [
    ...(c.behind ? [{ name: "companion", bone: "root", svg: c.behind(v) }] : []),
    ...legs.map((l) => ({ name: l.name, bone: l.name, svg: l.svg })),
    ...upper.map((p) => ({ name: p.name, bone: p.name === "body" ? "hip" : p.name, svg: shown(hx, hy, p.svg) })),
    { name: "blink", bone: "head", svg: shown(hx, hy, blink.svg) },
  ];
  return { bones, pieces };
}

const round = (n: number) => Math.round(n * 100) / 100;
/** Keys of a movement that is given as a function of time; it ends as it began. */
const keys = <T extends object>(seconds: number, at: (turn: number) => T) =>
  Array.from({ length: Math.round(seconds * FPS) + 1 }, (_, i) => {
    const time = i / FPS;
    // The first key has no time, which Spine reads as 0. The movement is computed from the exact
    // time, and only the written one is rounded: frame 5 is stored as 0.42.
    return { ...(i && { time: round(time) }), ...at(time / seconds) };
  });
/**
 * Only a whole number of times brings it back to where it began; a shift such as t + 0.15 does no
 * harm to that.
 */
const wave = (turn: number, times = 1) => Math.sin(turn * times * 2 * Math.PI);
/** Up and down once, held in between. */
const raised = (turn: number) => Math.min(1, Math.sin(turn * Math.PI) * 1.8);

/**
 * As the hip grows taller it gets narrower, 1.014 against 0.994 at the peak. The shifts inside
 * wave() let the head's turn run ahead of the chest and the arms follow after it.
 */
const breath = {
  hip: { scale: keys(2.5, (t) => ({ x: round(1 - 0.006 * wave(t)), y: round(1 + 0.014 * wave(t)) })) },
  head: {
    rotate: keys(2.5, (t) => ({ value: round(1.4 * wave(t + 0.15)) })),
    translate: keys(2.5, (t) => ({ x: 0, y: round(2 * wave(t - 0.05)) })),
  },
  armNear: { rotate: keys(2.5, (t) => ({ value: round(-2.2 * wave(t - 0.1)) })) },
  armFar: { rotate: keys(2.5, (t) => ({ value: round(2.2 * wave(t - 0.1)) })) },
};
/**
 * The head's slot changes its picture for 0.13 seconds, from 1.7 to 1.83 in idle. The first key
 * shows the open eyes from the start.
 */
const blinking = (at: number) => ({
  head: {
    attachment: [{ name: "head" }, { time: at, name: "blink" }, { time: at + 0.13, name: "head" }],
  },
});
/**
 * All persons share these, so the bones must bear the names used here. In idle2 the later head and
 * armFar replace those of breath as a whole, the head's translate included. What follows raised()
 * is held at full strength from about 0.19 to 0.81 of the time.
 */
const animations = {
  idle: { bones: breath, slots: blinking(1.7) },
  /** Talks, with head and hands. */
  idle2: {
    bones: {
      ...breath,
      head: { rotate: keys(2, (t) => ({ value: round(3 * wave(t) + 2 * wave(t, 3)) })) },
      armFar: { rotate: keys(2, (t) => ({ value: round(8 * wave(t, 2)) })) },
    },
    slots: blinking(1.2),
  },
  /** Comes up from below, too high, and waves. */
  appear: {
    bones: {
      root: { translate: keys(0.5, (t) => ({ x: 0, y: round(-260 * (1 - t) ** 2 + 40 * Math.sin(t * Math.PI)) })) },
      armFar: { rotate: keys(0.5, (t) => ({ value: round(40 * raised(t)) })) },
    },
    slots: blinking(0.3),
  },
  wave: {
    bones: {
      hip: { rotate: keys(2, (t) => ({ value: round(-3 * raised(t)) })) },
      head: { rotate: keys(2, (t) => ({ value: round(6 * raised(t) + 2 * wave(t, 4) * raised(t)) })) },
      armNear: { rotate: keys(2, (t) => ({ value: round(-4 * raised(t)) })) },
      armFar: { rotate: keys(2, (t) => ({ value: round((42 + 14 * wave(t, 4)) * raised(t)) })) },
    },
    slots: blinking(0.9),
  },
  jump: {
    bones: {
      root: {
        translate: keys(0.75, (t) => ({ x: 0, y: round(70 * Math.max(0, Math.sin((t - 0.2) * 1.25 * Math.PI))) })),
        scale: keys(0.75, (t) => {
          const squash = t < 0.2 ? wave(t * 2.5) : t > 0.9 ? wave((t - 0.9) * 5) : 0;
          // Wider as it gets lower: at the second key, t = 1/9, squash is 0.98, which gives 1.06
          // by 0.9. The root's height is still 0 there, because Math.max holds it down until t =
          // 0.2.
          return { x: round(1 + 0.06 * squash), y: round(1 - 0.1 * squash) };
        }),
      },
      armNear: { rotate: keys(0.75, (t) => ({ value: round(-30 * raised(t)) })) },
      armFar: { rotate: keys(0.75, (t) => ({ value: round(40 * raised(t)) })) },
    },
    slots: blinking(0.2),
  },
};

export interface Skeleton {
  pictures: Record<string, () => Drawing>;
  data: object;
}
/**
 * Since all pictures have the same frame, a region differs only by its bone. The frame's middle
 * lies at 0, -140; from a bone at 0, -100 that is 40 higher, so y becomes 80.
 */
function skeleton(path: string, c: Person): Skeleton {
  const { bones, pieces } = cut(c);
  const place = Object.fromEntries(bones.map((b) => [b.name, b]));
  const width = frame.w * scale;
  const height = frame.h * scale;
  /** The middle of the frame, seen from a bone; y up. */
  const region = ({ bone }: Piece) => ({
    x: round((frame.x + frame.w / 2 - place[bone]!.x) * scale),
    y: round((place[bone]!.y - frame.y - frame.h / 2) * scale),
    width,
    height,
  });
  // The blink has no slot of its own, or it would be drawn over the head all the time. It is a
  // second attachment in the head's slot.
  const slots = pieces.filter((p) => p.name !== "blink");
  return {
    pictures: Object.fromEntries(
      pieces.map((p) => [
        `${path}/${p.name}`,
        () => ({
          svg: `<g transform="scale(${scale})">${p.svg}</g>`,
          x: frame.x * scale,
          y: frame.y * scale,
          w: width,
          h: height,
        }),
      ]),
    ),
    data: {
      skeleton: { spine: "4.3.13", x: frame.x * scale, y: 0, width, height },
      bones: bones.map(({ name, parent, x, y }) => {
        // The root is measured from the origin. For the others the sign of y is turned: a head at
        // -180 on a hip at -100 gets y = 160.
        const from = parent ? place[parent]! : { x: 0, y: 0 };
        return { name, ...(parent && { parent }), x: round((x - from.x) * scale), y: round((from.y - y) * scale) };
      }),
      slots: slots.map((p) => ({ name: p.name, bone: p.bone, attachment: p.name })),
      skins: [
        {
          name: "default",
          attachments: Object.fromEntries(
            slots.map((slot) => [
              slot.name,
              Object.fromEntries(
                pieces
                  .filter((p) => p === slot || (slot.name === "head" && p.name === "blink"))
                  .map((p) => [p.name, region(p)]),
              ),
            ]),
          ),
        },
      ],
      animations,
    },
  };
}

/** Who moves on large pictures, and speaks. */
export const skeletons: Record<string, Skeleton> = Object.fromEntries(
  (["courier", "boxer", "granny", "cook"] as const).map((name) => [
    `skeleton/${name}`,
    skeleton(`skeleton/${name}`, heroes[name]),
  ]),
);
