// The guilds' war: two streets at night, with a stall for each post. Points are a noodle that both sides pull at.
import { bun } from "../arena/steamers";
import { heroes } from "../characters/cast";
import { resting } from "../characters/creature";
import { drawCreature, drawPerson } from "../characters/draw";
import { pigeon } from "../characters/enemies/pigeon";
import { popcornGun } from "../characters/guns/popcornGun";
import { popcorn } from "../characters/guns/stall";
import { bare, type Person } from "../characters/person";
import { at, box, flat, INK, oval, shape, starPath, stroke } from "../characters/shapes";
import { mix } from "../colours";
import type { Pictures } from "../pictures";
import { rays } from "../pieces/cells";
import { pill } from "../pieces/surfaces";
import { clip, type Drawing } from "../svg";
import { emoji, picture } from "../symbols";
import { text } from "../text";
import { close, glow, MOON, NIGHT, parcelShape, plain, pulls, W } from "../union/night";

// ---- the sky, and who pulls
const SKY = 330;
const puller = (who: Person, x: number, side: 1 | -1) =>
  at(x, 310, 0, drawPerson(who, { pose: pulls, mood: { mouth: "shout" } }, 50, false), 0.78, 0.78 * side);
const noodle = "M8,292Q44,262 82,244L128,240Q360,270 592,240L638,244Q676,262 712,292";
const stars = [
  [664, 152],
  [54, 160],
  [300, 34],
  [446, 30],
] as const;
const moon =
  flat(oval(360, 142, 118), "#3F4E8C") +
  flat(oval(360, 142, 92), MOON) +
  [
    [322, 78, 11],
    [408, 196, 15],
    [414, 94, 8],
    [308, 184, 7],
  ]
    .map(([x, y, r]) => flat(oval(x!, y!, r!), "#F3DDA0"))
    .join("");
const beam = shape(`M-20,306H${W + 20}V328H-20Z`, "#C98845", { line: 6, dark: [0, 7], light: [0, 4] });
const sky = (): Drawing => ({
  svg:
    flat(`M0,0H${W}V${SKY}H0Z`, NIGHT.sky) +
    rays(360, 250, 900, NIGHT.beam, { count: 20 }) +
    moon +
    stars.map(([x, y]) => flat(starPath(x, y, 6, 4, 0.36), MOON)).join("") +
    stroke(noodle, 18) +
    stroke(noodle, 10, "#FFE08A") +
    stroke(noodle, 3, "#FFF6D0") +
    stroke("M360,236V306", 12) +
    stroke("M360,238V304", 5, "#FFFFFF") +
    puller(heroes.boxer, 84, 1) +
    puller(bare(heroes.fixer), 636, -1) +
    beam,
  w: W,
  h: SKY,
});

// ---- a post: behind its frame stands somebody, or the shutter is down
export const kinds = ["#F0584C", "#A45DE0", "#23A99B"] as const;
const [WIDE, HIGH] = [236, 276];
/** Drawn around the middle of its roof. */
const stall = (svg: string): Drawing => ({ svg, x: -WIDE / 2, y: -8, w: WIDE, h: HIGH });
const HOLE = box(-90, 56, 180, 122, 10);
const room = (lit: boolean) => () =>
  stall(
    (lit ? flat(box(-116, 18, 232, 256, 26), "#FF8A2B") + flat(box(-112, 22, 224, 248, 22), "#FFE483") : "") +
      shape(box(-100, 30, 200, 232, 12), lit ? "#EBD6A0" : "#454E83", { line: 6, dark: [6, 6], light: [3, 3] }) +
      clip(
        `<path d="${HOLE}"/>`,
        flat(HOLE, lit ? "#FFD873" : "#7A5A9E") +
          (lit ? rays(0, 130, 160, "#FFF0B0", { count: 14 }) : flat("M-100,56H100V84H-100Z", INK, 0.25)),
      ) +
      stroke(HOLE, 6),
  );
const slats = [0, 1, 2, 3].map((i) => flat(`M-92,${56 + i * 14}H92v11H-92Z`, i % 2 ? "#8792B8" : "#98A3C8")).join("");
const shutter = () => stall(clip(`<path d="${HOLE}"/>`, flat(HOLE, "#2A2440") + slats) + stroke(HOLE, 6));
const eyes = (): Drawing => ({
  svg: [-22, 22].map((x) => flat(oval(x, 0, 15, 17), "#FFFFFF") + flat(oval(x + 4, 3, 7.5), INK)).join(""),
  x: -40,
  y: -20,
  w: 80,
  h: 40,
});
const roof = (colour: string) => () =>
  stall(
    Array.from({ length: 9 }, (_, i) =>
      shape(
        `M${-108 + i * 24},26H${-84 + i * 24}V50Q${-96 + i * 24},66 ${-108 + i * 24},50Z`,
        i % 2 ? "#F1ECF2" : colour,
        { line: 5, dark: [0, 5], light: [0, 0] },
      ),
    ).join("") + shape(box(-70, -6, 140, 40, 12), colour, { line: 5, dark: [2, 5], light: [2, 2] }),
  );
