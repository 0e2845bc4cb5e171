import { label, row } from "#engine/prefab";
import { button, dialog, foot, heroFace } from "#uikit/pieces";

export default dialog(
  "cityBuild",
  "换个地方干活？",
  {
    _who: row(
      { gap: 20, h: 112 },
      { face: heroFace(), name: label("", "q3", { w: 320, align: "left", fit: "shrink" }) },
    ),
    about: label("", "body", { w: 560 }),
    _foot: foot({ cancel: button("取消", { color: "second" }), confirm: button("确定") }),
  },
  "ask",
);
