// What flies: each bullet is a list of pictures that look to the right, drawn around 0, 0.

import { ball as iceBall, cone as iceCone } from "../characters/guns/iceGun";
import { popcorn } from "../characters/guns/stall";
import { toast } from "../characters/guns/toastGun";
import { barber } from "../characters/heroes/barber";
import { pearl } from "../characters/heroes/boba";
import { boxer } from "../characters/heroes/boxer";
import { canoe } from "../characters/heroes/canoe";
import { dancer } from "../characters/heroes/dancer";
import { diver } from "../characters/heroes/diver";
import { fish } from "../characters/heroes/fish";
import { lollipop } from "../characters/heroes/lollipop";
import { die } from "../characters/heroes/luck";
import { toyRocket } from "../characters/heroes/rocket";
import { P } from "../characters/palette";
import { type Person, view } from "../characters/person";
import { parcel } from "../characters/props";
import { at, box, flat, INK, oval, rod, shape, starPath, stroke } from "../characters/shapes";
import type { Frames } from "./effects";

/** A tool of a hero, as he holds it. */
const tool = (c: Person, scale: number, middle: number) => at(0, 0, 0, at(0, middle, 0, c.tool!(view(c, 0))), scale);
/**
 * Divides a full turn evenly: 4 frames stand at 0, 90, 180 and 270 degrees, 3 at 0, 120 and 240.
 * The last one stops a step short of 360, so the loop closes without showing a picture twice in a
 * row. The turn goes around 0, 0, and a picture off that point would wobble.
 */
const spinning = (svg: string, count = 4): Frames =>
  Array.from({ length: count }, (_, i) => at(0, 0, (i * 360) / count, svg));
/**
 * The drawing gets 0 and then 1, to be used as a small offset or as a switch between two shapes.
 */
const two = (draw: (i: number) => string): Frames => [draw(0), draw(1)];
/**
 * Two streaks to the left, behind a bullet that looks right. With length 18 the upper one runs
 * from -14 to -32, then from -17 to -35; the lower one from -16 to -28, then from -13 to -25. They
 * move against each other, which makes them flicker.
 */
const trail = (colour: string, length: number) => (i: number) =>
  stroke(`M${-14 - i * 3},-7h${-length}M${-16 + i * 3},6h${-length + 6}`, 5, colour, 0.85);

/**
 * Rocks between -4 and 4 degrees. The string is painted first, so that the balloon covers its near
 * end.
 */
const balloon = (colour: string): Frames =>
  two((i) =>
    at(
      0,
      0,
      i * 8 - 4,
      stroke("M-16,0Q-26,4 -32,-2", 3) +
        shape("M-17,0C-14,-14 4,-17 11,-15C24,-12 24,12 11,15C4,17 -14,14 -17,0L-22,-4V4Z", colour, {
          line: 5,
          dark: [3, 3],
          light: [0, 0],
        }) +
        flat(oval(8, -6, 5, 3.5), "#FFF", 0.7),
    ),
  );
/**
 * The tip is at 22 on the right, in the direction of flight. Rain and tea share the outline and
 * differ in colour.
 */
const dropOf = (colour: string) =>
  shape("M22,0C14,10 -2,14 -10,12C-20,9 -20,-9 -10,-12C-2,-14 14,-10 22,0Z", colour, { line: 5, dark: [3, 3] });
const drop = dropOf("#4FC3F7");
const bun = shape("M-16,10C-24,-10 -10,-18 0,-20C10,-18 24,-10 16,10Q0,16 -16,10Z", "#FFF9EA", {
  line: 5,
  dark: [4, 3],
  inside: stroke("M0,-16Q-4,-8 -9,-6M0,-16Q4,-8 9,-6M0,-16V-6", 3, "#D8C3A0"),
});
/**
 * The white band reaches from -12 to 12 on a can from -9 to 9, so that no gap is left at its
 * sides.
 */
