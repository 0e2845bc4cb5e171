// Other players' cards: their shop at night, whoever spies on it, the kitchen scale, and the crew's two shifts.
import { resting } from "../characters/creature";
import { drawCreature, drawPerson } from "../characters/draw";
import { pigeon } from "../characters/enemies/pigeon";
import { courier } from "../characters/heroes/courier";
import { type Point, at as put, shape, stroke } from "../characters/shapes";
import { C, outline } from "../colours";
import type { Pictures } from "../pictures";
import { rays } from "../pieces/cells";
import { at, circle, clip, type Drawing, line, num, path, rect } from "../svg";
import { emoji } from "../symbols";

/**
 * Draws the pieces of a player's card, each as a function that returns one `Drawing`. Backgrounds
 * and figures that are cut off go through `framed`, so their parts may be larger than the picture;
 * the bush and the scale's parts are drawn around an origin of their own and say with `x` and `y`
 * where their box begins. Two helpers place things: `at` takes a place, a drawing and options,
 * while `put` takes a turn before the drawing. Day and night share `shift`, `counterTop` and
 * `bird` and differ in what they hand over.
 */
const W = 674;
/** Whatever reaches beyond the picture is cut off. */
const framed = (svg: string, w: number, h: number): Drawing => ({
  svg: clip(rect(0, 0, w, h, 0, "#000"), svg),
  w,
  h,
  drawn: { x: -1000, y: -1000, w: 2700, h: 2700 },
});

// ---- the window
const [WINDOW, WALL] = [684, 136];
const bulbs = ["#FFE483", "#FF9C8A", "#A2EB84"];
/**
 * A parabola for the sagging cord: 34 at both edges, 56 in the middle, as y grows downwards. At
 * 236 it gives about 54.
 */
const hang = (x: number) => 34 + 22 * (1 - ((x - W / 2) / (W / 2)) ** 2);
/**
 * The last of the 23 points lies at 682, beyond the width of 674, so the cord leaves the picture
 * instead of ending in it. The bulbs ask `hang` as well, so they follow if the sag changes.
 */
const lights = () =>
  line(`M${Array.from({ length: 23 }, (_, i) => `${i * 31} ${num(hang(i * 31))}`).join("L")}`, 4, C.ink) +
  [48, 142, 236, 330, 424, 518, 612]
    .map((x, i) => {
      const colour = bulbs[i % bulbs.length]!;
      return at(x, hang(x) + 14, circle(0, 0, 24, colour, 0.35) + circle(0, 0, 12, C.ink) + circle(0, 0, 8.5, colour));
    })
    .join("");
const boards = () =>
  Array.from({ length: 14 }, (_, i) => {
    const y = WALL + i * 40;
    // The joints look scattered but are the same on every call: the rows get 30, 227, 424, 621,
    // then 218, as 788 wraps around at 600.
    return rect(0, y, W, 4, 0, "#C98845") + rect(((i * 197) % 600) + 30, y, 4, 40, 0, "#C98845");
  }).join("");
/**
 * The floor is as high as the whole window but starts at 136, so it runs out below, and `framed`
 * cuts it. The ink edges and the lights come after the pools of light, which would tint them
 * otherwise.
 */
const shopWindow = (): Drawing =>
  framed(
    rect(0, 0, W, WINDOW, 0, "#FFDF8F") +
      rays(W / 2, 160, 700, "#FFEBB5", { count: 16 }) +
      rect(0, WALL, W, WINDOW, 0, "#DE9C55") +
      boards() +
      [300, 588]
        .map((y) => `<ellipse cx="270" cy="${y}" rx="290" ry="104" fill="#FFE9B0" fill-opacity="0.34"/>`)
        .join("") +
      rect(0, WALL - 4, W, 5, 0, C.ink) +
      lights() +
      rect(0, WINDOW - 5, W, 5, 0, C.ink),
    W,
    WINDOW,
  );

// ---- the street before it
const pavement = (): Drawing =>
  framed(
    rect(0, 0, 720, 54, 0, "#8F8778") +
      rect(0, 0, 720, 7, 0, "#B5AD9C") +
      Array.from({ length: 8 }, (_, i) => line(`M${i * 94 + 40} 12L${i * 94 + 28} 46`, 3, "#776F61")).join("") +
      rect(0, 50, 720, 4, 0, C.ink),
    720,
    54,
  );
const bush = (): Drawing => ({
  svg: shape("M-76,0C-92,-34 -66,-56 -48,-56C-44,-98 44,-98 48,-56C66,-56 92,-34 76,0Z", "#5DA33A", {
    dark: [9, 8],
    light: [6, 6],
    inside: stroke("M-24,-62Q-14,-76 4,-76M30,-36Q44,-40 52,-28M-52,-30Q-46,-40 -32,-38", 7, "#8CCB5E"),
  }),
  x: -92,
  y: -98,
  w: 184,
  h: 106,
});
/** `gap`: how far apart the eyes behind them are. */
const binoculars = (gap: number, r: number) =>
  stroke(`M${-gap},0H${gap}`, 12) +
  [-gap, gap]
    .map((x) => circle(x, 0, r + 5, C.ink) + circle(x, 0, r, "#8EC8F5") + circle(x - 4, -4, r / 3, C.white))
    .join("");
/** Only what looks out of a bush. */
const pip = (): Drawing => {
  const hands = {
    near: { to: [-27, -74] as Point, side: -1 as const },
    far: { to: [27, -74] as Point, side: 1 as const },
  };
  // These have to be spread after the courier: a key that is there with `undefined` replaces his,
  // a missing one would not.
  const empty = { behind: undefined, before: undefined, tool: undefined, farTool: undefined };
  const who = drawPerson({ ...courier, ...empty }, { pose: hands }, 4, false, true);
  // He stands at 200 but the picture ends at 134, so his lower part is cut off. The binoculars
  // share his x of 80 and come last, over his face.
  return framed(at(80, 200, who) + at(80, 78, binoculars(17, 14)), 160, 134);
};
/**
 * With a gap of 17 and a radius of 12 plus 5 of ink, the two lenses just touch at 75.
 */
