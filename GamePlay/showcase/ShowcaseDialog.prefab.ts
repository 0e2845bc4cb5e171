/*
 * A dialog with a text that `ShowcaseDialog` writes when it opens, and two buttons that it
 * answers.
 */
import { label } from "#engine/prefab";
import { button, dialog, foot, says } from "#uikit/pieces";

export default dialog(
  "showcase",
  "换个招牌",
  {
    _says: says({ text: label("", "body", { w: "fill", align: "left" }) }),
    _buttons: foot({ later: button("再想想", { color: "second" }), ok: button("就叫这个") }),
  },
  "ask",
);
