// Short bold effects: each is a list of pictures drawn around 0, 0. Their names are those of the battle's tables.

import { popcorn } from "../characters/guns/stall";
import { P } from "../characters/palette";
import { at, flat, INK, oval, rad, shape, spark, starPath, stroke } from "../characters/shapes";
import { coinShape } from "../pieces/marks";
import { line, num, path, rect } from "../svg";

/** A picture, or how to draw it when that takes a while. */
export type Frame = string | (() => string);
/**
 * Pictures that are drawn already. Unlike Frame, none of these waits as a function, so whatever
 * has this type is made in full when the module loads.
 */
export type Frames = string[];
/**
 * Hands draw the index and t, which runs from 0 to 1: five pictures get 0, 0.25, 0.5, 0.75 and 1.
 * The "|| 1" keeps t at 0 for a single picture, where 0 / 0 would put NaN into the drawing.
 */
const times = <T>(count: number, draw: (i: number, t: number) => T): T[] =>
  Array.from({ length: count }, (_, i) => draw(i, i / (count - 1 || 1)));
/**
 * The opacity sits on a group, so parts that overlap fade as one and do not show through each
 * other.
 */
const fade = (alpha: number, inner: string) => `<g opacity="${num(alpha)}">${inner}</g>`;
/** Things on a circle around the middle. */
const around = (count: number, radius: number, draw: (x: number, y: number, angle: number) => string, from = 0) =>
  times(count, (i) => {
    // Degrees, clockwise from the right, since y points down. The angle is handed on too, so that
    // draw can turn a thing outwards.
    const a = from + (i * 360) / count;
    return draw(Math.cos(rad(a)) * radius, Math.sin(rad(a)) * radius, a);
  }).join("");

/**
 * The star is filled without a line of its own, then the same star is traced over it in the edge
 * colour.
 */
const flash = (r: number, rays: number, edge: string, core: string) =>
  shape(starPath(0, 0, r, rays, 0.5), core, { line: 0, plain: true }) + stroke(starPath(0, 0, r, rays, 0.5), 5, edge);
/**
 * The star grows from 16 to 34 to 40 and turns a little as it does. Then seven flecks take over at
 * radius 40, where its tips were, and point outwards.
 */
const hit = (edge: string, core: string): Frames => [
  flash(16, 7, edge, core),
  at(0, 0, 12, flash(34, 7, edge, core)),
  at(0, 0, 20, flash(40, 7, edge, core) + flat(oval(0, 0, 14), "#FFFFFF")),
  fade(
    0.7,
    around(7, 40, (x, y, a) => at(x, y, a, flat(oval(0, 0, 9, 3.5), edge)), 20),
  ),
];
/** A ring that spreads; its outline goes first, since a thin one is all that would be left to see. */
const ringOf = (colour: string, size = 1): Frames =>
  times(5, (i) => {
    // The radius goes 14, 26, 38, 50, 62, times size. Line widths do not follow size, so a burst
    // at 1.5 reaches 93 with lines as thin as the others.
    const ring = oval(0, 0, (14 + i * 12) * size);
    // The ink is 14, 12, 10 wide below a colour of 9, 7.4, 5.8, which leaves a rim of over 2 on
    // either side. The last two have no ink and fade to 0.65 and 0.4.
    return (i < 3 ? stroke(ring, 14 - i * 2, INK) : "") + stroke(ring, 9 - i * 1.6, colour, i < 3 ? 1 : 1.4 - i * 0.25);
  });
const puff = (x: number, y: number, r: number, colour = "#F4EBDD") =>
  shape(oval(x, y, r), colour, { line: 4, dark: [3, 4] });
/**
 * A colour left out goes on to puff as undefined, which makes puff use its own default.
 */
const smoke = (colour?: string): Frames =>
  times(5, (i) => {
    const out = 8 + i * 8;
    // The puffs swell at once and then shrink while the circle they lie on widens from 8 to 40, so
    // the cloud breaks up and does not just get larger.
    const r = [11, 17, 16, 12, 7][i]!;
    return (
      around(6, out, (x, y) => puff(x, y * 0.8 - i * 4, r, colour), i * 9) + (i < 2 ? puff(0, 0, r + 6, colour) : "")
    );
  });
/**
 * Start and end angle of each picture. The front runs ahead first, then the tail catches up:
 * sweeps of 80, 135, 120 and 64 degrees. A sweep must stay below 180, because the arc below is
 * drawn with the short way round.
 */
