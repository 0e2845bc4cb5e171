// The street: pavement and road that scroll, and what stands along them.
import { C, mix } from "../colours";
import { stripes } from "../pieces/surfaces";
import { at, circle, clip, type Drawing, line, num, path, rect } from "../svg";
import { text } from "../text";
import type { Frame } from "./effects";

/** Side of a tile that repeats in both directions, and the way the street runs on it: 9 up, 4 to the right. */
export const tile = 720;
const slope: [number, number] = [9, 4];
const long = Math.hypot(...slope);
const slab = tile / long;
const angle = (Math.atan2(slope[1], slope[0]) * 180) / Math.PI;

interface Ground {
  slab: string;
  joint: string;
  light: string;
  dark: string;
  road: string;
  roadShade: string;
  kerb: string;
}
export const grounds: Record<number, Ground> = {
  1: {
    slab: "#EED9AE",
    joint: "#DFC692",
    light: "#F5E5C2",
    dark: "#E5CC99",
    road: "#A7B4C6",
    roadShade: "#8D9BB0",
    kerb: "#FFF6E2",
  },
  2: {
    slab: "#8F86B8",
    joint: "#7E75A8",
    light: "#9D95C4",
    dark: "#837AAD",
    road: "#6E7391",
    roadShade: "#5D6180",
    kerb: "#D9CFF2",
  },
  3: {
    slab: "#CFE3B0",
    joint: "#B9D196",
    light: "#DCECC4",
    dark: "#C1D8A0",
    road: "#B9B3A6",
    roadShade: "#A09A8E",
    kerb: "#FFFBEA",
  },
};

/** Slabs in rows along the street; shifted by the tile's side the pattern meets itself. */
export function pavement(g: Ground): Drawing {
  // 97 slabs make a tile; each has its number in it, wherever it is seen.
  const numberOf = (i: number, j: number) => ((((i + 75 * j) % 97) + 97) % 97) + 1;
  let slabs = "";
  for (let i = -16; i < 16; i++)
    for (let j = -16; j < 16; j++) {
      const n = numberOf(i, j);
      if (n % 6 < 2) slabs += rect(i * slab + 3, j * slab + 3, slab - 6, slab - 6, 4, n % 6 ? g.light : g.dark);
    }
  const joints = Array.from(
    { length: 33 },
    (_, i) => `M${num((i - 16) * slab)} -1300V1300M-1300 ${num((i - 16) * slab)}H1300`,
  ).join("");
  return {
    svg:
      rect(-tile, -tile, 3 * tile, 3 * tile, 0, g.slab) + at(0, 0, slabs + line(joints, 4, g.joint), { turn: angle }),
    w: tile,
    h: tile,
  };
}

/** The road across its width. It looks the same everywhere along its way, so a short piece is drawn and stretched. */
export function road(g: Ground): Drawing {
  const [w, h] = [640, 60];
  return {
    svg:
      rect(0, 0, w, h, 0, C.ink, 0.14) +
      rect(8, 0, w - 16, h, 0, g.kerb) +
      rect(8, 0, 8, h, 0, mix(g.kerb, C.ink, 0.2)) +
      rect(w - 16, 0, 8, h, 0, mix(g.kerb, C.ink, 0.2)) +
      rect(30, 0, w - 60, h, 0, g.road) +
      rect(30, 0, 12, h, 0, g.roadShade),
    w,
    h,
  };
}
/** A hole across the road. */
export const gully = (g: Ground): Drawing => ({
  svg:
    path("M8 40Q20 12 70 20T190 14T300 22T372 40Q360 70 300 64T180 70T60 64T8 40Z", C.ink) +
    path("M18 41Q30 20 74 27T190 22T298 30T362 42Q350 60 298 56T180 61T62 56T18 41Z", mix(g.roadShade, "#23140B", 0.7)),
  w: 380,
  h: 84,
});

