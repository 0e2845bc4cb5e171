import { col, label, list, row, sprite } from "#engine/prefab";
import { button, cardRow, dialog, heroFace, says, stars } from "#uikit/pieces";

export default dialog(
  "heroesView",
  "升星预览",
  {
    _says: says({ _note: label("升星并自动领取图鉴经验", "side", { w: "fill", fit: "shrink" }) }),
    risers: list(
      { w: "fill", h: 640, gap: 10 },
      cardRow(
        { h: 144, pad: 16, gap: 20 },
        {
          face: heroFace({ w: 108, h: 108 }),
          _about: col(
            { w: "fill", gap: 8, align: "start" },
            {
              _head: row(
                { w: "fill", gap: 12 },
                {
                  name: label("", "q4", { w: "fill", align: "left", fit: "shrink" }),
                  cost: label("", "side"),
                },
              ),
              _rise: row(
                { gap: 12 },
                {
                  now: stars({ size: "M" }),
                  _arrow: sprite("tex/ui/mark/up", { w: 40, h: 40, angle: -90 }),
                  next: stars({ size: "L" }),
                },
              ),
            },
          ),
        },
      ),
    ),
    action: button("一键升星", { size: "L" }),
  },
  "proud",
);
