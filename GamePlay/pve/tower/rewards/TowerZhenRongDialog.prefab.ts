import { box, col, label, list, row, sprite } from "#engine/prefab";
import { button, cardRow, dialog, emptyList } from "#uikit/pieces";

const player = box(
  { w: "fill", h: 118 },
  {
    _card: cardRow(
      { h: 108, pad: 18 },
      {
        _about: col(
          { w: "fill", gap: 4, align: "start" },
          {
            name: label("", "heading", { w: "fill", fit: "cut", align: "left" }),
            _power: row(
              { gap: 6 },
              { _i: sprite("tex/ui/icon/power", { w: 32, h: 32 }), power: label("", "sideValue") },
            ),
          },
        ),
        report: button("战报", { color: "second", size: "S", w: 140 }),
      },
    ),
  },
);

export default dialog(
  "tower",
  "谁上去过",
  {
    about: label("", "side", { w: "fill" }),
    _list: box(
      { w: "fill", h: 354 },
      { players: list({ w: "fill", h: "fill" }, player), none: emptyList({ who: "student" }) },
    ),
  },
  "busy",
);
