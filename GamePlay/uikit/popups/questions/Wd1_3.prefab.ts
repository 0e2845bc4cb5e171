import { rich } from "#engine/prefab";
import { button, dialog, foot, tickBox } from "../../pieces";

export default dialog("globalPrefab", "提  示", {
  rich: rich("", { w: "fill", style: "body", align: "centre" }),
  tick: tickBox(),
  _buttons: foot({ cancel: button("", { color: "second" }), ok: button() }),
});
