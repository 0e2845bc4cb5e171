import { col, label } from "#engine/prefab";
import { button, dialog, plates } from "#uikit/pieces";

export default dialog(
  "recharge",
  "开业礼",
  {
    _words: col(
      { w: "fill", gap: 6 },
      { hello: label("", "heading", { w: "fill", fit: "shrink" }), about: label("", "body", { w: "fill" }) },
    ),
    take: button("", { w: 320 }),
  },
  { stall: "belt", goods: { gifts: plates() } },
);