const counter = (colour: string) => (): Drawing => ({
  svg: shape(box(-106, 0, 212, 78, 14), colour, { line: 5, dark: [0, 7], light: [0, 4] }),
  x: -110,
  y: -4,
  w: 220,
  h: 88,
});
const stamp = (): Drawing => ({
  svg:
    shape(box(-84, -22, 168, 44, 8), "#FFF4DC", { line: 5, plain: true }) +
    stroke(box(-77, -15, 154, 30, 5), 3, "#D9342B"),
  x: -90,
  y: -28,
  w: 180,
  h: 56,
});
/** How an attack went: won, lost, not yet. */
const disc = (colour: string, sign: string) => (): Drawing => ({
  svg: flat(oval(0, 0, 17), INK) + flat(oval(0, 0, 13), colour) + sign,
  x: -18,
  y: -18,
  w: 36,
  h: 36,
});
const tick = stroke("M-6,0l4,5l8,-9", 5, "#FFFFFF");
const cross = stroke("M-5,-5l10,10M5,-5l-10,10", 5, "#FFFFFF");
const sleeping = (): Drawing => ({
  svg: [
    [0, 0, 34],
    [24, -20, 26],
    [42, -36, 20],
  ]
    .map(([x, y, size]) => at(x!, y!, 8, text("Z", { size: size!, fill: "#FFFFFF", outline: INK, width: 9 })))
    .join(""),
  x: -20,
  y: -52,
  w: 78,
  h: 76,
});

// ---- the same in large, for whoever comes close
const large = (): Drawing => ({
  svg:
    shape(box(10, 0, 700, 690, 16), "#FFE9A8", { line: 7, dark: [8, 0], light: [5, 0] }) +
    clip(
      `<path d="${box(28, 20, 664, 640, 12)}"/>`,
      flat("M20,0H700V690H20Z", "#FFD873") +
        rays(360, 360, 620, "#FFE9A8", { count: 22 }) +
        flat("M20,0H700V70H20Z", "#7C4519", 0.2),
    ) +
    stroke(box(28, 20, 664, 640, 12), 6),
  w: W,
  h: 700,
});
const awning = (colour: string) => (): Drawing => ({
  svg: Array.from({ length: 15 }, (_, i) =>
    shape(`M${i * 48},6h48v36q-24,24 -48,0Z`, i % 2 ? "#FFF9EA" : colour, { line: 5, dark: [0, 7], light: [0, 4] }),
  ).join(""),
  w: W,
  h: 72,
});
const slat = (): Drawing => ({
  svg: flat("M0,0H16V36H0Z", "#8792B8") + flat("M0,0H16V22H0Z", "#98A3C8"),
  w: 16,
  h: 36,
});

// ---- our side of the street
const parcel = (labelled: boolean) => (): Drawing => ({
  svg:
    parcelShape +
    (labelled ? at(0, -26, -3, shape(box(-57, -15, 114, 30, 5), "#FFFDF5", { line: 4, plain: true })) : ""),
  x: -90,
  y: -118,
  w: 180,
  h: 138,
});
/** It has lived in a parcel all along. */
const cat = (): Drawing => ({
  svg:
    at(0, -92, 0, emoji("cat-face", 96, 5)) +
    shape(box(-62, -74, 124, 74, 8), "#D9A05B", {
      dark: [8, 7],
      light: [5, 5],
      inside: flat("M-12,-80H12V0H-12Z", "#F3DDB3"),
    }),
  x: -90,
  y: -146,
  w: 180,
  h: 166,
});
/** He has seen nothing. Somebody has paid in fries. */
const guard = (): Drawing => ({
  svg:
    drawCreature(pigeon, { ...resting, open: 0.2 }, "front", false) +
    at(
      0,
      -104,
      -3,
      shape("M-34,2Q-36,-18 0,-20Q36,-18 34,2Q0,-8 -34,2Z", "#3E4668", { line: 5, dark: [3, 2] }) +
        shape("M-38,2Q0,-10 38,2Q30,12 0,8Q-30,12 -38,2Z", "#2F3652", { line: 4.5, plain: true }) +
        flat(starPath(0, -9, 8, 5, 0.5), "#FFC629"),
    ) +
    at(48, -36, 14, emoji("french-fries", 56, 4)),
  x: -80,
  y: -166,
  w: 160,
  h: 206,
});
const crate = (x: number, y: number, w: number, h: number, turn = 0) =>
  at(
    x,
    y,
    turn,
    shape(box(-w / 2, -h, w, h, 6), "#C98845", {
      dark: [6, 6],
      light: [4, 4],
      inside: stroke(`M${-w / 2},${-h * 0.66}H${w / 2}M${-w / 2},${-h * 0.33}H${w / 2}`, 4, "#8A5523"),
    }) + [-1, 1].map((k) => flat(oval(k * (w / 2 - 12), -h + 12, 3.5), "#7C4519")).join(""),
  );
