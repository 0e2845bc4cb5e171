// What celebrates: light beams, a glow, confetti and sparks.
import { C } from "../colours";
import { circle, type Drawing, path, rect } from "../svg";
import { starShape } from "./marks";

const light = (id: string, kind: "linear" | "radial", place: string, stops: [at: number, alpha: number][]) =>
  `<${kind}Gradient id="${id}" gradientUnits="userSpaceOnUse" ${place}>${stops
    .map(([at, alpha]) => `<stop offset="${at}" stop-color="#FFC040" stop-opacity="${alpha}"/>`)
    .join("")}</${kind}Gradient>`;

/** One beam, its origin at the middle of the lower edge. Sixteen of them make a circle with gaps as wide. */
export const ray = (): Drawing => ({
  svg:
    light("ray", "linear", 'x1="0" y1="640" x2="0" y2="0"', [
      [0, 0.75],
      [0.45, 0.34],
      [1, 0],
    ]) + path("M63 640L0 0H126Z", "url(#ray)"),
  w: 126,
  h: 640,
});
export const glow = (): Drawing => ({
  svg:
    light("glow", "radial", 'cx="64" cy="64" r="64"', [
      [0, 0.7],
      [0.45, 0.3],
      [1, 0],
    ]) + circle(64, 64, 64, "url(#glow)"),
  w: 128,
  h: 128,
});
/** White, to be tinted. */
export const confetti = (): Drawing => ({ svg: rect(0, 0, 16, 12, 2, C.white), w: 16, h: 12 });
export const spark = (): Drawing => ({
  svg: `<g transform="translate(18 18)">${starShape(14, "#FFF3A8", 4)}</g>`,
  w: 36,
  h: 36,
});
