/*
 * Adds the idle income to the side entries, sets its red dot and answers the jump "afk"; entry and
 * jump open the same dialog. Both the entry's progress and the dot read the model anew when
 * called.
 */
import { ShowDialog } from "#main/BaseView";
import { getModel } from "#main/ModelManager";
import { I18N } from "#main/text";
import { addSideEntry } from "../shell/hud/sideEntries";
import { registerJumps } from "../shell/jumps";
import { watchRedDot } from "../shell/redDots/notices";

const openIncome = (): void => ShowDialog("afkDialog", "AfkDialog");
const model = () => getModel("AfkModel");
const filled = (): number => model().getWorkedTime() / model().getAfkMaxTime();

addSideEntry({
  key: "afk",
  side: "left",
  order: 10,
  icon: "tex/ui/item/purse",
  disc: "gold",
  // Half of the longest time worked gives 0.5 and the plain name; from 1 on the name says that the
  // reward is full.
  name: () => (filled() < 1 ? I18N("挂机收益") : I18N("奖励已满")),
  progress: filled,
  open: openIncome,
});
watchRedDot({
  icon: "afk",
  changeModels: ["AfkModel", "BattleModel"],
  detectFuc: () => filled() >= 1 || model().getMainFreeRed() || model().checkCanGetReward(),
});
registerJumps({ afk: openIncome });
