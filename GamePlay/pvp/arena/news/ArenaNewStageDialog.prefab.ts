import { label } from "#engine/prefab";
import { button, dialog, rewardStrip } from "#uikit/pieces";
import { badge, words } from "./parts";

export default dialog("arena", "升段啦！", {
  _badge: badge(),
  league: label("", "heading"),
  about: words(),
  prizes: rewardStrip(),
  ok: button("泰裤辣!", { w: 300 }),
});
