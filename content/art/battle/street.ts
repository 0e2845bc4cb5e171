// The street: pavement and road that scroll.
import { C, mix } from "../colours";
import { at, type Drawing, line, num, path, rect } from "../svg";

/** Side of a tile that repeats in both directions, and the way the street runs on it: 9 up, 4 to the right. */
export const tile = 720;
const slope: [number, number] = [9, 4];
const long = Math.hypot(...slope);
const slab = tile / long;
/** Degrees by which whatever lies along the street is turned. */
export const angle = (Math.atan2(slope[1], slope[0]) * 180) / Math.PI;

export interface Floor {
  slab: string;
  joint: string;
  light: string;
  dark: string;
  /** What lies on slab n of 97, drawn around the slab's middle. */
  on?: (n: number) => string;
}
interface Ground extends Floor {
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
export function pavement(g: Floor): Drawing {
  // 97 slabs make a tile; each has its number in it, wherever it is seen.
  const numberOf = (i: number, j: number) => ((((i + 75 * j) % 97) + 97) % 97) + 1;
  let slabs = "";
  let things = "";
  for (let i = -16; i < 16; i++)
    for (let j = -16; j < 16; j++) {
      const n = numberOf(i, j);
      if (n % 6 < 2) slabs += rect(i * slab + 3, j * slab + 3, slab - 6, slab - 6, 4, n % 6 ? g.light : g.dark);
      const lies = g.on?.(n);
      if (lies) things += at((i + 0.5) * slab, (j + 0.5) * slab, lies, { turn: -angle });
    }
  const joints = Array.from(
    { length: 33 },
    (_, i) => `M${num((i - 16) * slab)} -1300V1300M-1300 ${num((i - 16) * slab)}H1300`,
  ).join("");
  return {
    svg:
      rect(-tile, -tile, 3 * tile, 3 * tile, 0, g.slab) +
      at(0, 0, slabs + line(joints, 4, g.joint) + things, { turn: angle }),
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

/** A band along the way: from, to, colour; 0 is the middle. */
export type Stripe = readonly [from: number, to: number, colour: string];
/** Half of what a fight takes place on, without its outline. */
export const HALF = 312;
/** So far left of the road's middle fights have theirs: both their corners show where they are. */
const ASIDE = 26;
/** Bands of these widths along both sides of a lane. */
export function lined(ground: string, ...bands: [width: number, colour: string][]): Stripe[] {
  let half = HALF;
  const all: Stripe[] = [[-half - 5, half + 5, C.ink]];
  for (const [width, colour] of [...bands, [0, ground] as const]) {
    all.push([-half, half, colour]);
    half -= width;
  }
  return all;
}
/** What a fight takes place on; a short piece, like the road's. */
export function lane(stripes: readonly Stripe[]): Drawing {
  const [w, h] = [740, 60];
  const middle = w / 2 - ASIDE;
  return { svg: stripes.map(([from, to, colour]) => rect(middle + from, 0, to - from, h, 0, colour)).join(""), w, h };
}

/** A hole across the road. */
export const gully = (g: Ground): Drawing => ({
  svg:
    path("M8 40Q20 12 70 20T190 14T300 22T372 40Q360 70 300 64T180 70T60 64T8 40Z", C.ink) +
    path("M18 41Q30 20 74 27T190 22T298 30T362 42Q350 60 298 56T180 61T62 56T18 41Z", mix(g.roadShade, "#23140B", 0.7)),
  w: 380,
  h: 84,
});