const beak = (): Drawing =>
  framed(
    at(75, 132, drawCreature(pigeon, resting, "front", false), { scale: 0.8 }) + at(75, 42, binoculars(17, 12)),
    150,
    96,
  );
const block = (): Drawing => ({
  svg: at(32, 32, emoji("prohibited", 60, 3)),
  w: 64,
  h: 64,
});

// ---- the kitchen scale
const KITCHEN = 380;
const kitchen = (): Drawing =>
  framed(
    rect(0, 0, W, KITCHEN, 0, "#8ED4F5") +
      rays(W / 2, 170, 700, "#B5E5FA", { count: 16 }) +
      rect(0, KITCHEN - 22, W, 22, 0, "#DE9C55") +
      rect(0, KITCHEN - 26, W, 5, 0, C.ink) +
      rect(0, KITCHEN - 5, W, 5, 0, C.ink),
    W,
    KITCHEN,
  );
const post = (): Drawing => ({
  svg:
    path("M-16 24H16L28 268H-28Z", C.red, outline(6)) +
    path("M-10 30H0L-6 262H-20Z", "#FF8F7F") +
    rect(-70, 258, 140, 34, 10, C.ink) +
    rect(-64, 264, 128, 22, 6, C.red) +
    circle(0, 14, 24, C.ink) +
    circle(0, 14, 18, "#FFE483"),
  x: -74,
  y: -12,
  w: 148,
  h: 306,
});
const beam = (): Drawing => ({
  svg:
    rect(-208, -11, 416, 22, 11, C.ink) + rect(-202, -5, 404, 10, 5, "#FFC629") + rect(-202, -5, 404, 4, 2, "#FFE483"),
  x: -210,
  y: -13,
  w: 420,
  h: 26,
});
/**
 * 0,0 is near the point where the cords meet, so the pan hangs from its origin. The bowl comes
 * after the cords and covers their ends.
 */
const pan = (): Drawing => ({
  svg:
    line("M0 4L-96 134M0 4L96 134", 9, C.ink) +
    line("M0 4L-96 134M0 4L96 134", 4, "#FFE483") +
    path("M-116 132H116Q92 178 0 178Q-92 178 -116 132Z", "#F2A01F", outline(6)) +
    path("M-106 136H106L102 146H-102Z", "#FFE08F"),
  x: -122,
  y: 0,
  w: 244,
  h: 184,
});

// ---- two shifts
const [SHIFT, COUNTER] = [300, 138];
const shift = (sky: string, beams: string, more: string) => () =>
  framed(rect(0, 0, W, SHIFT, 0, sky) + rays(150, 60, 800, beams, { count: 14 }) + more, W, SHIFT);
/**
 * Ink fills everything first; top and front leave 5 of it above and below, as 17 + 116 ends at 133
 * of 138.
 */
const counterTop = (top: string, front: string) => () =>
  framed(
    rect(0, 0, W, COUNTER, 0, C.ink) + rect(0, 5, W, 12, 0, top) + rect(0, 17, W, COUNTER - 22, 0, front),
    W,
    COUNTER,
  );
/**
 * `more` goes inside the same scale as the pigeon, so it is drawn in the bird's own coordinates
 * and shrinks with it.
 */
const bird = (more = "") => at(600, 172, drawCreature(pigeon, resting, "front", false) + more, { scale: 0.86 });
const asleep =
  put(0, -112, 0, shape("M-34,-12H34Q38,12 20,12Q6,12 0,4Q-6,12 -20,12Q-38,12 -34,-12Z", C.red, { line: 5 })) +
  stroke("M-24,-114q6,6 12,0M12,-114q6,6 12,0", 4, C.white) +
  stroke("M44,-132h14l-14,16h14M66,-156h10l-10,12h10", 5, "#CFE0FF");
const sun = at(54, 58, rays(0, 0, 46, "#FF9A3C", { count: 9 }) + circle(0, 0, 35, C.ink) + circle(0, 0, 30, "#FFC629"));
/**
 * Two arcs between the same two points: the long way round with a radius of 28, and back the short
 * way with 24, which leaves a crescent.
 */
const moon = path("M84 14A28 28 0 1 0 92 54A24 24 0 0 1 84 14Z", "#FFE08F", outline(5));
/**
 * x and y take turns in one list. Even places draw a star with the number after them, odd ones
 * give an empty array that `flatMap` drops, so the length has to stay even.
 */
const stars = [330, 34, 440, 24, 520, 70, 300, 96, 650, 30]
  .flatMap((x, i, all) => (i % 2 ? [] : circle(x, all[i + 1]!, 4, "#FFE9A0")))
  .join("");

export default {
  "tex/card/window": shopWindow,
  "tex/card/pavement": pavement,
  "tex/card/bush": bush,
  "tex/card/pip": pip,
  "tex/card/beak": beak,
  "tex/card/block": block,
  "tex/card/kitchen": kitchen,
  "tex/card/post": post,
  "tex/card/beam": beam,
  "tex/card/pan": pan,
  "tex/card/day": shift("#8ED4F5", "#B5E5FA", sun + bird()),
  "tex/card/dayFloor": counterTop("#F3BE7C", "#DE9C55"),
  "tex/card/night": shift("#4C3F94", "#5A4CA8", stars + moon + bird(asleep)),
  "tex/card/nightFloor": counterTop("#B083C4", "#8B5A9B"),
} satisfies Pictures;
