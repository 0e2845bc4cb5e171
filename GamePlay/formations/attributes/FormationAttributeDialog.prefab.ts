import { box, holder, label } from "#engine/prefab";
import { dialog, leftButton, rightButton, topTabs } from "#uikit/pieces";
import { PAGE } from "./parts";

export default dialog(
  "formationView",
  "",
  {
    _team: box(
      { w: "fill", h: 76 },
      {
        left: leftButton({ left: 0 }),
        team: label("", "heading", { left: 96, right: 96, fit: "shrink" }),
        right: rightButton({ right: 0 }),
      },
    ),
    tabs: topTabs(["等级", "装备", "座驾"]),
    place: holder({ w: "fill", h: PAGE }),
  },
  "busy",
);
