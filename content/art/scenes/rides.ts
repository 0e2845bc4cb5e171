// Vehicles in full size, and the garage behind the shop where they wait to be chosen.
import { flat, oval, shape, stroke } from "../characters/shapes";
import { C } from "../colours";
import type { Pictures } from "../pictures";
import { rides } from "../rides";
import { at, circle, clip, type Drawing, line, rect } from "../svg";

/**
 * Enlarges the vehicles of the shared list and paints the garage they stand in. Bricks and slats
 * are strings made once on loading; the garage lays them between its wall and its floor, in
 * painting order. All pictures are first collected under short names, and the last step puts the
 * common path before each.
 */
const LARGE = 1.6;
/** Room for their outline. */
const EDGE = 6;
/**
 * Takes the drawing function and the measures of a ride, and scales both alike; only the outline's
 * margin stays at 6. Below the origin there is room for 14 more, so the picture ends at 14 * 1.6 +
 * 6 = 28.4. A width of 100 becomes 172.
 */
const large = ([draw, left, width, height]: (typeof rides)[keyof typeof rides]): Drawing => ({
  svg: at(0, 0, draw(), { scale: LARGE }),
  x: LARGE * left - EDGE,
  y: -LARGE * height - EDGE,
  w: LARGE * width + 2 * EDGE,
  h: LARGE * (height + 14) + 2 * EDGE,
});

const [W, H] = [688, 380];
const FLOOR = 296;
/**
 * Odd rows move left by half a step of 88. Nine bricks are enough even then: the last one ends at
 * 740, beyond the width of 688.
 */
const bricks = Array.from({ length: 12 }, (_, row) =>
  [0, 1, 2, 3, 4, 5, 6, 7, 8].map((i) => rect(i * 88 - (row % 2) * 44, row * 26, 80, 20, 5, "#E3A98B", 0.6)).join(""),
).join("");
const slats = [0, 1, 2].map((i) => rect(150, 54 + 17 * i, 388, 12, 3, "#B9C6D2")).join("");
/**
 * The same line twice, 17 in ink and 9 in colour, leaves an outline of 4 on each side.
 */
const tool = (x: number, d: string, colour: string) => at(x, 118, line(d, 17, C.ink) + line(d, 9, colour));

/**
 * The doorway reaches down past 296, and the floor painted over it gives it a straight lower end.
 */
const garage = (): Drawing => ({
  svg:
    rect(0, 0, W, H, 26, C.ink) +
    clip(
      rect(4, 4, W - 8, H - 8, 22, "#000"),
      rect(0, 0, W, H, 0, "#D18F73") +
        bricks +
        // The open door, its shutter rolled up, and the light inside.
        rect(134, 36, 420, 300, 18, C.ink) +
        rect(140, 42, 408, 300, 14, "#7FB9C6") +
        flat("M344,60L150,320H538Z", "#FFF3C4", 0.45) +
        rect(140, 42, 408, 62, 10, "#8C9AA8") +
        slats +
        circle(344, 124, 17, C.ink) +
        circle(344, 124, 12, "#FFE483") +
        // Nobody has ever put a tool back to its place.
        rect(26, 92, 84, 10, 4, C.wood) +
        tool(46, "M0,0V44M-8,48L8,48", "#C9D3DC") +
        tool(86, "M0,0V52", "#F0584C") +
        shape(oval(622, 128, 38), "#5B4A44", { dark: [4, 4] }) +
        shape(oval(622, 128, 17), "#E3A98B", { line: 5, plain: true }) +
        shape("M590,196H654V226H590Z", "#4A90E2", { line: 5, dark: [4, 4] }) +
        stroke("M616,220V202H625Q633,202 633,208Q633,214 625,214H616", 5, "#FFFFFF") +
        rect(0, FLOOR, W, 100, 0, C.ink) +
        rect(0, FLOOR + 5, W, 100, 0, "#B9C0CC") +
        flat(
          `M196,${FLOOR + 12}L150,400H168L208,${FLOOR + 12}ZM492,${FLOOR + 12}L538,400H520L480,${FLOOR + 12}Z`,
          "#FFFFFF",
          0.9,
        ),
    ),
  w: W,
  h: H,
});
const dust = (): Drawing => ({
  svg: shape(oval(0, 0, 24), "#FFFFFF", { line: 5, dark: [5, 5] }),
  x: -30,
  y: -30,
  w: 60,
  h: 60,
});

/**
 * Garage and dust come after the rides, so a ride with one of these names would be replaced.
 */
const pictures: Pictures = {
  ...Object.fromEntries(Object.entries(rides).map(([name, ride]) => [name, () => large(ride)])),
  garage,
  dust,
};
export default Object.fromEntries(Object.entries(pictures).map(([name, draw]) => [`tex/ride/${name}`, draw]));
