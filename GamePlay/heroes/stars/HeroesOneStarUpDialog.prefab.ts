/*
 * Lays out the results of raising many heroes at once: a sign, a grid of star cards and a hint.
 * `outside` fills the view to take the tap that leaves. The grid's size given here is replaced
 * once the number of heroes is known.
 */
import { box, col, label, list, prefab, row } from "#engine/prefab";
import { shine, sign } from "#uikit/pieces";
import { starCard } from "./parts";

export default prefab(
  "heroesView",
  { w: "fill", h: "fill" },
  {
    outside: box({ w: "fill", h: "fill" }, {}),
    _light: shine({ y: 100 }),
    _all: col(
      { w: 718, gap: 24 },
      {
        _sign: sign("升星成功"),
        raised: list(
          { w: 718, h: 240, columns: 4, pad: 8 },
          box(
            { w: 175, h: 240 },
            {
              tile: box(
                { pic: "tex/ui/panel/card", left: 4, right: 4, top: 8, bottom: 8 },
                { star: starCard({ dir: "col", left: 12, right: 12 }) },
              ),
            },
          ),
        ),
        _hint: row({ pic: "tex/ui/pill/night", h: 44, pad: 24 }, { _words: label("点击头像查看详情", "hint") }),
      },
    ),
  },
);
