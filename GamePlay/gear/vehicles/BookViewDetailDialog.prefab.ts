import { label, row } from "#engine/prefab";
import { button, dialog, squareButton, stars, textBar } from "#uikit/pieces";
import { bonusTable, garage, skillBox } from "./parts";

export default dialog("bookView", "", {
  _scene: garage(),
  _grown: row({ w: "fill", gap: 24 }, { stars: stars({ size: "L" }), level: textBar({ w: 280 }) }),
  about: label("", "side", { w: "fill" }),
  _bonus: bonusTable(),
  _skill: skillBox("skill", "words"),
  steps: row(
    { w: "fill", gap: 12 },
    {
      change: squareButton("tex/ui/mark/swap", { color: "second" }),
      again: squareButton("tex/ui/mark/again", { color: "second" }),
      starUp: button("升星", { color: "second", w: 188 }),
      levelUp: button("升级", { w: 188 }),
    },
  ),
});
