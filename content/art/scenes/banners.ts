// What happens on the pages of smaller events: each has somebody, something, and somebody else who was not asked.
import { flat, starPath, stroke } from "../characters/shapes";
import type { Pictures } from "../pictures";
import { currencies } from "../pieces/marks";
import { at, type Drawing } from "../svg";
import { emoji } from "../symbols";
import { foe, foeLeft, heap, hero, slab } from "../windows";

/**
 * Puts together event banners of 720 by 380 from people, foes and emoji. The small helpers return
 * SVG strings, and banner joins them in the order given, so an earlier argument lies behind a
 * later one. The strings are built while the module loads; only the joining waits until the
 * picture is asked for. The queue of pigeons is the exception: it does all its work when called
 * and has a height of its own. FLOOR is the y on which most figures stand, 8 above the lower edge.
 */
const FLOOR = 372;
/**
 * The drawn area reaches 40 past both sides and 60 above the picture, but ends with it at y 380.
 */
const banner =
  (...parts: string[]) =>
  (): Drawing => ({
    svg: parts.join(""),
    w: 720,
    h: 380,
    drawn: { x: -40, y: -60, w: 800, h: 440 },
  });
/**
 * The emoji is centred on x and y, and table relies on that: food of size 96 gets y 302 - 48 =
 * 254, so its foot lies at 302, just past the table's upper edge at 300.
 */
const thing = (name: string, x: number, y: number, size: number, turn = 0) => at(x, y, emoji(name, size, 4), { turn });
/** As in the top bar. */
const medal = (x: number, y: number, turn: number) => at(x, y, currencies.medal(), { scale: 1.9, turn });
/**
 * Built once and shared as a string. It has to be the first part of a banner, or it would lay its
 * half-transparent yellow over the figures.
 */
const glow = at(360, 210, flat(starPath(0, 0, 216, 16, 0.8), "#FFF3A8", 0.5));

/** A table with a cloth and what is eaten there. */
const table = (...food: [name: string, x: number, size?: number][]) =>
  slab(96, 300, 528, 26, 12, "#D39A5B") +
  slab(130, 322, 26, 60, 6, "#A86A3A") +
  slab(564, 322, 26, 60, 6, "#A86A3A") +
  food.map(([name, x, size = 64]) => thing(name, x, 302 - size / 2, size)).join("");
/**
 * Two curves of 28 each climb from y 212 to 156, and the t mirrors the first bend, so the second
 * swings the other way. It starts just inside the top of the pot, which lies at 206, and must come
 * after the table to be seen there.
 */
const steam = (x: number) => stroke(`M${x},212q-12,-14 0,-28t0,-28`, 9, "#FFFDF5", 0.8);

/**
 * Taken from the first parameter of hero, so a name that hero does not accept fails to compile
 * here too.
 */
type Name = Parameters<typeof hero>[0];
/** A group at its table: three of its people sit behind it. */
const group = ([left, middle, right]: [Name, Name, Name], ...rest: string[]) =>
  banner(
    glow,
    hero(left, 196, 376, 1.25),
    hero(right, 524, 376, 1.25, { flip: true }),
    hero(middle, 360, 372, 1.4),
    ...rest,
  );

/**
 * Moving an argument changes what covers what: in the swaps picture the cup and tickets follow the
 * basket so that they lie on top of it. In the second bonus the index lifts and tilts the trophies
 * together, giving y 330, 322, 314 and turns of -8, 0, 8.
 */
