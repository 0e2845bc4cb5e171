/*
 * Lays out the month's screen: a room with its host on top, a panel with a bar and gifts, a tray
 * of days in five columns, and a strip about missed days at the bottom. Pictures and texts left
 * empty here are filled in by MonthSignLayer, which repeats the two templates for its rows. It
 * does not touch the parts whose names begin with an underscore.
 */
import { box, label, list, prefab, row, sprite } from "#engine/prefab";
import { bubble, button, itemCell, redDot, several, sign, slip, squareButton, textBar } from "#uikit/pieces";
import { room } from "../room";

/**
 * Goes to the room and into the tops of host and sock, so that they move together: 440 - 394 puts
 * the host at 46, 440 - 240 the sock at 200.
 */
const EDGE = 440;
const { _wall, _light, _cloth, _edge } = room(EDGE, [390, 320]);

/**
 * Has no size of its own: the layer sets the x of `whole` inside it, so gifts can stand at uneven
 * distances.
 */
const gift = box(
  { w: 0, h: 0 },
  {
    whole: box(
      { w: 96, h: 150 },
      { gift: itemCell({ w: 72, h: 72, top: 12 }), need: label("", "sideValue", { top: 116 }) },
    ),
  },
);
/** A day; all of it is a button. */
const day = box(
  { w: 132, h: 124 },
  {
    cookie: box(
      { w: 124, h: 120 },
      {
        ring: sprite("tex/month/ring", { hidden: true }),
        dough: sprite(""),
        thing: sprite(""),
        count: label("", "onPicture", { right: 10, bottom: 14 }),
        disc: sprite("tex/week/later", { left: 0, top: 0, w: 42, h: 42 }),
        number: label("", "sideValue", { left: 1, top: 4, w: 40 }),
        twice: slip("purple", "twiceText", "", { top: -20, right: -8 }),
        claim: button("", { size: "S", w: 124, y: -44, scale: 0.78, hidden: true }),
        red: redDot({ top: -2, right: 2 }),
      },
    ),
  },
);

/**
 * The bar and the gifts both start at left 24, so a gift's x is measured from the beginning of the
 * bar.
 */
export default prefab(
  "activity",
  { w: "fill", h: "fill" },
  {
    _wall,
    _light,
    host: sprite("", { top: EDGE - 394, x: 0, scale: 0.9 }),
    _sock: sprite("tex/month/sock", { top: EDGE - 240, right: -8 }),
    _leaf: sprite("tex/month/leaf", { left: 12, top: 142 }),
    word: label("", "leaf", { left: 38, w: 120, top: 184, angle: 4 }),
    dates: label("", "tiny", { left: 30, w: 132, top: 260, h: 56, angle: 4 }),
    _says: bubble(
      { right: 20, top: 136, h: 64, tail: "down", tailAt: 120 },
      { _pad: row({ pad: 20 }, { _words: label("另一只的份呢？", "body") }) },
    ),
    _title: sign("每天一块饼干", { top: 44 }),
    _cloth,
    _edge,
    _panel: box(
      { pic: "tex/ui/panel/panel", left: 12, right: 12, top: 428, h: 168 },
      {
        fill: textBar({ color: "main", left: 24, top: 92, w: 626 }),
        gifts: several({ w: 0, h: 0, left: 24, top: 75 }, gift),
      },
    ),
    _tray: box({ pic: "tex/month/tray", left: 8, right: 8, top: 600, bottom: 6 }, {}),
    days: list({ left: 26, right: 26, top: 618, bottom: 96, columns: 5, pad: 4 }, day),
    missed: box(
      { pic: "tex/ui/panel/panel", left: 12, right: 12, bottom: 2, h: 96 },
      {
        _dough: sprite("tex/month/dough", { left: 20, w: 60, h: 60 }),
        chances: label("", "body", { left: 92, right: 108, align: "left", fit: "shrink" }),
        rules: squareButton("tex/ui/icon/question", { small: true, color: "second", right: 14 }),
      },
    ),
  },
);
