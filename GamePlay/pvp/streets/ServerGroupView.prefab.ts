import { box, col, label, list, row, sprite } from "#engine/prefab";
import { emptyList, figure, page, slip, squareButton } from "#uikit/pieces";

const street = box(
  { w: 336, h: 340 },
  {
    house: box(
      { pic: "tex/ui/panel/card", w: 328, h: 326 },
      {
        _sky: box({ pic: "tex/ui/panel/inset", left: 12, right: 12, top: 12, h: 196 }, {}),
        who: figure({ left: 20, right: 20, top: 18, h: 190 }),
        _sign: row(
          { pic: "tex/ui/pill/night", top: 190, h: 44, pad: 18 },
          { name: label("", "light", { fit: "shrink" }) },
        ),
        _best: col(
          { left: 16, right: 16, top: 242, gap: 2 },
          {
            best: label("", "body", { w: "fill", fit: "shrink" }),
            _power: row(
              { gap: 4, h: 34 },
              { flash: sprite("tex/ui/icon/power", { w: 28, h: 28 }), power: label("", "sideValue") },
            ),
          },
        ),
        mine: slip("green", "_mine", "我", { left: -4, top: -8 }),
      },
    ),
  },
);

export default page(
  "serverGroup",
  {
    _about: row(
      { w: "fill", pad: 24, gap: 16 },
      {
        group: label("", "heading", { w: "fill", align: "left", fit: "shrink" }),
        rules: squareButton("tex/ui/icon/question", { color: "second", small: true }),
      },
    ),
    _list: box(
      { w: 688, h: "fill" },
      { streets: list({ w: "fill", h: "fill", columns: 2, gap: 8 }, street), empty: emptyList({ h: 360 }) },
    ),
  },
  { title: "邻街", bar: false },
);
