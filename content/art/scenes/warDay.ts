// The day after a guilds' war: the noodle is eaten, every fight hangs there as an order, Granny packs lunch, and the best
// guilds stand on pancakes.
import { heroes } from "../characters/cast";
import type { Mood } from "../characters/head";
import { bare, type Pose } from "../characters/person";
import { at, box, flat, INK, oval, shape, stroke } from "../characters/shapes";
import type { Pictures } from "../pictures";
import type { Drawing } from "../svg";
import { emoji, picture } from "../symbols";
import { close, glow, NIGHT, nightSky, shelf, W } from "../union/night";

/** Nobody lets go. */
const lean: Partial<Pose> = { near: [-10, 20], far: [16, 20], lean: 12, head: 2 };
const amazed: Mood = { mouth: "o", eyes: "wide", brow: "worry" };
const kiss = (): Drawing => ({
  svg:
    nightSky(440, 360, 300) +
    flat(oval(360, 300, 176), "#3F4E8C") +
    glow(360, 300, 146) +
    close(heroes.boxer, 262, 470, 1.2, lean, amazed, 1, 44) +
    close(bare(heroes.fixer), 458, 470, 1.2, lean, amazed, -1, 44) +
    stroke("M318,354Q352,410 392,350", 20) +
    stroke("M318,354Q352,410 392,350", 11, "#FFE08A") +
    stroke("M322,358Q352,404 388,354", 3, "#FFF6D0") +
    at(358, 226, 8, emoji("red-heart", 46, 4)) +
    at(394, 188, -10, emoji("red-heart", 28, 3.5)) +
    shelf(408),
  w: W,
  h: 438,
});
/** Torn off on both sides. */
const order = (paper: string) => (): Drawing => {
  const [w, h, n] = [672, 146, 8];
  const edge = (side: 1 | -1) =>
    Array.from({ length: n }, (_, i) => `l${i % 2 ? 9 * side : -9 * side},${(h / n) * side}`).join("");
  const d = `M10,4H${10 + w}${edge(1)}H10${edge(-1)}Z`;
  return { svg: at(0, 6, 0, flat(d, INK, 0.3)) + shape(d, paper, { line: 5, plain: true }), w: 692, h: 162 };
};
const edge = (colour: string) => (): Drawing => ({ svg: flat("M0,0H16V9H0Z", colour), w: 16, h: 9 });
/** Today's numbers in chalk. */
const board = (): Drawing => ({
  svg:
    shape(box(4, 3, 688, 164, 18), "#A9682F", { line: 5, dark: [0, 7], light: [0, 5] }) +
    shape(box(18, 17, 660, 130, 8), "#2F5D50", { line: 4, plain: true }),
  w: 696,
  h: 172,
});
const lunch = (): Drawing => ({
  svg:
    nightSky(524, 360, 300) +
    glow(360, 330, 190) +
    at(286, 262, -10, emoji("cooked-rice", 96, 4.5)) +
    at(366, 226, 10, emoji("fried-shrimp", 118, 4.5)) +
    at(440, 276, 8, emoji("dumpling", 92, 4.5)) +
    at(332, 286, 0, emoji("coin", 60, 4.5)) +
    at(
      360,
      490,
      0,
      shape("M-130,-196H130L106,-8Q104,0 94,0H-94Q-104,0 -106,-8Z", "#FFF9EA", {
        dark: [12, 6],
        light: [6, 5],
        inside: flat("M-150,-30H150V10H-150Z", "#F0433A") + flat("M-150,-196H150V-176H-150Z", "#F0433A"),
      }) + at(0, -104, 0, emoji("red-heart", 74, 4.5)),
    ) +
    close(heroes.granny, 126, 506, 1.4, { near: [-20, 50], far: [110, 10] }, { mouth: "big" }) +
    close(
      bare(heroes.courier),
      606,
      506,
      1.26,
      { near: [-8, 16], far: [12, 16] },
      { mouth: "o", eyes: "wide", brow: "up" },
      -1,
    ) +
    shelf(488),
  w: W,
  h: 522,
});

// ---- the best guilds stand on pancakes
const TABLE = 640;
const pancakes = (n: number, w: number) =>
  Array.from({ length: n }, (_, i) =>
    shape(box((i % 2) * 6 - w / 2, -36 * (i + 1), w, 37, 18), "#EBA94B", {
      line: 6,
      dark: [5, 7],
      light: [3, 3],
      inside: flat(`M${-w / 2 - 8},${-36 * i - 25}h${w + 20}v11h${-w - 20}Z`, "#FFDFA0"),
    }),
  ).join("") +
  at(
    0,
    -36 * n,
    0,
    shape(
      "M-84,6Q-60,-20 0,-20Q60,-20 84,6Q88,34 72,34Q60,34 56,20Q48,66 30,66Q14,66 12,26Q4,44 -8,44Q-20,44 -24,24Q-30,56 -46,56Q-60,56 -60,22Q-66,30 -74,28Q-86,24 -84,6Z",
      "#B4591C",
      { line: 5, dark: [3, 4], light: [4, 4] },
    ),
    1,
    w / 206,
  );
const pile = (n: number, w: number) => (): Drawing => ({
  svg: pancakes(n, w),
  x: -115,
  y: -36 * n - 26,
  w: 230,
  h: 36 * n + 30,
});
const breakfast = (): Drawing => ({
  svg: nightSky(TABLE, 360, 330) + glow(360, 330, 214),
  w: W,
  h: TABLE,
});
/** Somebody has to try it. */
const table = (): Drawing => ({
  svg: flat(`M0,${TABLE + 20}H${W}V${TABLE + 130}H0Z`, NIGHT.far) + shelf(TABLE),
  y: TABLE - 6,
  w: W,
  h: 132,
});

export default {
  "tex/war/kiss": kiss,
  "tex/war/order": order("#FFFDF5"),
  "tex/war/ownOrder": order("#FFF0C2"),
  "tex/war/gain": edge("#5CC84B"),
  "tex/war/loss": edge("#F0584C"),
  "tex/war/board": board,
  "tex/war/chart": () => picture(emoji("bar-chart", 72), 72),
  "tex/war/lunch": lunch,
  "tex/war/breakfast": breakfast,
  "tex/war/table": table,
  "tex/war/pile/1": pile(8, 214),
  "tex/war/pile/2": pile(5, 200),
  "tex/war/pile/3": pile(3, 200),
} satisfies Pictures;
