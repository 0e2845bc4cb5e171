// The leaderboards: a banana split as the podium, and whoever would like to eat it.

import { resting } from "../characters/creature";
import { drawCreature } from "../characters/draw";
import { crab } from "../characters/enemies/crab";
import { pigeon } from "../characters/enemies/pigeon";
import { at, box, curls, f, flat, INK, oval, shape, spark, starPath, stroke } from "../characters/shapes";
import type { Pictures } from "../pictures";
import { clip, type Drawing, rect } from "../svg";
import { emoji } from "../symbols";

const W = 720;
/** Down to the edge of the table. */
const H = 766;

// ---- sweets
const sprinkles = ["#FFF4DC", "#FFC629", "#5AA9F2", "#F0433A"];
/**
 * The first two numbers are parts of the ball's radius and the third is a turn, so the sprinkles
 * spread with the ball.
 */
const strewn = [
  [-0.5, -0.5, 30],
  [-0.2, -0.68, -40],
  [0.16, -0.62, 20],
  [0.46, -0.5, -20],
  [0.02, -0.4, 70],
  [-0.34, -0.26, -10],
  [0.34, -0.24, 50],
] as const;
/** Drips of sauce from right to left, as parts of the ball: down and back up. */
const drips = [
  [0.04, 0.4, -0.13, 0.36, -0.17, -0.24],
  [-0.04, 0.62, -0.18, 0.56, -0.2, -0.5],
  [-0.03, 0.34, -0.16, 0.3, -0.2, -0.26],
  [-0.02, 0.54, -0.2, 0.46, -0.16, -0.44],
] as const;
/** A ball of ice cream around 0, 0, with a ruffled hem, sauce and sprinkles. */
function scoop(r: number, ice: string, sauce: string): string {
  // Turns parts of the radius into path numbers, so one set of shapes serves each size.
  const by = (...parts: number[]) => parts.map((part) => f(part * r)).join(" ");
  // Seven ruffles, deep and shallow in turn, each 0.3 to the left. Together they make 2.1, the
  // width from 1.05 to -1.05, so the hem ends right where the ball began. With another count the
  // step has to change too.
  const hem = Array.from({ length: 7 }, (_, i) => `q${by(-0.15, i % 2 ? 0.2 : 0.28, -0.3, 0)}`).join("");
  const ball = `M${by(-1.05, 0.3)}C${by(-1.02, -1.3, 1.02, -1.3, 1.05, 0.3)}${hem}Z`;
  // Each drip goes down with `q` and back up with `t`. All four add up to 1.4 to the left and 0.24
  // down, from 0.8,-0.36 to -0.6,-0.12, and the last curve in `top` covers the remaining
  // -0.2,-0.24 to the start. Changing one drip means evening this out in another.
  const runs = drips.map(([a, b, c, d, e, g]) => `q${by(a, b, c, d)}t${by(e, g)}`).join("");
  const top = `M${by(-0.8, -0.36)}C${by(-0.6, -1.06, 0.6, -1.06, 0.8, -0.36)}${runs}q${by(-0.08, 0.2, -0.2, -0.24)}Z`;
  // Places grow with r, but a sprinkle stays 12 long on any ball.
  const crumbs = strewn.map(([x, y, turn], i) => at(x * r, y * r, turn, stroke("M-6,0H6", 6.5, sprinkles[i % 4])));
  const gleam = flat(oval(-r * 0.66, r * 0.06, r * 0.1, r * 0.16), "#FFFFFF", 0.5);
  return (
    shape(ball, ice, { line: 7, dark: [12, 12], light: [7, 7], inside: gleam }) +
    shape(top, sauce, { line: 5, dark: [4, 5], light: [4, 4], inside: crumbs.join("") })
  );
}
/**
 * The frame follows the radius: for 136 it starts at -156,-143 and is 313 by 224. `more` is drawn
 * over the scoop and is not scaled by r.
 */
const ball =
  (r: number, ice: string, sauce: string, more = "") =>
  (): Drawing => ({
    svg: scoop(r, ice, sauce) + more,
    x: -Math.round(1.15 * r),
    y: -Math.round(1.05 * r),
    w: Math.round(2.3 * r),
    h: Math.round(1.65 * r),
  });
/**
 * Its place is in plain units and made for the ball of radius 136; on a smaller one it would float
 * beside it.
 */
const cherry = at(
  102,
  -100,
  0,
  stroke("M2,-14Q6,-44 26,-56", 9) +
    stroke("M2,-14Q6,-44 26,-56", 3, "#5CC84B") +
    shape(oval(0, 4, 22, 21), "#F0433A", { line: 6, dark: [5, 5] }) +
    flat(oval(-8, -3, 5, 7), "#FFFFFF", 0.75),
  0.86,
);
/**
 * Each cross is 22 high and starts where the last one ended. They are 40 wide, more than the
 * wafer's 34, so they reach both its sides.
 */
