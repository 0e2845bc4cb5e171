// The guild's piggy bank eats coins only. Greedy Beak offers a button.
import { pigeon } from "../characters/enemies/pigeon";
import { cook } from "../characters/heroes/cook";
import { granny } from "../characters/heroes/granny";
import { at, box, flat, INK, oval, shape, stroke } from "../characters/shapes";
import { mix } from "../colours";
import { carton } from "../guests/boxes";
import { beast, rays, who } from "../offers/people";
import type { Pictures } from "../pictures";
import { coinShape, currency } from "../pieces/marks";
import type { Drawing } from "../svg";

const [PINK, WINE] = ["#FF9FB6", "#8E4A5E"];
/**
 * For the feet and ears, so that they stand out from the body's PINK.
 */
const deep = mix(PINK, "#C2476A", 0.22);
const coin = (x: number, y: number, r: number, turn = 0) => at(x, y, turn, coinShape(r));
/**
 * Draws a thing for the left and then for the right. The callback multiplies its x by the side, so
 * only what it multiplies is mirrored: the glint in `eye` adds a plain 5 and sits on the same side
 * in both eyes.
 */
const both = (draw: (side: 1 | -1) => string): string => draw(-1) + draw(1);

/** The glass in its belly, from the middle of its feet. */
const [BELLY_Y, RX, RY] = [-104, 112, 84];
const ear = (k: 1 | -1) =>
  shape(`M${k * 152},-252Q${k * 196},-330 ${k * 170},-352Q${k * 110},-340 ${k * 82},-296Z`, deep, {
    dark: [4, 4],
    inside: flat(`M${k * 146},-264Q${k * 172},-316 ${k * 160},-332Q${k * 122},-322 ${k * 104},-294Z`, "#F0728F"),
  });
/** It looks up at what is coming. */
const eye = (k: 1 | -1) =>
  flat(oval(k * 76, -240, 15, 19), INK) +
  flat(oval(k * 76 + 5, -249, 7, 8), "#FFFFFF") +
  flat(oval(k * 76, -228, 6, 4), "#B85C7A") +
  flat(oval(k * 124, -208, 20, 12), "#F0586E", 0.5);
/**
 * Drawn around the middle of its feet, with up as minus, and built once when the module loads. The
 * feet come before the body, which hides their tops; ears, slot, face and belly lie on it. The
 * belly is painted full here, so `coins` and then `glass` have to go over it. In `yard` the pig is
 * at 360,606 with a scale of 0.98, which puts the middle of the belly at about 360,504.
 */
const pig =
  flat(oval(4, 4, 220, 34), "#4B6E96", 0.3) +
  stroke("M196,-150q44,-6 34,-42t-36,0t26,26", 16) +
  stroke("M196,-150q44,-6 34,-42t-36,0t26,26", 6, PINK) +
  both((k) =>
    shape(box(k * 116 - 36, -52, 72, 56, 16), deep, {
      dark: [5, 5],
      inside: flat(`M${k * 116 - 40},-14h80v20h-80Z`, WINE),
    }),
  ) +
  shape(
    "M-206,-150C-206,-262 -120,-322 0,-322C120,-322 206,-262 206,-150C206,-60 126,-12 0,-12C-126,-12 -206,-60 -206,-150Z",
    PINK,
    { dark: [16, 14], light: [9, 9] },
  ) +
  both(ear) +
  shape(box(-46, -330, 92, 22, 11), WINE, { line: 6, plain: true }) +
  both(eye) +
  stroke("M-96,-272Q-78,-282 -60,-274M58,-284Q78,-300 98,-286", 7) +
  shape(oval(0, -214, 48, 33), "#FFC4D2", { dark: [4, 4], light: [3, 3] }) +
  both((k) => flat(oval(k * 16, -214, 7, 11), INK)) +
  shape(oval(0, BELLY_Y, RX, RY), "#D8F4F4", { line: 9, plain: true });

/**
 * All stand on y 500. From 154 to 540 there is a gap, which keeps the middle free for the pig.
 */
