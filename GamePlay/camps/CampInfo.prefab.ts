/*
 * Lays out one school's room: wall, floor, teachers, desks and benches in a masked layer, and the
 * board, icon and buttons in a safe-area layer above them. The gain helper builds both halves of
 * the board from the same three labels and takes their names as arguments, so CampInfo.ts can fill
 * each half under its own typed names. Texts, pictures and sizes that depend on the school or the
 * screen are set there.
 */
import { box, col, label, mask, prefab, row, sprite } from "#engine/prefab";
import { backButton, button, leftButton, named, rightButton, several, sign, squareButton } from "#uikit/pieces";
import { BENCHES, benches, desk, teacher } from "./parts";

/** What somebody gets, and how much of it the desks bring alone. */
const gain = <A extends string, B extends string, C extends string>(who: A, all: B, desks: C) =>
  col(
    { w: 296 },
    {
      ...named(who, label("", "light", { w: "fill", fit: "shrink" })),
      ...named(all, label("", "powerGain")),
      ...named(desks, label("", "hint", { w: "fill", fit: "shrink" })),
    },
  );
/**
 * Each arrow sits in a box of this size. CampInfo hides the arrow and leaves the box alone, so the
 * foot row keeps its layout at the first and last school.
 */
const place = { w: 88, h: 88 };

/**
 * The top of class (868) and the height of board (282) appear again in CampInfo.ts as FLOOR and
 * BOARD, and its resize writes them over these values. Change both places together.
 */
export default prefab(
  "camp",
  { w: "fill", h: "fill" },
  {
    _walls: mask(
      { w: "fill", h: "fill" },
      {
        /** Low screens show less of the wall. */
        room: box(
          { left: 0, right: 0, top: 0, h: 1700 },
          {
            wall: sprite("tex/camps/wall", { top: -100, w: 720, h: 920 }),
            _floor: sprite("tex/camps/floor", { top: 800, w: 720, h: 900 }),
            teachers: several({ top: 388, gap: 0 }, teacher),
            desks: several({ top: 664, gap: 0 }, desk),
            class: box({ w: 720, top: 868, h: BENCHES }, benches),
          },
        ),
      },
    ),
    _all: box(
      { w: "fill", h: "fill", safe: true },
      {
        board: box(
          { pic: "tex/camps/board", top: 92, w: 664, h: 282 },
          {
            _gains: row(
              { top: 50, left: 22, right: 22, gap: 8 },
              {
                _all: gain("everybody", "base", "baseDesks"),
                _line: sprite("tex/camps/line", { w: 4, h: 104 }),
                _own: gain("group", "total", "totalDesks"),
              },
            ),
            says: label("CAMP_11", "light", { left: 34, bottom: 48, w: 470, align: "left", fit: "shrink" }),
            pigeon: sprite("tex/camps/pigeon", { right: 10, bottom: 12 }),
          },
        ),
        icon: sprite("", { left: 40, top: 54, w: 80, h: 80 }),
        _sign: sign("", { top: 58 }),
        rules: squareButton("tex/ui/icon/question", { small: true, color: "second", right: 16, top: 62 }),
        _foot: row(
          { left: 16, right: 16, bottom: 0, h: 109, gap: 12 },
          {
            close: backButton(),
            fill: button("老师都上讲台", { size: "L", w: 376 }),
            _left: box(place, { left: leftButton() }),
            _right: box(place, { right: rightButton() }),
          },
        ),
      },
    ),
  },
);