export default {
  "tex/event/swaps": banner(
    glow,
    hero("granny", 430, FLOOR, 1.52),
    at(236, 300, emoji("basket", 150, 5)),
    thing("bubble-tea", 206, 234, 64, -14),
    thing("admission-tickets", 262, 232, 64, 12),
    foe("sock", 112, FLOOR, 0.98),
  ),
  "tex/event/group1": group(
    ["melon", "cook", "dancer"],
    table(["pot-of-food", 360, 96], ["rice-ball", 240], ["bento-box", 480]),
    steam(360),
    foe("pigeon", 640, FLOOR, 0.72),
  ),
  "tex/event/group2": group(
    ["tea", "granny", "fish"],
    table(["teapot", 360, 92], ["dumpling", 236], ["steaming-bowl", 486]),
    steam(380),
    foeLeft("crab", 76, FLOOR, 0.72),
  ),
  "tex/event/group3": group(
    ["neon", "magician", "boba"],
    table(["bubble-tea", 250, 84], ["shortcake", 360, 92], ["french-fries", 476, 72]),
    foe("bag", 640, FLOOR, 0.72),
  ),
  "tex/event/group4": group(
    ["canoe", "rocket", "diver"],
    table(["pizza", 360, 90], ["fried-shrimp", 240], ["tropical-drink", 482, 76]),
    foe("cart", 654, FLOOR, 0.62),
  ),

  /** Who waits for what begins tomorrow. */
  "tex/event/line": (): Drawing => ({
    svg: [0, 1, 2, 3, 4].map((i) => foe("pigeon", 96 + 132 * i, 210, i % 2 ? 0.72 : 0.84)).join(""),
    w: 720,
    h: 230,
  }),

  // Where more is to be had for a few days.
  "tex/event/bonus1": banner(
    glow,
    heap(120, 352, 20, 8, 7),
    foe("raccoon", 326, 250, 0.9),
    hero("luck", 528, FLOOR, 1.4, { flip: true }),
  ),
  "tex/event/bonus2": banner(
    glow,
    hero("student", 214, FLOOR, 1.5),
    [330, 420, 510].map((x, i) => thing("trophy", x, 330 - i * 8, 92, i * 8 - 8)).join(""),
    foe("clock", 622, FLOOR, 0.95),
  ),
  "tex/event/bonus3": banner(
    glow,
    thing("red-paper-lantern", 130, 110, 116, -6),
    thing("red-paper-lantern", 600, 90, 96, 8),
    hero("neon", 280, FLOOR, 1.6),
    foeLeft("durian", 520, FLOOR, 1.1),
  ),
  "tex/event/bonus4": banner(
    glow,
    hero("boxer", 230, FLOOR, 1.7, { motion: "attack", frame: 1, side: "side" }),
    thing("collision", 400, 214, 130),
    foeLeft("vending", 540, FLOOR, 1.05),
  ),
  "tex/event/drops2": banner(
    glow,
    hero("umbrella", 250, FLOOR, 1.6),
    medal(412, 92, -12),
    medal(516, 164, 14),
    medal(604, 80, 4),
    foe("clock", 560, FLOOR, 0.9),
  ),
  "tex/event/drops3": banner(
    glow,
    hero("tea", 240, FLOOR, 1.6),
    thing("bubble-tea", 420, 92, 84, -12),
    thing("bubble-tea", 522, 158, 84, 16),
    thing("bubble-tea", 612, 82, 84, 4),
    foe("goldCart", 560, FLOOR, 0.8),
  ),

  "tex/event/treat": banner(
    glow,
    hero("cook", 172, FLOOR, 1.55),
    at(346, 262, emoji("birthday-cake", 200, 5)),
    hero("sugar", 512, FLOOR, 1.38, { flip: true }),
    foe("raccoon", 348, 420, 0.72),
  ),
  /** The shop on a phone, and somebody who does not let go of it. */
  "tex/event/keep": banner(
    glow,
    at(366, 208, emoji("mobile-phone", 300, 6), { turn: 8 }),
    at(374, 196, emoji("convenience-store", 118, 4), { turn: 8 }),
    thing("glowing-star", 486, 70, 96, 14),
    hero("courier", 196, FLOOR, 1.5),
    foeLeft("sock", 566, FLOOR, 0.96),
  ),
} satisfies Pictures;
