// Granny Bun serves blessings: her stall on the street, the winners on its roof, and the cards that come out of the steam.
import { treatSymbols } from "../../blessings";
import { C, mix, qualities } from "../colours";
import type { Pictures } from "../pictures";
import { rays } from "../pieces/cells";
import { at, circle, clip, type Drawing, line, path, rect } from "../svg";
import { emoji, picture } from "../symbols";
import { foe, hero } from "../windows";

const W = 720;
const puff = (x: number, y: number, r: number, alpha = 0.9) =>
  at(
    x,
    y,
    circle(-r * 0.8, 0, r * 0.7, C.white) + circle(0, -r * 0.4, r, C.white) + circle(r * 0.9, 0, r * 0.65, C.white),
    { alpha },
  );

const light = (id: string, r: number, stops: readonly [offset: number, alpha: number][]) =>
  `<radialGradient id="${id}" gradientUnits="userSpaceOnUse" cx="360" cy="400" r="${r}">${stops
    .map(([offset, alpha]) => `<stop offset="${offset}" stop-color="#FFC040" stop-opacity="${alpha}"/>`)
    .join("")}</radialGradient>`;
/** The night, lit by whoever has won. */
const sky = (): Drawing => ({
  svg:
    rect(0, 0, W, 640, 0, "#2B1A16") +
    light("treatBeams", 760, [
      [0, 0.95],
      [0.35, 0.55],
      [1, 0.12],
    ]) +
    rays(360, 400, 900, "url(#treatBeams)", { count: 16 }) +
    light("treatGlow", 420, [
      [0, 0.75],
      [0.5, 0.3],
      [1, 0],
    ]) +
    circle(360, 400, 420, "url(#treatGlow)"),
  w: W,
  h: 640,
  drawn: { x: 0, y: 0, w: W, h: 640 },
});
const dizzy = (x: number, y: number) =>
  [-30, 0, 30].map((dx, i) => at(x + dx, y - (i % 2) * 12, emoji("star", 28, 3), { turn: i * 20 - 20 })).join("");
/** On the roof of the stall. Whoever was beaten has a place, too. */
const gang = (): Drawing => ({
  svg:
    foe("cart", 104, 424, 1.05) +
    hero("boxer", 112, 312, 1.08, { motion: "skill", frame: 1 }) +
    foe("pigeon", 652, 424, 0.92) +
    dizzy(652, 282) +
    hero("umbrella", 556, 426, 1.1) +
    puff(292, 30, 20, 0.85) +
    puff(428, 40, 26, 0.9) +
    hero("granny", 350, 430, 1.62, { motion: "skill", frame: 1 }),
  w: W,
  h: 424,
  drawn: { x: -20, y: 0, w: W + 60, h: 440 },
});
/** Inside it is warm. */
const inside = (): Drawing => ({
  svg:
    rect(0, 0, W, 560, 0, "#2B1A16") +
    rect(14, 0, 692, 560, 0, C.ink) +
    clip(
      rect(20, 0, 680, 560, 0, "#000"),
      rect(20, 0, 680, 560, 0, "#79BFCB") + rays(360, 260, 560, "#A5DAE2", { count: 14, alpha: 0.75 }),
    ) +
    rect(20, 0, 680, 44, 0, C.ink, 0.28) +
    [6, 690]
      .map(
        (x) =>
          rect(x, 0, 24, 560, 4, C.ink) + rect(x + 4, 0, 16, 560, 2, "#D9964F") + rect(x + 4, 0, 5, 560, 2, "#F0BC80"),
      )
      .join(""),
  w: W,
  h: 560,
  drawn: { x: 0, y: 0, w: W, h: 560 },
});
const counter = (): Drawing => ({
  svg:
    rect(0, 0, W, 50, 0, C.ink) +
    rect(0, 5, W, 40, 0, "#E0A96A") +
    rect(0, 5, W, 9, 0, "#F6D3A0") +
    rect(0, 50, W, 402, 0, "#4C9DB0") +
    rect(0, 50, W, 14, 0, "#37798A") +
    [60, 180, 300, 420, 540, 660]
      .map((x) => rect(x - 2, 64, 4, 388, 0, "#428C9E") + rect(x + 2, 64, 3, 388, 0, "#62B1C2"))
      .join(""),
  w: W,
  h: 452,
});

