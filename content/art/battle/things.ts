// What skills leave on the street, drawn around 0, 0; names as the battle's tables have them.

import { popcorn } from "../characters/guns/stall";
import { pearl } from "../characters/heroes/boba";
import { hull } from "../characters/heroes/canoe";
import { sugarDragon } from "../characters/heroes/sugar";
import { P } from "../characters/palette";
import { at, flat, INK, oval, shape, stroke } from "../characters/shapes";
import { emoji } from "../symbols";
import type { Frame } from "./effects";

/**
 * The height is 0.24 of the width, so a width of 41.4 gives about 9.9. Frames join it before the
 * symbol, which therefore paints over it.
 */
const ground = (width: number) => flat(oval(0, 0, width, width * 0.24), INK, 0.22);
/** A symbol that hops on the spot. */
const hopping = (name: string, size: number, heights = [0, 4, 7, 4]): Frame[] =>
  heights.map((h) => () => ground(size * 0.4 - h) + at(0, -size * 0.45 - h, 0, emoji(name, size, 4)));
/** One that drives: it shakes a little and leaves puffs. */
const driving = (name: string, size: number): Frame[] =>
  [0, 1, 2, 3].map(
    (i) => () =>
      ground(size * 0.45) +
      [0, 1]
        .map((j) =>
          shape(oval(size * 0.5 + ((i * 7 + j * 12) % 26), -8 - j * 8, 8 - ((i + j) % 3) * 2), "#F4EBDD", {
            line: 4,
            plain: true,
          }),
        )
        .join("") +
      at(0, -size * 0.42 - (i % 2) * 3, 0, emoji(name, size, 4)),
  );
/**
 * Quarter turns around the symbol's own middle, without a shadow. The step from 270 back to 0 is
 * as large as the others, so the loop runs evenly.
 */
const spinning = (name: string, size: number): Frame[] =>
  [0, 90, 180, 270].map((turn) => () => at(0, 0, turn, emoji(name, size, 4)));

/**
 * `on` is how brightly the tube burns; post and board stay the same. The three zigzags go from
 * wide to narrow, since each must lie on the one before. At 0.6 the wide glow has an opacity of
 * 0.24, the other two 0.6.
 */
const neonSign: Frame[] = [1, 0.6, 1, 0.8].map(
  (on) => () =>
    ground(40) +
    stroke("M0,0V-34", 12) +
    stroke("M0,0V-34", 5, P.steel) +
    shape("M-46,-104H46Q54,-104 54,-96V-44Q54,-36 46,-36H-46Q-54,-36 -54,-44V-96Q-54,-104 -46,-104Z", "#54305F", {
      line: 6,
      plain: true,
    }) +
    stroke("M-34,-82L-8,-56L8,-86L34,-58", 14, "#FF5FC0", 0.4 * on) +
    stroke("M-34,-82L-8,-56L8,-86L34,-58", 7, "#FF9ADB", on) +
    stroke("M-34,-82L-8,-56L8,-86L34,-58", 3, "#FFF4FB", on),
);
const colours = ["#FF5FC0", "#FFE27A", "#5AA9F2", "#5CC84B"];
/**
 * Ring j takes in the next frame the colour ring j + 1 has now, so the colours travel outwards and
 * are back where they began after four frames. The 4 in the index must match the number of
 * colours.
 */
const danceFloor: Frame[] = [0, 1, 2, 3].map(
  (i) => () =>
    [0, 1, 2, 3]
      .map((j) => {
        // 104, 78, 52, 26: the largest comes first, or it would cover the smaller ones. All are
        // half transparent, so the colours mix towards the middle.
        const r = 104 - j * 26;
        return flat(oval(0, 0, r, r * 0.5), colours[(i + j) % 4]!, 0.5);
      })
      .join("") + stroke(oval(0, 0, 104, 52), 5, "#FFFFFF", 0.8),
);
/**
 * The leaflets stay where they are and only flutter by 6 degrees between two frames. Their turns
 * follow from the index: number 3 has 141, then 147.
 */
const leaflets: Frame[] = [0, 1].map(
  (i) => () =>
    [
      [-60, 8],
      [-24, -22],
      [10, 20],
      [44, -14],
      [74, 12],
      [-6, 0],
    ]
      .map(([x, y], j) =>
        at(
          x!,
          y!,
          j * 47 + i * 6,
          shape("M-14,-10H14V10H-14Z", j % 2 ? "#FFF3C2" : "#FFFFFF", {
            line: 4,
            plain: true,
            inside: stroke("M-8,-3H8M-8,3H4", 3, P.red),
          }),
        ),
      )
      .join(""),
);
/** Painted on the street around the shop, drawn at half its size; it fills up from the middle. */
const [WIDE, HIGH] = [160, 128];
/**
 * Here `turn` is a length along the outline, not degrees: the dashes repeat every 44 and move by 8
 * a frame. They are set on the group so that the dark and the red stroke inherit the same ones and
 * stay in step.
 */
