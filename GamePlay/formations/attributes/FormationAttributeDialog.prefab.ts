import { holder, label, row } from "#engine/prefab";
import { dialog, leftButton, rightButton, topTabs } from "#uikit/pieces";
import { PAGE } from "./parts";

export default dialog(
  "formationView",
  "互换",
  {
    _team: row({ h: 64, gap: 20 }, { left: leftButton(), team: label("", "heading"), right: rightButton() }),
    tabs: topTabs(["等级", "装备", "座驾"]),
    place: holder({ w: "fill", h: PAGE }),
  },
  "team",
);
