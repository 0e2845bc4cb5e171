/*
 * Lays out the poster: a wall with light and tub, below it a panel with the words and a button,
 * and a roof that begins 20 above the column. The dialog fills `words`, while `tub` holds what
 * `showIce` sets for the chosen day.
 */
import { box, col, label, prefab, sprite } from "#engine/prefab";
import { button, roof } from "#uikit/pieces";
import { tub } from "./parts";

export default prefab(
  "activity",
  { w: 648 },
  {
    _all: col(
      { w: "fill" },
      {
        _wall: box(
          { pic: "tex/ui/panel/panel", w: "fill", h: 520 },
          {
            _wall: sprite("tex/event/wall", { left: 12, right: 12, top: 20, bottom: 16, tiled: true }),
            _light: sprite("tex/event/light", { y: 10 }),
            tub: tub({ bottom: 24 }),
          },
        ),
        _words: box(
          { pic: "tex/ui/panel/panel", w: "fill" },
          {
            _lines: col(
              { w: "fill", pad: 30, gap: 22 },
              { words: label("", "heading", { w: "fill" }), close: button("太好了！", { size: "L" }) },
            ),
          },
        ),
      },
    ),
    _roof: roof(15, { top: -20 }),
  },
);
