// Who stands on the open card of an odd stop: somebody speaks, somebody else can't believe it. The player's own hero comes from the left.
import { at, box, flat, INK, oval, rod, shape, stroke } from "../characters/shapes";
import { C } from "../colours";
import type { Drawing } from "../svg";
import { emoji } from "../symbols";
import { face, type Mood } from "../treasures/faces";
import { wonders } from "../treasures/wonders";
import { foe, foeLeft, hero } from "../windows";

/** Of the whole group, with its feet at the lower edge; the middle is where the speaker stands. */
const [W, H, FOOT, MIDDLE] = [480, 430, 422, 176];
const RIGHT = 392;

const thing = (name: string, x: number, y: number, size: number, turn = 0) => at(x, y, turn, emoji(name, size, 5));
const wonder = (name: keyof typeof wonders, mood: Mood, x: number, scale: number, y = FOOT) => {
  const [draw, [fx, fy]] = wonders[name];
  return at(x, y, 0, draw() + at(fx, fy, 0, face(mood)), scale);
};
const pigeon = (x = RIGHT, scale = 1.25, y = FOOT) => foeLeft("pigeon", x, y, scale);
const plate = (x: number, y: number, w: number) =>
  shape(oval(x, y, w / 2, w / 7), "#FFFDF5", { line: 5, dark: [0, 5] });
/** A sign on a stick. */
const placard = (x: number, y: number, inside: string) =>
  rod(`M${x},${y + 50}V${FOOT - 40}`, 16, C.woodLight) +
  shape(box(x - 70, y - 56, 140, 112, 14), "#FFFDF5", { line: 6, dark: [0, 7] }) +
  inside;
const rain = [
  [20, 60],
  [96, 20],
  [330, 40],
  [410, 96],
  [446, 190],
  [14, 200],
]
  .map(([x, y]) => stroke(`M${x},${y}l-9,34`, 9) + stroke(`M${x},${y}l-9,34`, 4, "#BFE6FF"))
  .join("");

const raccoon = () =>
  pigeon() +
  foe("raccoon", MIDDLE, FOOT, 2.3) +
  plate(MIDDLE - 96, 262, 130) +
  thing("socks", MIDDLE - 96, 218, 92, -8);
const vending = () => foe("vending", MIDDLE, FOOT, 2.36) + pigeon() + thing("cookie", RIGHT - 58, FOOT - 108, 64);
const clock = () =>
  foe("clock", MIDDLE, FOOT, 2.3) + thing("zzz", RIGHT - 26, 96, 120, 8) + wonder("mug", "wow", RIGHT, 0.9);
const meeting = () =>
  foe("pigeon", MIDDLE, FOOT - 96, 1.9) +
  shape(box(MIDDLE - 92, FOOT - 108, 184, 108, 12), C.woodLight, { dark: [0, 9] }) +
  thing("ballot-box-with-ballot", RIGHT - 30, FOOT - 150, 124) +
  [312, 384, 450].map((x) => pigeon(x, 0.72)).join("");
const lunch = () =>
  wonder("takeout", "wow", MIDDLE, 1.85) + pigeon() + thing("red-question-mark", RIGHT + 10, 200, 84, 10);
const umbrella = () => rain + hero("umbrella", MIDDLE, FOOT, 1.9) + pigeon(RIGHT - 40, 1.1);
const quiz = () =>
  foe("catlord", MIDDLE + 10, FOOT, 1.26) +
  thing("yarn", RIGHT + 20, FOOT - 44, 96, -12) +
  thing("red-question-mark", RIGHT + 24, 110, 92, 8);
const sock = () => placard(RIGHT, 196, thing("socks", RIGHT, 196, 92)) + foe("sock", MIDDLE, FOOT, 2.3);
const fridge = () =>
  wonder("fridge", "wow", MIDDLE, 2.1) + pigeon(RIGHT, 1.2) + thing("old-key", RIGHT - 62, FOOT - 112, 64, 30);
