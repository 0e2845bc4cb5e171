import { col, label } from "#engine/prefab";
import { button, dialog, foot, heroFace } from "#uikit/pieces";

export default dialog(
  "camp",
  "换个学校",
  {
    _hero: col({ w: "fill", gap: 14 }, { face: heroFace({ w: 120, h: 120 }), name: label("", "heading") }),
    question: label("", "body", { w: "fill" }),
    _foot: foot({ cancel: button("取消", { color: "second" }), sure: button("确定") }),
  },
  "ask",
);
