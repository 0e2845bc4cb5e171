import { label } from "#engine/prefab";
import { button, dialog } from "#uikit/pieces";
import { badge, words } from "./parts";

export default dialog("arena", "巅峰场", {
  _badge: badge(),
  place: label("", "heading"),
  about: words(),
  ok: button("确认", { w: 280 }),
});
