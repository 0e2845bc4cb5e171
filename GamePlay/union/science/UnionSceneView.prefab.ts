import { box, col, holder, prefab, row, sprite } from "#engine/prefab";
import { backButton, barTab, sign } from "#uikit/pieces";

export default prefab(
  "unionScene",
  { w: "fill", h: "fill" },
  {
    _wall: sprite("tex/kitchen/wall", { w: "fill", h: "fill", tiled: true }),
    _all: col(
      { w: "fill", h: "fill" },
      {
        place: holder({ w: "fill", h: "fill" }),
        _bar: box(
          { pic: "tex/ui/tab/bar", w: "fill", h: 166 },
          {
            close: backButton({ left: 18, top: 24 }),
            _tabs: row({ left: 118, right: 12, top: 0, bottom: 0 }, { recipes: barTab(), research: barTab() }),
          },
        ),
      },
    ),
    _head: box({ w: "fill", h: "fill", safe: true }, { _sign: sign("试菜厨房", { top: 60 }) }),
  },
);
