// Things that belong to one hero alone. They sleep until somebody wakes them up.
import { at, box, dark, flat, oval, type Point, shape, starPath, stroke } from "../characters/shapes";
import { C } from "../colours";
import type { Pictures } from "../pictures";
import type { Drawing } from "../svg";

/**
 * Draws a set of items with faces, each in two states, awake and asleep. An entry in the table
 * gives a body and the spot for its face; one function lays the face over the body, and the export
 * turns each entry into two named pictures. A new entry therefore needs no other change. Bodies
 * and faces are drawn around 0,0, and the picture spans -120 to 120 both ways, so anything beyond
 * that falls outside it.
 */
const SIZE = 240;

/** Two eyes and a mouth around a place; asleep, and awake. */
const face = ([x, y]: Point, scale: number, awake: boolean): string => {
  // The side is -1 or 1 and mirrors just the eye's centre, 21 from the middle. The pupil's shift
  // of 3 and the glint's of 6 are not mirrored, so both eyes look the same way. Asleep, the eye is
  // a single curve sagging downwards.
  const eye = (side: number) =>
    awake
      ? shape(oval(side * 21, 0, 16, 19), "#FFFFFF", { line: 5, plain: true }) +
        flat(oval(side * 21 + 3, 2, 8.5, 10), C.ink) +
        flat(oval(side * 21 + 6, -3, 3.4), "#FFFFFF")
      : stroke(`M${side * 21 - 12},0Q${side * 21},11 ${side * 21 + 12},0`, 6);
  const mouth = awake
    ? shape("M-13,25Q0,30 13,25Q12,44 0,44Q-12,44 -13,25Z", "#8E2F3C", {
        line: 5,
        plain: true,
        inside: flat(oval(0, 44, 8, 6), "#F2705E"),
      })
    : stroke("M-6,27Q0,31 6,27", 5);
  const cheeks = flat(oval(-42, 20, 9, 6), "#F2705E", 0.65) + flat(oval(42, 20, 9, 6), "#F2705E", 0.65);
  // The face is built around 0,0 and moved and scaled as a whole here, so its proportions hold on
  // any body. Cheeks are added just when awake.
  return at(x, y, 0, eye(-1) + eye(1) + mouth + (awake ? cheeks : ""), scale);
};

/**
 * The body is finished SVG, made once on load. The face's place uses the body's coordinates, and
 * the scale applies to the face alone.
 */
interface Thing {
  body: string;
  face: [at: Point, scale: number];
}
const [RED, GOLD, STEEL, WOOD] = ["#F0433A", "#FFC629", "#D5DEE6", "#C98845"];
/**
 * Shading options for a body: the dark offset varies, the light one stays 4,4. It is spread into
 * the options so that an inside can be added beside it. The casts are needed because a plain array
 * literal would be typed as number[] and not as a pair.
 */
const look = (x: number, y: number) => ({ dark: [x, y] as Point, light: [4, 4] as Point });

/**
 * Handles are one path stroked twice, first wide, then narrower in colour, which leaves a rim: 15
 * under 6 shows 4.5 on either side. The lunch box handle comes before its box, so its ends at y
 * -70 vanish behind the lid edge at -72. The key becomes part of the texture name, so renaming it
 * renames both pictures.
 */
