import { box, label } from "#engine/prefab";
import { button, dialog, rewardStrip } from "#uikit/pieces";
import { badge } from "../../arena/news/parts";

export default dialog("rollArena", "升段啦！", {
  _badge: badge(),
  league: label("", "heading", { w: "fill", fit: "shrink" }),
  about: label("", "body", { w: "fill" }),
  prizes: rewardStrip(),
  ok: button("泰裤辣!", { w: 300 }),
  _end: box({ h: 1 }, {}),
});
