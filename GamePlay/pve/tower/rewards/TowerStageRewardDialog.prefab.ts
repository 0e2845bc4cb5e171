import { dialog, subTabs, wares } from "#uikit/pieces";
import { goalList } from "./parts";

export default dialog(
  "tower",
  "",
  {
    goals: goalList(680),
    towers: subTabs(["", "", "", ""], {
      icons: ["tex/ui/icon/street", "tex/ui/icon/kungfu", "tex/ui/icon/trend", "tex/ui/icon/travel"],
    }),
  },
  { stall: "belt", goods: { wares: wares() } },
);
