/*
 * Lays out the chat window as a night stall: a wall where the talk hangs, a counter with the input
 * line, and a row of tins to switch between talks. The dialog fills the named parts and reaches
 * them directly, however deep they are nested. Heights are tied together by a few constants, so
 * that wall, talk and counter keep meeting on screens of different height.
 */
import type { Clips } from "#engine/clip";
import { box, col, edit, label, prefab, row, sprite } from "#engine/prefab";
import { button, closeButton, emptyList, redDot, roof, several, sign, squareButton } from "#uikit/pieces";
import { conversations, stickers, talk } from "./parts";

/** From the screen's edges to where the talk may stand. */
const [TOP, FOOT] = [350, 296];
/**
 * Height of the counter. The wall reaches 10 below its top edge so that no gap shows, the edge
 * strip ends flush with it, and the talk stops 4 above it.
 */
const COUNTER = 292;
/** The line twitches. */
const slurps: Clips = {
  slurp: {
    tracks: {
      _eater: {
        y: [
          [0, 0],
          [0.1, -8, "quadOut"],
          [0.2, 4],
          [0.3, -6],
          [0.4, 2],
          [0.5, 0, "quadIn"],
        ],
      },
    },
  },
};
/**
 * The words in the two bubbles, tilted separately from the bubbles themselves.
 */
const caught = (text: string, angle: number) => label(text, "heading", { angle });

/**
 * One switch of the row. The picture and the style of the label are set by the dialog and tell
 * which talk is open; the dot is for unread lines.
 */
const tin = box(
  { w: 136, h: 130 },
  {
    tin: sprite("", { w: 148, h: 160, bottom: 0 }),
    channel: label("", "sideTab", { bottom: 30, w: 112, fit: "shrink" }),
    unread: redDot({ right: 0, top: 10 }),
  },
);

/**
 * Parts are listed from back to front. Inside the talk, a column shares its height between the
 * people, the lines and an empty room at the bottom; the dialog gives that room a height when the
 * tray opens, and the lines shrink by as much. The clip moves its sprite by the name _eater, so
 * the two must be renamed together.
 */
export default prefab(
  "chat",
  { w: "fill", h: "fill" },
  {
    _night: sprite("tex/chat/night", { top: 0, w: 720, h: 320 }),
    eater: box(
      { top: 82, left: 200, w: 320, h: 200, clips: slurps },
      { _eater: sprite("tex/chat/eater", { w: "fill", h: "fill" }) },
    ),
    _hello: box(
      { pic: "tex/ui/panel/bubble", left: 166, top: 62, w: 130, h: 64, angle: 4 },
      { _word: caught("喂？", 0), _tail: sprite("tex/ui/panel/bubbleTail", { left: 16, bottom: -28, scale: 0.8 }) },
    ),
    _heard: box(
      { pic: "tex/ui/panel/bubble", left: 402, top: 38, w: 130, h: 64, angle: -4 },
      { _words: caught("胃？", 0), _tails: sprite("tex/ui/panel/bubbleTail", { right: 16, bottom: -28, scale: 0.8 }) },
    ),
    slurp: label("吸溜", "scene", { left: 400, top: 130, angle: -10 }),

    _tiles: sprite("tex/chat/tiles", { left: 14, right: 14, top: 300, bottom: COUNTER - 10, tiled: true }),
    _chalk: sprite("tex/chat/chalk", { right: 60, top: 600, w: 280, h: 160 }),
    _left: sprite("tex/chat/post", { left: 0, w: 14, top: 300, bottom: COUNTER - 10, tiled: true }),
    _right: sprite("tex/chat/post", { right: 0, w: 14, top: 300, bottom: COUNTER - 10, tiled: true }),

    _talk: box(
      { left: 14, right: 14, top: TOP, bottom: FOOT },
      {
        _all: col(
          { w: "fill", h: "fill", gap: 4 },
          {
            people: row(
              { w: "fill", h: 122, gap: 8, hidden: true },
              {
                heads: conversations({ w: "fill", h: 118 }),
                friends: squareButton("tex/ui/icon/friends", { color: "second" }),
              },
            ),
            talk: talk({ w: "fill", h: "fill" }),
            room: box({ w: "fill", h: 0 }, {}),
          },
        ),
        none: emptyList("park", { w: 640, h: 330, top: 160 }),
        news: button("新消息", { size: "S", w: 190, bottom: 12, hidden: true }),
      },
    ),

    _counter: sprite("tex/chat/plank", { left: 0, right: 0, bottom: 0, h: COUNTER, tiled: true }),
    _edge: sprite("tex/chat/edge", { left: 0, right: 0, bottom: COUNTER - 42, h: 42, tiled: true }),
    tray: box(
      { pic: "tex/ui/panel/panel", left: 12, right: 12, bottom: 274, h: 166, hidden: true },
      {
        _tip: sprite("tex/chat/tail", { left: 24, bottom: -30, w: 56, h: 44 }),
        stickers: stickers({ left: 10, right: 10, top: 8, h: 150 }),
        shut: closeButton({ right: -6, top: -22, scale: 0.72 }),
      },
    ),
    input: row(
      { left: 12, right: 12, bottom: 163, h: 93, gap: 8 },
      {
        faces: squareButton("tex/chat/sticker/yum", { color: "main" }),
        line: edit("说点什么……", { w: "fill", h: 84, max: 60 }),
        send: button("发送", { w: 176 }),
      },
    ),
    tins: several({ bottom: 32, gap: 4 }, tin),

    _roof: roof(15, { top: 284 }),
    _sign: sign("", { top: 256 }),
    close: closeButton({ right: 8, top: 268 }),
  },
);
