// Where treasures live: a wooden cabinet with a shelf for each suit.
import { flat, oval, shape, starPath, stroke } from "../characters/shapes";
import { C, qualities } from "../colours";
import type { Pictures } from "../pictures";
import { at, circle, clip, type Drawing, rect } from "../svg";
import { wonderPictures } from "../treasures/wonders";

const dish = (q: number): Drawing => {
  // Qualities count from 1, the list from 0. There is no check, so a number outside the list fails
  // here.
  const { tile, light } = qualities[q - 1]!;
  return {
    svg: shape(oval(72, 21, 66, 15), tile, { line: 5, dark: [2, 4], light: [0, 2] }) + flat(oval(72, 17, 52, 8), light),
    w: 144,
    h: 42,
  };
};
/** The name of a suit: in its colour, over the whole shelf. */
const plate = (q: number): Drawing => {
  const { tile, light, lip } = qualities[q - 1]!;
  // The seventh quality borrows the lip of the sixth, which is at index 5, and keeps its own
  // colours otherwise.
  const edge = q === 7 ? qualities[5]!.lip : lip;
  return {
    svg:
      rect(0, 0, 96, 58, 20, C.ink) +
      rect(4, 4, 88, 50, 16, edge) +
      rect(4, 4, 88, 43, 16, light) +
      rect(4, 9, 88, 38, 14, tile),
    w: 96,
    h: 58,
    slice: [24, 20, 24, 24],
  };
};
const shelf = (): Drawing => ({
  svg:
    rect(0, 0, 96, 34, 12, C.ink) +
    rect(4, 4, 88, 26, 9, C.woodDark) +
    rect(4, 4, 88, 19, 9, "#D99A55") +
    rect(4, 9, 88, 14, 8, C.wood),
  w: 96,
  h: 34,
  slice: [16, 12, 16, 12],
});
/**
 * The plank reaches from -20 to 140 while the picture is only 120 wide, so its rounded ends lie
 * outside and the edges run straight through.
 */
const top = (): Drawing => ({
  svg:
    rect(-20, 0, 160, 40, 14, C.ink) +
    rect(-16, 4, 152, 32, 10, C.woodDark) +
    rect(-16, 4, 152, 25, 10, "#EDB878") +
    rect(-16, 10, 152, 19, 8, "#D0904E"),
  w: 120,
  h: 40,
  slice: [8, 16, 8, 16],
});
/**
 * The joint between the boards overshoots by 10 above and below, so it stays unbroken where copies
 * meet.
 */
const wall = (): Drawing => ({
  svg: rect(0, 0, 180, 60, 0, "#B97A42") + stroke("M90,-10V70", 3, "#9C6231", 0.6),
  w: 180,
  h: 60,
});
/** In white, to be tinted. */
const niche = (): Drawing => ({
  svg:
    rect(0, 0, 96, 96, 0, C.ink) +
    rect(5, 0, 86, 96, 0, "#FFFFFF") +
    rect(5, 0, 86, 14, 0, C.ink, 0.25) +
    stroke("M33,0V96M63,0V96", 3, "#5A3A6E", 0.16),
  w: 96,
  h: 96,
  slice: [30, 20, 30, 10],
});
/** One shelf of the cabinet, as it stands in a dialog; names hang on its edge. */
const cupboard = (): Drawing => {
  // The board's upper edge is at 222, where the lamps' light and the joints of the back wall end.
  const [w, h, board] = [674, 282, 222];
  // A beam widens from 60 at the top to 240 at the board. The lamps are 168 apart, so neighbours
  // overlap by 72 down there and the light is stronger in between. The shadow under the top is
  // drawn later, across the beams' upper ends.
  const lamp = (x: number) =>
    `<path d="M${x - 30} 60L${x - 120} ${board}H${x + 120}L${x + 30} 60Z" fill="#FFE9B0" fill-opacity="0.22"/>`;
  return {
    svg:
      rect(0, 0, w, h, 0, "#8A5528") +
      Array.from({ length: 10 }, (_, i) => rect(i * 75 - 2, 0, 4, board, 0, "#74451D")).join("") +
      [84, 252, 420, 588].map(lamp).join("") +
      rect(0, 40, w, 24, 0, C.ink, 0.25) +
      rect(0, board, w, h - board, 0, C.ink) +
      rect(0, board + 5, w, h - board - 10, 0, "#C98845") +
      rect(0, board + 5, w, 9, 0, "#EDB878"),
    w,
    h,
  };
};
const [LIT_W, LIT_H] = [672, 214];
/** The same for a whole suit: it shines out of it. */
const lit = (): Drawing => {
  const [x, y] = [LIT_W / 2, LIT_H - 60];
  // Eighteen turns of 20 degrees, each half light and half gap. The beams are 760 long, while the
  // farthest corner is about 370 from their centre, so their outer ends stay out of sight and the
  // cut trims them.
  const beams = Array.from({ length: 18 }, (_, i) => {
    const [a, b] = [i / 18, (i + 0.5) / 18].map((turn) => 2 * Math.PI * turn + 0.07) as [number, number];
    const corner = (angle: number) =>
      `${(x + 760 * Math.cos(angle)).toFixed(1)} ${(y + 760 * Math.sin(angle)).toFixed(1)}`;
    return `M${x} ${y}L${corner(a)}L${corner(b)}Z`;
  }).join("");
  // The cut leaves 5 of ink on the left and right only, like the sides of a niche.
  return {
    svg:
      rect(0, 0, LIT_W, LIT_H, 0, C.ink) +
      clip(
        rect(5, 0, LIT_W - 10, LIT_H, 0, "#000"),
        rect(0, 0, LIT_W, LIT_H, 0, "#FFD257") + flat(beams, "#FFF0A6", 0.8),
      ) +
      rect(5, 0, LIT_W - 10, 12, 0, C.ink, 0.14),
    w: LIT_W,
    h: LIT_H,
  };
};
/** Light around the shelf of a whole suit. */
const ring = (): Drawing => ({
  svg: rect(0, 0, 96, 96, 30, "#FF8A2B") + rect(3, 3, 90, 90, 27, "#FFE483"),
  w: 96,
  h: 96,
  slice: [36, 36, 36, 36],
});

