import { box, holder, label } from "#engine/prefab";
import { dialog } from "#uikit/pieces";

export default dialog("common", "", {
  _page: box(
    { pic: "tex/ui/panel/inset", w: "fill", h: 900 },
    { state: label("", "side", { left: 40, right: 40 }), page: holder({ left: 8, right: 8, top: 8, bottom: 8 }) },
  ),
});
