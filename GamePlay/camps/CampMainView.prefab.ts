/*
 * Lays out the list of schools: a corridor behind, two late students near the bottom, and a column
 * with the boards, the teachers' card and the foot. One school box serves as the row for every
 * board, and CampMainView.ts fills it. Its lock and its gains take turns, since a closed school
 * shows the first and an open one the second, while des carries a different text for each case.
 */
import { box, col, holder, label, list, mask, prefab, row, sprite } from "#engine/prefab";
import { awning, backButton, button, cardRow, redDot } from "#uikit/pieces";

/** A school's board; whoever teaches there leans out. */
const school = box(
  { w: 688, h: 216 },
  {
    board: sprite("tex/camps/sign", { top: 0, w: 688, h: 200 }),
    _who: mask({ right: 18, top: -4, w: 230, h: 190 }, { who: sprite("", { top: 0, w: 252, h: 246 }) }),
    _tray: sprite("tex/camps/tray", { top: 176 }),
    icon: sprite("", { left: 36, top: 36, w: 84, h: 84 }),
    name: label("", "title", { left: 136, top: 34, w: 340, align: "left", fit: "shrink" }),
    des: label("", "hint", { left: 136, top: 88, w: 340, align: "left", fit: "shrink" }),
    gains: row(
      { left: 136, top: 124, h: 44, gap: 10 },
      { _who: label("CAMP_5", "light"), gain: label("", "powerGain") },
    ),
    lock: sprite("tex/ui/mark/lock", { right: 84, top: 50, w: 100, h: 100 }),
    red: redDot({ right: 4, top: -4 }),
    whole: holder({ w: "fill", h: "fill" }),
  },
);

/**
 * In the column the bar, the teachers' card and the foot come with their own heights, and the
 * schools list fills what is left, so a taller screen gives the boards more room. The late box is
 * placed from the bottom, outside that column, so the list can reach over its area on a low
 * screen; CampMainView's resize hides it there.
 */
export default prefab(
  "camp",
  { w: "fill", h: "fill" },
  {
    _corridor: mask(
      { w: "fill", h: "fill" },
      {
        _wall: sprite("tex/camps/wall", { top: 0, w: 720, h: 920, tint: 0xd2c4f7 }),
        _floor: sprite("tex/camps/floor", { top: 900, w: 720, h: 900 }),
      },
    ),
    /** On their way to class. */
    late: box(
      { left: 0, right: 0, bottom: 316, h: 200 },
      {
        _student: sprite("tex/camps/back/student", { x: -170, w: 240, h: 216, bottom: 20 }),
        _camera: sprite("tex/camps/back/camera", { x: 170, w: 240, h: 216, bottom: 0 }),
      },
    ),
    _roof: awning(),
    _all: col(
      { w: "fill", h: "fill", safe: true, gap: 12 },
      {
        _bar: holder({ w: "fill", h: 62 }),
        schools: list({ w: 704, h: "fill", gap: 4, pad: 8 }, school),
        _teachers: box(
          { w: 688, h: 140 },
          {
            _card: cardRow(
              { w: "fill", h: 132, pad: 20, gap: 18 },
              {
                _book: sprite("tex/ui/icon/book", { w: 84, h: 84 }),
                _words: col(
                  { w: "fill", gap: 4, align: "start" },
                  { on: label("", "heading", { w: "fill", align: "left", fit: "shrink" }), free: label("", "side") },
                ),
                teachers: button("进修", { w: 210 }),
              },
            ),
          },
        ),
        _foot: row(
          { w: "fill", gap: 20, pad: 16, align: "start" },
          { close: backButton(), _title: label("学校", "title", { fit: "shrink" }) },
        ),
      },
    ),
  },
);
