/*
 * Lays out the announcement of a beginning stage: rays and a light behind a column with the figure
 * on its podium, the sign, the line of what the stage brings, the flames and the closing button.
 * The layout fixes sizes and places only; which blaze, flames and texts appear is set by the
 * dialog when it opens, and the number of flame cells follows from what is passed to
 * `flames.show`.
 */
import { box, col, label, prefab, row, sprite } from "#engine/prefab";
import { button, figure, several, shine, sign } from "#uikit/pieces";

export default prefab(
  "heroesView",
  { w: "fill", h: "fill" },
  {
    wall: sprite("tex/ui/fx/rays", { w: "fill", h: "fill" }),
    _light: shine({ y: 190 }),
    _all: col(
      { w: "fill", h: "fill", safe: true, gap: 20 },
      {
        _top: box({ w: "fill", h: 20 }, {}),
        _scene: box(
          { w: "fill", h: "fill" },
          {
            _board: sprite("tex/ui/panel/podium", { bottom: 0 }),
            blaze: sprite("", { w: 590, h: 182, bottom: 44 }),
            figure: figure({ left: 40, right: 40, top: 20, bottom: 50 }),
          },
        ),
        _sign: sign(""),
        brings: label("", "scene"),
        _stove: box(
          { w: 640, h: 250 },
          {
            _range: sprite("tex/ui/heroHang/range", { bottom: 0 }),
            flames: several({ left: 7.5, top: 0 }, row({ w: 125, h: 126 }, { flame: sprite("", { w: 102, h: 120 }) })),
          },
        ),
        _foot: box({ w: "fill", h: 130 }, { close: button("开火", { size: "L", y: -6 }) }),
      },
    ),
  },
);
