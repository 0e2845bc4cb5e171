// What somebody got: a till that is happy to print it, and for the first of the rarest things a photo for the wall.
import { type Act, resting } from "../characters/creature";
import { drawCreature, drawPerson } from "../characters/draw";
import { pigeon } from "../characters/enemies/pigeon";
import type { Mood } from "../characters/head";
import { boxer } from "../characters/heroes/boxer";
import { courier } from "../characters/heroes/courier";
import { fixer } from "../characters/heroes/fixer";
import { granny } from "../characters/heroes/granny";
import type { Person, Pose } from "../characters/person";
import { at, box, flat, INK, oval, shape, spark, stroke } from "../characters/shapes";
import type { Pictures } from "../pictures";
import { rays } from "../pieces/cells";
import { clip, type Drawing } from "../svg";

/**
 * Puts together svg strings for a receipt and for a group photo, each with the measures of its
 * picture. `who` and `bird` draw a character, then set it at a place and size; a negative last
 * scale mirrors it. The entries of both tables are functions, so a picture is put together when
 * its entry is called, though the till's string is built once on loading. The background and the
 * crew share one frame, and the paper outlines an opening of the same W by H, so these three have
 * to change together.
 */
const who = (c: Person, x: number, y: number, size: number, pose: Partial<Pose>, mood: Mood, flip = false) =>
  at(x, y, 0, drawPerson(c, { pose, mood }, 16, false, true), size, flip ? -size : size);
const happy: Mood = { mouth: "big", eyes: "happy" };
const bird = (x: number, y: number, size: number, act: Partial<Act>, side: "front" | "side", turn = 0) =>
  at(x, y, turn, drawCreature(pigeon, { ...resting, ...act }, side, false), size, side === "side" ? -size : size);

/** A till with a good heart. Its display is empty: the number comes from the game. */
const till =
  shape(box(-96, -62, 192, 62, 12), "#2A8F86", { line: 7, dark: [6, 7] }) +
  shape(box(-34, -40, 68, 22, 8), "#FFE483", { line: 4, dark: [0, 4] }) +
  shape("M-84,-62L-70,-196Q-68,-208 -56,-208H56Q68,-208 70,-196L84,-62Z", "#3CC4B4", {
    line: 7,
    dark: [9, 5],
    light: [5, 5],
  }) +
  shape(box(-56, -258, 112, 56, 12), "#FFC629", { line: 6, dark: [0, 6] }) +
  shape(box(-44, -248, 88, 34, 7), "#4A2F1E", { line: 4, plain: true }) +
  stroke("M-44,-148q10,-16 20,0M24,-148q10,-16 20,0", 8) +
  shape("M-26,-126Q0,-118 26,-126Q24,-92 0,-92Q-24,-92 -26,-126Z", "#8E2B3A", {
    line: 6,
    plain: true,
    inside: flat(oval(0, -92, 15, 10), "#F47C7C"),
  }) +
  flat(oval(-52, -124, 11, 7) + oval(52, -124, 11, 7), "#FF9FA0", 0.8);
/**
 * The origin is the middle of the lower edge, so whatever stands on y 0 stands on the picture's
 * bottom. The till's 210 by 266 covers x -105 to 105 and y -266 to 0.
 */
const part = (svg: string, w: number, h: number): Drawing => ({ svg, x: -w / 2, y: -h, w, h });

/** Where the paper comes out. */
const slot = (): Drawing => ({
  svg: shape(box(4, 4, 112, 40, 16), "#6B4226", { line: 6, dark: [0, 8] }) + flat(box(22, 26, 76, 8, 4), INK, 0.6),
  w: 120,
  h: 48,
  slice: [40, 0, 40, 0],
});

// ---- the photo
const [W, H] = [564, 610];
/**
 * 570. The floor's edge is drawn 26 higher, at 544, and the crew stands between 556 and 582, so
 * all feet are in front of that edge.
 */
const GROUND = H - 40;
/**
 * From the outermost ring inwards: the radii are 262, 245, 228, 211 and 194. A stroke of 17.5 on
 * steps of 17 lets neighbours overlap a little, so no gap shows between them.
 */