const jagged = (k: number): string => {
  const rays = 12;
  // Even corners are the points, odd ones the notches at 0.76. The sine makes the points uneven by
  // up to 0.09, but equally at each call, so the smaller yellow shape follows the orange one
  // corner by corner.
  const corners = Array.from({ length: 2 * rays }, (_, i) => {
    const a = (i * Math.PI) / rays - 0.2;
    const q = k * (i % 2 ? 0.76 : 1 + 0.09 * Math.sin(2.3 * i));
    return `${(106 * q * Math.cos(a)).toFixed(1)} ${(50 * q * Math.sin(a)).toFixed(1)}`;
  });
  return `M${corners.join("L")}Z`;
};
/**
 * The longest point can reach 106 * 1.09, about 116 sideways, and 54.5 up or down, which leaves
 * room for the outline within 122 and 62.
 */
const bang = (): Drawing => ({
  svg: shape(jagged(1), "#FF8A2B", { line: 5, plain: true }) + flat(jagged(0.82), "#FFC629"),
  x: -122,
  y: -62,
  w: 244,
  h: 124,
});
/** Points from a bubble to whoever stands left of it. */
const tail = (): Drawing => ({
  svg: stroke("M34,10L6,30L34,34", 4) + flat("M38,10L6,30L38,34Z", "#FFFFFF"),
  w: 40,
  h: 40,
});

/** Kinds of treasures: one that casts, one that always helps. */
const badge = (fill: string, sign: string): Drawing => ({
  svg: circle(17, 17, 17, C.ink) + circle(17, 17, 13, fill) + at(17, 17, sign),
  w: 34,
  h: 34,
});
/**
 * This and the shield are drawn around 0,0, because the badge moves its sign to the middle at
 * 17,17.
 */
const bolt = flat("M2,-9L-6,2H-1L-2,9L6,-2H1Z", "#FFFBEA");
const guard = flat("M0,-8L7,-5V1Q6,6 0,9Q-6,6 -7,1V-5Z", "#FFFBEA");
/** In a button: opens a choice, or says where an order leads. */
const sign = (d: string): Drawing => ({ svg: at(16, 14, stroke(d, 6, "#6B4A30")), w: 32, h: 28 });
/** The album: a pocket book with a star on it. */
const album = (): Drawing => ({
  svg:
    shape("M14,20Q14,8 26,8H112Q124,8 124,20V128Q124,140 112,140H26Q14,140 14,128Z", "#E8503F", {
      dark: [7, 7],
      light: [5, 5],
      inside: flat("M0,0H36V150H0Z", "#B52A22"),
    }) + shape(starPath(80, 72, 34, 5, 0.52), "#FFC629", { line: 5, dark: [3, 3], light: [3, 3] }),
  w: 140,
  h: 150,
});

/**
 * The keys become part of the pictures' names, so renaming a function listed by its bare name
 * renames its picture too. Dishes exist for qualities 1 and 4 to 7, plates only from 4 on.
 */
const own: Pictures = {
  ...Object.fromEntries([1, 4, 5, 6, 7].map((q) => [`dish${q}`, () => dish(q)])),
  ...Object.fromEntries([4, 5, 6, 7].map((q) => [`plate${q}`, () => plate(q)])),
  shelf,
  top,
  wall,
  niche,
  cupboard,
  lit,
  ring,
  bang,
  tail,
  album,
  open: () => sign("M-9,-5L0,5L9,-5"),
  down: () => sign("M0,-10V9M-9,1L0,10L9,1"),
  cast: () => badge("#FF8A2B", bolt),
  always: () => badge("#5AA9F2", guard),
};
/**
 * Puts the common prefix before each name. The wonders are spread last, so one with the same name
 * as a picture above would replace it.
 */
export default Object.fromEntries(
  Object.entries({ ...own, ...wonderPictures }).map(([name, draw]) => [`tex/treasure/${name}`, draw]),
);
