import { label } from "#engine/prefab";
import { button, dialog, foot, rewardStrip, says, tickBox } from "../../pieces";

export default dialog(
  "globalPrefab",
  "扫荡",
  {
    _says: says({ damage: label("", "body", { w: "fill" }), ending: label("", "side", { w: "fill" }) }),
    rewards: rewardStrip(),
    tick: tickBox(),
    _buttons: foot({ cancel: button("取消", { color: "second" }), ok: button("扫荡") }),
  },
  "ask",
);
