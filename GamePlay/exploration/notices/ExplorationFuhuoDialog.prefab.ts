/*
 * Lays out the choice of whom to wake: a text, heroes five to a row, and the button that confirms.
 */
import { label } from "#engine/prefab";
import { button, dialog, says, several } from "#uikit/pieces";
import { feeling } from "./parts";

export default dialog(
  "exploration",
  "叫醒",
  {
    _says: says({ text: label("", "body", { w: "fill" }) }),
    heroes: several({ columns: 5, gap: 10 }, feeling()),
    okBtn: button("确 定", { size: "L" }),
  },
  "team",
);
