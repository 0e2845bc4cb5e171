// Where guilds sit: a table with a free chair for whoever looks for one, and the cart of whoever opens their own.
import { steam } from "../arena/steamers";
import { resting } from "../characters/creature";
import { drawCreature } from "../characters/draw";
import { pigeon } from "../characters/enemies/pigeon";
import { cook } from "../characters/heroes/cook";
import { courier } from "../characters/heroes/courier";
import { dancer } from "../characters/heroes/dancer";
import { granny } from "../characters/heroes/granny";
import { bare, type Person } from "../characters/person";
import { at, box, flat, INK, oval, shape, stroke } from "../characters/shapes";
import { mix } from "../colours";
import { someone } from "../hosts";
import type { Pictures } from "../pictures";
import { rays } from "../pieces/cells";
import { clip, type Drawing } from "../svg";
import { emoji } from "../symbols";

/**
 * Draws the places where guilds sit and cook by joining SVG strings. What is added later lies over
 * what came before, so the order of the `+` is the depth of a scene. The chair, the noodles and
 * the tray are plain strings, built once when the module loads, while the exported pictures are
 * functions that draw when called. `stall` serves two of them: alone, and over tiles and a glow in
 * `cart`.
 */
const [W, FLOOR] = [720, 424];
const thing = (name: string, x: number, y: number, size: number, turn = 0) => at(x, y, turn, emoji(name, size, 3.5));
/**
 * Turns a drawing over around its own origin. So the cook and the pigeon are drawn at 0,0 first
 * and get their place here; a place given inside would be mirrored, too.
 */
const flipped = (x: number, y: number, inner: string) => at(x, y, 0, inner, 1, -1);
const free = (who: Person): Person => ({ ...bare(who), holdsFar: false });

/**
 * Odd rows start half a tile further left, so they need the ninth column: it runs from 663 to 745
 * and closes the right edge at 720. The gaps of 6 show the ground colour as joints.
 */
const tiles = () =>
  flat(`M0,0H${W}V${FLOOR}H0Z`, "#9ED8BE") +
  Array.from({ length: 10 }, (_, row) =>
    Array.from({ length: 9 }, (_, i) =>
      flat(box(i * 88 - (row % 2 ? 44 : 0) + 3, row * 44 + 3, 82, 38, 5), "#AEE0CA"),
    ).join(""),
  ).join("");
const lamp = (x: number, colour: string, on = false) =>
  (on ? flat(`M${x - 30},158L${x - 104},400H${x + 104}L${x + 30},158Z`, "#FFF3B8", 0.75) : "") +
  stroke(`M${x},0V128`, 5) +
  shape(`M${x - 40},158Q${x - 36},120 ${x},120Q${x + 36},120 ${x + 40},158Z`, colour, {
    line: 5,
    dark: [4, 3],
    light: [3, 3],
  }) +
  flat(oval(x, 161, 22, 7), on ? "#FFFFFF" : "#FFF0C2") +
  stroke(oval(x, 161, 22, 7), 4);

function cloth(x: number, y: number, w: number, h: number, colour: string, size = 22): string {
  // Fills every second strip and cuts the last one to what is left. For a length of 416 and a size
  // of 22 that makes ten: the tenth starts at 396 and is 20 wide, not 22.
  const bands = (length: number, band: (at: number, wide: number) => string) =>
    Array.from({ length: Math.ceil(length / (2 * size)) }, (_, i) =>
      band(2 * i * size, Math.min(size, length - 2 * i * size)),
    ).join("");
  // Bands of 0.34 lie across each other over a pale ground. Where two cross, both count: 1 - 0.66
  // × 0.66 is about 0.56, the dark squares of the check.
  return (
    flat(`M${x},${y}h${w}v${h}h${-w}Z`, mix(colour, "#FFFFFF", 0.72)) +
    flat(
      bands(w, (i, wide) => `M${x + i},${y}h${wide}v${h}h${-wide}Z`),
      colour,
      0.34,
    ) +
    flat(
      bands(h, (i, high) => `M${x},${y + i}h${w}v${high}h${-w}Z`),
      colour,
      0.34,
    )
  );
}
/**
 * `w` is half the width, and 0,0 is the middle of the foot. The curve starts 0.8 `w` below the
 * top, so `h` has to be more than that.
 */
const back = (w: number, h: number) =>
  `M${-w},0V${-h + w * 0.8}Q${-w},${-h} 0,${-h}Q${w},${-h} ${w},${-h + w * 0.8}V0Z`;
