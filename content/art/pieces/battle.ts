// Bars, circles and marks that the battle draws over and under its fighters; their names are the battle's.
import { C, faces } from "../colours";
import type { Pictures } from "../pictures";
import { at, clip, type Drawing, num, path, rect } from "../svg";
import { emoji } from "../symbols";
import * as mark from "./marks";

const ellipse = (rx: number, ry: number, fill: string, alpha: number) =>
  `<ellipse cx="${rx + 4}" cy="${ry + 4}" rx="${rx}" ry="${ry}" fill="${fill}" fill-opacity="${alpha}"/>`;
const shadow = (): Drawing => ({ svg: ellipse(34, 10, C.ink, 0.26), w: 76, h: 28 });
/** The circle under somebody who matters. */
const ring = (colour: string, rx = 46): Drawing => {
  const ry = rx * 0.38;
  const edge = (r: number, width: number) =>
    `<ellipse cx="${rx + 4}" cy="${ry + 4}" rx="${rx - r}" ry="${ry - r * 0.6}" fill="none" stroke="${colour}" stroke-width="${width}"/>`;
  return { svg: ellipse(rx, ry, colour, 0.3) + edge(2, 5) + edge(12, 2), w: 2 * rx + 8, h: 2 * ry + 8 };
};

const back = (w: number, h: number): Drawing => ({
  svg: rect(0, 0, w, h, h / 2, C.ink) + rect(3, 3, w - 6, h - 6, h / 2 - 3, C.trough),
  w,
  h,
});
/** A fill as large as its ground, so that both lie on one middle. */
const fill = (w: number, h: number, colour: string, light: string): Drawing => {
  const inner = rect(3, 3, w - 6, h - 6, h / 2 - 3, colour);
  return { svg: inner + clip(inner, rect(3, 3, w - 6, (h - 6) * 0.4, 0, light, 0.7)), w, h };
};
const [barW, barH] = [58, 14];
const [bossW, bossH] = [190, 28];

/** Lines that part the bar of a hero's special power. */
const segments = (count: number): Drawing => ({
  svg:
    rect(0, 0, barW, 10, 0, C.ink, 0.01) +
    Array.from({ length: count - 1 }, (_, i) => rect((barW * (i + 1)) / count - 1, 1, 2, 8, 0, C.ink)).join(""),
  w: barW,
  h: 10,
});

/** A boss's bar: a skull at its left end, the trough beside it. */
const bossBack = (): Drawing => {
  const trough = back(bossW, bossH);
  return { svg: at(40, 10, trough.svg) + at(26, 24, emoji("skull", 48, 4)), w: bossW + 40, h: 48 };
};

/** A wide star with uneven rays, in the middle of 250 x 120. */
function burst(rx: number, ry: number): string {
  const corners = Array.from({ length: 26 }, (_, i) => {
    const a = (i * Math.PI) / 13;
    const reach = i % 2 ? 0.66 : 0.86 + 0.14 * ((i * 5) % 3 === 0 ? 1 : 0);
    return `${num(125 + Math.cos(a) * rx * reach)} ${num(60 + Math.sin(a) * ry * reach)}`;
  });
  return `M${corners.join("L")}Z`;
}

export const battle: Pictures = {
  shadow_1: shadow,
  icon_BossCircle: () => ring("#F0433A", 90),
  icon_FriendCircle: () => ring("#5CC84B"),
  icon_HeroCircle: () => ring("#FFC629"),
  icon_EnemyCircle: () => ring("#F0433A"),
  icon_Fri: () => ({
    svg: path("M14 30L2 10H26Z", "#5CC84B", { stroke: C.ink, "stroke-width": 4, "stroke-linejoin": "round" }),
    w: 28,
    h: 34,
  }),
  hpbg: () => back(barW, barH),
  hp1: () => fill(barW, barH, faces.good.face, faces.good.rim),
  hp2: () => fill(barW, barH, faces.danger.face, faces.danger.rim),
  armor: () => fill(barW, barH, "#C9D3DC", "#FFFFFF"),
  shield: () => fill(barW, barH, "#4FC3F7", "#D4F5FF"),
  lock: mark.lock,
  bar5_3: bossBack,
  bar5_4: () => fill(bossW, bossH, faces.danger.face, faces.danger.rim),
  bar5_5: () => ({
    svg: [1, 2, 3].map((i) => rect((bossW * i) / 4 - 1.5, 4, 3, bossH - 8, 0, C.ink, 0.5)).join(""),
    w: bossW,
    h: bossH,
  }),
  bar5_6: () => fill(bossW, bossH, "#4FC3F7", "#D4F5FF"),
  bar5_7: () => fill(bossW, bossH, "#C9D3DC", "#FFFFFF"),
  bar4_4: () => back(barW, 10),
  bar4_5: () => fill(barW, 10, faces.main.face, faces.main.rim),
  ...Object.fromEntries([2, 3, 4, 5, 6, 7, 8, 9, 10].map((n) => [`bar4_6_${n}`, () => segments(n)])),
  msg1: () => ({ svg: rect(0, 0, 80, 56, 28, C.night, 0.86), w: 80, h: 56, slice: [30, 27, 30, 27] }),
  /** Behind the number of a critical hit. */
  critical: () => ({
    svg: path(burst(124, 58), C.ink) + path(burst(116, 52), "#FF8A2B") + path(burst(92, 38), "#FFB23E"),
    w: 250,
    h: 120,
  }),
  /** A line of speed. */
  streak: () => ({ svg: rect(0, 0, 150, 6, 3, C.white, 0.8), w: 150, h: 6 }),
};
