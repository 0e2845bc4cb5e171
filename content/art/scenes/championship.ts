// The championship: a red and a blue half of the city, a crowd behind its barrier, and a tomato that counts down.
import { bun } from "../arena/steamers";
import { type Act, type Creature, resting } from "../characters/creature";
import { drawCreature } from "../characters/draw";
import { bag } from "../characters/enemies/bag";
import { clock } from "../characters/enemies/clock";
import { crab } from "../characters/enemies/crab";
import { durian } from "../characters/enemies/durian";
import { pigeon } from "../characters/enemies/pigeon";
import { raccoon } from "../characters/enemies/raccoon";
import { sock } from "../characters/enemies/sock";
import { vending } from "../characters/enemies/vending";
import { at, box, flat, INK, oval, shape, spark, starPath, stroke } from "../characters/shapes";
import { mix } from "../colours";
import type { Pictures } from "../pictures";
import { rays } from "../pieces/cells";
import { timer } from "../pieces/timer";
import { clip, type Drawing, path } from "../svg";
import { emoji } from "../symbols";
import { digit, text } from "../text";

/**
 * Draws a contest of two colours, red on the left and blue on the right, and the small pieces of
 * its boards and brackets. The big scene comes in separate pictures, sky, two crowds and barrier,
 * which share a width of 720 and change colour around its middle. Helpers such as `plate`, `side`,
 * `line`, `disc` and `dot` take colours and return the function that draws, so one shape serves
 * several names in the export. The crowds are joined into strings when the module loads; their
 * functions only wrap them.
 */
const [RED, BLUE] = ["#F0584C", "#4A90E2"];
const [W, SKY] = [720, 480];
/**
 * From -900 to 1700 both ways: handed on as `drawn` by the sky and the crowds, whose parts reach
 * beyond their own width and height.
 */
const whole = { x: -900, y: -900, w: 2600, h: 2600 };

// ---- the sky, split by a bolt
const seam = "M388,-20L330,150L392,180L318,380L400,410L370,500";
/**
 * Both halves follow the same `seam` and then go around by their own `side`, -20 or 740, so no gap
 * opens between them. The rays start from one shared point and are far longer than a half is wide;
 * without the clip they would cross into the other colour.
 */
const half = (side: number, colour: string, light: string): string => {
  const area = `${seam}L${side},500V-20Z`;
  return flat(area, colour) + clip(path(area, "#000"), rays(360, 430, 1000, light, { count: 18 }));
};
const colours = ["#F0433A", "#FFC629", "#5CC84B", "#5AA9F2", "#A45DE0", "#FFFFFF"];
/** The same pieces of paper every time, as if by chance. */
const confetti = (count: number, top: number, high: number): string =>
  Array.from({ length: count }, (_, i) => {
    // Multiplying and wrapping around scatters the pieces without a random number. The first three
    // lie at 40,96, 311,193 and 582,130 for a `top` of 96 and a `high` of 160. `high` must not be
    // 0, as the remainder would be NaN.
    const [x, y] = [(i * 271 + 40) % W, top + ((i * 97) % high)];
    const piece = shape(box(-7, -5, 14, 10, 2), colours[i % colours.length]!, { line: 2.5, plain: true });
    // Four sizes take turns, from 0.75 to 1.29.
    return at(x, y, (i * 53) % 180, piece, 0.75 + (i % 4) * 0.18);
  }).join("");
/**
 * The bolt is the seam drawn twice, 22 wide and then 12, which leaves an edge of 5 on either side.
 * It has to come after both halves, as it covers where they meet.
 */
const sky = (): Drawing => ({
  svg:
    half(-20, "#FF9D7E", "#FFB296") +
    half(740, "#7FB2EE", "#98C4F6") +
    stroke(seam, 22) +
    stroke(seam, 12, "#FFF3A8") +
    confetti(26, 96, 160),
  w: W,
  h: SKY,
  drawn: whole,
});

// ---- who watches
const flag = (x: number, y: number, colour: string, turn: number): string => {
  const cloth = shape("M2,-96Q24,-108 44,-96T78,-98V-56Q60,-46 42,-56T2,-54Z", colour, { line: 5, dark: [4, 5] });
  // The pole's foot is at 0,0, so the turn leans the flag without moving where it stands. The
  // cloth comes last and covers the pole's upper end.
  return at(x, y, turn, stroke("M0,0V-96", 9) + stroke("M0,0V-94", 3, "#D9964F") + cloth, 0.9);
};
const cheering: Partial<Act> = { strike: 1, open: 1 };
const fan = (who: Creature, x: number, y: number, flip = false): string => {
  // `cheering` is spread last, so its two values replace those of `resting` and the rest stays.
  const drawn = drawCreature(who, { ...resting, ...cheering }, "front", false);
  // A negative x scale mirrors the fan around its own middle, as the move to `x` stands before it.
  // The place stays the same with and without `flip`.
  return `<g transform="translate(${x} ${y}) scale(${flip ? -0.69 : 0.69} 0.69)">${drawn}</g>`;
};
/**
 * Sixteen stripes of 45 make up the 720 of the picture. Eight of them end at 360, so the barrier
 * turns from red to blue exactly where one crowd's picture ends and the other's begins.
 */
