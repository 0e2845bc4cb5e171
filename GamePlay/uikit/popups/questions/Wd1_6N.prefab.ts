import { label } from "#engine/prefab";
import { button, costButton, dialog, foot, says } from "../../pieces";

export default dialog(
  "globalPrefab",
  "提  示",
  {
    _says: says({ desc: label("", "body", { w: "fill" }), desc1: label("", "side", { w: "fill" }) }),
    _buttons: foot({ cancel: button("", { color: "second" }), pay: costButton() }),
  },
  "papers",
);
