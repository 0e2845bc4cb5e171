import { label, list, sprite } from "#engine/prefab";
import { button, cardRow, dialog, says } from "#uikit/pieces";
import { starCard } from "./parts";

export default dialog(
  "heroesView",
  "升星预览",
  {
    _says: says({ _note: label("升星并自动领取图鉴经验", "side", { w: "fill", fit: "shrink" }) }),
    risers: list(
      { w: "fill", h: 640, gap: 10 },
      cardRow(
        { h: 140, pad: 18, gap: 12 },
        { now: starCard(), _arrow: sprite("tex/ui/mark/up", { w: 40, h: 40, angle: -90 }), next: starCard() },
      ),
    ),
    action: button("一键升星", { size: "L" }),
  },
  "proud",
);
