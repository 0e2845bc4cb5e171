import { label } from "#engine/prefab";
import { button, dialog } from "#uikit/pieces";
import { badge, words } from "./parts";

export default dialog("arena", "新赛季", {
  _badge: badge(),
  league: label("", "heading"),
  about: words(),
  ok: button("开打！", { w: 280 }),
});
