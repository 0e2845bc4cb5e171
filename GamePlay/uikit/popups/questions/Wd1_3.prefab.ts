import { rich } from "#engine/prefab";
import { button, dialog, foot, says, tickBox } from "../../pieces";

export default dialog(
  "globalPrefab",
  "提  示",
  {
    _says: says({ rich: rich("", { w: "fill", style: "body", align: "centre" }) }),
    tick: tickBox(),
    _buttons: foot({ cancel: button("", { color: "second" }), ok: button() }),
  },
  "ask",
);