const things: { [name: string]: Thing } = {
  // Two meals fit in.
  box: {
    body:
      stroke("M-40,-70V-92H40V-70", 15) +
      stroke("M-40,-70V-92H40V-70", 6, GOLD) +
      shape(box(-84, -72, 168, 142, 18), GOLD, {
        ...look(10, 10),
        inside: flat("M-90,-80H90V-44H-90Z", RED) + stroke("M-90,-44H90", 5),
      }) +
      shape(box(-24, -58, 48, 26, 8), "#FFF4DC", { line: 5, dark: [2, 3] }),
    face: [[0, 2], 1.1],
  },
  ladle: {
    body:
      stroke("M50,10L66,-92Q68,-106 54,-104", 20) +
      stroke("M50,10L66,-92Q68,-106 54,-104", 10, WOOD) +
      shape("M-86,-14H72Q76,72 -7,78Q-90,72 -86,-14Z", STEEL, look(12, 10)) +
      shape(oval(-7, -14, 80, 17), "#F6B04A", {
        line: 6,
        dark: [0, 0],
        inside: flat(oval(-34, -18, 16, 5), "#FFE483"),
      }),
    face: [[-7, 22], 0.95],
  },
  wrench: {
    body: at(
      0,
      0,
      18,
      shape(
        "M-40,2V66Q-40,98 0,98Q40,98 40,66V2Q78,-20 74,-62Q70,-90 46,-102V-66L0,-50L-46,-66V-102Q-70,-90 -74,-62Q-78,-20 -40,2Z",
        "#5AA9F2",
        look(8, 8),
      ) + shape(oval(0, 70, 10), "#3A2030", { line: 5, plain: true }),
    ),
    face: [[3, -8], 0.92],
  },
  transformer: {
    body:
      stroke("M-44,-62V-96M44,-62V-96", 16) +
      stroke("M-44,-62V-96M44,-62V-96", 7, STEEL) +
      shape(oval(-44, -98, 13), GOLD, { dark: [3, 3] }) +
      shape(oval(44, -98, 13), GOLD, { dark: [3, 3] }) +
      shape(box(-82, -66, 164, 138, 16), "#A45DE0", {
        ...look(10, 10),
        inside: [-62, -40, 40, 62].map((x) => stroke(`M${x},-80V-36`, 6, dark("#A45DE0"))).join(""),
      }) +
      shape("M6,-62L-16,-34H0L-6,-14L18,-42H3Z", GOLD, { line: 5, plain: true }),
    face: [[0, 22], 1.05],
  },
  belt: {
    body:
      shape("M-104,-34Q0,-6 104,-34L98,34Q0,62 -98,34Z", RED, {
        ...look(6, 10),
        inside: stroke("M-104,-20Q0,8 104,-20M-100,22Q0,50 100,22", 5, "#FFC9A0"),
      }) +
      shape(starPath(0, 12, 84, 12, 0.86), GOLD, look(8, 8)) +
      shape(oval(0, 12, 58), "#FFE483", { line: 5, dark: [5, 5] }),
    face: [[0, 2], 0.95],
  },
  umbrella: {
    body:
      stroke("M0,-20V80Q0,100 20,100Q38,100 38,84", 20) +
      stroke("M0,-20V80Q0,100 20,100Q38,100 38,84", 10, WOOD) +
      stroke("M0,-92V-108", 14) +
      shape(
        "M-104,20C-100,-60 -52,-96 0,-96C52,-96 100,-60 104,20Q86,4 68,20Q50,4 34,20Q16,4 0,20Q-16,4 -34,20Q-50,4 -68,20Q-86,4 -104,20Z",
        "#4FC3C9",
        {
          ...look(12, 8),
          inside: flat("M-34,30C-40,-40 -20,-90 0,-100C20,-90 40,-40 34,30Z", "#A5EEF0", 0.7),
        },
      ),
    face: [[0, -32], 0.95],
  },
  hat: {
    body:
      shape("M-58,44L-66,-86Q0,-104 66,-86L58,44Z", "#8673B0", {
        ...look(12, 6),
        inside: flat("M-80,12H80V50H-80Z", RED),
      }) +
      shape("M-104,42Q0,20 104,42Q112,74 0,78Q-112,74 -104,42Z", "#8673B0", look(6, 8)) +
      at(
        62,
        -6,
        20,
        shape("M-6,-8L34,-26V26L-6,8Z", GOLD, { line: 5, dark: [3, 4] }) + shape(oval(-12, 0, 13), RED, { line: 5 }),
      ),
    face: [[-8, -44], 0.95],
  },
  mug: {
    body:
      stroke("M62,-22Q104,-22 100,18Q96,48 58,44", 24) +
      stroke("M62,-22Q104,-22 100,18Q96,48 58,44", 11, "#C68A5C") +
      shape("M-62,-60H66L56,76Q54,90 40,90H-36Q-50,90 -52,76Z", "#C68A5C", {
        ...look(12, 8),
        inside: flat("M-70,44H70V66H-70Z", "#FFF4DC"),
      }) +
      shape(box(-72, -80, 148, 26, 12), "#FFF4DC", { dark: [4, 4] }) +
      shape(box(-16, -98, 36, 20, 8), RED, { line: 5, dark: [3, 3] }),
    face: [[2, -14], 1],
  },
  thermos: {
    body:
      stroke("M46,-40Q92,-30 80,40", 20) +
      stroke("M46,-40Q92,-30 80,40", 9, STEEL) +
      shape(box(-56, -62, 112, 158, 22), "#F08AA8", {
        ...look(12, 8),
        inside:
          flat("M-70,62H70V100H-70Z", STEEL) +
          [-36, 0, 36].map((x) => flat(starPath(x, 50, 9, 5, 0.5), "#FFF4DC")).join(""),
      }) +
      shape(box(-42, -104, 84, 46, 14), STEEL, look(8, 4)),
    face: [[0, -18], 1],
  },
};

/**
 * The face comes last so that it lies on top of the body. For the lunch box, a scale of 1.1 puts
 * the eye centres 23.1 to either side. Starting at minus half the size puts 0,0 in the middle of
 * the picture.
 */
const drawn = ({ body, face: [place, scale] }: Thing, awake: boolean): Drawing => ({
  svg: body + face(place, scale, awake),
  x: -SIZE / 2,
  y: -SIZE / 2,
  w: SIZE,
  h: SIZE,
});

/**
 * The plain name is the awake picture and the suffix marks the sleeping one: belt gives
 * tex/own/belt and tex/own/beltAsleep. A key that already ended in Asleep could collide with
 * another item's, and the later entry would win. The drawing is wrapped in a function, so the face
 * is added when the picture is asked for.
 */
export default Object.fromEntries(
  Object.entries(things).flatMap(([name, thing]) => [
    [`tex/own/${name}`, () => drawn(thing, true)],
    [`tex/own/${name}Asleep`, () => drawn(thing, false)],
  ]),
) satisfies Pictures;
