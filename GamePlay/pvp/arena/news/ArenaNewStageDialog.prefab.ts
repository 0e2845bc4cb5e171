import { label } from "#engine/prefab";
import { button, dialog, rewardStrip, says } from "#uikit/pieces";
import { badge, words } from "./parts";

export default dialog(
  "arena",
  "升段啦！",
  {
    _says: says({ about: words() }),
    _badge: badge(),
    league: label("", "heading"),
    prizes: rewardStrip(),
    ok: button("泰裤辣!", { w: 300 }),
  },
  { who: "proud", shines: true },
);
