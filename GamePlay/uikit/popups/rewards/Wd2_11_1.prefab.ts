import { label } from "#engine/prefab";
import { button, dialog, foot, rewardStrip, tickBox } from "../../pieces";

export default dialog("globalPrefab", "", {
  desc: label("", "body", { w: "fill" }),
  rewards: rewardStrip({ size: 120, most: 4.25 }),
  reminder: tickBox(),
  _buttons: foot({ second: button("取消", { color: "second" }), first: button("确定") }),
});
