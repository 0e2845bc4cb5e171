import { label } from "#engine/prefab";
import { button, dialog, foot } from "#uikit/pieces";

export default dialog("language", "", {
  question: label("", "body", { w: "fill" }),
  _buttons: foot({ no: button("", { color: "second" }), yes: button() }),
});
