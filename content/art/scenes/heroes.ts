// The heroes' list: a bottle that fills with every star, the caps that go into it, and who else would like a job.
import { resting } from "../characters/creature";
import { drawCreature } from "../characters/draw";
import { pigeon } from "../characters/enemies/pigeon";
import { popcorn } from "../characters/guns/stall";
import { flat, spark, starPath } from "../characters/shapes";
import { C, outline } from "../colours";
import type { Pictures } from "../pictures";
import { at, circle, clip, type Drawing, line, path, rect } from "../svg";

// ---- the bottle, around the middle of its foot
const SIZE = 0.82;
const [BOTTLE_W, BOTTLE_H] = [112, 186];
const glass =
  "M-20,-206H20V-150Q22,-132 44,-112Q58,-98 58,-76V-18Q58,0 40,0H-40Q-58,0 -58,-18V-76Q-58,-98 -44,-112Q-22,-132 -20,-150Z";
const bottle = (svg: string): Drawing => ({
  svg: at(BOTTLE_W / 2, BOTTLE_H - 7, svg, { scale: SIZE }),
  w: BOTTLE_W,
  h: BOTTLE_H,
});

const empty = () => bottle(path(glass, C.ink, outline(10)) + path(glass, "#D8F1F4"));
/** What the drink shows through: just as large as the glass. */
const inside = (): Drawing => ({ svg: at(48, 169, path(glass, C.white), { scale: SIZE }), w: 96, h: 169 });
const front = () =>
  bottle(
    clip(
      path(glass, "#000"),
      rect(-58, -84, 116, 54, 0, C.cream) + rect(-58, -84, 116, 6, 0, C.red) + rect(-58, -36, 116, 6, 0, C.red),
    ) +
      at(-20, -54, popcorn(0, 0, 1), { turn: -12 }) +
      at(20, -52, popcorn(0, 0, 1), { turn: 20 }) +
      at(0, -60, popcorn(0, 0, 1.25)) +
      line("M-42,-92Q-40,-102 -28,-114M-12,-190V-160", 7, C.white) +
      rect(-27, -216, 54, 18, 8, C.ink) +
      rect(-22, -212, 44, 9, 4, "#BFE0E6"),
  );
const bubbles = [
  [30, 60, 5],
  [52, 100, 4],
  [88, 70, 6],
  [98, 130, 4],
  [40, 150, 4],
  [72, 170, 5],
  [20, 190, 5],
  [108, 196, 4],
];
/** Wider than the bottle, for it sways. */
const drink = (): Drawing => {
  const wave = (top: number) => `M0,${top}q17,-12 35,0t35,0t35,0t35,0t35,0`;
  return {
    svg: at(
      0,
      0,
      path(`${wave(14)}V240H0Z`, "#FF8A2B") +
        path(`${wave(22)}v12H0Z`, "#FFC98A") +
        bubbles.map(([x, y, r]) => circle(x! + 20, y!, r!, "#FFE3B8", 0.9)).join(""),
      { scale: SIZE },
    ),
    w: 144,
    h: 196,
  };
};
/** It opens with a bang. */
const foam = (): Drawing => {
  const blobs = [
    [0, -14, 26],
    [-26, -44, 26],
    [24, -52, 30],
    [-6, -84, 32],
    [-46, -92, 20],
    [48, -102, 22],
    [6, -132, 22],
    [-72, -40, 12],
    [78, -58, 13],
    [-34, -142, 12],
    [44, -152, 11],
  ];
  const all = (more: number, colour: string) => blobs.map(([x, y, r]) => circle(x!, y!, r! + more, colour)).join("");
  const drops = blobs.map(([x, y, r]) => circle(x! - r! * 0.3, y! - r! * 0.3, r! * 0.4, C.white)).join("");
  return { svg: at(100, 178, all(5, C.ink) + all(0, "#FFE3B8") + drops), w: 200, h: 184 };
};

