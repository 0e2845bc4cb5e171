import { col, label, rich, row, sprite } from "#engine/prefab";
import { button, dialog, itemCell } from "#uikit/pieces";

export default dialog("mainView", "加速战斗", {
  clock: row(
    { pic: "tex/ui/pill/night", h: 60, pad: 24, gap: 12 },
    { _watch: sprite("tex/ui/icon/clock", { w: 44, h: 44 }), left: label("", "chip") },
  ),
  _what: row(
    { pic: "tex/ui/panel/inset", w: "fill", pad: 24, gap: 24 },
    {
      item: itemCell(),
      _lines: col(
        { w: "fill", gap: 10, align: "start" },
        { first: label("", "body"), speeds: rich("", { style: "body" }), second: label("", "body") },
      ),
    },
  ),
  level: button("换档", { color: "good", size: "S", hidden: true }),
  _buttons: row(
    { w: "fill", gap: 20 },
    { buy: button("购买", { color: "second", w: 260 }), use: button("使用", { w: 260 }) },
  ),
});
