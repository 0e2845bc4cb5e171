// Old Pop has found out what else pops. Greedy Beak only wants the popcorn.
import { pigeon } from "../characters/enemies/pigeon";
import { popcornGun } from "../characters/guns/popcornGun";
import { at, flat, shape, spark, starPath } from "../characters/shapes";
import { corn } from "../chests/popcorn";
import { beast } from "../offers/people";
import type { Pictures } from "../pictures";
import { coinShape } from "../pieces/marks";
import type { Drawing } from "../svg";

const [W, H] = [720, 860];
const coin = (x: number, y: number, size: number, turn = 0, wide = 1) =>
  at(x, y, turn, coinShape(26), size, size * wide);

/** Up, and down on both sides. */
const rain: [x: number, y: number, size: number, turn: number, wide: number][] = [
  [316, 92, 1.1, 10, 1],
  [396, 58, 1.25, -16, 0.7],
  [268, 44, 0.95, 30, 0.5],
  [488, 86, 1.1, 20, 1],
  [222, 116, 1.2, -20, 0.85],
  [556, 56, 0.95, 12, 0.55],
  [178, 76, 0.9, 0, 0.6],
  [596, 148, 1.2, -14, 0.9],
  [132, 172, 1.2, 18, 1],
  [654, 232, 1, 24, 0.6],
  [74, 252, 1, -20, 0.6],
  [664, 366, 1.15, 8, 1],
  [58, 386, 1.2, 14, 0.9],
  [92, 514, 0.95, 30, 0.5],
  [640, 480, 0.9, -20, 0.55],
];
const coins = (): Drawing => ({
  w: W,
  h: 560,
  svg:
    rain.map(([x, y, size, turn, wide]) => coin(x, y, size, turn, wide)).join("") +
    spark(212, 180, 13, "#FFFDE8") +
    spark(520, 180, 13, "#FFFDE8"),
});

const heap = (x: number, rows: number, seed: number) =>
  Array.from({ length: rows }, (_, row) =>
    Array.from({ length: rows - row }, (_, i) =>
      coin(
        x + (i - (rows - row - 1) / 2) * 44 + ((i * 3 + seed) % 3) * 3,
        H - 14 - row * 24,
        0.95,
        ((i * 37 + row * 53 + seed * 11) % 50) - 25,
      ),
    ).join(""),
  ).join("");
const pop = (): Drawing => ({
  w: W,
  h: H,
  svg:
    heap(84, 4, 1) +
    at(350, H - 4, 0, popcornGun.draw({ recoil: 0, mood: "calm" }, "up"), 1.8) +
    at(
      403,
      254,
      8,
      shape(starPath(0, 0, 96, 9, 0.58), "#FFC629", { line: 7, plain: true }) +
        flat(starPath(0, 0, 66, 9, 0.6), "#FFE483") +
        flat(starPath(0, 0, 38, 9, 0.62), "#FFFDF0"),
    ) +
    coin(356, 172, 1.3, -14) +
    coin(430, 148, 1.2, 24, 0.7) +
    coin(476, 198, 1.2, 10) +
    heap(596, 3, 2) +
    heap(196, 2, 4) +
    beast(pigeon, [640, H + 4, 1.2], { strike: 0.02 }) +
    corn(558, H - 120, 1.12, 20),
});

export default { "tex/midas/pop": pop, "tex/midas/coins": coins } satisfies Pictures;
