import { label } from "#engine/prefab";
import { costButton, dialog } from "../../pieces";

export default dialog("globalPrefab", "加场", {
  desc: label("", "body", { w: "fill" }),
  pay: costButton({ w: 300 }),
  left: label("", "side"),
});
