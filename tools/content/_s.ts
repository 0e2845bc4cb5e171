/*
 * Draws the creatures named on the command line into one PNG, a row for each, with idle and attack
 * seen from three sides. Names are separated by commas, and each module must export its creature
 * under the name of its file.
 */
import { Resvg } from "@resvg/resvg-js";
import { writeFileSync } from "node:fs";
import type { Motion, Side } from "/work/main/content/art/characters/motions";
import { actsOf } from "/work/main/content/art/characters/acts";
import { drawCreature } from "/work/main/content/art/characters/draw";
const names = (process.argv[2] ?? "").split(",");
/**
 * Without arguments a cell measures 250 * 0.8 = 200 pixels.
 */
const k = Number(process.argv[3] ?? 0.8), S = Number(process.argv[4] ?? 250), dir = process.argv[5] ?? "enemies";
let s = "", y = 0, cols = 0;
const W = S * k, H = S * k;
for (const n of names) {
  const c = (await import(`/work/main/content/art/characters/${dir}/${n}.ts`))[n];
  let x = 0, i = 0;
  for (const side of ["front", "side", "back"] as Side[])
    for (const [m, j] of [["idle", 0], ["attack", 2]] as [Motion, number][]) {
      s += `<g transform="translate(${x + W / 2} ${y + H * 0.88}) scale(${k})">${drawCreature(c, actsOf(m, side)[j]!, side)}</g>`; x += W; i++;
    }
  cols = i; y += H;
}
const svg = `<svg xmlns="http://www.w3.org/2000/svg" width="${cols * W}" height="${y}"><rect width="100%" height="100%" fill="#A7B4C6"/>${s}</svg>`;
writeFileSync("/tmp/art/sheet.png", new Resvg(svg).render().asPng());
