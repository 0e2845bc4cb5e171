import { col, label, row } from "#engine/prefab";
import { hintBubble } from "#uikit/pieces";

export default hintBubble("common", {
  _pad: col(
    { w: 360, pad: 26, gap: 8 },
    {
      _atk: row(
        { w: "fill" },
        { _a: label("攻击总加成", "body", { w: "fill", align: "left" }), atk: label("", "gain") },
      ),
      _hp: row({ w: "fill" }, { _h: label("生命总加成", "body", { w: "fill", align: "left" }), hp: label("", "gain") }),
    },
  ),
});
