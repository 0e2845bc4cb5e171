import { dialog, subTabs, wares } from "#uikit/pieces";
import { claimAll, goalList } from "./parts";

export default dialog(
  "tower",
  "",
  {
    towers: subTabs(["", "", "", ""], {
      icons: ["tex/ui/icon/street", "tex/ui/icon/kungfu", "tex/ui/icon/trend", "tex/ui/icon/travel"],
    }),
    goals: goalList(592),
    all: claimAll(),
  },
  { stall: "belt", goods: { wares: wares() } },
);