const can = (colour: string) =>
  shape(box(-9, -14, 18, 28, 4), colour, { line: 5, dark: [3, 2], inside: flat("M-12,-3H12V5H-12Z", "#FFF") });
/**
 * Lies on its side with the wider end, 22 against 16, to the left, where the trail follows. The
 * sleeve is drawn taller than the cup for the same reason as the band on the can.
 */
const cup = shape("M-15,-11L17,-8V8L-15,11Z", P.cream, {
  line: 5,
  dark: [2, 3],
  inside: flat("M-4,-20H9V20H-4Z", "#9A5B34"),
});
const kernel = popcorn(0, 0, 1.35);
const cap = shape(starPath(0, 0, 16, 12, 0.82), P.red, { line: 5, dark: [2, 3], inside: flat(oval(0, 0, 7), "#FFF") });
/**
 * The ears come first, so that the head painted after them covers their lower parts.
 */
const doll =
  shape(oval(-8, -13, 6), "#C79BF2", { line: 4 }) +
  shape(oval(8, -13, 6), "#C79BF2", { line: 4 }) +
  shape(oval(0, 0, 17, 16), "#C79BF2", { line: 5 }) +
  flat(oval(-5, -2, 2.4, 3.2), INK) +
  flat(oval(6, -2, 2.4, 3.2), INK) +
  stroke("M-3,5Q1,8 5,5", 3);
/**
 * Both frames begin and end at height 0, from -75 to 75, and bend to opposite sides in between.
 * The ends stay put while the middle flickers.
 */
const zigzag = (i: number) =>
  i ? "M-75,0L-46,-9L-22,8L4,-10L28,9L50,-7L75,0" : "M-75,0L-50,9L-26,-8L0,9L24,-9L48,8L75,0";
/** What is heard, and felt. */
const wave = (colour: string): Frames =>
  two(
    (i) =>
      stroke("M-8,-20A24,24 0 0,1 -8,20M6,-28A34,34 0 0,1 6,28", 11 - i) +
      stroke("M-8,-20A24,24 0 0,1 -8,20M6,-28A34,34 0 0,1 6,28", 5 - i, colour),
  );
/**
 * Sits at the foot of a stem and must overlap it: the head at -13 reaches to -5, past the stem at
 * -8.
 */
const head = (x: number, y: number) => shape(oval(x, y, 8, 6), P.pink, { line: 4 });
/**
 * Popcorn is painted last, with its centres at -16 to -22, above the bag's edge at -14, so that it
 * heaps over the rim.
 */
const bag =
  shape("M-18,20L-22,-14H22L18,20Z", "#FFFFFF", { line: 5, inside: flat("M-16,-20h8v44h-8ZM8,-20h8v44h-8Z", P.red) }) +
  popcorn(-12, -18, 0.9) +
  popcorn(2, -22, 1) +
  popcorn(14, -16, 0.8);

/**
 * The index type takes whatever name is given, so the compiler does not object to a misspelt one.
 * Within a frame later parts cover earlier ones: streaks go before the body, and lines go from
 * wide to narrow, as in neon with 20, 10 and 4. Tools are moved before they are scaled: the
 * scissors' 34 at 0.5 shifts them by 17, to bring their middle to the turning point. The soda's
 * bubbles shrink from 11 to 5 towards the tail, and their heights of 3 and -3 swap between the
 * frames.
 */
