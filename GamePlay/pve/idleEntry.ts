import { getModel } from "#main/ModelManager";
import { I18N } from "#main/text";
import { addSideEntry } from "../shell/hud/sideEntries";
import { openIncome } from "./openIncome";

const model = () => getModel("AfkModel");
const filled = (): number => model().getWorkedTime() / model().getAfkMaxTime();

addSideEntry({
  key: "afk",
  side: "left",
  order: 10,
  icon: "tex/ui/icon/bag",
  disc: "gold",
  name: () => (filled() < 1 ? I18N("挂机收益") : I18N("奖励已满")),
  red: () => filled() >= 1 || model().getMainFreeRed() || model().checkCanGetReward(),
  progress: filled,
  open: openIncome,
});
