import { label, rich, row } from "#engine/prefab";
import { button, dialog, tickBox } from "../../pieces";

export default dialog("globalPrefab", "提  示", {
  rich: rich("", { w: "fill", style: "body", align: "centre" }),
  line1: label("", "body", { w: "fill" }),
  line2: label("", "side", { w: "fill" }),
  reminder: tickBox(),
  _buttons: row(
    { w: "fill", gap: 32 },
    { cancel: button("", { color: "second", w: 268 }), ok: button("", { w: 268 }) },
  ),
});
