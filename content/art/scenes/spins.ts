// The lot where vehicles are won: two wheels, who looks after them, and somebody who hopes to be mistaken for a ride.
import { resting } from "../characters/creature";
import { drawCreature, drawPerson, yaws } from "../characters/draw";
import { cart } from "../characters/enemies/cart";
import { pigeon } from "../characters/enemies/pigeon";
import { fixer } from "../characters/heroes/fixer";
import { at, box, flat, oval, shape, starPath, stroke } from "../characters/shapes";
import { standing } from "../chests/boxes";
import { C } from "../colours";
import type { Pictures } from "../pictures";
import { circle, type Drawing, rect } from "../svg";

/**
 * The lamps sit on a circle of radius R, and the rings, fields and picture box are counted from
 * it: the outer ring ends at 240 and the box at 242 from the middle. PARTS has to stay even,
 * because the fields take two colours in turn and the last one touches the first.
 */
const [R, PARTS] = [226, 8];
/**
 * `part` counts eighths of a turn clockwise from the top and may be a fraction. For r = 226, part
 * 0 gives "0.0 -226.0" and part 2 gives "226.0 0.0". The result is text ready for a path, rounded
 * to a tenth. A field runs from i - 0.5 to i + 0.5, so the middle of field 0 is at the top.
 */
const point = (r: number, part: number) => {
  const a = (2 * Math.PI * part) / PARTS - Math.PI / 2;
  return `${(r * Math.cos(a)).toFixed(1)} ${(r * Math.sin(a)).toFixed(1)}`;
};
/** A place for each of eight, the first one on top. */
const wheel = (fields: string[], rim: string, lamp: string) => (): Drawing => ({
  svg:
    circle(0, 0, R + 14, C.ink) +
    circle(0, 0, R + 9, rim) +
    circle(0, 0, R - 10, C.ink) +
    Array.from({ length: PARTS }, (_, i) =>
      flat(`M0 0L${point(R - 14, i - 0.5)}A${R - 14} ${R - 14} 0 0 1 ${point(R - 14, i + 0.5)}Z`, fields[i % 2]!),
    ).join("") +
    stroke(Array.from({ length: PARTS }, (_, i) => `M0 0L${point(R - 14, i + 0.5)}`).join(""), 5) +
    Array.from({ length: 2 * PARTS }, (_, i) => {
      // `point` returns text, so it is taken apart again for the circle. Half steps give sixteen
      // lamps: an even i lies at the middle of a field and gets the lamp colour, an odd i lies on
      // a seam and is white.
      const [x, y] = point(R, i / 2)
        .split(" ")
        .map(Number) as [number, number];
      return circle(x, y, 8, C.ink) + circle(x, y, 5, i % 2 ? "#FFFFFF" : lamp);
    }).join("") +
    shape(oval(0, 0, 58), rim, { dark: [6, 6] }),
  x: -R - 16,
  y: -R - 16,
  w: 2 * R + 32,
  h: 2 * R + 32,
});

/** Greedy Beak sits on the wheel and points out who wins, for a fry each. */
const pointer = () =>
  at(0, -18, 0, drawCreature(pigeon, { ...resting, lean: 2 }, "front", false), 0.8) +
  shape("M-24,-26H24L0,26Z", "#F0433A", { dark: [5, 4] });
/** A shopping cart with a price tag is still a shopping cart. */
const impostor = () =>
  drawCreature(cart, resting, "front") +
  at(
    74,
    -132,
    14,
    stroke("M-16,-34L2,-18", 5) +
      shape("M-20,-18H18L34,4L18,26H-20Z", "#FFE483", { line: 5, dark: [3, 3] }) +
      flat(starPath(2, 4, 13, 5, 0.5), "#F0433A"),
  );

const flags = (): Drawing => {
  const colours = ["#F0433A", "#FFC629", "#5CC84B", "#FFFFFF"];
  // A parabola that keeps the flags near the cord: 8 at both ends and 30 at x = 360, where the
  // cord itself is at 28. Change the cord's curve and these numbers have to follow.
  const hang = (x: number) => 8 + 44 * (x / 720) * (1 - x / 720) * 2;
  return {
    svg:
      stroke("M-10,6Q360,50 730,6", 5) +
      Array.from({ length: 15 }, (_, i) => {
        // Fifteen flags 48 apart, from 24 to 696, so half a gap is left at both ends of the 720.
        const x = 24 + 48 * i;
        return at(x, hang(x), 0, shape("M-17,0H17L0,38Z", colours[i % 4]!, { line: 4, dark: [3, 2] }));
      }).join(""),
    w: 720,
    h: 76,
    drawn: { x: -12, y: 0, w: 744, h: 76 },
  };
};
const lot = (): Drawing => ({
  svg:
    rect(0, 0, 240, 120, 0, "#8F98A8") +
    rect(0, 0, 240, 4, 0, C.ink) +
    rect(0, 4, 240, 10, 0, "#C3CAD6") +
    flat("M20,60H120L112,76H8Z", "#FFFFFF", 0.55),
  w: 240,
  h: 120,
});
/**
 * The wood runs from -10 to 320 although the height given is 300, so its rounded ends lie beyond
 * the nominal box and only `drawn` takes them in.
 */
const post = (): Drawing => ({
  svg: shape(box(6, -10, 60, 330, 10), C.wood, { dark: [8, 0] }),
  w: 72,
  h: 300,
  drawn: { x: 0, y: -12, w: 72, h: 334 },
});

const own: Pictures = {
  wheel: wheel(["#FFF4DC", "#BFE0FF"], "#5AA9F2", "#FFC629"),
  wheelGold: wheel(["#FFF4DC", "#FFE08A"], "#FFC629", "#F0433A"),
  // The red arrow's tip is at 26 in its own coordinates; lifted by 22, it ends 4 below the origin.
  pointer: () => standing(at(0, -22, 0, pointer()), 180, 196, 1),
  fixer: () => standing(drawPerson(fixer, { mood: { mouth: "big" } }, yaws.stand, true, true), 220, 300, 1.2),
  impostor: () => standing(impostor(), 220, 220, 1),
  flags,
  lot,
  post,
};
/**
 * The keys of `own` become the ends of the picture names, so renaming one renames the picture.
 */
export default Object.fromEntries(Object.entries(own).map(([name, draw]) => [`tex/ui/spins/${name}`, draw]));