const slash = (colour: string): Frames =>
  [
    [-60, 20],
    [-60, 75],
    [-20, 100],
    [40, 104],
  ].map(([from, to], i) => {
    const point = (a: number, r: number) => `${num(Math.cos(rad(a)) * r)},${num(Math.sin(rad(a)) * r)}`;
    const wide = i === 3 ? 6 : 20;
    // Out along a circle of radius 46, back along a flatter curve, which gives a crescent. Its
    // middle is about 15 thick in the first picture and about 6.5 in the last, where wide is 6.
    const d = `M${point(from!, 46)}A46,46 0 0,1 ${point(to!, 46)}Q${point((from! + to!) / 2, 46 - wide)} ${point(from!, 46)}Z`;
    // With the stroke painted first, the fill covers its inner half. Otherwise the ink would
    // swallow nearly the whole of the thin last crescent.
    return path(d, colour, { stroke: INK, "stroke-width": 7, "stroke-linejoin": "round", "paint-order": "stroke" });
  });
/**
 * The circle widens by 11 a picture, while i * i pulls the sparks down by 0, 1, 4, 9 and 16, so
 * they fall faster and faster.
 */
const sparks = (colour: string): Frames =>
  times(5, (i) => around(6, 12 + i * 11, (x, y) => spark(x, y + i * i, [7, 12, 11, 8, 4][i]!, colour), i * 6));

/**
 * Squeezing only the width makes the coin seem to turn about its upright axis. Keep wide above 0,
 * since a scale of 0 draws nothing.
 */
const turnedCoin = (wide: number, r = 17) => `<g transform="scale(${wide} 1)">${coinShape(r)}</g>`;
const coin: Frames = [1, 0.72, 0.3, 0.3, 0.72, 1].map((w) => turnedCoin(w));
/**
 * The sine lifts the coins by 0 at first, by about 32 in the two middle pictures and by 0 again at
 * the end, while they spread from 10 to 60.
 */
const coinBurst: Frames = times(6, (i) =>
  around(
    8,
    10 + i * 10,
    (x, y) =>
      at(x, y * 0.7 - Math.sin((i / 5) * Math.PI) * 34, 0, turnedCoin([1, 0.6, 0.3, 0.7, 1, 0.8][i]!, i > 4 ? 8 : 12)),
    i * 8,
  ),
);

const arrow = (x: number, y: number, k: number, colour: string) =>
  at(x, y, 0, shape("M0,-22L18,-2H8V20H-8V-2H-18Z", colour, { line: 5, dark: [3, 3] }), k);
/**
 * Three copies climb by 74 in all. The j terms set them 0, 9 and -18 off the common height, so
 * they do not rise in a row. A count above six falls back to size 1.
 */
const rising = (draw: (x: number, y: number, k: number) => string, count = 6): Frames =>
  times(count, (i, t) => {
    // Of six pictures only the last two fade: t = 0.8 gives 0.72 and t = 1 gives 0.2.
    const alpha = t > 0.7 ? (1 - t) * 2.6 + 0.2 : 1;
    return fade(
      alpha,
      [-30, 2, 30]
        .map((x, j) => draw(x, 24 - t * 74 - j * 9 + (j % 2) * 18, [0.5, 0.8, 1, 1, 0.9, 0.7][i] ?? 1))
        .join(""),
    );
  });
const plus = (x: number, y: number, k: number) =>
  at(x, y, 0, shape("M-5,-14H5V-5H14V5H5V14H-5V5H-14V-5H-5Z", P.green, { line: 5, dark: [2, 2] }), k);

const levelUp: Frames = times(7, (i) => {
  const r = 22 + i * 8;
  // Two half arcs, there and back, because an arc that ends where it starts is not drawn.
  const ring = stroke(`M${-r},26a${r},${r * 0.3} 0 1,0 ${2 * r},0a${r},${r * 0.3} 0 1,0 ${-2 * r},0`, 8 - i, "#FFE483");
  // The feet of the beams stay put while the tops rise by 20 a picture, from 20 to 100 high; then
  // the beams are gone and the rest fades.
  const beams =
    i < 5
      ? [-34, -12, 12, 34]
          .map((x, j) => rect(x - 4, 24 - 20 * (i + 1) - j * 3, 8, 20 * (i + 1), 4, "#FFE483", 0.75))
          .join("")
      : "";
  return fade(i > 4 ? 1.6 - i * 0.2 : 1, ring + beams + arrow(0, 14 - i * 12, 0.6 + Math.min(i, 3) * 0.16, P.yellow));
});
/**
 * The right leg is 7 - open long: at 0 it reaches down as far as the left one, at 7 it is gone and
 * the bow hangs by its left leg.
 */
const shackle = (open: number) =>
  line(`M-9-4v-7a9 9 0 0 1 18 0v${7 - open}`, 13, INK) + line(`M-9-4v-7a9 9 0 0 1 18 0v${7 - open}`, 5, "#E8E2D6");
