import { box, col, label, prefab, row } from "#engine/prefab";
import { figure, shine, sign, stars } from "#uikit/pieces";
import { arrow, bonusTable, skillBox } from "./parts";

export default prefab(
  "bookView",
  { w: "fill", h: "fill" },
  {
    outside: box({ w: "fill", h: "fill" }, {}),
    _light: shine({ y: 300 }),
    _all: col(
      { w: 640, gap: 20 },
      {
        _ride: box({ w: 460, h: 330 }, { ride: figure({ w: 460, h: 320 }) }),
        _sign: sign("升星成功"),
        _panel: box(
          { pic: "tex/ui/panel/panel", w: "fill" },
          {
            _lines: col(
              { w: "fill", pad: 32, gap: 16 },
              {
                _stars: row(
                  { gap: 16 },
                  { before: stars({ size: "L" }), _arrow: arrow(), after: stars({ size: "L" }) },
                ),
                _bonus: bonusTable(),
                _skill: skillBox("skill", "words"),
              },
            ),
          },
        ),
        _hint: row({ pic: "tex/ui/pill/night", h: 44, pad: 24 }, { _words: label("点任意处继续", "hint") }),
      },
    ),
  },
);
