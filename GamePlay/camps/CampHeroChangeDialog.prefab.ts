import { label } from "#engine/prefab";
import { button, dialog, figure, foot } from "#uikit/pieces";

export default dialog(
  "camp",
  "换个学校",
  {
    name: label("", "heading", { w: "fill", fit: "shrink" }),
    question: label("", "body", { w: "fill" }),
    _foot: foot({ cancel: button("取消", { color: "second" }), sure: button("确定") }),
  },
  { stall: "tex/ui/host/stage", goods: { who: figure({ bottom: 26, w: 400, h: 214 }) } },
);