const houses: [x: number, w: number, h: number][] = [
  [-10, 60, 130],
  [44, 66, 190],
  [104, 50, 150],
  [540, 60, 170],
  [594, 60, 220],
  [650, 90, 150],
];
/**
 * The wall goes 20 below the ground line, where the hills painted later cover it. There are four
 * rows of windows whatever the height: for h 130 they start at 386, 416, 446 and 476.
 */
const house = ([x, w, h]: (typeof houses)[number]) =>
  flat(box(x, 500 - h, w, h + 20, 6), "#73B9C6") +
  [0, 1, 2, 3].map((i) => flat(box(x + 12, 516 - h + i * 30, w - 24, 12, 3), "#FFE9B8")).join("");
/**
 * A white hill with a coloured copy 8 lower leaves a rim of snow. A bend above 0 lifts the left
 * half, and `T` mirrors the curve so that the right half sinks; a bend below 0 does the reverse.
 */
const hill = (y: number, colour: string, bend: number) =>
  flat(`M0,${y}Q180,${y - bend} 360,${y}T720,${y}V740H0Z`, "#FFFFFF") +
  flat(`M0,${y + 8}Q180,${y + 8 - bend} 360,${y + 8}T720,${y + 8}V740H0Z`, colour);
const button = () =>
  shape(oval(0, 0, 24), "#5AA9F2", { line: 5, dark: [3, 3], light: [2, 2] }) +
  stroke(oval(0, 0, 13), 2.5, "#2A6DB5") +
  both((k) => flat(oval(k * 4, -4, 2.4) + oval(k * 4, 4, 2.4), INK));
/**
 * Sky, houses, hills and snow come first, then the figures. The flakes are scattered by
 * remainders, so they fall in the same places each time: i 4 gives x 788 % 716 = 72, y 110 + 524 %
 * 470 = 164 and a radius of 4.6. Both flying coins are above the slot, which lies at about y 283
 * here.
 */
const yard = (): Drawing => ({
  svg:
    flat("M0,0H720V740H0Z", "#8CCFD6") +
    rays(360, 330, 18, "#A3DCE0", 1, 700, 0.2) +
    flat(oval(360, 330, 250), "#C6ECEC", 0.7) +
    houses.map(house).join("") +
    hill(484, "#EEF3FE", 26) +
    hill(566, "#DCE7FA", -16) +
    Array.from({ length: 22 }, (_, i) =>
      flat(oval((i * 197) % 716, 110 + ((i * 131) % 470), 3 + (i % 3) * 1.6), "#FFFFFF", 0.95),
    ).join("") +
    // Those who have given already.
    who(cook, [84, 612, 1.02], { near: [-150, -20], far: [50, 40], tool: 8 }, { mouth: "big" }, { shadow: true }) +
    who(granny, [640, 612, 1.04], {}, { mouth: "big" }, { flip: true, shadow: true }) +
    at(360, 606, 0, pig, 0.98) +
    beast(pigeon, [534, 312, 0.84], { open: 0.6 }) +
    at(438, 240, -10, button()) +
    coin(352, 238, 25, -14) +
    coin(384, 190, 21, 18) +
    stroke("M330,206l-10,-18M352,192v-22M408,160l6,-18", 6, "#FFFFFF") +
    flat("M0,736H720V740H0Z", INK),
  w: 720,
  h: 740,
});

/** As many as fill the whole belly. */
const coins = (): Drawing => {
  const rows = Array.from({ length: 8 }, (_, row) =>
    Array.from({ length: 9 }, (_, i) => {
      // Counting on through all the rows keeps them from having the same turns. The turn lies
      // between -20 and 19: n 1 gives 17.
      const n = row * 9 + i;
      return coin(-124 + i * 31 + (row % 2) * 14, -row * 23, 18, ((n * 37) % 40) - 20);
    }).join(""),
  );
  // Row 0 is the lowest. Turned round, the top row is painted first and each row overlaps the one
  // above it. The frame fits from the top of row 7 at -179 to the foot of row 0 at 18, while the
  // coins at the sides reach past it and leave no gap there.
  return { svg: rows.reverse().join(""), x: -120, y: -182, w: 240, h: 200 };
};
/**
 * Draws the rim from the same numbers as the pig's belly, so that it fits over the coins when
 * placed and scaled like the pig. The frame leaves 8 around the oval, enough for the outer half of
 * the 9 wide line.
 */
