/*
 * Lays out the announcement of a new star: a shine, and a column of portrait, sign, panel and
 * hint. `outside` fills the whole view, so a tap anywhere can close it. The dialog's code reaches
 * the names without an underscore directly, however deep they nest, and gives `room` a new height.
 */
import { box, col, label, prefab, row, scroll, sprite } from "#engine/prefab";
import { shine, sign, stars } from "#uikit/pieces";
import { sections, wonder } from "../parts";

export default prefab(
  "treasure",
  { w: "fill", h: "fill" },
  {
    outside: box({ w: "fill", h: "fill" }, {}),
    _light: shine({ y: 300 }),
    _all: col(
      { w: 660, gap: 16 },
      {
        wonder: wonder({ w: 400, h: 300 }),
        _sign: sign("升星成功"),
        _panel: col(
          { pic: "tex/ui/panel/panel", w: "fill", pad: 28, gap: 14 },
          {
            _stars: row(
              { gap: 16 },
              {
                before: stars({ size: "L" }),
                _arrow: sprite("tex/ui/mark/up", { w: 52, h: 50, angle: -90 }),
                after: stars({ size: "L" }),
              },
            ),
            room: scroll({ w: "fill", h: 430, dir: "col" }, { does: sections() }),
          },
        ),
        _hint: row({ pic: "tex/ui/pill/night", h: 44, pad: 24 }, { _words: label("点任意处继续", "hint") }),
      },
    ),
  },
);
