// The championship's last rounds: a golden wok over both finalists, in which somebody takes a bath, and the noodle that ties
// a bracket's matches together. The wok's rim is around 0, 0.
import { resting } from "../characters/creature";
import { drawCreature } from "../characters/draw";
import { pigeon } from "../characters/enemies/pigeon";
import { at, flat, oval, shape, stroke } from "../characters/shapes";
import type { Pictures } from "../pictures";
import { rays } from "../pieces/cells";
import { clip, type Drawing } from "../svg";
import { emoji } from "../symbols";

const [GOLD, DEEP, SHINE] = ["#FFC629", "#B46A05", "#FFF3B8"];

// ---- the wok
const glow = (): Drawing => ({
  svg:
    flat(oval(0, 0, 194), "#FFF6D8", 0.5) +
    flat(oval(0, 0, 176), "#FFE9A8") +
    rays(0, 0, 176, "#FFF6D8", { count: 18 }),
  x: -196,
  y: -196,
  w: 392,
  h: 392,
});
const chains = (): Drawing => ({
  svg: [1, -1]
    .map((k) => `M${k * 150},-6L${k * 100},-190`)
    .map((line) => stroke(line, 14) + stroke(line, 6, "#FFE483"))
    .join(""),
  x: -160,
  y: -180,
  w: 320,
  h: 180,
});
const back = (): Drawing => ({
  svg:
    [1, -1]
      .map((k) => `M${k * 166},-4Q${k * 226},-34 ${k * 222},18Q${k * 216},52 ${k * 158},34`)
      .map((ring) => stroke(ring, 26) + stroke(ring, 13, "#F2A01F"))
      .join("") + shape(oval(0, 0, 172, 34), DEEP, { line: 7, plain: true }),
  x: -240,
  y: -42,
  w: 480,
  h: 110,
});
/** What is below the rim is under water. */
const bather = (): Drawing => ({
  svg: clip(
    '<path d="M-240,-240H240V14H-240Z"/>',
    at(4, 74, 0, drawCreature(pigeon, { ...resting, open: 0 }, "front", false), 1.02),
  ),
  x: -90,
  y: -110,
  w: 180,
  h: 126,
});
const foam = [
  [-112, 8, 24],
  [-74, -2, 30],
  [-30, 4, 26],
  [66, 2, 28],
  [108, 8, 24],
  [28, 10, 22],
  [-142, 14, 14],
  [140, 14, 15],
] as const;
const bowl = (): Drawing => ({
  svg:
    foam
      .map(
        ([x, y, r]) =>
          shape(oval(x, y, r), "#FFFFFF", { line: 5, dark: [3, 4] }) +
          flat(oval(x - r * 0.3, y - r * 0.3, r * 0.22), "#BFE6F2"),
      )
      .join("") +
    shape("M-172,0Q-166,128 0,136Q166,128 172,0Q120,34 0,34Q-120,34 -172,0Z", GOLD, {
      line: 7,
      dark: [14, 16],
      light: [7, 7],
      inside: flat("M-130,44Q-110,104 -50,118Q-96,84 -106,44Z", SHINE),
    }),
  x: -180,
  y: -40,
  w: 360,
  h: 182,
});
const bubble = (): Drawing => ({
  svg: stroke(oval(0, 0, 13), 7) + flat(oval(0, 0, 13), "#DDF4FB") + flat(oval(-4, -4, 3.6), "#FFFFFF"),
  x: -18,
  y: -18,
  w: 36,
  h: 36,
});
/** Out of the bath in a hurry. */
const towel = (): Drawing => ({
  svg:
    at(0, 0, 0, drawCreature(pigeon, { ...resting, open: 1, strike: 1 }, "front", false)) +
    shape("M-52,-62Q0,-44 52,-62L58,-14Q0,6 -58,-14Z", "#FF9DBB", {
      line: 6,
      dark: [6, 7],
      inside: [-34, -8, 18, 44].map((x) => stroke(`M${x},-64L${x + 2},6`, 8, "#FFD3E0")).join(""),
    }),
  x: -100,
  y: -170,
  w: 200,
  h: 190,
});

// ---- the noodle
const noodle = (d: string) => stroke(d, 17) + stroke(d, 9, "#FFE08A") + stroke(d, 2.5, "#FFF6D0");
/** From a match down to the next; turned around, up to it. */
const strand = (): Drawing => ({
  svg: noodle("M-4,12C40,12 20,84 66,84"),
  w: 62,
  h: 96,
});
/** Out of the bowl into the last match. */
const thread = (): Drawing => ({ svg: noodle("M-4,12Q50,4 114,12"), w: 110, h: 24 });
/** Both matches of a round hang in the same bowl. */
const loop = (): Drawing => ({
  svg: noodle("M-4,12C46,22 34,164 -48,218") + noodle("M-4,456C52,446 38,276 -48,226"),
  x: -50,
  y: 0,
  w: 90,
  h: 468,
});
const soup = (): Drawing => ({
  svg: flat(oval(0, 0, 100), "#FFE483", 0.6) + at(-4, -8, 0, emoji("steaming-bowl", 132, 5)),
  x: -100,
  y: -100,
  w: 200,
  h: 200,
});

export default {
  "tex/finals/glow": glow,
  "tex/finals/chains": chains,
  "tex/finals/back": back,
  "tex/finals/bather": bather,
  "tex/finals/bowl": bowl,
  "tex/finals/bubble": bubble,
  "tex/finals/towel": towel,
  "tex/finals/strand": strand,
  "tex/finals/thread": thread,
  "tex/finals/loop": loop,
  "tex/finals/soup": soup,
} satisfies Pictures;