const shadow = (w: number) => `<ellipse rx="${w}" ry="${num(w * 0.2)}" fill="${C.ink}" fill-opacity=".2"/>`;
interface Shop {
  name: string;
  stripe: "red" | "green" | "orange" | "purple";
  wall: string;
  glass: string;
  base: string;
}
const roofs: Record<Shop["stripe"], [string, string]> = {
  red: ["#F0433A", "#C22D26"],
  green: ["#5CC84B", "#3E9A35"],
  orange: ["#F2A01F", "#C77D0A"],
  purple: ["#A45DE0", "#7D3FB8"],
};
/** A small shop front with its awning; it stands on 0, 0. */
function shop({ name, stripe, wall, glass, base }: Shop): string {
  const [w, h] = [190, 150];
  const awning = stripes(0, ["red", "white", "red", "white", "red"], 28, 4)
    .replaceAll("#F0433A", roofs[stripe][0])
    .replaceAll("#C22D26", roofs[stripe][1]);
  const panels = [0, 1, 2].map((i) => rect(-w / 2 + 18 + i * 54, -31, 44, 18, 4, mix(base, "#FFFFFF", 0.25)));
  return (
    shadow(100) +
    rect(-w / 2, -h, w, h, 10, C.ink) +
    rect(-w / 2 + 5, -h + 5, w - 10, h - 10, 6, wall) +
    rect(-w / 2 + 5, -h + 5, w - 10, 36, 6, mix(wall, C.woodDark, 0.35)) +
    rect(-w / 2 + 18, -h + 50, w - 36, 50, 6, C.ink) +
    rect(-w / 2 + 22, -h + 54, w - 44, 42, 4, glass) +
    `<path d="M${-w / 2 + 40} ${-h + 54}h26l-22 42h-26Z" fill="#fff" fill-opacity=".45"/>` +
    rect(-w / 2 - 8, -54, w + 16, 16, 6, C.ink) +
    rect(-w / 2 - 4, -50, w + 8, 8, 4, "#E2A45E") +
    rect(-w / 2 + 5, -38, w - 10, 33, 4, base) +
    panels.join("") +
    at(-115, -h - 2, awning) +
    rect(-64, -h - 38, 128, 42, 10, C.ink) +
    rect(-59, -h - 33, 118, 32, 7, C.cream) +
    at(0, -h - 17, text(name, { size: 24 }))
  );
}
const lamp =
  shadow(16) +
  rect(-5, -150, 10, 150, 5, C.ink) +
  rect(-2, -148, 4, 146, 2, "#7E8FA0") +
  circle(0, -156, 20, C.ink) +
  circle(0, -156, 15, "#FFE483") +
  circle(-4, -160, 5, C.white);
const outline = { stroke: C.ink, "stroke-width": 6, "stroke-linejoin": "round" };
const bush =
  shadow(48) +
  path("M-44 0q-14-26 12-34q6-28 34-24q28-4 34 22q24 8 10 36Z", "#5FA83F", outline) +
  line("M-30-18q2-18 20-18M6-44q14-2 18 10", 6, "#A2D872");
const tree =
  shadow(40) +
  `<rect x="-9" y="-60" width="18" height="60" rx="5" fill="${C.wood}" stroke="${C.ink}" stroke-width="6"/>` +
  path("M-52-62q-24-34 14-48q6-44 46-32q40 2 36 42q28 24-2 44q-44 16-94-6Z", "#6DBB49", outline) +
  line("M-30-96q2-20 20-22M10-128q20-4 26 14", 7, "#B4E382") +
  circle(-18, -76, 5, "#F0584C") +
  circle(24, -92, 5, "#F0584C") +
  circle(4, -66, 5, "#F0584C");
const hydrant =
  shadow(18) +
  path("M-12 0V-34Q-12 -48 0 -48Q12 -48 12 -34V0Z", "#F0433A", outline) +
  rect(-18, -30, 36, 10, 4, C.ink) +
  rect(-15, -28, 30, 6, 3, "#FF9C8A");
const bench =
  shadow(44) +
  rect(-44, -30, 88, 14, 5, C.ink) +
  rect(-40, -27, 80, 7, 3, "#C98845") +
  rect(-36, -18, 8, 18, 3, C.ink) +
  rect(28, -18, 8, 18, 3, C.ink) +
  rect(-44, -50, 88, 14, 5, C.ink) +
  rect(-40, -47, 80, 7, 3, "#C98845");

/** What lies on the road runs along it. */
const onRoad = (svg: string) => at(0, 0, svg, { turn: angle });
const dash = onRoad(rect(-8, -42, 16, 84, 8, "#F4F1E6", 0.85));
const crossing = onRoad([0, 1, 2, 3, 4, 5].map((i) => rect(-252 + i * 90, -60, 54, 120, 6, "#F4F1E6", 0.8)).join(""));
const manhole =
  circle(0, 0, 34, C.ink, 0.22) +
  circle(0, 0, 28, C.white, 0.16) +
  at(0, 0, line("M-16 -9H16M-20 1H20M-14 11H14", 5, C.ink), { alpha: 0.25 });

/** What scrolls by: names as the spawners of a street name them. */
export const scenery: Record<string, Frame[]> = {
  shopTea: [() => shop({ name: "奶茶铺", stripe: "green", wall: "#F7D9A8", glass: "#BDE9C6", base: "#C9803F" })],
  shopNoodles: [() => shop({ name: "老面馆", stripe: "red", wall: "#F7D9A8", glass: "#7CC7E8", base: "#C9803F" })],
  shopGrill: [() => shop({ name: "烤串王", stripe: "orange", wall: "#FBE3C0", glass: "#7CC7E8", base: "#C9803F" })],
  shopNight: [() => shop({ name: "夜市", stripe: "purple", wall: "#EADCF7", glass: "#7CC7E8", base: "#8A62B5" })],
  tree: [tree],
  bush: [bush],
  lamp: [lamp],
  hydrant: [hydrant],
  bench: [bench],
  dash: [dash],
  crossing: [crossing],
  manhole: [manhole],
};

