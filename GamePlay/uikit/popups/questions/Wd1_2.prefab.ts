import { label, sprite } from "#engine/prefab";
import { costButton, dialog } from "../../pieces";

export default dialog("globalPrefab", "来杯提神的", {
  _picture: sprite("tex/ui/item/tea", { w: 140, h: 140 }),
  desc: label("", "body", { w: "fill" }),
  get: costButton({ w: 320 }),
  left: label("", "side"),
});
