import { box, label } from "#engine/prefab";
import { button, dialog, rewardStrip, says } from "#uikit/pieces";
import { badge } from "../../arena/news/parts";

export default dialog(
  "rollArena",
  "升段啦！",
  {
    _says: says({ about: label("", "body", { w: "fill" }) }),
    _badge: badge(),
    league: label("", "heading", { w: "fill", fit: "shrink" }),
    prizes: rewardStrip(),
    ok: button("泰裤辣!", { w: 300 }),
    _end: box({ h: 1 }, {}),
  },
  { who: "proud", shines: true },
);
