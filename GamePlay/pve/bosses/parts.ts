import type { Clips } from "#engine/clip";
import { box, col, label, row, sprite } from "#engine/prefab";
import { bubble, button, figure, named, redDot, rewardStrip, textBar } from "#uikit/pieces";

/** From one boss to the next. */
export const BEND = 360;
/** So much of the street lies behind the line with the prizes. */
export const PRIZES = 190;
const CARD = 324;

/** Who is next can't stand still. */
const nervous: Clips = {
  idle: {
    loop: true,
    tracks: {
      who: {
        angle: [
          [0, 0],
          [2.6, 0],
          [2.66, -2],
          [2.74, 2],
          [2.82, -2],
          [2.9, 2],
          [2.98, 0],
        ],
      },
    },
  },
};

const icons = { gold: "tex/ui/icon/gold", medals: "tex/ui/icon/medal" } as const;
/** What a chapter adds to the idle income. */
export const gain = <N extends keyof typeof icons>(name: N, size = 30) =>
  row({ gap: 6 }, { _icon: sprite(icons[name], { w: size, h: size }), ...named(name, label("", "gain")) });
/** What an hour brings, and how much of it is new. */
export const income = <N extends keyof typeof icons>(name: N) =>
  row(
    { gap: 8 },
    {
      _icon: sprite(icons[name], { w: 36, h: 36 }),
      ...named(`${name}Rate`, label("", "value")),
      ...named(`${name}More`, label("", "gain")),
    },
  );

/** A boss beside the road, and their card on the other side of it. */
export const boss = box(
  { w: 720, h: BEND },
  {
    road: sprite("", { w: 720, h: BEND }),
    place: box(
      { w: 390, h: BEND, clips: nervous, play: "idle" },
      {
        spot: sprite("tex/bosses/spot", { w: 390, h: 381, bottom: 2 }),
        who: figure({ w: 330, h: 310, bottom: 26 }),
        tub: sprite("tex/bosses/tub", { w: 244, h: 116, bottom: 24 }),
        speech: bubble(
          { top: 0, left: -30, h: 62, tail: "down", tailAt: 130 },
          { _pad: row({ pad: 20 }, { says: label("", "body") }) },
        ),
      },
    ),
    steam: sprite("tex/bosses/steam", { w: 720, h: 180, bottom: 0 }),
    card: col(
      { pic: "tex/ui/panel/card", w: CARD, pad: 10, gap: 8 },
      {
        _head: row(
          { w: "fill", gap: 10 },
          {
            _disc: box({ w: 60, h: 63 }, { _d: sprite("tex/bosses/disc"), number: label("", "value", { y: 2 }) }),
            name: label("", "heading", { w: "fill", fit: "shrink" }),
          },
        ),
        progress: textBar({ w: "fill", color: "main" }),
        rewards: rewardStrip({ size: 62, most: 4 }),
        gains: row({ gap: 18 }, { _1: gain("gold"), _2: gain("medals") }),
        claim: button("领取", { color: "good", size: "S", w: 220 }),
        closed: row(
          { gap: 8, pad: 6 },
          { _lock: sprite("tex/ui/mark/lock", { w: 34, h: 34 }), why: label("", "side", { w: 216 }) },
        ),
      },
    ),
  },
);

/** What a beaten chapter adds to the idle income, on a line across the street. */
export const pennant = box(
  { w: 96, h: 112 },
  {
    flag: sprite("", { w: 88, h: 106, top: 0 }),
    prize: sprite("", { w: 50, h: 50, top: 6 }),
    chapter: label("", "levelOnCard", { bottom: 18 }),
    reached: sprite("tex/ui/mark/tick", { w: 44, h: 44, bottom: 16 }),
  },
);

/** Tips lie in rows of four, from the bottom up. */
export const tip = box({ w: 40, h: 44 }, { tip: sprite("", { w: 54, h: 54 }) });

export const dot = () => redDot({ top: -2, right: 4 });
