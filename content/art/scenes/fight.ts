// The header of a fight: a plate for each side, the kitchen's timer, and a tray with a bun for every team.
import { bun } from "../arena/steamers";
import { at, box, flat, INK, shape, stroke } from "../characters/shapes";
import { C, type Face, faces } from "../colours";
import type { Pictures } from "../pictures";
import { timer } from "../pieces/timer";
import { clip, type Drawing, path, rect } from "../svg";

// ---- plates: the name on the side's colour, its bar on cream
const [WIDE, HIGH, BAND] = [292, 100, 46];
const plate = (c: Face) => (): Drawing => ({
  svg:
    rect(4, 8, WIDE - 8, HIGH, 24, INK, 0.28) +
    rect(0, 0, WIDE, HIGH, 24, INK) +
    clip(
      rect(4, 4, WIDE - 8, HIGH - 8, 20, "#000"),
      rect(0, 0, WIDE, HIGH, 0, C.cream) +
        rect(0, HIGH - 11, WIDE, 12, 0, C.edge) +
        rect(0, 0, WIDE, BAND, 0, c.lip) +
        rect(0, 0, WIDE, BAND - 5, 0, c.face) +
        rect(0, 0, WIDE, 8, 0, c.rim),
    ),
  w: WIDE,
  h: HIGH + 10,
});
/** Hangs below a plate like a price. */
const tag = (): Drawing => ({
  svg: rect(0, 0, 132, 54, 18, INK) + rect(4, 4, 124, 46, 14, C.night),
  w: 132,
  h: 54,
  slice: [24, 20, 24, 24],
});
/** What a bar has just lost. */
const lost = (): Drawing => ({ svg: rect(0, 0, 44, 28, 14, "#FFF9D8"), w: 44, h: 28, slice: [16, 13, 16, 13] });

const clock = (): Drawing => ({ svg: at(68, 78, 0, timer(), 0.82), w: 136, h: 140 });

// ---- teams
const tray = (): Drawing => ({
  svg:
    rect(4, 6, 196, 40, 16, INK, 0.25) +
    rect(0, 0, 204, 42, 17, INK) +
    rect(4, 4, 196, 34, 13, C.woodDark) +
    rect(4, 4, 196, 28, 13, C.woodLight) +
    rect(4, 8, 196, 23, 11, C.wood),
  w: 204,
  h: 46,
  slice: [24, 20, 24, 22],
});
const disc = (r: number, fill: string) =>
  path(`M${-r},0a${r},${r} 0 1,1 ${2 * r},0a${r},${r} 0 1,1 ${-2 * r},0Z`, fill);
const dish =
  (inner: string, { fill = "#8EC2FA", now = false } = {}) =>
  (): Drawing => ({
    svg: at(30, 30, 0, (now ? disc(28, "#FF8A2B") + disc(25, "#FFE483") : "") + disc(22, INK) + disc(18, fill) + inner),
    w: 60,
    h: 60,
  });
const cross = "M-6,-6L6,6M6,-6L-6,6";
const gone = "#C4BCAE";
/** What the first bite leaves. */
const bitten =
  shape("M-24,12C-28,-8 -14,-22 0,-24Q-6,-16 2,-10Q-4,-2 6,4Q2,10 8,16Q-8,19 -24,12Z", "#FFF6E4", {
    line: 5,
    dark: [4, 4],
  }) + flat(box(-10, -3, 5, 7, 2), INK);

export default {
  "tex/ui/fight/ours": plate(faces.good),
  "tex/ui/fight/theirs": plate(faces.danger),
  "tex/ui/fight/tag": tag,
  "tex/ui/fight/lost": lost,
  "tex/ui/fight/clock": clock,
  "tex/ui/fight/tray": tray,
  "tex/ui/fight/now": dish(bun(0, 1, 0.7), { now: true }),
  "tex/ui/fight/next": dish(bun(0, 1, 0.7)),
  "tex/ui/fight/bitten": dish(at(0, 1, 0, bitten, 0.7)),
  "tex/ui/fight/out": dish(stroke(cross, 10) + stroke(cross, 5, "#F0584C"), { fill: gone }),
} satisfies Pictures;
