import { label, row } from "#engine/prefab";
import { button, dialog } from "#uikit/pieces";

export default dialog("showcase", "换个招牌", {
  text: label("", "body", { w: "fill", align: "left" }),
  _buttons: row(
    { w: "fill", gap: 32 },
    { later: button("再想想", { color: "second", w: 280 }), ok: button("就叫这个", { w: 280 }) },
  ),
});
