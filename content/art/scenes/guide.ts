// What points the way for somebody new, and the pigeon who never paid.
import { popcorn } from "../characters/guns/stall";
import { C } from "../colours";
import type { Pictures } from "../pictures";
import { at, clip, type Drawing, path, rect } from "../svg";
import { emoji } from "../symbols";
import { text } from "../text";

/** Taps with its tip, which lies at the picture's upper left corner. */
const hand = (): Drawing => ({
  svg: at(58, 66, emoji("backhand-index-pointing-up", 140, 5), { turn: -34 }),
  x: -20,
  y: -14,
  w: 156,
  h: 160,
});
const oval = (w: number, h: number, colour: string, wide: number, alpha = 1): Drawing => ({
  svg: `<ellipse cx="${w / 2}" cy="${h / 2}" rx="${(w - wide) / 2}" ry="${(h - wide) / 2}" fill="none" stroke="${colour}" stroke-width="${wide}" stroke-opacity="${alpha}"/>`,
  w,
  h,
});
/** Joins a bubble with whoever speaks at its left. */
const tail = (): Drawing => ({
  svg:
    path("M40 8L6 44L40 40Z", C.ink, { stroke: C.ink, "stroke-width": 8, "stroke-linejoin": "round" }) +
    path("M44 8L6 44L44 40Z", C.white) +
    rect(38, 6, 14, 36, 0, C.white),
  w: 52,
  h: 52,
});
const striped = "M-26 -32H26L19 20H-19Z";
const bucket = (): Drawing => ({
  svg: at(
    40,
    66,
    popcorn(-14, -34, 1.1) +
      popcorn(12, -36, 1.1) +
      popcorn(0, -44, 1.2) +
      path(striped, C.cream, { stroke: C.ink, "stroke-width": 7, "stroke-linejoin": "round" }) +
      clip(
        path(striped, "#000"),
        [-22, -4, 14].map((x) => path(`M${x} -34h9l-2 60h-7Z`, C.red)).join("") +
          rect(-30, -34, 60, 8, 0, C.white, 0.5),
      ),
    { turn: 14 },
  ),
  w: 84,
  h: 96,
});
const caught = (): Drawing => ({
  svg: at(24, 40, text("!", { size: 56, fill: "#FFE483", outline: C.ink, width: 15 }), { turn: -14 }),
  w: 48,
  h: 80,
});

export default {
  "tex/guide/hand": hand,
  // Around a button, so that its word can be read.
  "tex/guide/ringL": () => oval(228, 136, "#FFC629", 9),
  "tex/guide/rippleL": () => oval(228, 136, "#FFFFFF", 8, 0.8),
  "tex/guide/tail": tail,
  "tex/guide/bucket": bucket,
  "tex/guide/caught": caught,
} satisfies Pictures;
