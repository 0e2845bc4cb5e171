import { label } from "#engine/prefab";
import { button, dialog, figure, foot } from "#uikit/pieces";

export default dialog(
  "cityBuild",
  "换个地方干活？",
  {
    name: label("", "q3", { w: 560, fit: "shrink" }),
    about: label("", "body", { w: 560 }),
    _foot: foot({ cancel: button("取消", { color: "second" }), confirm: button("确定") }),
  },
  { stall: "tex/ui/host/stage", goods: { who: figure({ bottom: 26, w: 400, h: 214 }) } },
);
