import { label, row } from "#engine/prefab";
import { button, costButton, dialog } from "../../pieces";

export default dialog("globalPrefab", "提  示", {
  desc: label("", "body", { w: "fill" }),
  desc1: label("", "side", { w: "fill" }),
  _buttons: row(
    { w: "fill", gap: 32 },
    { cancel: button("", { color: "second", w: 268 }), pay: costButton({ w: 268 }) },
  ),
});
