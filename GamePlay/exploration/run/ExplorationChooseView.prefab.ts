/*
 * Lays out the screen of a run: Catlord and his bubble at the table, the team before it, purse and
 * way at the top, buttons at the foot. The cards or an entered stop open inside `eventLayer`. Many
 * labels are empty here and get their words from the view, and `go` and `token` stay hidden until
 * it needs them. The lids show from 3.41 to 3.53 seconds of a loop of 5.2, so the cat blinks for
 * about an eighth of a second.
 */
import type { Clips } from "#engine/clip";
import { box, holder, label, prefab, row, sprite } from "#engine/prefab";
import { awning, backButton, bubble, chip, costButton, sign } from "#uikit/pieces";
import { crew, tool, way } from "../parts";

/** Then only Catlord blinks. */
const blink: Clips = {
  idle: {
    loop: true,
    tracks: {
      lids: {
        opacity: [
          [0, 0],
          [3.4, 0],
          [3.41, 255],
          [3.53, 255],
          [3.54, 0],
          [5.2, 0],
        ],
      },
    },
  },
};

/**
 * The tops of `table` and `eventLayer` are those of a screen 1560 high, 8 apart; the view's
 * `resize` sets them anew. There the layer gets 1560 - 604 - 382 = 574 of height, and at 1366,
 * with its top at 516, still 468.
 */
export default prefab(
  "exploration",
  { w: "fill", h: "fill" },
  {
    _town: sprite("tex/run/town", { w: 720, h: 700, top: 0 }),
    _ground: sprite("tex/bg/1/bg", { w: "fill", top: 660, bottom: 0, tiled: true }),
    dealer: box(
      { w: 720, h: 470, top: 232, clips: blink, play: "idle" },
      {
        _cat: sprite("tex/run/dealer"),
        lids: sprite("tex/run/blink", { left: 311, top: 135, opacity: 0 }),
        _own: label("大首领", "bossCard", { x: 246, y: 176, angle: -4, w: 84, fit: "shrink" }),
      },
    ),
    says: bubble(
      { left: 16, top: 280, w: 214, h: 104 },
      {
        hello: label("", "body", { left: 14, right: 14, top: 18, fit: "shrink" }),
        boast: label("", "side", { left: 14, right: 14, top: 54, fit: "shrink" }),
        aside: label("", "body", { left: 12, right: 12 }),
      },
    ),
    table: sprite("tex/run/table", { w: 720, h: 640, top: 596 }),
    eventLayer: holder({ left: 0, right: 0, top: 604, bottom: 382 }),
    _street: sprite("tex/run/street", { w: 720, h: 382, bottom: 0 }),
    _roof: awning(),
    _head: box(
      { w: "fill", h: "fill", safe: true },
      {
        coins: chip({ left: 16, top: 16, w: 150 }),
        power: chip({ right: 16, top: 16, w: 158 }),
        _sign: sign("", { top: 2, w: 356 }),
        still: box(
          { pic: "tex/ui/pill/label", top: 74, h: 32 },
          { _pad: row({ pad: 14 }, { left: label("", "tinyLight") }) },
        ),
        _way: way({ top: 110 }),
      },
    ),
    _crew: crew({ bottom: 178 }),
    _foot: row(
      { left: 16, right: 16, bottom: 50, h: 112, gap: 10, align: "start" },
      {
        close: backButton(),
        _team: tool("team", "tex/ui/icon/friends", "布阵"),
        _bag: tool("bag", "tex/ui/icon/bag", "背包"),
        shopPlace: tool("shop", "tex/ui/icon/shop", ""),
        go: costButton({ w: "fill", h: 109, hidden: true }),
      },
    ),
    token: sprite("tex/run/token", { w: 96, h: 96, hidden: true }),
  },
);
