// The ladder of duels: above the clouds, where the best three stand on step ladders; and the bands on which rivals meet.
import { box, f, INK, shape, stroke } from "../characters/shapes";
import { mix } from "../colours";
import type { Pictures } from "../pictures";
import { rays } from "../pieces/cells";
import { circle, clip, type Drawing, path, rect } from "../svg";
import { cloud, foe, foeLeft } from "../windows";

/** Higher than the arena, and lower the clouds: small screens see the lower part. */
const [W, H, DOWN] = [720, 930, 130];
const BELOW = "#E9F6FF";
const [WOOD, LIGHT] = ["#E2A45E", "#FFD9A0"];

/** Whatever flies, and one who has brought balloons, looks on. */
const sky = (): Drawing => ({
  svg:
    rect(0, 0, W, H, 0, "#7CC8F2") +
    rays(360, 380 + DOWN, 1000, "#A5DDF8", { count: 14 }) +
    circle(360, 380 + DOWN, 214, "#C8ECFC") +
    circle(360, 380 + DOWN, 164, "#E5F7FF") +
    cloud(92, 250 + DOWN, 0.9) +
    cloud(330, 130, 0.8) +
    cloud(640, 214 + DOWN, 1.1) +
    cloud(18, 480 + DOWN, 1.3) +
    cloud(704, 470 + DOWN, 1.4) +
    foe("pigeon", 250, 470 + DOWN, 0.62, [2, 0, 7]) +
    foeLeft("bag", 486, 446 + DOWN, 0.6, [2, 0]) +
    [-20, 130, 290, 450, 610, 740].map((x, i) => cloud(x, 700 + DOWN + 16 * (i % 2), 2.1)).join("") +
    rect(0, 690 + DOWN, W, H - 690 - DOWN, 0, BELOW),
  w: W,
  h: H,
  drawn: { x: -700, y: -700, w: 2200, h: 2200 },
});
const ground = (): Drawing => ({ svg: rect(0, 0, 64, 64, 0, BELOW), w: 64, h: 64 });

/** A step ladder, its top at 0: as high as it takes. */
function ladder(): Drawing {
  const [half, step, height] = [92, 60, 398];
  const sides = `M${-half + 14},10L${-half - 8},${height}M${half - 14},10L${half + 8},${height}`;
  const rungs = Array.from({ length: 6 }, (_, i) => {
    const y = 66 + step * i;
    const w = half - 10 + i * 3;
    return shape(box(-w, y, 2 * w, 20, 5), LIGHT, { line: 4, dark: [2, 4] });
  });
  const top = box(-114, -16, 228, 36, 10);
  return {
    svg:
      stroke(sides, 30, INK) +
      stroke(sides, 21, WOOD) +
      stroke(sides, 5, mix(WOOD, "#FFFFFF", 0.45)) +
      rungs.join("") +
      shape(top, "#F6D79C", {
        line: 5,
        dark: [3, 6],
        inside: stroke("M-96,-2H-20M10,-2H92M-60,7H30", 3, "#C98D45", 0.6),
      }),
    x: -120,
    y: -32,
    w: 240,
    h: 430,
  };
}

/** Behind one of two rivals: a band with light rays, from edge to edge. */
const band = (colour: string, from: number) => (): Drawing => {
  const [w, h, lean] = [720, 470, 32];
  const edge = `M0,${lean}L${w},0V${h - lean}L0,${h}Z`;
  return {
    svg:
      clip(
        path(edge, "#000"),
        rect(0, 0, w, h, 0, colour) + rays(from, h / 2, 900, mix(colour, "#FFFFFF", 0.24), { count: 16 }),
      ) +
      [0, h - lean]
        .map((y) => `M-4,${f(y + lean)}L${w + 4},${f(y)}`)
        .map((line) => stroke(line, 16, INK) + stroke(line, 6, "#FFE483"))
        .join(""),
    w,
    h,
    drawn: { x: 0, y: -10, w, h: h + 20 },
  };
};
export default {
  "tex/duel/sky": sky,
  "tex/duel/ground": ground,
  "tex/duel/ladder": ladder,
  "tex/duel/own": band("#F0584C", 190),
  "tex/duel/rival": band("#4A90E2", 530),
} satisfies Pictures;
