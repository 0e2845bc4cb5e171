import { button, dialog, foot, tickBox } from "../../pieces";
import { words } from "./parts";

export default dialog(
  "globalPrefab",
  "提  示",
  {
    _says: words(),
    reminder: tickBox(),
    _buttons: foot({ cancel: button("", { color: "second" }), ok: button() }),
  },
  "warn",
);