const thrower = () =>
  at(
    586,
    252,
    0,
    drawPerson(
      { ...heroes.courier, behind: undefined, before: undefined, armLength: 34 },
      { pose: { near: [-70, 40], far: [128, 30] }, mood: { mouth: "shout" } },
      20,
      true,
      true,
    ),
    1.24,
  );
/** They throw what the shop has. */
const crew = (): Drawing => ({
  svg:
    at(104, 232, 0, popcornGun.draw({ recoil: 1, mood: "fire" }, "upRight"), 0.56) +
    popcorn(206, 32, 1.4) +
    popcorn(228, -4, 1.3) +
    popcorn(236, -38, 1.1) +
    thrower() +
    crate(236, 190, 108, 66, -2) +
    crate(482, 192, 108, 60, 2) +
    crate(700, 190, 84, 70),
  y: -60,
  w: W,
  h: 260,
});
const curb = (): Drawing => ({
  svg: flat("M0,0H16V14H0Z", INK) + flat("M0,4H16V10H0Z", NIGHT.curb),
  w: 16,
  h: 14,
});

// ---- spies wait on shelves
const curtain = (): Drawing => ({
  svg: flat("M0,0H96V16H0Z", "#3A4580") + flat("M0,0H48V16H0Z", "#414D8C"),
  w: 96,
  h: 16,
});
const board = (): Drawing => ({
  svg: shape("M-20,4H740V30H-20Z", "#C98845", { line: 6, dark: [0, 7], light: [0, 5] }),
  w: W,
  h: 34,
});
/** The next one gets a label. */
const sending = (): Drawing => ({
  svg:
    glow(342, 158, 158) +
    close(
      bare(heroes.courier),
      172,
      264,
      1.22,
      { near: { to: [52, -30] }, far: { to: [70, -34] }, lean: 6 },
      { mouth: "grin", eyes: "wink" },
    ) +
    at(
      352,
      250,
      0,
      parcelShape + at(0, -26, -3, shape(box(-57, -15, 114, 30, 5), "#FFFDF5", { line: 4, plain: true })),
      1.62,
    ) +
    at(276, 158, 90, emoji("pencil", 46, 3)) +
    shape("M-20,246H740V288H-20Z", "#A9682F", { line: 6, dark: [0, 9], light: [0, 6] }),
  w: W,
  h: 300,
});

export default {
  "tex/war/curtain": curtain,
  "tex/war/shelf": board,
  "tex/war/sending": sending,
  "tex/war/night": plain(NIGHT.sky),
  "tex/war/street": plain(NIGHT.far),
  "tex/war/road": plain(NIGHT.road),
  "tex/war/curb": curb,
  "tex/war/sky": sky,
  "tex/war/bun": () => ({ svg: bun(0, 4, 1.3), x: -44, y: -40, w: 88, h: 76 }),
  "tex/war/ours": () => pill(92, "#F0584C", { r: 20, outline: 4 }),
  "tex/war/theirs": () => pill(92, "#4A90E2", { r: 20, outline: 4 }),
  "tex/war/eyes": () => picture(emoji("eyes", 72), 72),

  "tex/war/room": room(false),
  "tex/war/found": room(true),
  "tex/war/shutter": shutter,
  "tex/war/who": eyes,
  ...Object.fromEntries(kinds.map((colour, i) => [`tex/war/roof/${i + 1}`, roof(colour)])),
  ...Object.fromEntries(
    kinds.map((colour, i) => [
      `tex/war/post/${i + 1}`,
      () => pill(44, mix(colour, "#3B2416", 0.3), { r: 10, outline: 4 }),
    ]),
  ),
  ...Object.fromEntries(kinds.map((colour, i) => [`tex/war/awning/${i + 1}`, awning(colour)])),
  "tex/war/stall": large,
  "tex/war/slats": slat,
  "tex/war/dark": plain("#2A2440"),
  "tex/war/desk": () => pill(88, "#FFC629", { r: 16, outline: 5 }),
  "tex/war/counter": counter("#FFC629"),
  "tex/war/counterOff": counter("#C4BCAE"),
  "tex/war/stamp": stamp,
  "tex/war/won": disc("#5CC84B", tick),
  "tex/war/lost": disc("#F0584C", cross),
  "tex/war/open": disc("#8C7A66", flat(oval(0, 0, 8), "#6B5A48")),
  "tex/war/asleep": sleeping,

  "tex/war/crew": crew,
  "tex/war/parcel": parcel(true),
  "tex/war/spy": parcel(false),
  "tex/war/cat": cat,
  "tex/war/guard": guard,
} satisfies Pictures;