/** A bamboo steamer; a card has just come out of it. */
const tray = (y: number, w: number) =>
  at(
    111,
    y,
    rect(-w / 2, 0, w, 36, 10, C.ink) +
      rect(-w / 2 + 5, 5, w - 10, 26, 6, "#E5B36A") +
      rect(-w / 2 + 5, 5, w - 10, 6, 5, "#F6D3A0") +
      rect(-w / 2 + 5, 16, w - 10, 6, 0, "#B97F3C") +
      rect(w / 2 - 22, 5, 17, 26, 6, "#C9904C"),
  );
const steamer = (): Drawing => ({
  svg: tray(55, 200) + tray(24, 212) + puff(26, 22, 15) + puff(196, 22, 14),
  w: 222,
  h: 92,
  drawn: { x: -10, y: 0, w: 242, h: 92 },
});

// ---- cards
const tile = (quality: number) => qualities[quality - 1]!;
const card = (quality: number) => (): Drawing => ({
  svg:
    rect(0, 8, 96, 112, 26, C.ink, 0.35) +
    rect(0, 0, 96, 114, 26, C.ink) +
    clip(
      rect(4, 4, 88, 106, 22, "#000"),
      rect(4, 4, 88, 106, 0, C.edge) + rect(4, 4, 88, 100, 0, "#FFFDF5") + rect(4, 4, 88, 42, 0, tile(quality).lip),
    ),
  w: 96,
  h: 122,
  slice: [32, 52, 32, 44],
});
const view = (quality: number) => (): Drawing => ({
  svg:
    clip(
      rect(0, 0, 188, 130, 16, "#000"),
      rect(0, 0, 188, 130, 0, tile(quality).tile) + rays(94, 65, 170, tile(quality).light, { count: 12, alpha: 0.7 }),
    ) +
    path("M18 2H170Q186 2 186 18V112Q186 128 170 128H18Q2 128 2 112V18Q2 2 18 2Z", "none", {
      stroke: C.ink,
      "stroke-width": 4,
    }),
  w: 188,
  h: 130,
});
const plate =
  (face: string, halo = "") =>
  () =>
    picture(
      (halo ? circle(0, 0, 32, halo, 0.95) : "") +
        circle(0, 0, 25, C.ink) +
        circle(0, 0, 21, face) +
        (halo ? "" : circle(0, 0, 15, mix(face, C.soft, 0.18))),
      66,
    );
const turn = () => picture(line("M9 -2A10 10 0 1 0 7 7", 4.5, C.white) + path("M2 -5H14V-15Z", C.white), 34);
const burst = (): Drawing => {
  const points = Array.from({ length: 28 }, (_, i) => {
    const [angle, far] = [(i * Math.PI) / 14, i % 2 ? 0.78 : 1];
    return `${(Math.cos(angle) * 132 * far).toFixed(1)} ${(Math.sin(angle) * 48 * far).toFixed(1)}`;
  });
  const star = `M${points.join("L")}Z`;
  return {
    svg: at(
      144,
      60,
      path(star, C.ink, { stroke: C.ink, "stroke-width": 10, "stroke-linejoin": "round" }) + path(star, C.red),
    ),
    w: 288,
    h: 120,
  };
};

export default {
  ...Object.fromEntries(treatSymbols.map((name) => [`tex/treats/${name}`, () => picture(emoji(name, 116, 4.5), 116)])),
  ...Object.fromEntries(
    [3, 4, 5].flatMap((q) => [
      [`tex/treats/card${q}`, card(q)],
      [`tex/treats/view${q}`, view(q)],
    ]),
  ),
  "tex/treats/sky": sky,
  "tex/treats/gang": gang,
  "tex/treats/inside": inside,
  "tex/treats/counter": counter,
  "tex/treats/steamer": steamer,
  "tex/treats/plate": plate("#D9BE8B"),
  "tex/treats/plateOn": plate("#FFF3CF"),
  "tex/treats/plateNew": plate("#FFC629", "#FFE483"),
  "tex/treats/turn": turn,
  "tex/treats/burst": burst,
} satisfies Pictures;
