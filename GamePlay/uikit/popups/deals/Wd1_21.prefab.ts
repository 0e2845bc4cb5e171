/*
 * Lays out the dialog for one extra try: an explanation, a price button and the purchases left.
 */
import { label } from "#engine/prefab";
import { costButton, dialog, says } from "../../pieces";

export default dialog(
  "globalPrefab",
  "加场",
  {
    _says: says({ desc: label("", "body", { w: "fill" }) }),
    pay: costButton({ w: 300 }),
    left: label("", "side"),
  },
  "sell",
);