// ---- caps, one for what each star is worth
const colours = ["#2E8B2B", "#4A90E2", "#A45DE0", "#FFC629", C.red];
const cap = (colour: string): Drawing => {
  const rim = flat(starPath(0, 0, 24, 14, 0.87), colour);
  const edge = path(starPath(0, 0, 24, 14, 0.87), C.ink, outline(7));
  const face = circle(0, 0, 15, C.cream) + flat(starPath(0, 0, 11, 5, 0.48), colour);
  return { svg: at(30, 30, edge + rim + face), w: 60, h: 60 };
};

// ---- who wants a job
/** Cardboard in two hands; the words come from the game. */
const sign = (): Drawing => {
  const hand = (x: number) => circle(x, 32, 13, C.ink) + circle(x, 32, 9, "#FFD2A6");
  const board = rect(10, 4, 148, 56, 8, C.ink) + rect(15, 9, 138, 46, 5, "#E9BE82") + rect(15, 9, 138, 6, 3, "#F7D9A8");
  return { svg: board + hand(13) + hand(155), w: 168, h: 64 };
};
const glints = (): Drawing => ({
  svg: [
    [14, 84, 13],
    [176, 100, 15],
    [170, 34, 9],
  ]
    .map(([x, y, r]) => spark(x!, y!, r!, "#FFF3A8"))
    .join(""),
  w: 196,
  h: 240,
});
/** He is on no list. */
const moustache =
  "M0,0Q-10,-12 -26,-4Q-36,2 -42,-6Q-38,16 -18,12Q-6,10 0,2Q6,10 18,12Q38,16 42,-6Q36,2 26,-4Q10,-12 0,0Z";
const spy = (): string =>
  drawCreature(pigeon, resting, "front") +
  at(0, -94, path(moustache, "#54465A", outline(5)) + path(moustache, "#54465A")) +
  at(
    0,
    -148,
    path("M-30,0V-10Q-30,-38 0,-38Q30,-38 30,-10V0Z", "#6E4F5E", outline(8)) +
      path("M-30,0V-10Q-30,-38 0,-38Q30,-38 30,-10V0Z", "#6E4F5E") +
      rect(-30, -12, 60, 10, 0, "#A67DA0") +
      rect(-46, -4, 92, 16, 8, C.ink) +
      rect(-41, 0, 82, 7, 3, "#8A6577"),
    { turn: -6 },
  );
/** He stood too near. */
const splashes = [
  [-24, -186, 16],
  [4, -194, 20],
  [28, -184, 13],
  [-52, -72, 13],
  [44, -58, 15],
];
const wet = () =>
  splashes.map(([x, y, r]) => circle(x!, y!, r! + 5, C.ink)).join("") +
  splashes
    .map(([x, y, r]) => circle(x!, y!, r!, "#FFE3B8") + circle(x! - r! / 3, y! - r! / 3, r! * 0.4, C.white))
    .join("");
const spying = (h: number, scale: number, more = ""): Drawing => ({
  svg: at(54, 8 + 190 * scale, spy() + more, { scale }),
  w: 108,
  h,
  drawn: { x: -10, y: -20, w: 130, h: 36 + 200 * scale },
});

export default {
  "tex/ui/heroes/bottle": empty,
  "tex/ui/heroes/inside": inside,
  "tex/ui/heroes/drink": drink,
  "tex/ui/heroes/label": front,
  "tex/ui/heroes/foam": foam,
  ...Object.fromEntries(colours.map((colour, i) => [`tex/ui/heroes/cap${i + 1}`, () => cap(colour)])),
  "tex/ui/heroes/sign": sign,
  "tex/ui/heroes/glints": glints,
  "tex/ui/heroes/spy": () => spying(84, 0.62),
  "tex/ui/heroes/wetSpy": () => ({ ...spying(168, 0.74, wet()), y: -16 }),
} satisfies Pictures;
