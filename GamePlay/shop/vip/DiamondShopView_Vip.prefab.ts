import { box, label, list, mask, prefab, row, sprite } from "#engine/prefab";
import {
  awning,
  bubble,
  itemCell,
  leftButton,
  priceButton,
  redDot,
  rightButton,
  several,
  sign,
  squareButton,
  textBar,
} from "#uikit/pieces";

const PANEL = 690;

/** A line of the menu: what gets better, and by how much. */
const gain = row(
  { w: "fill", h: 44, gap: 8 },
  {
    icon: sprite("", { w: 36, h: 36 }),
    what: label("", "side", { w: "fill", align: "left", fit: "shrink" }),
    fresh: row({ pic: "tex/ui/pill/red", h: 34, pad: 8, hidden: true }, { _new: label("新", "tinyLight") }),
    more: label("", "gain"),
  },
);
/** It stands at the middle of its lower edge. */
const thing = box(
  { w: 0, h: 0 },
  {
    whole: box(
      { w: 112, h: 146 },
      {
        picture: sprite(""),
        next: row({ pic: "tex/ui/pill/label", h: 38, pad: 12, bottom: 120 }, { level: label("", "tip") }),
      },
    ),
  },
);

export default prefab(
  "recharge",
  { w: "fill", h: "fill" },
  {
    _floor: sprite("tex/vip/floor", { left: 0, right: 0, bottom: 0, h: PANEL + 60, tiled: true }),
    // The room is wider than any screen, for low ones show it smaller.
    stage: mask(
      { left: 0, right: 0, top: 0, bottom: PANEL + 12 },
      {
        show: box(
          { w: 720, h: PANEL, bottom: 0 },
          {
            _room: sprite("tex/vip/room", { x: 0, top: 0, w: 1000, h: 800 }),
            cloche: sprite("tex/vip/cloche", { left: 256, top: 352 }),
            things: several({ w: 0, h: 0, left: 0, top: 0 }, thing),
            says: bubble(
              { left: 120, top: 238, h: 74, tail: "down", tailAt: 46 },
              { _pad: row({ pad: 20 }, { _joke: label("晃得不算厉害。", "heading") }) },
            ),
          },
        ),
      },
    ),
    _roof: awning(),
    _card: box(
      { pic: "tex/ui/panel/panel", left: 12, right: 12, top: 114, h: 112 },
      {
        badge: sprite("", { left: 20, top: 14, w: 78, h: 78 }),
        level: label("", "heading", { left: 110, top: 14 }),
        missing: label("", "side", { left: 250, right: 100, top: 18, align: "right", fit: "shrink" }),
        points: textBar({ color: "main", size: "L", left: 110, top: 56, w: 488 }),
        rules: squareButton("tex/ui/icon/question", { small: true, color: "second", right: 14, top: 16 }),
      },
    ),
    panel: box(
      { pic: "tex/ui/panel/panel", left: 12, right: 12, bottom: 12, h: PANEL },
      {
        _here: label("这张桌子", "heading", { left: 32, top: 56 }),
        from: label("", "side", { left: 250, right: 36, top: 60, align: "right", fit: "shrink" }),
        gains: list({ left: 28, right: 28, top: 98, h: 152, columns: 2, gap: 8, pad: 2 }, gain),
        next: row(
          { pic: "tex/ui/panel/inset", left: 20, right: 20, top: 258, h: 64, pad: 14, gap: 12 },
          {
            _lock: sprite("tex/ui/mark/lock", { w: 38, h: 38 }),
            nextText: label("", "side", { w: "fill", align: "left", fit: "shrink" }),
          },
        ),
        pack: label("", "heading", { left: 32, top: 342 }),
        _once: label("只能买一次，哪天都行", "side", { left: 250, right: 36, top: 346, align: "right", fit: "shrink" }),
        _tray: sprite("tex/vip/tray", { left: 8, top: 466, w: 680, h: 60 }),
        gifts: several({ top: 390, gap: 10 }, box({ w: 96, h: 96 }, { gift: itemCell({ w: 96, h: 96 }) })),
        buy: priceButton({ w: 656, top: 552, h: 109 }),
      },
    ),
    left: leftButton({ left: 16, bottom: PANEL - 34 }),
    right: rightButton({ right: 16, bottom: PANEL - 34 }),
    _name: sign("", { bottom: PANEL - 32, w: 496 }),
    leftRed: redDot({ left: 84, bottom: PANEL + 30 }),
    rightRed: redDot({ right: 84, bottom: PANEL + 30 }),
  },
);