const lattice = Array.from({ length: 10 }, (_, i) =>
  stroke(`M-20,${22 * i - 176}l40,22M20,${22 * i - 176}l-40,22`, 3, "#BF7F3C"),
).join("");
const wafer = at(
  470,
  500,
  16,
  shape(box(-17, -176, 34, 176, 9), "#E9B46B", { line: 6, dark: [6, 4], inside: lattice }),
);

// ---- the evening
function beams(x: number, y: number, count: number): string {
  // The ends lie 1500 out, beyond the corners of the pictures that use it, so no beam ends in
  // sight. The quarter step turns the whole fan a little.
  const corner = (i: number) => {
    const a = (2 * Math.PI * (i + 0.25)) / count;
    return `${f(x + 1500 * Math.cos(a))},${f(y + 1500 * Math.sin(a))}`;
  };
  // Each beam spans half a step, so beams and gaps are equally wide: with 22 beams about 8.2
  // degrees each.
  return Array.from({ length: count }, (_, i) => `M${x},${y}L${corner(i)}L${corner(i + 0.5)}Z`).join("");
}
/**
 * Pairs of x and y in one flat list. `sky` takes the even places as x and the next entry as y, so
 * the count has to stay even.
 */
const stars = [52, 330, 212, 172, 506, 200, 664, 342, 690, 64, 30, 90, 178, 300, 566, 300];
/**
 * The four waves of the lower edge go 15.5 each, together 62, back from x 31 to -31.
 */
const mintHat = "M-31,8C-33,-40 33,-40 31,8q-8,11 -15.5,2q-7.5,11 -15.5,0q-8,11 -15.5,0q-7.5,9 -15.5,-2Z";
/**
 * Painted from back to front: beams and the big disc, then stars, the table's edge, wafer and
 * crab. The mint shape comes after the crab and so lies over it.
 */
const sky = (): Drawing => ({
  svg: [
    rect(0, 0, W, H, 0, "#3B3384"),
    flat(beams(360, 330, 22), "#463D96"),
    flat(oval(360, 320, 300), "#6A4FB4", 0.6),
    flat(starPath(360, 282, 214, 20, 0.86), "#F2A24E"),
    flat(starPath(360, 282, 176, 20, 0.86), "#FFC95E"),
    flat(oval(360, 282, 124), "#FFE08F"),
    stars.map((x, i) => (i % 2 ? "" : flat(oval(x, stars[i + 1]!, 3), "#D9D2FF"))).join(""),
    rect(0, 752, W, 14, 0, "#2F286B"),
    shape(box(-20, 708, 760, 44, 10), "#D9964F", { line: 7, dark: [0, 10], light: [0, 6] }),
    wafer,
    at(254, 452, 0, drawCreature(crab, { ...resting, strike: 1, open: 1 }, "front", false), 0.94),
    at(240, 318, -8, shape(mintHat, "#8FE6C2", { dark: [5, 5], light: [4, 4] })),
    spark(250, 146, 13, "#FFF3A8") + spark(468, 190, 15, "#FFF3A8") + spark(474, 330, 10, "#FFF3A8"),
  ].join(""),
  w: W,
  h: H,
});
/**
 * Two dots on the diagonal, both clear of the edges, so the repeated tile shows staggered dots and
 * no cut ones.
 */
const cloth = (): Drawing => ({
  svg: rect(0, 0, 80, 80, 0, "#4C4194") + flat(oval(20, 20, 7) + oval(60, 60, 7), "#5D51AB"),
  w: 80,
  h: 80,
});
/** Caught as it bursts: popcorn flies where others have sparks. */
const rocket = (colour: string, light: string) => (): Drawing => {
  const r = 80;
  // Twelve rays, 30 degrees apart. Odd ones reach only 0.8 of the radius and have smaller dots. A
  // long ray runs from 24 to 57.6, with its dot at 80.
  const sparks = Array.from({ length: 12 }, (_, i) => {
    const a = (i * Math.PI) / 6 + 0.2;
    const p = (q: number) => [Math.cos(a) * r * q, Math.sin(a) * r * q].map(f).join();
    const far = i % 2 ? 0.8 : 1;
    return (
      stroke(`M${p(0.3)}L${p(0.72 * far)}`, 8, colour) +
      flat(oval(Math.cos(a) * r * far, Math.sin(a) * r * far, i % 2 ? 5 : 7), light)
    );
  });
  // The widest dots end at 87, so the frame of 90 either way holds them.
  return { svg: sparks.join("") + flat(starPath(0, 0, r * 0.24, 8, 0.5), light), x: -90, y: -90, w: 180, h: 180 };
};

