/*
 * Lays out the dialog for several extra tries, with a number picker and the goods heaped on the
 * counter.
 */
import { label } from "#engine/prefab";
import { amount, costButton, dialog, heap } from "../../pieces";

export default dialog(
  "globalPrefab",
  "加场",
  {
    desc: label("", "body", { w: "fill" }),
    uses: label("", "side"),
    amount: amount(),
    pay: costButton({ w: 300 }),
  },
  { stall: "counter", goods: { heap: heap() } },
);
