/*
 * Lays out a question above two answers, its texts empty until the dialog knows the language.
 */
import { label } from "#engine/prefab";
import { button, dialog, foot, says } from "#uikit/pieces";

export default dialog(
  "language",
  "",
  {
    _says: says({ question: label("", "body", { w: "fill" }) }),
    _buttons: foot({ no: button("", { color: "second" }), yes: button() }),
  },
  "ask",
);
