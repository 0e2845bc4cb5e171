import { label } from "#engine/prefab";
import { button, dialog, foot, rewardStrip, tickBox } from "../../pieces";

export default dialog("globalPrefab", "扫荡", {
  damage: label("", "body", { w: "fill" }),
  rewards: rewardStrip(),
  ending: label("", "side", { w: "fill" }),
  tick: tickBox(),
  _buttons: foot({ cancel: button("取消", { color: "second" }), ok: button("扫荡") }),
});
