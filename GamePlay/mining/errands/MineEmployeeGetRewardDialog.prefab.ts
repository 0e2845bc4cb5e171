/*
 * Lays out the popup for what an errand brought, with a line for double luck.
 */
import { label } from "#engine/prefab";
import { button, dialog, plates, says } from "#uikit/pieces";

export default dialog(
  "mineDig",
  "辛苦啦",
  { double: says({ _double: label("双倍！多跑了一趟。", "gain") }), ok: button("确定", { w: 300 }) },
  { stall: "belt", goods: { rewards: plates(92) } },
);