const chair =
  shape(back(36, 104), "#F0433A", { dark: [5, 5], light: [4, 4] }) +
  at(0, -26, 0, shape(back(18, 58), "#FF8F7F", { line: 5, dark: [3, 3] })) +
  thing("red-heart", 0, -54, 26);
/**
 * The bowl comes last: its rim at -26 is the middle of the soup's oval, so it hides the front half
 * of the soup.
 */
const noodles =
  shape(oval(0, -26, 38, 11), "#FFE08A", {
    line: 5,
    plain: true,
    inside: stroke("M-28,-26q8,-8 16,0t16,0t16,0M-22,-20q8,-6 16,0t16,0", 3.5, "#D98A0B"),
  }) +
  thing("fried-shrimp", 10, -34, 34, 10) +
  shape("M-40,-26H40Q36,8 14,10H-14Q-36,8 -40,-26Z", "#5AA9F2", {
    line: 5,
    dark: [5, 5],
    light: [3, 3],
    inside: stroke("M-40,-12H40", 5, "#FFFFFF"),
  });
const tray = shape(box(-46, -7, 92, 14, 7), "#C98845", { line: 5, dark: [2, 3] }) + thing("steaming-bowl", 0, -28, 46);

/** Everybody has moved up: one chair is free. He has a tray and no table; the pigeon's guild is full. */
const table = (): Drawing => ({
  svg:
    tiles() +
    flat(oval(372, 300, 150, 130), "#FFF9DC", 0.6) +
    rays(372, 300, 150, "#FFFFFF", { alpha: 0.35 }) +
    lamp(128, "#F0584C") +
    lamp(372, "#FFC629", true) +
    lamp(612, "#5AA9F2") +
    someone(dancer, 226, 408, 0.94, { near: [-20, 60], far: [120, 30] }, { mouth: "big" }, 20) +
    at(372, 366, 0, chair, 1.24) +
    flipped(498, 414, someone(cook, 0, 0, 0.92, { near: [-160, -10], far: [50, 30], tool: 8 }, { mouth: "big" }, 20)) +
    shape(box(136, 346, 436, 22, 9), "#FFFDF5", { line: 6, dark: [0, 5], light: [0, 0] }) +
    shape("M146,368H562V424H146Z", "#FFFFFF", { line: 6, plain: true, inside: cloth(146, 368, 416, 56, "#F0433A") }) +
    at(372, 356, 0, noodles, 0.8) +
    steam(416, 312, 0.44) +
    thing("dumpling", 236, 338, 40, -8) +
    thing("rice-ball", 290, 336, 38, 6) +
    thing("bubble-tea", 452, 328, 46) +
    someone(
      free(courier),
      74,
      424,
      1.06,
      { near: { to: [30, -6] }, far: { to: [54, -8] } },
      { mouth: "o", eyes: "wide" },
      20,
    ) +
    at(122, 356, 0, tray) +
    at(650, 366, 0, drawCreature(pigeon, resting, "front", false), 0.74) +
    shape(box(588, 346, 140, 18, 8), "#C98845", { line: 6, dark: [0, 5] }) +
    shape("M600,364H728V424H600Z", "#FFFFFF", { line: 6, plain: true, inside: cloth(600, 364, 128, 60, "#7A6BC4") }),
  w: W,
  h: FLOOR,
});

/** Nothing is cooked yet, but the pigeon was here first. */
const stall = (): string =>
  flat(oval(360, 412, 250, 24), INK, 0.16) +
  [164, 556].map((x) => stroke(`M${x},190V330`, 15) + stroke(`M${x},190V330`, 6, "#C98845")).join("") +
  flat("M170,196H550V330H170Z", "#7A4A2A") +
  flat("M170,196H550V250H170Z", INK, 0.22) +
  someone(granny, 272, 366, 0.94, { near: [-20, 60], far: [40, 90] }, { mouth: "big" }, 20) +
  someone(free(courier), 446, 402, 1, { near: [-120, -30], far: [130, 30] }, { mouth: "big", eyes: "happy" }, 20) +
  shape("M150,322H570V412H150Z", "#F0584C", {
    line: 6,
    dark: [0, 8],
    light: [0, 0],
    inside: Array.from({ length: 9 }, (_, i) => flat(`M${150 + i * 48},322h24v100h-24Z`, "#FFF9EA")).join(""),
  }) +
  shape(box(134, 308, 452, 26, 9), "#C98845", { line: 6, dark: [0, 6], light: [0, 4] }) +
  Array.from({ length: 10 }, (_, i) =>
    shape(`M${140 + i * 44},176h44v34q-22,22 -44,0Z`, i % 2 ? "#FFF9EA" : "#F0584C", {
      line: 5,
      dark: [0, 6],
      light: [0, 0],
    }),
  ).join("") +
  flat(oval(360, 366, 66), "#FFE483", 0.9) +
  flipped(656, 410, at(0, 0, 0, drawCreature(pigeon, { ...resting, open: 0.6 }, "side", false), 0.86)) +
  thing("sparkles", 82, 250, 48);
