import { box, label } from "#engine/prefab";
import { dialog, leftButton, rightButton } from "#uikit/pieces";
import { oddsList } from "../odds/parts";

export default dialog(
  "drawCardView",
  "",
  {
    odds: oddsList(800),
    _foot: box(
      { w: "fill", h: 88 },
      {
        previous: leftButton({ left: 0 }),
        about: label("", "side", { left: 96, right: 96, align: "centre" }),
        following: rightButton({ right: 0 }),
      },
    ),
  },
  "odds",
);
