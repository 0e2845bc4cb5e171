import { label, list, row } from "#engine/prefab";
import { button, dialog, itemCell, tickBox } from "../../pieces";

export default dialog("globalPrefab", "", {
  desc: label("", "body", { w: "fill" }),
  rewards: list({ w: 148, h: 148, dir: "row", gap: 18, pad: 14 }, row({ w: 120, h: 120 }, { item: itemCell() })),
  reminder: tickBox(),
  _buttons: row(
    { w: "fill", gap: 32 },
    { second: button("取消", { color: "second", w: 268 }), first: button("确定", { w: 268 }) },
  ),
});