// ---- the bowl
const GLASS = "M22,560H698C700,640 640,716 560,724H160C80,716 20,640 22,560Z";
const BANANA =
  "M14,474C-2,462 -2,500 16,540C60,640 200,668 360,668C520,668 660,640 704,540C722,500 722,462 706,474C690,560 560,600 360,600C160,600 30,560 14,474Z";
/**
 * The banana comes first and shows behind the glass. The rim is painted last, over the upper edge
 * of the glass: an ink bar of 24 with a light one of 12 in it leaves 6 of outline all round.
 */
const bowl = (): Drawing => ({
  svg:
    shape(BANANA, "#FFE07A", { line: 7, dark: [7, 8], light: [5, 5] }) +
    shape(GLASS, "#A9DDF5", { line: 7, dark: [10, 12], light: [0, 8] }) +
    stroke("M44,596C56,650 88,690 150,706", 12, "#FFFFFF", 0.8) +
    stroke("M678,596C670,628 660,648 642,668", 9, "#FFFFFF", 0.7) +
    flat(box(14, 548, 692, 24, 12), INK) +
    flat(box(20, 554, 680, 12, 6), "#DDF4FF") +
    flat(box(20, 554, 680, 5, 3), "#FFFFFF"),
  x: 0,
  y: 460,
  w: W,
  h: 272,
});
/** It looks to the left, with its mouth full. */
const thief = (): Drawing => ({
  svg:
    `<g transform="scale(-0.96 0.96)">${drawCreature(pigeon, { ...resting, open: 0.2, strike: 0.4 }, "side", false)}</g>` +
    at(-50, -64, 0, flat(curls(0, 0, 14, 11, 7, 0.6), INK) + flat(curls(0, 0, 10, 7, 7, 0.6), "#FFC27A")),
  x: -100,
  y: -170,
  w: 168,
  h: 180,
});

// ---- one sundae a board, for the list of all of them
const [CARD, ROW] = [688, 190];
/** Without a thing there is room for the box of treats. */
const card =
  (ground: string, light: string, [ice, sauce]: [string, string], thing?: string) =>
  (): Drawing => {
    // The scoop is outside `clip` because it hangs over the lower edge, down to about 232 of the
    // 260 in `drawn`. It covers the card's rim from x 39 to 241, so the last bar paints the ink
    // from 30 to 250 again. The beams start behind the scoop, at the same x of 140.
    return {
      svg:
        rect(0, 0, CARD, ROW, 26, INK) +
        clip(
          rect(4, 4, CARD - 8, ROW - 8, 22, "#000"),
          rect(0, 0, CARD, ROW, 0, ground) + flat(beams(140, 120, 16), light),
        ) +
        (thing ? at(634, 62, 12, emoji(thing, 92, 3)) : "") +
        at(140, ROW, 0, scoop(96, ice, sauce)) +
        rect(30, ROW - 4, 220, 4, 0, INK),
      w: CARD,
      h: ROW,
      // The sundae goes on below the card.
      drawn: { x: 0, y: 0, w: CARD, h: ROW + 70 },
    };
  };

export default {
  "tex/ranks/sky": sky,
  "tex/ranks/cloth": cloth,
  "tex/ranks/bowl": bowl,
  "tex/ranks/thief": thief,
  "tex/ranks/rocket1": rocket("#FF8FB0", "#FFD9E4"),
  "tex/ranks/rocket2": rocket("#6FE3C0", "#D6FFF0"),
  "tex/ranks/scoop1": ball(136, "#FF9DBB", "#FFF1D0", cherry),
  "tex/ranks/scoop2": ball(106, "#8FE6C2", "#7A4A32"),
  "tex/ranks/scoop3": ball(104, "#FFC27A", "#D8456B"),
  "tex/ranks/card/stages": card("#5AA9F2", "#79BBF6", ["#FF9DBB", "#FFF1D0"]),
  "tex/ranks/card/tower": card("#A45DE0", "#B57AE6", ["#8FE6C2", "#7A4A32"], "office-building"),
  "tex/ranks/card/power": card("#F0584C", "#F47A70", ["#FFC27A", "#D8456B"]),
  "tex/ranks/card/heroes": card("#35AFA0", "#58C2B5", ["#FFF1D0", "#FF9DBB"], "cook"),
  "tex/ranks/card/treasures": card("#E59A1C", "#F0B044", ["#B9A3F2", "#FFF1D0"]),
  "tex/ranks/card/guilds": card("#7A9A3B", "#93B552", ["#FFC27A", "#8FE6C2"], "castle"),
} satisfies Pictures;
