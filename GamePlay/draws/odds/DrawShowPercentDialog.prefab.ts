/*
 * Lays out the odds dialog: tabs, hidden at first, and a three-column list.
 */
import { dialog, topTabs } from "#uikit/pieces";
import { oddsList } from "./parts";

export default dialog(
  "drawCardView",
  "概率",
  {
    tabs: topTabs(["", ""], { hidden: true }),
    odds: oddsList(880, 3),
  },
  "odds",
);