const [CROWD, STRIPE] = [206, 45];
const barrier = (y: number): string =>
  flat(`M-10,${y}H730V${y + 48}H-10Z`, INK) +
  Array.from({ length: 16 }, (_, i) =>
    flat(`M${i * STRIPE},${y + 5}h${STRIPE}v38h-${STRIPE}Z`, i % 2 ? "#FFF9EA" : i < 8 ? RED : BLUE),
  ).join("") +
  flat(`M-10,${y + 5}H730V${y + 12}H-10Z`, "#FFFFFF", 0.4);
/** What the barrier hides of them is there, too: they hop. */
const fans = (svg: string, x: number) => (): Drawing => ({ svg, x, w: W / 2, h: CROWD, drawn: whole });
/**
 * Flags come first and stand behind the fans. Every second fan is 6 higher, so the row does not
 * look ruled.
 */
const redFans = fans(
  flag(66, 128, RED, -10) +
    flag(196, 124, RED, 4) +
    [vending, sock, crab, raccoon].map((who, i) => fan(who, 36 + 68 * i, i % 2 ? 174 : 180)).join(""),
  0,
);
/**
 * These places are measured from the left edge of the whole scene, not of this half: the first fan
 * is at 482, and the box begins at 360. Taking 360 off them would push the crowd out of its box.
 */
const blueFans = fans(
  flag(510, 124, BLUE, -6) +
    flag(646, 128, BLUE, 2) +
    [clock, pigeon, bag, durian].map((who, i) => fan(who, 482 + 69 * i, i % 2 ? 182 : 176, true)).join(""),
  W / 2,
);

// ---- who against whom, and until when
const number = (words: string, size: number, fill: string, outline = INK): string =>
  text(words, { size, fill, outline, width: size * 0.28, face: digit });
/**
 * The inner star has the same points and the same ratio as the outer one, so a border of even look
 * remains. 124 is half the picture, which leaves 12 around the star's radius of 112 for its line.
 */
const versus = (): Drawing => ({
  svg: at(
    124,
    124,
    0,
    shape(starPath(0, 0, 112, 12, 0.66), "#FFE27A", { line: 6, plain: true }) +
      flat(starPath(0, 0, 86, 12, 0.66), "#FFFFFF") +
      at(0, 0, -6, number("VS", 66, "#FFC629")) +
      spark(-66, -74, 15, "#FFFFFF") +
      spark(72, 76, 13, "#FFE27A"),
  ),
  w: 248,
  h: 248,
});
/** It rings. */
const tomato = (): Drawing => ({ svg: at(116, 98, 0, timer(true)), w: 232, h: 180 });

// ---- the board
const plate = (face: string, lip: string, rim: string) => (): Drawing => ({
  svg:
    flat(box(0, 4, 64, 64, 18), INK, 0.2) +
    flat(box(0, 0, 64, 64, 18), INK) +
    flat(box(4, 4, 56, 56, 14), lip) +
    flat(box(4, 4, 56, 51, 14), rim) +
    flat(box(4, 8, 56, 47, 13), face),
  w: 64,
  h: 68,
  slice: [22, 24, 22, 26],
});
/**
 * The face is 3 in from the top and the sides but ends 6 above the bottom, which makes the lip.
 * Slices of 26 take in the corner's radius of 22 and leave 12 of 64 in the middle.
 */
const side = (face: string, edge: string) => (): Drawing => ({
  svg: flat(box(0, 0, 64, 64, 22), edge) + flat(box(3, 3, 58, 55, 19), face),
  w: 64,
  h: 64,
  slice: [26, 26, 26, 26],
});
/** One leaf of the odds. */
const leaf = (): Drawing => ({
  svg:
    flat(box(0, 0, 52, 76, 10), INK) +
    flat(box(3, 3, 46, 70, 8), "#5B3B26") +
    flat(box(3, 3, 46, 34, 8), "#6E4A31") +
    stroke(box(3, 3, 46, 70, 8), 2, "#8A6244"),
  w: 52,
  h: 76,
});
const puller = (): Drawing => ({ svg: at(32, 32, 0, bun(0, 2), 1.1), w: 64, h: 60 });

