// After a fight: whoever did most hangs on the wall of honor, and the longest sausage comes in a bun. The wall is seen under a
// dialog's awning; `wall.ts` of the screen has the places of what hangs there.
import { box, flat, INK, oval, shape, spark, stroke } from "../characters/shapes";
import { qualities } from "../colours";
import type { Pictures } from "../pictures";
import { rays } from "../pieces/cells";
import { clip, type Drawing, rect, times } from "../svg";
import { emoji } from "../symbols";

// ---- the wall
const [W, H] = [674, 416];
/**
 * The cord's ends at 130 lie just below 128, the top given to the shadows of the two outer frames,
 * so a frame hung there covers them.
 */
const nail = (x: number) =>
  stroke(`M${x - 40},130L${x},96L${x + 40},130`, 4) + flat(oval(x, 96, 7), INK) + flat(oval(x, 96, 4), "#DCE7EE");
/**
 * Here x is the middle and y the top of what hangs, and the shadow falls 6 to the right and 10
 * down. A frame at 99, 128 of 160 by 172 gets one from 25, 138. The sizes passed in are those of
 * `gold` and `silver` and have to follow them.
 */
const shadow = (x: number, y: number, w: number, h: number) => flat(box(x - w / 2 + 6, y + 10, w, h, 16), INK, 0.25);
/**
 * Each row of tiles is 62 high, and odd rows shift their joints by 50, half a tile. The outer
 * frames hang 238 to either side of the middle at 337. The ink strip at the bottom is added after
 * the clip.
 */
const wall = (): Drawing => ({
  svg:
    clip(
      rect(0, 0, W, H, 0, "#000"),
      rect(0, 0, W, H, 0, "#A9DDD0") +
        times(7, (r) =>
          stroke(
            `M-10,${48 + r * 62}H${W + 10}${times(8, (i) => `M${i * 100 + (r % 2) * 50},${48 + r * 62}v62`)}`,
            4,
            "#93CDBF",
          ),
        ) +
        flat("M337,-30L120,420H554Z", "#FFF9DC", 0.5) +
        rect(0, 40, W, 40, 0, "#5A1646", 0.16) +
        nail(99) +
        nail(575) +
        shadow(99, 128, 160, 172) +
        shadow(575, 128, 160, 172) +
        shadow(337, 72, 272, 276),
    ) + rect(0, H - 5, W, 5, 0, INK),
  w: W,
  h: H,
  drawn: { x: -100, y: -100, w: 900, h: 700 },
});

// ---- frames
/** How wide the wood is, with its outlines. */
const EDGE = 20;
/**
 * Four strokes on one path in the middle of the wood, from wide to narrow: ink of 24, the deep
 * colour of 13, the metal of 9 and a shine of 3. The last two move up and left, which leaves the
 * deep colour showing at the lower right. Ink reaches 2 past the given size, and the margin of 14
 * also leaves room for sparks on the edge. Nothing fills the middle, so what is placed behind can
 * be seen.
 */
function frame(w: number, h: number, [metal, deep, shine]: [string, string, string], more = ""): Drawing {
  const middle = box(EDGE / 2, EDGE / 2, w - EDGE, h - EDGE, 10);
  return {
    svg:
      stroke(middle, EDGE + 4) +
      stroke(middle, EDGE - 7, deep) +
      `<g transform="translate(-1 -2)">${stroke(middle, EDGE - 11, metal)}</g>` +
      `<g transform="translate(-2 -3)">${stroke(middle, 3, shine)}</g>` +
      more,
    x: -14,
    y: -14,
    w: w + 28,
    h: h + 28,
  };
}
const gold = () =>
  frame(272, 276, ["#FFC629", "#D98A0B", "#FFF0A8"], spark(9, 38, 16, "#FFF3A8") + spark(262, 236, 18, "#FFF3A8"));
const silver = () => frame(160, 172, ["#C3CCD3", "#8E9AA4", "#F4F8FA"]);
/** Behind whoever is seen, in the colour of their quality. */
const ground = (i: number) => (): Drawing => {
  // The index comes from mapping over `qualities` itself, so there is always an entry. Names count
  // from 1: index 0 is drawn as ground/1.
  const { tile, light } = qualities[i]!;
  return {
    svg: clip(
      rect(0, 0, 240, 240, 0, "#000"),
      rect(0, 0, 240, 240, 0, tile) + rays(120, 140, 240, light, { alpha: 0.6, count: 14 }),
    ),
    w: 240,
    h: 240,
    drawn: { x: -130, y: -110, w: 500, h: 500 },
  };
};
/**
 * The corners end 16 from the plate's edge, and slices of at least 24 keep them out of the part
 * that stretches. The shadow sits 5 lower and ends at 74 of 76.
 */