/**
 * The lock shakes in pictures 1 to 3, springs open at 4 and fades from 5 on, counted from 0.
 */
const unlock: Frames = times(7, (i) => {
  const shake = [0, -10, 10, -8, 0, 0, 0][i]!;
  const open = i > 3 ? 7 : 0;
  // The shackle comes before the body, which covers the ends of its legs.
  const lock = at(
    0,
    0,
    shake,
    at(0, open ? -6 : 0, open ? -18 : 0, shackle(open)) +
      shape("M-18,-4H18V16Q18,24 10,24H-10Q-18,24 -18,16Z", P.yellow, { line: 4, dark: [3, 3] }) +
      flat(oval(0, 8, 4), INK),
    1.2,
  );
  // The sparks stay outside the fade, so they keep their full strength while the lock drops to 0.6
  // and 0.38.
  return (
    (i > 3 ? around(8, 22 + (i - 3) * 12, (x, y) => spark(x, y, 12 - (i - 4) * 3, "#FFF3A8")) : "") +
    fade(i > 4 ? 1.7 - i * 0.22 : 1, lock)
  );
});

/** Where the player taps. */
const click: Frames = times(5, (i) =>
  fade(
    1 - i * 0.2,
    stroke(oval(0, 0, 10 + i * 8), 8 - i * 1.4, "#FFFFFF") +
      (i < 3 ? around(6, 18 + i * 10, (x, y, a) => at(x, y, a, flat(oval(0, 0, 6, 2.6), "#FFE27A"))) : ""),
  ),
);
const platform = (colour: string, edge: string): Frames =>
  times(4, (i) => {
    const r = 62 + [0, 3, 5, 3][i]!;
    // The dashes repeat after 16 + 10 = 26, and four steps of 6.5 make 26, so the dashed ring
    // turns on without a jump when the pictures start again. Change one and the other must follow.
    return `<ellipse rx="${r}" ry="${r * 0.4}" fill="${colour}" fill-opacity=".55"/><ellipse rx="${r}" ry="${r * 0.4}" fill="none" stroke="${edge}" stroke-width="5"/><ellipse rx="${r * 0.7}" ry="${r * 0.28}" fill="none" stroke="${edge}" stroke-width="3" stroke-dasharray="16 10" stroke-dashoffset="${i * 6.5}"/>`;
  });
/** Rays that turn behind what is worth a fight. */
const glory: Frames = times(
  6,
  (i) =>
    around(12, 0, (_x, _y, a) => at(0, 0, a, flat("M0,0L88,-11Q104,0 88,11Z", "#FFE27A", 0.5)), i * 5) +
    flat(oval(0, 0, 52), "#FFF3A8", 0.5),
);
/**
 * Three stars lie 120 degrees apart and move on by 30 a picture, so after four each has reached
 * the place of the next.
 */
const stun: Frames = times(4, (i) =>
  around(
    3,
    22,
    (x, y) => at(x, y * 0.34, i * 20, shape(starPath(0, 0, 10, 5, 0.5), P.yellow, { line: 4, plain: true })),
    i * 30,
  ),
);
const flame: Frames = times(4, (i) => {
  // Only the tip leans, from x = 4 to 10, back to 4 and on to -2; the foot of the flame stays
  // where it is.
  const sway = [0, 6, 0, -6][i]!;
  return at(
    0,
    0,
    0,
    shape(
      `M0,20C-24,20 -26,-4 -12,-18Q-10,-8 -4,-8Q${sway - 8},-30 ${sway + 4},-40Q4,-22 14,-12Q18,-16 17,-22Q30,4 18,14Q12,20 0,20Z`,
      P.orange,
      { line: 5, plain: true },
    ) + flat(`M0,17C-13,17 -13,2 -4,-6Q2,2 6,-4Q14,8 8,14Q5,17 0,17Z`, "#FFE27A"),
  );
});
const ice: Frames = [
  shape("M-30,24L-24,-10L-10,-28L4,-14L16,-34L28,-6L32,24Q0,32 -30,24Z", "#9BE6FF", {
    dark: [6, 4],
    inside: stroke("M-14,-20L-10,20M14,-24L12,20", 4, "#E4FAFF"),
  }),
];
/**
 * Four steps of 9 make the 36 at which a bubble starts again from below, so the loop closes. The
 * first one goes 10, 1, -8, -17.
 */
