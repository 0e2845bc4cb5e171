import { box, label, list, row } from "#engine/prefab";
import { button, dialog } from "#uikit/pieces";

export default dialog("heroesView", "属性一览", {
  _paper: box(
    { pic: "tex/ui/panel/inset", w: "fill", h: 640 },
    {
      attributes: list(
        { left: 10, right: 10, top: 16, bottom: 16, columns: 2, gap: 12 },
        row(
          { w: "fill", h: 44, gap: 8, pad: 10 },
          { what: label("", "side", { w: "fill", align: "left", fit: "shrink" }), worth: label("", "value") },
        ),
      ),
    },
  ),
  sources: button("加成总览", { color: "second", size: "S", w: 200 }),
});