const plate = (fill: string) => (): Drawing => ({
  svg:
    flat(box(3, 8, 74, 66, 13), INK, 0.25) +
    shape(box(3, 3, 74, 66, 13), fill, { line: 5, dark: [0, 5], light: [0, 0] }),
  w: 80,
  h: 76,
  slice: [24, 24, 24, 28],
});

// ---- somebody has hung up himself
const own = (): Drawing => ({
  svg:
    flat(box(6, 24, 112, 118, 4), INK, 0.22) +
    shape(box(4, 18, 112, 118, 4), "#FFFDF5", { line: 4, plain: true }) +
    `<g transform="translate(62 78)">${
      stroke(
        "M-30,22Q-34,-8 -8,-10Q-14,-38 8,-38Q26,-36 20,-10Q40,0 30,24Q0,34 -30,22ZM-10,26v12M10,28v12M-14,12l14,8M-6,2l14,8",
        5,
        "#5A86C9",
      ) +
      stroke("M20,-24L38,-18L20,-14", 5, "#F58A2B") +
      flat(oval(8, -24, 4), INK) +
      stroke("M-10,-40L-12,-54L0,-46L8,-56L14,-46L26,-52L22,-40Z", 5, "#F2A01F") +
      flat(box(-22, -70, 46, 18, 3), "#FFE483", 0.9)
    }</g>`,
  w: 122,
  h: 144,
});

// ---- sausages
/** 30 high; the shape's line reaches 3 further. */
const sausage = (): Drawing => ({
  svg: shape(box(3, 3, 54, 30, 15), "#E0633F", { line: 5, dark: [0, 6], light: [0, 3] }),
  w: 60,
  h: 36,
  slice: [22, 0, 22, 0],
});
/**
 * Each round end takes 3 + 24 = 27 and fits into its slice of 30, so only the straight 20 between
 * them grows.
 */
const bun = (): Drawing => ({
  svg: shape(box(3, 3, 74, 50, 24), "#E9B36E", { line: 5, dark: [0, 9], light: [0, 5] }),
  w: 80,
  h: 56,
  slice: [30, 0, 30, 0],
});
/**
 * Length of one full wave, 26 up and 26 down, and also the width of the picture. The path starts
 * one wave early and draws three, so the curve runs on through both edges and copies side by side
 * join without a break.
 */
const WAVE = 52;
/** Goes on for as long as the sausage. */
const mustard = (): Drawing => ({
  svg: stroke(
    `M${-WAVE},12${times(3, () => `q${WAVE / 4},-15 ${WAVE / 2},0q${WAVE / 4},15 ${WAVE / 2},0`)}`,
    5.5,
    "#FFD34D",
  ),
  // Nothing of it is empty, or it would be tiled upwards, too.
  y: 2,
  w: WAVE,
  h: 20,
});

/**
 * The emoji is centred on 0,0, and its outline needs room on every side: the crown of 118 with a
 * line of 6 gets 130 by 130.
 */
const symbol = (name: string, size: number, line: number) => (): Drawing => ({
  svg: emoji(name, size, line),
  x: -size / 2 - line,
  y: -size / 2 - line,
  w: size + 2 * line,
  h: size + 2 * line,
});

export default {
  "tex/report/wall": wall,
  "tex/report/gold": gold,
  "tex/report/silver": silver,
  ...Object.fromEntries(qualities.map((_, i) => [`tex/report/ground/${i + 1}`, ground(i)])),
  "tex/report/plate": plate("#FFF9EA"),
  "tex/report/plateBest": plate("#FFE483"),
  "tex/report/own": own,
  "tex/report/sausage": sausage,
  "tex/report/bun": bun,
  "tex/report/mustard": mustard,
  "tex/report/crown": symbol("crown", 118, 6),
  "tex/report/damage": symbol("collision", 34, 2.5),
  "tex/report/healed": symbol("red-heart", 34, 2.5),
  "tex/report/hurt": symbol("adhesive-bandage", 34, 2.5),
} satisfies Pictures;
