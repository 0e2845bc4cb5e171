import { label } from "#engine/prefab";
import { button, dialog, rewardStrip } from "../../pieces";

export default dialog("common", "", {
  gift: rewardStrip({ size: 110, most: 4.4 }),
  left: label("", "side"),
  buy: button("", { size: "L" }),
});