/**
 * The picture ends at 424, though the stall's shadow reaches 436; `stall` exported alone is 440
 * high and has room for it.
 */
const cart = (): Drawing => ({
  svg: tiles() + flat(oval(360, 300, 280, 190), "#FFF9DC", 0.5) + stall(),
  w: W,
  h: FLOOR,
});

/** Two by two tiles of the floor. */
const floor = (): Drawing => ({
  svg: flat("M0,0H160V160H0Z", "#E4F0D6") + flat("M80,0h80v80h-80ZM0,80h80v80h-80Z", "#D3E7C6"),
  w: 160,
  h: 160,
});
/** A table's corner, white: it takes on the guild's colour. */
const corner = (): Drawing => {
  const [w, h, size] = [112, 132, 22];
  // Five columns by six rows: 5 × 22 is the 110 returned as the width, 6 × 22 the height of 132.
  const squares = Array.from({ length: 30 }, (_, i) => {
    const [x, y] = [(i % 5) * size, Math.floor(i / 5) * size];
    // Even columns and even rows add 0.24 each, which gives three strengths of white: 0.76 at 0,0,
    // 0.52 at 22,0 and 0.28 at 22,22.
    const shade = 0.28 + (x % (2 * size) ? 0 : 0.24) + (y % (2 * size) ? 0 : 0.24);
    return flat(`M${x},${y}h${Math.min(size, w - x)}v${size}h${-Math.min(size, w - x)}Z`, "#FFFFFF", shade);
  });
  // Only the left corners are round; the right edge stays straight at 110. The path ends at 130,
  // so the last row loses 2.
  const rounded = `<path d="M110,0H20Q0,0 0,20V${h - 22}Q0,${h - 2} 20,${h - 2}H110Z"/>`;
  return { svg: clip(rounded, squares.join("")), w: 110, h };
};
const plate = (): Drawing => ({
  svg: flat(oval(1, 8, 52, 50), INK, 0.2) + shape(oval(0, 0, 51), "#FFFFFF", { line: 4, dark: [3, 4], light: [0, 0] }),
  x: -56,
  y: -56,
  w: 112,
  h: 116,
});

// ---- where guilds cook
const seasons = [
  ["#FFD3E4", "#8FD05E", "sailboat", "cherry-blossom"],
  ["#FFD9A0", "#D98A4E", "maple-leaf", "mushroom"],
  ["#A9E4F4", "#FFE08A", "palm-tree", "sun"],
  ["#C9D8F7", "#FFFFFF", "snow-capped-mountain", "snowflake"],
] as const;
/**
 * Takes a season and gives back the function that draws it. The cream strip from 130 down covers
 * the ground's lower part: its oval begins at 102, so 28 of it stay in sight.
 */
const place =
  ([sky, ground, big, small]: (typeof seasons)[number]) =>
  (): Drawing => ({
    svg: shape(box(3, 3, 150, 180, 20), sky, {
      line: 5,
      plain: true,
      inside:
        flat(oval(78, 156, 120, 54), ground) +
        thing(small, 34, 34, 34, -8) +
        thing(big, 84, 82, 88) +
        flat("M0,130h156v60h-156Z", "#FFF4DC") +
        stroke("M0,130h156", 5),
    }),
    w: 156,
    h: 186,
  });

/**
 * The places count from 1 in the order of `seasons`: place/1 has the blossom, place/4 the snow.
 * Another order there would give the same names other pictures.
 */
export default {
  "tex/canteen/table": table,
  "tex/canteen/cart": cart,
  "tex/canteen/stall": () => ({ svg: stall(), w: W, h: 440 }),
  "tex/canteen/floor": floor,
  "tex/canteen/cloth": corner,
  "tex/canteen/plate": plate,
  ...Object.fromEntries(seasons.map((season, i) => [`tex/canteen/place/${i + 1}`, place(season)])),
} satisfies Pictures;
