// Where teams have their picture taken, and the ribbon around what they get for it.
import { resting } from "../characters/creature";
import { drawCreature } from "../characters/draw";
import { pigeon } from "../characters/enemies/pigeon";
import { raccoon } from "../characters/enemies/raccoon";
import { flat, shape, stroke } from "../characters/shapes";
import { C, faces } from "../colours";
import type { Pictures } from "../pictures";
import { at, circle, clip, type Drawing, line, num, path, rect } from "../svg";

/**
 * Draws a team's photo backdrop, a ribbon and a round button with an arrow. The photo is painted
 * from back to front inside a clip that leaves an ink edge of 4, so the order of its strings
 * decides what hides what. The bow is put together once on loading, and the ribbon shrinks it onto
 * its crossing.
 */
const [W, H] = [570, 204];
const FLOOR = 164;
/**
 * Top of the wall. Raccoon and pigeon have their origins 52 and 6 below it and are painted first,
 * so the wall covers them from here down.
 */
const WALL = 58;
const flags = [C.red, faces.main.face, "#5AA9F2", faces.good.face];
/**
 * A parabola for the cord: 68 at both edges, 88 in the middle, and 83 a quarter of the way along.
 */
const hang = (x: number) => 68 + 20 * (1 - ((x - W / 2) / (W / 2)) ** 2);

/**
 * Twenty points 30 apart end exactly at 570, the full width. The flags ask `hang` for their own x,
 * so they follow the cord wherever they are.
 */
const bunting = () =>
  line(`M${Array.from({ length: 20 }, (_, i) => `${i * 30} ${num(hang(i * 30))}`).join("L")}`, 4, C.ink) +
  Array.from({ length: 13 }, (_, i) => {
    const x = 14 + i * 45;
    const edge = { stroke: C.ink, "stroke-width": 4, "stroke-linejoin": "round" };
    return at(x, hang(x) + 2, path("M-13 0H13L0 24Z", flags[i % flags.length]!, edge));
  }).join("");

/** Two who belong to no team look over the wall: they like to be in pictures. */
const photo = (): Drawing => ({
  svg:
    rect(0, 0, W, H, 18, C.ink) +
    clip(
      rect(4, 4, W - 8, H - 8, 14, "#000"),
      rect(0, 0, W, H, 0, "#BFE6F2") +
        at(64, WALL + 52, drawCreature(raccoon, resting, "front", false), { scale: 0.56 }) +
        at(506, WALL + 6, drawCreature(pigeon, resting, "side", false), { scale: 0.36 }) +
        rect(0, WALL, W, H, 0, C.ink) +
        rect(0, WALL + 4, W, H, 0, "#F2C58E") +
        Array.from({ length: 24 }, (_, i) => {
          // Four rows of six. The last begins at 158 and is mostly covered by the floor from 164.
          const y = WALL + 10 + Math.floor(i / 6) * 30;
          return rect((i % 6) * 100 + ((Math.floor(i / 6) % 2) * 50 - 20), y, 92, 22, 4, "#F7D6A8");
        }).join("") +
        rect(0, FLOOR, W, H, 0, "#B97A3D") +
        rect(0, FLOOR, W, 4, 0, C.ink) +
        rect(0, FLOOR + 4, W, 6, 0, "#D99A58") +
        bunting(),
    ),
  w: W,
  h: H,
});

/**
 * Starts and ends at 0,0, so that its mirrored copy meets it there, under the knot.
 */
const loop = shape("M0,0C-10,-26 -44,-34 -48,-12C-50,10 -16,12 0,0Z", C.red, {
  line: 5,
  dark: [3, 3],
  inside: stroke("M-8,-4Q-22,-14 -36,-14", 3, "#A81F19"),
});
const bow =
  flat("M-4,0L-22,30L-8,26L0,8L8,26L22,30L4,0Z", C.ink) +
  loop +
  `<g transform="scale(-1 1)">${loop}</g>` +
  circle(0, 0, 11, C.ink) +
  circle(0, 0, 7, C.red);
/** Around a cell of 96, and beyond its upper corner; what is in there can still be seen. */
const ribbon = (): Drawing => ({
  svg:
    rect(28, 32, 20, 96, 0, C.ink) +
    rect(32, 32, 12, 96, 0, C.red) +
    rect(16, 48, 96, 20, 0, C.ink) +
    rect(16, 52, 96, 12, 0, C.red) +
    at(38, 52, bow, { scale: 0.72 }),
  w: 112,
  h: 128,
});

const fold = (): Drawing => ({
  svg: circle(26, 26, 25, C.ink) + circle(26, 26, 21, "#FFFDF5") + line("M16 21L26 32L36 21", 6, C.ink),
  w: 52,
  h: 52,
});

export default {
  "tex/scene/teamPhoto": photo,
  "tex/ui/formation/ribbon": ribbon,
  "tex/ui/formation/fold": fold,
} satisfies Pictures;
