import { box, label, mask, prefab, row, sprite } from "#engine/prefab";
import { bubble, button, sign, textBar } from "#uikit/pieces";
import { ladder } from "../pass/parts";

export default prefab(
  "activity",
  { w: "fill", h: "fill" },
  {
    stage: mask(
      { left: 0, right: 0, top: 0, h: 424 },
      {
        show: box(
          { w: 720, h: 424 },
          {
            _garden: sprite("tex/fund/garden", { x: 0, top: -140 }),
            _says: bubble(
              { right: 14, top: 176, h: 66, tail: "down", tailAt: 16 },
              { _pad: row({ pad: 20 }, { _joke: label("我是瓜。", "heading") }) },
            ),
          },
        ),
      },
    ),
    _title: sign("", { top: 44, left: 344, w: 360 }),
    ladder: ladder(
      "fund",
      "有基金",
      {
        next: label("", "heading", { left: 28, top: 14, w: 400, align: "left", fit: "shrink" }),
        progress: textBar({ color: "good", size: "L", left: 24, top: 58, w: 396 }),
        welfare: button("大家的份", { size: "S", color: "second", right: 16, top: 20, w: 232 }),
      },
      0,
      {},
    ),
  },
);
