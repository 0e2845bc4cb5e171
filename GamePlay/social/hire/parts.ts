// The stand of everybody who has been hired.
import type { Picture } from "#content/pictures.gen";
import type { Clips, Moment } from "#engine/clip";
import type { Place } from "#engine/data";
import { box, label, mask, piece, sprite } from "#engine/prefab";
import { playerHead } from "#uikit/pieces";
import { somebody } from "../somebody";

/** The whole scene, and the middles of its five counters. */
export const STAND = { w: 720, h: 800 };
export const middles = [120, 600, 120, 600, 360];

/** Those at the counters breathe a little, each at a time of its own. */
const breathing: Clips = {
  idle: {
    loop: true,
    tracks: {
      who: {
        scaleY: [
          [0, 1],
          [1.1, 1.03, "sineInOut"],
          [2.2, 1, "sineInOut"],
        ],
      },
      snore: {
        opacity: [
          [0, 0],
          [0.6, 255],
          [1.7, 255],
          [2.2, 0],
        ],
      },
      alarm: {
        angle: [
          [0, 0],
          [1.4, 0],
          [1.5, 14],
          [1.6, -14],
          [1.7, 14],
          [1.8, 0],
          [2.2, 0],
        ],
      },
    },
  },
};

export const counterKids = (front: Picture, size: number) => ({
  ring: box({ pic: "tex/hire/chosen", left: -10, right: -10, bottom: -4, h: 100, hidden: true }, {}),
  who: somebody(size * 0.57, 18),
  snore: sprite("tex/hire/snore", { left: -6, bottom: 130, hidden: true }),
  free: sprite("tex/hire/free", { bottom: 62, scale: size, hidden: true }),
  alarm: sprite("tex/hire/alarm", { right: -12, bottom: 66, hidden: true }),
  _front: sprite(front, { bottom: 0 }),
  head: playerHead({ w: 72, h: 72, bottom: 64, hidden: true }),
  lock: sprite("tex/ui/mark/lock", { w: 72, h: 72, bottom: 48, hidden: true }),
  pill: box(
    { pic: "tex/ui/pill/label", w: 140, h: 34, bottom: 20 },
    { text: label("", "tinyLight", { left: 8, right: 8, fit: "shrink" }) },
  ),
});
/** Somebody's place: they stand behind it. */
const counter = (i: number, top: number, front: Picture, w = 208, size = 1) => {
  const tall = 190 * size;
  const place = { left: middles[i]! - w / 2, top: top - tall, w, h: tall + 82, clips: breathing, play: "idle" };
  return piece("Counter", place as Place, counterKids(front, size));
};

/** Claimed, the cup tips and is empty. */
const tips: Clips = {
  tip: {
    tracks: {
      "": {
        angle: [
          [0, 0],
          [0.2, -12, "quadOut"],
          [0.45, 8],
          [0.7, 0, "backOut"],
        ],
      },
    },
  },
};
const [FULL, WIDE] = [396, 272];
export const cupKids = {
  _back: sprite("tex/hire/cup", { left: 0, top: 0 }),
  _inside: box(
    { left: 14, top: 104, w: WIDE, h: FULL },
    { level: mask({ left: 0, right: 0, bottom: 0, h: 0 }, { _pearls: sprite("tex/hire/pearls", { bottom: 0 }) }) },
  ),
  _face: sprite("tex/hire/face", { left: 0, top: 0 }),
  drop: sprite("tex/hire/drop", { left: 222, top: 122, hidden: true }),
};
/** Coins creep up the straw, around its loop and on, one after the other: places from its middle, y up. */
const way = [
  [-35, -96],
  [-35, -40],
  [-30, 0],
  [6, 24],
  [42, 10],
  [44, -18],
  [8, -36],
  [-28, -4],
  [-32, 40],
  [-26, 84],
] as const;
const [SIP, COINS] = [5, 5];
const sipped = Object.fromEntries(
  Array.from({ length: COINS }, (_, i) => [`_coin${i}`, sprite("tex/ui/icon/gold", { w: 24, h: 24 })]),
);
/** The whole way takes so many seconds; each coin begins it at a time of its own. */
const along = (first: number, axis: 0 | 1): Moment[] => {
  const last = way.length - 1;
  const at = (time: number) => {
    const part = (((time / SIP + first) % 1) + 1) % 1;
    const step = Math.min(Math.floor(part * last), last - 1);
    const rest = part * last - step;
    return way[step]![axis] * (1 - rest) + way[step + 1]![axis] * rest;
  };
  return Array.from({ length: 46 }, (_, i) => [(i * SIP) / 45, at((i * SIP) / 45)]);
};
const sip: Clips = {
  sip: {
    loop: true,
    tracks: Object.fromEntries(
      Array.from({ length: COINS }, (_, i) => [`_coin${i}`, { x: along(i / COINS, 0), y: along(i / COINS, 1) }]),
    ),
  },
};
/** What everybody has earned, and whoever sips from it. */
export const stand = () =>
  mask(
    { ...STAND, top: 104 },
    {
      _window: sprite("tex/hire/window", { left: 214, top: 8 }),
      _employer: mask({ left: 221, top: -50, w: 278, h: 246 }, { employer: somebody(0.6, -86) }),
      shut: sprite("tex/hire/shut", { left: 214, top: 8 }),
      _sill: sprite("tex/hire/sill", { left: 192, top: 180 }),
      cup: piece("Cup", { left: 210, top: 262, w: 300, h: 512, clips: tips }, cupKids),
      straw: box(
        { left: 310, top: 140, w: 170, h: 200, clips: sip, play: "sip" },
        { _straw: sprite("tex/hire/straw", { left: 0, top: 0 }), ...sipped },
      ),
      place1: counter(0, 440, "tex/hire/red"),
      place2: counter(1, 440, "tex/hire/blue"),
      place3: counter(2, 692, "tex/hire/purple"),
      place4: counter(3, 692, "tex/hire/green"),
      place5: counter(4, 724, "tex/hire/grey", 184, 0.62),
    },
  );