// ---- the hall: whoever has won stands on what can't fall over
const plinth = (): Drawing => {
  const wood = (y: number, w: number, h: number, colour: string) =>
    shape(box(-w / 2, y, w, h, 12), colour, { dark: [6, 7] });
  // 0,0 lies on the upper face, not at the foot. From the column upwards each part covers the one
  // before: the cap ends at 46 and hides the column's upper edge at 40. The column goes on to 420,
  // past the picture's end at 398, so its round foot lies outside.
  return {
    svg:
      wood(40, 190, 380, RED) +
      flat(box(-80, 60, 20, 360, 4), mix(RED, "#FFFFFF", 0.35)) +
      flat(box(60, 60, 20, 360, 4), mix(RED, "#5A1646", 0.25)) +
      at(0, 170, 0, emoji("glowing-star", 76, 4)) +
      wood(0, 226, 46, "#FFC629") +
      shape(oval(0, 2, 106, 22), "#FFE994", { line: 5, plain: true }),
    x: -120,
    y: -32,
    w: 240,
    h: 430,
  };
};

// ---- the brackets
/** Behind somebody in a match. */
const line = (colour: string) => (): Drawing => ({
  svg: flat(box(0, 0, 40, 40, 16), colour),
  w: 40,
  h: 40,
  slice: [17, 17, 17, 17],
});
/** On a match's edge: it can be seen again, or is still to come. */
const disc = (colour: string, sign: string) => (): Drawing => ({
  svg: shape(oval(30, 30, 26), colour, { line: 4, dark: [2, 3] }) + at(30, 30, 0, sign),
  w: 60,
  h: 62,
});
/** One of the groups. */
const dot = (colour: string) => (): Drawing => ({
  svg: shape(oval(9, 9, 7), colour, { line: 3, plain: true }),
  w: 18,
  h: 18,
});
const third = (): Drawing => ({ svg: at(30, 30, 0, emoji("3rd-place-medal", 58, 3.5)), w: 60, h: 60 });
const plaster = (): Drawing => ({ svg: at(20, 20, 10, emoji("adhesive-bandage", 38, 2.5)), w: 40, h: 40 });
/** What everybody did in a fight. */
const chart = (): Drawing => ({ svg: at(26, 26, 0, emoji("bar-chart", 50, 3.5)), w: 52, h: 52 });
/** Of whoever was beaten. */
const surrender = (): Drawing => ({
  svg:
    stroke("M0,0V-92", 10) +
    stroke("M0,0V-90", 4, "#D9964F") +
    shape("M2,-92Q22,-104 40,-92T66,-94V-54Q52,-44 36,-54T2,-52Z", "#FFFFFF", { line: 5, dark: [4, 5] }),
  x: -8,
  y: -106,
  w: 82,
  h: 112,
});

/**
 * The helpers called here run once, when the module loads, and leave a function behind; the
 * barrier needs a wrapper because `barrier` returns a bare string.
 */
export default {
  "tex/championship/sky": sky,
  "tex/championship/redFans": redFans,
  "tex/championship/blueFans": blueFans,
  "tex/championship/barrier": (): Drawing => ({ svg: barrier(0), w: W, h: 48 }),
  "tex/championship/versus": versus,
  "tex/championship/plinth": plinth,
  "tex/ui/championship/tomato": tomato,
  "tex/ui/championship/leaf": leaf,
  "tex/ui/championship/bun": puller,
  "tex/ui/championship/won": line("#FFF0C2"),
  "tex/ui/championship/own": line("#FFE483"),
  "tex/ui/championship/again": disc("#5AA9F2", emoji("camera", 36, 2)),
  "tex/ui/championship/soon": disc("#FFFFFF", emoji("hourglass-not-done", 34, 2)),
  "tex/ui/championship/plaster": plaster,
  "tex/ui/championship/third": third,
  "tex/ui/championship/dot": dot("#E2C79A"),
  "tex/ui/championship/dotOn": dot("#FFC629"),
  "tex/ui/championship/chart": chart,
  "tex/ui/championship/flag": surrender,
  "tex/ui/championship/redName": plate(RED, "#B52A22", "#FF9C8A"),
  "tex/ui/championship/blueName": plate(BLUE, "#285FA6", "#8EC2FA"),
  "tex/ui/championship/ownName": plate("#FFC629", "#D98A0B", "#FFE483"),
  "tex/ui/championship/redSide": side("#FFE0D5", "#F0A08C"),
  "tex/ui/championship/blueSide": side("#DCEAFB", "#8FBBEE"),
} satisfies Pictures;