const rainbow = ["#F0584C", "#FFA23C", "#5CC84B", "#5AA9F2", "#A45DE0"];
/**
 * The content may start far outside the frame, and the clip cuts it. The pigeon has its origin at
 * y 846, below the frame's 610, but still within the drawn area, which ends at 1110.
 */
const inFrame = (svg: string): Drawing => ({
  svg: clip(`<path d="${box(0, 0, W, H, 6)}"/>`, svg),
  w: W,
  h: H,
  drawn: { x: -400, y: -200, w: W + 800, h: H + 700 },
});
/**
 * The rings of the rainbow are whole; the floor is painted after them and hides what is below 544.
 * This layer fills the frame, while the crew has no background of its own.
 */
const behind = () =>
  inFrame(
    flat(`M0,0h${W}v${H}h${-W}Z`, "#FFC94A") +
      rays(W / 2, 230, 900, "#FFE08A", { count: 20 }) +
      flat(oval(W / 2, 220, 210), "#FFF3C4", 0.55) +
      flat(oval(W / 2, 220, 150), "#FFFBE8", 0.7) +
      rainbow.map((c, i) => stroke(oval(W / 2, GROUND - 30, 262 - i * 17), 17.5, c)).join("") +
      flat(`M0,${GROUND - 26}h${W}v140h${-W}Z`, "#EED9AE") +
      stroke(`M0,${GROUND - 26}h${W}`, 6) +
      spark(150, 96, 22, "#FFFDF5") +
      spark(430, 132, 17, "#FFFDF5") +
      spark(400, 292, 13, "#FFFDF5"),
  );
const jump = { near: [-155, -8], far: [155, 8] } as const;
/** Everybody in the picture? One too many: he wanted to see what the camera is for. */
const crew = () =>
  inFrame(
    who(boxer, 90, GROUND - 12, 1.3, jump, happy) +
      who(fixer, 488, GROUND - 14, 1.22, { near: [-30, 50], far: [140, 10] }, { mouth: "big" }, true) +
      who({ ...granny, tool: undefined }, 206, GROUND + 10, 1.24, jump, happy) +
      who({ ...courier, behind: undefined }, 354, GROUND + 12, 1.36, jump, happy) +
      bird(136, H + 236, 3.1, { open: 1 }, "front", 10),
  );
/**
 * The opening is just an outline, and the sheet goes on beneath it. It leaves 30 of paper at the
 * sides and 166 below.
 */
const paper = (): Drawing => ({
  svg:
    flat(box(12, 18, 624, 806, 10), INK, 0.35) +
    shape(box(4, 4, 624, 806, 10), "#FFFDF5", { line: 7, plain: true }) +
    stroke(box(34, 34, W, H, 6), 6),
  w: 640,
  h: 828,
});
const peg = () =>
  part(
    at(
      0,
      -50,
      0,
      shape(box(-13, -36, 26, 84, 7), "#E2A45E", { line: 5, dark: [4, 4], inside: stroke("M-20,2H20", 6, "#9AA3AD") }),
    ),
    40,
    96,
  );
/**
 * Both ends lie 10 outside the picture, so they are cut off and never seen. The curve is lowest in
 * the middle, at (4 + 2 * 98 + 4) / 4 = 51, which with half the stroke stays within 60.
 */
const line = (): Drawing => ({ svg: stroke("M-10,4Q360,98 730,4", 6), w: 720, h: 60 });

/**
 * Spreading the courier into a new object leaves out what is behind him here without changing the
 * shared hero.
 */
const receipt: Pictures = {
  "tex/receipt/till": () => part(till, 210, 266),
  "tex/receipt/courier": () =>
    part(who({ ...courier, behind: undefined }, 0, -2, 1.24, { near: [-40, 60] }, happy), 240, 260),
  "tex/receipt/pigeon": () => part(bird(0, -4, 0.86, {}, "side"), 200, 160),
  "tex/receipt/slot": slot,
};
const photo: Pictures = {
  "tex/photo/paper": paper,
  "tex/photo/behind": behind,
  "tex/photo/crew": crew,
  "tex/photo/peg": peg,
  "tex/photo/line": line,
};
/** A photo is rare, a receipt is not. */
export const apart = { till: receipt, photo };
