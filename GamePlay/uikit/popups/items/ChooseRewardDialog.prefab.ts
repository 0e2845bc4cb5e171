import { box, label, list } from "#engine/prefab";
import { button, dialog, itemCell } from "../../pieces";

export default dialog("common", "选择奖励", {
  rewards: list({ w: "fill", h: 156, dir: "row", gap: 20, pad: 16 }, box({ w: 120, h: 124 }, { item: itemCell() })),
  name: label("", "q3"),
  ok: button("确定"),
});
