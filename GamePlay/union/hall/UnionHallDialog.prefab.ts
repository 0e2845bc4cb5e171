/*
 * Lays out the guild hall: a board with badge, name, level and fund at the top, the list of
 * members under it, and a foot with tools and the button for requests. Over all of it lie a veil
 * and a menu, both hidden until a member's menu is opened. Buttons that depend on the player's
 * title have their places here, and the code decides which are seen. In a member's row, `here` and
 * `away` share one place, and the code shows one of the two.
 */
import { box, col, label, list, prefab, row, sprite } from "#engine/prefab";
import {
  bubble,
  button,
  closeButton,
  playerHead,
  several,
  sideEntry,
  sign,
  squareButton,
  textBar,
  unionBadge,
} from "#uikit/pieces";

/**
 * A small button for editing. The caller's options are spread last, so besides giving the position
 * they can override the colour, size or scale set here.
 */
const pencil = (o: object) => squareButton("tex/ui/icon/pencil", { color: "second", small: true, scale: 0.8, ...o });
/** A tray of the steamer. */
const member = box(
  { w: 688, h: 130 },
  {
    tray: sprite("", { top: 0, w: 688, h: 126 }),
    head: playerHead({ left: 16, top: 10, w: 88, h: 88 }),
    fresh: sprite("", { left: 80, top: -4, w: 38, h: 40 }),
    _about: col(
      { left: 122, top: 8, w: 214, gap: 2, align: "start" },
      {
        name: label("", "heading", { w: 214, align: "left", fit: "shrink" }),
        _rank: row(
          { w: 214, h: 44, gap: 6 },
          {
            hat: sprite("", { w: 52, h: 43 }),
            title: label("", "side", { w: "fill", align: "left", fit: "shrink" }),
          },
        ),
      },
    ),
    _counts: col(
      { left: 342, top: 8, w: 150, gap: 4, align: "start" },
      {
        _power: row({ gap: 4 }, { _bolt: sprite("tex/ui/icon/power", { w: 34, h: 34 }), power: label("", "value") }),
        _gifts: row({ gap: 4 }, { coin: sprite("", { w: 34, h: 34 }), gifts: label("", "value") }),
      },
    ),
    _state: row(
      { right: 84, top: 36, w: 124, h: 36 },
      {
        here: box(
          { pic: "tex/ui/pill/green", h: 36 },
          { _pad: row({ pad: 12 }, { _here: label("在呢", "tinyLight") }) },
        ),
        away: box(
          { pic: "tex/ui/pill/label", h: 36 },
          { _pad: row({ pad: 9 }, { when: label("", "tinyLight", { fit: "shrink" }) }) },
        ),
      },
    ),
    more: squareButton("tex/guildHall/dots", { color: "second", small: true, right: 14, top: 18 }),
  },
);

/**
 * On a width of 720, the 16 on either side of `_room` leave 688, which is the width given to the
 * board, the list and its rows; they have to change together. The member list takes whatever
 * height the board and the foot leave. In the menu, each action is 80 high with a gap of 8, and
 * the dialog's code reckons with 88 for each when it keeps the menu on the screen, so a change of
 * these sizes must be made there too.
 */
export default prefab(
  "union",
  { w: "fill", h: "fill" },
  {
    _wall: sprite("tex/guildHall/wall", { w: "fill", h: "fill", tiled: true }),
    lid: sprite("tex/guildHall/quiet", { top: 0, w: 720, h: 297 }),
    _says: bubble(
      { left: 436, top: 134, w: 172, h: 70, tail: "down", tailAt: 118 },
      { _bun: label("我是包子。", "side", { left: 10, right: 10, fit: "shrink" }) },
    ),
    _title: sign("商会大厅", { top: 28 }),
    close: closeButton({ right: 18, top: 28 }),
    _room: col(
      { left: 16, right: 16, top: 312, bottom: 0, gap: 14 },
      {
        _board: box(
          { pic: "tex/ui/panel/sign", w: 688, h: 240 },
          {
            badge: unionBadge(144, { left: 10, top: 8 }),
            rebadge: pencil({ left: 106, top: 96 }),
            _head: col(
              { left: 172, top: 14, w: 426, gap: 4, align: "start" },
              {
                name: label("", "title", { w: 426, align: "left", fit: "shrink" }),
                _counts: row(
                  { gap: 12 },
                  {
                    level: label("", "chip"),
                    _friends: sprite("tex/ui/icon/friends", { w: 38, h: 38 }),
                    people: label("", "chip"),
                    _here: box(
                      { pic: "tex/ui/pill/green", h: 38 },
                      { _pad: row({ pad: 12 }, { online: label("", "tinyLight") }) },
                    ),
                  },
                ),
                fund: textBar({ w: 426, color: "main", size: "L" }),
              },
            ),
            rename: pencil({ right: 12, top: 14 }),
            _notice: box(
              { pic: "tex/ui/panel/inset", left: 18, right: 18, bottom: 16, h: 62 },
              { notice: label("", "body", { left: 18, right: 80, align: "left", fit: "shrink" }) },
            ),
            renotice: pencil({ right: 16, bottom: 10 }),
          },
        ),
        members: list({ w: 688, h: "fill", gap: 4 }, member),
        foot: row(
          { w: "fill", h: 148, gap: 8, align: "start" },
          {
            tools: squareButton("tex/guildHall/toolbox", { color: "second" }),
            entries: row({ w: 330, gap: 0 }, { leave: sideEntry(), area: sideEntry(), rules: sideEntry() }),
            ask: button("", { size: "L", w: 250 }),
          },
        ),
      },
    ),
    // What can be done with a member, beside the row.
    veil: box({ w: "fill", h: "fill", hidden: true }, {}),
    menu: bubble(
      { right: 110, top: 0, w: 360, hidden: true },
      {
        _all: col(
          { w: "fill", pad: 18, gap: 10 },
          {
            whom: label("", "heading", { w: "fill", fit: "shrink" }),
            actions: several(
              { dir: "col", gap: 8 },
              box({ w: 320, h: 80 }, { act: button("", { size: "S", w: 320 }) }),
            ),
          },
        ),
      },
    ),
  },
);