const bubbles: Frames = times(4, (i) =>
  [-16, 4, 20]
    .map((x, j) => shape(oval(x, 10 - ((i * 9 + j * 13) % 36), 5 + j), "#A6D65A", { line: 4, plain: true }))
    .join(""),
);
/** Dust behind what runs. */
const rush: Frames = times(4, (i) =>
  [-24, 0, 24].map((x, j) => puff(x, ((i * 10 + j * 17) % 40) - 6, 11 - ((i + j) % 4) * 2)).join(""),
);
/** What a gun blows out; it points upwards. */
const pop: Frames = times(
  3,
  (i) =>
    puff(-8, -12 - i * 8, 8 + i * 2) +
    puff(9, -20 - i * 7, 7 + i) +
    popcorn(0, -34 - i * 10, 0.9) +
    popcorn(-14 + i * 3, -50 - i * 6, 0.7) +
    popcorn(13, -54 + i * 4, 0.6),
);
/**
 * Sine and remainder scatter the bubbles in place of chance, so the pictures come out the same
 * each time they are made.
 */
const fizz: Frames = times(3, (i) =>
  [0, 1, 2, 3, 4]
    .map((j) =>
      shape(oval(Math.sin(j * 2.3 + i) * 13, -10 - ((j * 13 + i * 9) % 60), 5 + (j % 3) * 2), "#C9FFF2", {
        line: 4,
        plain: true,
      }),
    )
    .join(""),
);
/** A tray with two rotors: what stands on it flies. */
const drone: Frames = [1, 0.4].map(
  (w) =>
    stroke("M-70,2V-8M70,2V-8M-70,2H70", 9) +
    stroke("M-70,2H70", 3, P.steel) +
    [-70, 70]
      .map(
        (x) => `<ellipse cx="${x}" cy="-12" rx="${26 * w + 3}" ry="4" fill="#fff" stroke="${INK}" stroke-width="4"/>`,
      )
      .join("") +
    shape("M-48,-8H48Q46,14 26,16H-26Q-46,14 -48,-8Z", P.orange, { line: 5, dark: [3, 4] }) +
    flat(oval(-12, 4, 4), "#FFF3A8") +
    flat(oval(12, 4, 4), "#FFF3A8"),
);
/** The drum that flattens what stands in the way; its second half, from 17 on, runs faster. */
const roller: Frames = times(28, (i) => {
  // The bars lie 40 apart, so a shift of 40 looks like none. Both speeds give 0 at i = 16, which
  // lets the change of pace pass without a jump.
  const shift = (i * (i < 16 ? 10 : 20)) % 40;
  // At a shift of 0 the bars run from -100 to 100 though the drum ends at 34, so there are bars
  // across it at whatever shift.
  const bars = times(6, (j) => `M-150,${j * 40 - 100 + shift}H150`).join("");
  return (
    stroke("M-168,0H168", 18) +
    stroke("M-168,0H168", 8, P.steel) +
    shape("M-140,-34H140Q152,-34 152,0Q152,34 140,34H-140Q-152,34 -152,0Q-152,-34 -140,-34Z", P.steel, {
      dark: [4, 14],
      light: [2, 8],
      inside: stroke(bars, 8, "#9AA9B8"),
    })
  );
});

/**
 * The hits differ only in edge and core colour. For weaken, y is mirrored and the arrow turned by
 * 180, so the climb of rising becomes a sinking from -24 to 50.
 */
export const effects: Record<string, Frames> = {
  missing: hit("#FF8A2B", "#FFF9D8"),
  hit: hit("#FF8A2B", "#FFF9D8"),
  hitBlue: hit("#2FA4E0", "#E4FAFF"),
  hitGreen: hit("#3FA336", "#EFFFD8"),
  hitPurple: hit("#A45DE0", "#F8E9FF"),
  rebound: hit("#4A90E2", "#FFFFFF"),
  ring: ringOf("#FFE27A"),
  shieldwave: ringOf("#9BE6FF"),
  burst: ringOf("#FF8A2B", 1.5),
  sparks: sparks("#FFE27A"),
  smoke: smoke(),
  chuxian: smoke("#FFF3A8"),
  slash: slash("#FFFFFF"),
  slashRed: slash("#FF9C8A"),
  coin,
  coinBurst,
  levelUp,
  unlock,
  click,
  heal: rising(plus),
  powerUp: rising((x, y, k) => arrow(x, y, k * 0.6, P.orange)),
  weaken: rising((x, y, k) => at(x, -y, 180, arrow(0, 0, k * 0.6, P.purple))),
  stun,
  glory,
  flame,
  ice,
  poison: bubbles,
  rush,
  pop,
  fizz,
  drone,
  bbs: platform("#3B2416", "#8E1B14"),
  bossBunker: platform("#F0433A", "#FFE27A"),
  roller3: roller,
};
