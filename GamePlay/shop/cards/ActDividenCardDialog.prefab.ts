import { box, col, label, row, sprite } from "#engine/prefab";
import { button, dialog, says, several, textBar } from "#uikit/pieces";

export default dialog(
  "activity",
  "分红卡",
  {
    _says: says({ hello: label("", "heading", { w: "fill" }), about: label("", "body", { w: "fill" }) }),
    _card: row(
      { w: "fill", gap: 24 },
      {
        card: box(
          { w: 196, h: 180 },
          {
            _crate: sprite("tex/cards/crate", { w: 196, h: 180 }),
            _plate: label("每天", "tinyScene", { w: 96, bottom: 22, fit: "shrink" }),
          },
        ),
        rules: several(
          { dir: "col", w: "fill", gap: 12 },
          row(
            { w: "fill", gap: 10, align: "start" },
            {
              _tick: sprite("tex/ui/mark/tick", { w: 34, h: 34 }),
              rule: label("", "side", { w: "fill", align: "left" }),
            },
          ),
        ),
      },
    ),
    goal: col(
      { w: "fill", gap: 8 },
      { way: label("", "side", { w: "fill" }), progress: textBar({ w: 560, size: "L" }) },
    ),
    ok: button("", { w: 360 }),
  },
  "price",
);