interface Float {
  /** Half the width and height of the deck. */
  w: number;
  h: number;
  skirt: string;
  sign?: string;
}
const floats: Record<number, Float> = {
  1: { w: 186, h: 100, skirt: "#2A6DB5" },
  2: { w: 200, h: 108, skirt: "#2E8B2B", sign: "开张啦" },
  3: { w: 214, h: 118, skirt: "#C22D26", sign: "营业中" },
  4: { w: 282, h: 104, skirt: "#8A62B5", sign: "摆摊啦" },
};
/** How far above the bunker's point the middle of its deck lies. */
const deckHeight = 116;

/** The float that carries the gun and the heroes; its wheels turn with the pictures. */
function bunker(n: number, frame: number): string {
  const { w: W, h: H, skirt, sign } = floats[n]!;
  const deck = `M${-W} -20Q${-W + 6} ${-H} ${-W + 96} ${-H}H${W - 96}Q${W - 6} ${-H} ${W} -20V40Q${W - 6} ${H} ${W - 86} ${H}H${-W + 86}Q${-W + 6} ${H} ${-W} 40Z`;
  const edge = { stroke: C.ink, "stroke-width": 10, "stroke-linejoin": "round" };
  const wheel = (x: number) =>
    at(
      x,
      H + 32,
      circle(0, 0, 34, C.ink) +
        circle(0, 0, 26, "#5C5470") +
        circle(0, 0, 13, "#FFC629") +
        line("M0-9V9M-9 0H9", 4, C.ink),
      { turn: frame * 22.5 },
    );
  const count = Math.round((2 * W) / 44);
  const white = Array.from({ length: count }, (_, i) => rect(-W + (i * 2 * W) / count, 20, W / count, 160, 0, C.cream));
  const boards = Array.from({ length: 7 }, (_, i) => rect(-W, -H + i * 36, 2 * W, 5, 0, "#B8742F"));
  const ends = Array.from({ length: 12 }, (_, i) =>
    rect(-W + ((i * 97) % (2 * W - 30)) + 20, -H + (i % 7) * 36, 5, 36, 0, "#B8742F"),
  );
  const board = sign
    ? rect(-74, H - 6, 148, 50, 12, C.ink) +
      rect(-69, H - 1, 138, 40, 8, "#54305F") +
      at(0, H + 18, text(sign, { size: 28, fill: "#FFE483", outline: "#F0433A", width: 5 }))
    : "";
  return at(
    0,
    -deckHeight,
    wheel(-W * 0.65) +
      wheel(W * 0.65) +
      `<g transform="translate(0 46)">${path(deck, C.ink, edge)}${path(deck, skirt)}</g>` +
      clip(
        `<path transform="translate(0 46)" d="${deck}"/>`,
        white.join("") + rect(-W, H + 32, 2 * W, 20, 0, C.ink, 0.18),
      ) +
      path(deck, C.ink, edge) +
      path(deck, "#D9964F") +
      clip(
        `<path d="${deck}"/>`,
        boards.join("") + ends.join("") + path(deck, "none", { stroke: "#F0B873", "stroke-width": 14 }),
      ) +
      board,
  );
}
const under = (n: number) => {
  const w = floats[n]!.w + 10;
  return `<ellipse cy="${floats[n]!.h + 20 - deckHeight}" rx="${w}" ry="44" fill="${C.ink}"/>`;
};
const mats = ["#F0433A", "#5AA9F2", "#5CC84B", "#FFC629", "#A45DE0", "#FF8A2B"].map(
  (colour) =>
    `<ellipse rx="34" ry="13" fill="${C.ink}"/><ellipse rx="30" ry="10" fill="${colour}"/><ellipse rx="20" ry="6" fill="none" stroke="#fff" stroke-opacity=".7" stroke-width="3"/>`,
);
const rolling = (n: number) => Array.from({ length: 20 }, (_, i) => () => bunker(n, i % 4));
/** Each bunker with its shadow; the last with the mats that heroes stand on. */
export const bunkers: Record<string, Record<string, Frame[]>> = {
  bunker1: { bunker1: rolling(1), bs1: Array(20).fill(under(1)) },
  bunker2: { bunker2: rolling(2), bs2: Array(20).fill(under(2)) },
  // A wide one, for heroes in a row.
  bunker_zyb: { bunker_zyb: rolling(4), bs_zyb: Array(20).fill(under(4)) },
  bunker3: { bunker3: rolling(3), bs3: Array(20).fill(under(3)), bobj3: mats },
};

/** The bubble over a guarded bunker. */
export const shields = {
  shield1: (): Drawing => ({
    svg: `<ellipse cx="240" cy="200" rx="232" ry="192" fill="#9BE6FF" fill-opacity=".28" stroke="#E4FAFF" stroke-width="10"/>`,
    w: 480,
    h: 400,
  }),
  shield2: (): Drawing => ({
    svg: line("M60 150Q90 60 190 34M400 300Q440 250 440 200", 16, "#FFFFFF") + line("M52 210v10", 16, "#FFFFFF"),
    w: 480,
    h: 400,
  }),
};
