import { button, dialog } from "../../pieces";
import { words } from "./parts";

export default dialog(
  "globalPrefab",
  "提  示",
  {
    _says: words(),
    ok: button("", { w: 320 }),
  },
  "door",
);
