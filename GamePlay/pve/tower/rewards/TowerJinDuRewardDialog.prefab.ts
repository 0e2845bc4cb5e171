import { label, row } from "#engine/prefab";
import { dialog, wares } from "#uikit/pieces";
import { campProgress, goalList } from "./parts";

export default dialog(
  "tower",
  "",
  {
    about: label("", "side", { w: "fill" }),
    _camps: row(
      { pic: "tex/ui/panel/inset", w: "fill", pad: 16, gap: 10 },
      { _1: campProgress(1), _2: campProgress(2), _3: campProgress(3), _4: campProgress(4) },
    ),
    goals: goalList(520),
  },
  { stall: "belt", goods: { wares: wares() } },
);