const glass = (): Drawing => ({
  svg:
    flat(`M-90,${BELLY_Y - 46}L-40,${BELLY_Y - 92 + 12}H-10L-80,${BELLY_Y - 16}Z`, "#FFFFFF", 0.6) +
    stroke(oval(0, BELLY_Y, RX, RY), 9),
  x: -120,
  y: BELLY_Y - 92,
  w: 240,
  h: 184,
});

/**
 * w is half the width of the mouth, and the foot is 22 narrower on each side, so w has to stay
 * above 22. The mouth is at y -34 and the foot at 8.
 */
const bowl = (colour: string, w: number) =>
  shape(`M${-w},-34H${w}Q${w - 4},6 ${w - 22},8H${-w + 22}Q${-w + 4},6 ${-w},-34Z`, colour, {
    line: 5,
    dark: [4, 5],
    light: [3, 3],
  }) + flat(oval(0, -12, 9), "#FFFFFF", 0.8);
/**
 * Each coin lies over those before it in the list and is turned 17 further, beginning at -20.
 */
const heap = (places: [x: number, y: number][]) => places.map(([x, y], i) => coin(x, y, 19, i * 17 - 20)).join("");
/**
 * The inner `at` moves the gem back by half its size, so that the outer one turns it around its
 * middle and not around a corner.
 */
const diamond = (x: number, y: number, size: number, turn: number) => {
  const { svg } = currency("diamond", size);
  return at(x, y, turn, at(-size / 2, -size / 2, 0, svg));
};
/**
 * The bowl is painted after its contents and hides their lower parts. The place in the list gives
 * the number in the name, and all three share one frame: the widest bowl reaches 60 of its 66, the
 * top gem -97 of its -104.
 */
const dishes = [
  () => coin(0, -42, 21, 8) + bowl("#5AA9F2", 46),
  () =>
    heap([
      [-24, -38],
      [24, -38],
      [0, -46],
      [-10, -64],
      [16, -62],
    ]) + bowl("#5CC84B", 54),
  () =>
    heap([
      [-38, -36],
      [38, -36],
      [-16, -42],
      [18, -42],
    ]) +
    diamond(0, -68, 58, 0) +
    diamond(-32, -54, 38, -14) +
    diamond(32, -54, 38, 14) +
    bowl("#A45DE0", 60),
];

/**
 * The place in the list gives the number, for the open and the shut carton alike.
 */
const cartons = ["#5CC84B", "#5AA9F2", "#F0433A", "#A45DE0", "#F2A01F"];
const glow = (): Drawing => ({
  svg: flat(oval(0, 0, 92, 88), "#FFE483", 0.95) + rays(0, 0, 14, "#FFF6D0", 1, 90),
  x: -94,
  y: -92,
  w: 188,
  h: 184,
});
/**
 * The board runs 20 past the frame on both sides, so its side outlines stay out of the picture and
 * it seems to go on.
 */
const shelf = (): Drawing => ({
  svg: shape("M-20,3H740V64H-20Z", "#A9682F", { line: 6, dark: [0, 8], light: [0, 5] }),
  w: 720,
  h: 68,
});
const wall = (): Drawing => ({
  svg: flat("M0,0H96V96H0Z", "#F7C9A0") + flat("M0,0H48V96H0Z", "#F5C296"),
  w: 96,
  h: 96,
});

export default {
  "tex/piggy/yard": yard,
  "tex/piggy/coins": coins,
  "tex/piggy/glass": glass,
  "tex/piggy/coin": () => ({ svg: coinShape(24), x: -28, y: -28, w: 56, h: 56 }),
  "tex/piggy/glow": glow,
  "tex/piggy/shelf": shelf,
  "tex/piggy/wall": wall,
  ...Object.fromEntries(
    dishes.map((draw, i) => [`tex/piggy/dish/${i + 1}`, () => ({ svg: draw(), x: -66, y: -104, w: 132, h: 116 })]),
  ),
  ...Object.fromEntries(
    cartons.flatMap((colour, i) => [
      [`tex/piggy/open/${i + 1}`, carton("open", colour)],
      [`tex/piggy/shut/${i + 1}`, carton("shut", colour)],
    ]),
  ),
} satisfies Pictures;
