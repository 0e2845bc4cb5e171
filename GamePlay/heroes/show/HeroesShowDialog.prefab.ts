import { box, label, row, sprite } from "#engine/prefab";
import { several, skillIcon, stars } from "#uikit/pieces";
import { entrance } from "./parts";

export default entrance(
  "新伙伴到店",
  {
    stars: stars({ size: "L" }),
    _job: row({ gap: 8 }, { camp: sprite("", { w: 36, h: 36 }), job: label("", "side") }),
    skills: several({ gap: 12 }, box({}, { icon: skillIcon() })),
  },
  "太好了！",
);