/** Somebody waits behind the doors. */
const elevator = () => {
  const [left, top, w, h] = [MIDDLE - 126, 60, 252, FOOT - 60];
  const door = (x: number) => shape(box(x, top + 22, 52, h - 22, 4), "#C9D3DE", { line: 5, dark: [6, 0] });
  return (
    shape(box(left - 22, top - 46, w + 44, h + 46, 16), "#8B97A8", { dark: [8, 0] }) +
    flat(box(left, top + 22, w, h - 22, 4), "#FFE9A8") +
    hero("dancer", MIDDLE, FOOT - 6, 1.42, { motion: "idle" }) +
    door(left) +
    door(left + w - 52) +
    shape(box(MIDDLE - 44, top - 34, 88, 50, 12), INK, { line: 0, plain: true }) +
    thing("keycap-2", MIDDLE, top - 9, 44) +
    thing("mirror-ball", RIGHT + 14, 130, 110) +
    pigeon(RIGHT + 10, 1.05)
  );
};
const sticks = () => {
  const stick = (x: number, turn: number, tip: string) =>
    at(
      MIDDLE + x,
      250,
      turn,
      shape(box(-13, -200, 26, 210, 9), "#F6D9A6", { line: 6 }) + flat(box(-9, -196, 18, 44, 6), tip),
    );
  return (
    stick(-52, -14, C.red) +
    stick(54, 15, "#5AA9F2") +
    stick(2, 2, "#5CC84B") +
    shape(`M${MIDDLE - 104},214H${MIDDLE + 104}L${MIDDLE + 88},${FOOT}H${MIDDLE - 88}Z`, "#C8643A", {
      dark: [10, 8],
      inside: flat(`M0,226H${W}V246H0ZM0,392H${W}V408H0Z`, "#FFC629"),
    }) +
    at(MIDDLE, 304, 0, face("sing"), 1.7) +
    pigeon()
  );
};
const durian = () =>
  foe("durian", MIDDLE - 10, FOOT, 2.2) +
  wonder("scale", "awake", RIGHT, 1) +
  thing("love-letter", RIGHT - 70, 190, 92, -10);

/** By the number of the stop. */
const stops = [raccoon, vending, clock, meeting, lunch, umbrella, quiz, sock, fridge, elevator, sticks, durian];
export const odd = Object.fromEntries(
  stops.map((draw, i) => [
    `odd/${i + 1}`,
    (): Drawing => ({ svg: draw(), w: W, h: H, drawn: { x: -44, y: -40, w: W + 88, h: H + 50 } }),
  ]),
);

/** What good luck looks like. */
export const treats = (): Drawing => ({
  svg: [
    ["cupcake", 70, 112, 84, -14],
    ["cookie", 166, 50, 74, 10],
    ["hot-dog", 470, 52, 82, 16],
    ["doughnut", 570, 116, 80, -10],
    ["french-fries", 598, 240, 78, 12],
    ["soft-ice-cream", 48, 250, 74, -16],
  ]
    .map(([name, x, y, size, turn]) => thing(name as string, x as number, y as number, size as number, turn as number))
    .join(""),
  w: 652,
  h: 300,
});

/** Around its window. */
export const frame = (): Drawing => ({
  svg: stroke(box(3, 3, 66, 66, 21), 6),
  w: 72,
  h: 72,
  slice: [28, 28, 28, 28],
});
export const wall = (): Drawing => ({ svg: flat("M0,0H16V16H0Z", "#8B5FD0"), w: 16, h: 16, slice: [4, 4, 4, 4] });
/** Where everybody stands. */
export const floor = (): Drawing => ({
  svg: flat("M0,0H16V40H0Z", "#6A3AA8") + flat("M0,0H16V6H0Z", INK),
  w: 16,
  h: 40,
  slice: [4, 10, 4, 4],
});