const circle: Frame[] = [0, 8, 16, 24].map(
  (turn) => () =>
    `<g stroke-dasharray="30 14" stroke-dashoffset="${turn}">${stroke(oval(0, 0, WIDE, HIGH), 12, INK, 0.5)}${stroke(oval(0, 0, WIDE, HIGH), 7, "#FF5A4A")}</g>`,
);
const circleFull: Frame[] = [
  () => flat(oval(0, 0, WIDE, HIGH), "#FF3B30", 0.34) + stroke(oval(0, 0, WIDE, HIGH), 6, "#FFD1C4", 0.9),
];
/** A ring under somebody who is guarded. */
const guarded: Frame[] = [0, 4, 8, 4].map(
  (more) => () =>
    flat(oval(0, 0, 44 + more, 17 + more * 0.4), "#4FC3F7", 0.28) +
    stroke(oval(0, 0, 44 + more, 17 + more * 0.4), 5, "#BFEFFF", 0.9),
);
/** What is higher up would be cut off: it comes later. */
const HIGHEST = 118;
/** From the sky, and all over the place. */
const popcornRain: Frame[] = Array.from(
  { length: 7 },
  (_, i) => () =>
    Array.from({ length: 11 }, (_, j) => {
      // Worked out from j alone, so a piece keeps its place from frame to frame. The remainder
      // spreads them from -75 to 74: j = 1 gives -34, j = 2 gives 7.
      const x = ((j * 41) % 150) - 75;
      const floor = ((j * 37) % 60) - 30;
      // Height over the spot where it lands, 40 less in each frame and never below 0. Pieces start
      // up to 72 higher than others: for j = 3 it is 190, 150, 110, 70, 30, 0, 0, so that one
      // shows from the third frame on.
      const up = Math.max(0, HIGHEST - i * 40 + (j % 4) * 24);
      return up > HIGHEST ? "" : popcorn(x * (1 + i * 0.03), floor - up, 0.9 + (j % 3) * 0.2);
    }).join(""),
);

/**
 * Each frame is a function, so its drawing is made when it is called and not when this table is
 * built. A list with one frame, like the banana's, stands still.
 */
export const things: Record<string, Frame[]> = {
  // Beside the gun, not before its face.
  toolbox: [0, 3, 5, 3].map((h) => () => at(96, 34, 0, ground(26) + at(0, -28 - h, 0, emoji("toolbox", 66, 4)))),
  neonSign,
  parasol: [0, 2, 3, 2].map((h) => () => at(0, -96 - h, 0, emoji("umbrella", 150, 4))),
  rainCloud: hopping("sun-behind-rain-cloud", 96, [60, 64, 67, 64]),
  danceFloor,
  speaker: hopping("loudspeaker", 88),
  sugarDragon: [-10, -2, 10, 2].map((turn) => () => ground(30) + at(0, -30 - Math.abs(turn), turn, sugarDragon, 0.8)),
  pearls: [0, 1, 2, 3].map(
    (i) => () =>
      [
        [-44, 6],
        [-8, -22],
        [14, 16],
        [46, -8],
      ]
        .map(([x, y], j) => at(x!, y! - ((i + j) % 4) * 3, i * 90, pearl))
        .join(""),
  ),
  satellite: hopping("satellite", 84, [60, 64, 67, 64]),
  canoe: [0, 1, 2, 3].map((i) => () => at(0, 0, i * 90, at(0, 42, 0, hull(90)))),
  scooter: driving("motor-scooter", 92),
  leaflets,
  circle,
  circleFull,
  banana: hopping("banana", 70, [0]),
  van: driving("minibus", 110),
  towTruck: driving("delivery-truck", 120),
  baguette: spinning("baguette-bread", 86),
  guarded,
  popcornRain,
  assistBunker: [0, 3, 5, 3].map(
    (more) => () =>
      flat(oval(0, 0, 62 + more, 25 + more * 0.4), P.green, 0.5) +
      stroke(oval(0, 0, 62 + more, 25 + more * 0.4), 5, "#D9FFC4"),
  ),
};