export const bullets: Record<string, Frames> = {
  missing: two((i) => shape(oval(0, 0, 9 + i), "#FFE27A", { line: 5, plain: true })),
  parcel: spinning(parcel(0, 13, 32, 26)),
  noodle: two(
    (i) =>
      stroke(i ? "M-30,0q8,-10 16,0t16,0t16,0t14,0" : "M-30,0q8,10 16,0t16,0t16,0t14,0", 12) +
      stroke(i ? "M-30,0q8,-10 16,0t16,0t16,0t14,0" : "M-30,0q8,10 16,0t16,0t16,0t14,0", 6, P.yellow),
  ),
  // Beams: 150 long, stretched over the whole way.
  spark: two((i) => stroke(zigzag(i), 13, "#4A90E2") + stroke(zigzag(i), 6, "#E4FAFF")),
  neon: two(
    (i) => stroke(zigzag(i), 20, "#FF5FC0", 0.35) + stroke(zigzag(i), 10, "#FF5FC0") + stroke(zigzag(i), 4, "#FFF4FB"),
  ),
  glove: two((i) => trail("#FFFFFF", 18)(i) + at(2, 0, 0, boxer.fist!(true), 0.9)),
  raindrop: two((i) => at(0, 0, 0, drop, 1 + i * 0.08)),
  balloonRed: balloon(P.red),
  balloonBlue: balloon(P.blue),
  balloonGreen: balloon(P.green),
  coffee: two((i) => trail("#9A5B34", 12)(i) + cup),
  bun: spinning(bun, 4),
  scissors: spinning(tool(barber, 0.5, 34)),
  fish: spinning(tool(fish, 0.46, 36)),
  fan: spinning(tool(dancer, 0.5, 30)),
  feather: two((i) =>
    at(
      0,
      0,
      i * 12 - 6,
      shape("M-24,3Q-6,-14 24,-2Q2,14 -24,3Z", "#A9B5D0", {
        line: 5,
        dark: [2, 3],
        inside: stroke("M-24,3L20,-2", 3, "#4C5678"),
      }),
    ),
  ),
  can: spinning(can(P.green)),
  popcorn: spinning(kernel, 3),
  caramel: spinning(shape(oval(0, 0, 15), "#E08A2E", { line: 5, dark: [4, 4] }) + popcorn(-3, -2, 0.9), 3),
  popcornBag: spinning(bag, 4),
  soda: two((i) =>
    [18, 4, -10, -22]
      .map((x, j) => shape(oval(x, (j + i) % 2 ? 3 : -3, 11 - j * 2), "#C9FFF2", { line: 4, plain: true }))
      .join(""),
  ),
  sodaCap: spinning(cap, 3),
  stopSign: spinning(tool(lollipop, 0.46, 56)),
  seed: two((i) => trail("#FFFFFF", 12)(i) + shape(oval(4, 0, 9, 6), P.black, { line: 4, dark: [1, 2] })),
  sugar: spinning(shape(starPath(0, 0, 18, 5, 0.5), "#F2A93B", { line: 5, dark: [3, 3] })),
  tea: two((i) => at(0, 0, 0, dropOf("#C77D3A"), 1 + i * 0.08)),
  die: spinning(die(28)),
  pearl: spinning(pearl),
  rocket: two((i) => trail("#FFB25E", 14)(i) + at(2, 0, 90, toyRocket, 0.9)),
  anchor: spinning(tool(diver, 0.44, 44)),
  echo: wave("#9BE6FF"),
  note: two((i) => at(0, 0, i * 14 - 7, rod("M-8,12V-16L12,-20V8", 12, P.pink) + head(-13, 13) + head(7, 9))),
  paddle: spinning(tool(canoe, 0.4, 6)),
  flash: two((i) => stroke("M-75,0H75", 28 - i * 8, "#FFFFFF", 0.4) + stroke("M-75,0H75", 9, "#FFF6C8")),
  toast: spinning(toast(0, 0, 0, 0.85)),
  waffle: spinning(
    shape(oval(0, 0, 22), "#E8A947", {
      line: 5,
      dark: [3, 3],
      inside: stroke("M-22,-8H22M-22,8H22M-8,-22V22M8,-22V22", 4, "#A86A2C"),
    }),
  ),
  scoop: two((i) => trail("#FFFFFF", 14)(i) + iceBall(2, 0, 15, "#FF9AC0")),
  cone: spinning(at(0, 24, 0, iceCone(0, 0, "#FF9AC0"))),
  ring: wave("#FFE27A"),
  doll: spinning(doll),
};
