import { label } from "#engine/prefab";
import { button, dialog, foot, itemCell, says } from "#uikit/pieces";

export default dialog(
  "unionHelp",
  "UNION_HELP_TEXT_11",
  {
    _says: says({ _question: label("UNION_HELP_TEXT_12", "body", { w: "fill", align: "left" }) }),
    item: itemCell(),
    name: label("", "heading"),
    _once: label("UNION_HELP_TEXT_10", "side", { w: "fill" }),
    _foot: foot({ no: button("UNION_HELP_TEXT_13", { color: "second" }), yes: button("UNION_HELP_TEXT_14") }),
  },
  "door",
);
