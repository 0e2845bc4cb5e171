// What these features have on the main screen.
import { ShowDialog } from "#main/BaseView";
import { getModel } from "#main/ModelManager";
import { I18N } from "#main/text";
import { ViewManager } from "#main/ViewManager";
import { DateTool } from "#uikit/DateTool";
import { addSideEntry } from "../shell/hud/sideEntries";
import { registerJumps } from "../shell/jumps";
import { watchRedDot } from "../shell/redDots/notices";

/** Explanations lead here from within these dialogs: they must not pile up. */
const isOpen = (name: string): boolean => ViewManager.Instance().returnToDialog(name);
/**
 * Goes back to the dialog if it is already open, and shows it only otherwise.
 */
const openIncome = (): void => {
  if (!isOpen("AfkDialog")) ShowDialog("afkDialog", "AfkDialog");
};
const model = () => getModel("AfkModel");
/** Seconds until the till is full. */
const left = (): number => model().getAfkMaxTime() - model().getWorkedTime();

addSideEntry({
  key: "afk",
  side: "left",
  order: 10,
  icon: "tex/ui/item/purse",
  disc: "gold",
  // Counts down while there is room in the till, and says that it is full from zero on.
  name: () => (left() > 0 ? DateTool.getTiming(left()) : I18N("奖励已满")),
  // The filled share: with a limit of 7200 seconds and 1800 left, 1 - 0.25 gives 0.75.
  progress: () => 1 - left() / model().getAfkMaxTime(),
  calls: () => left() <= 0,
  open: openIncome,
});
watchRedDot({
  icon: "afk",
  changeModels: ["AfkModel", "BattleModel"],
  // One reason is enough for the dot: a full till, or either of the model's own two checks.
  detectFuc: () => left() <= 0 || model().getMainFreeRed() || model().checkCanGetReward(),
});
registerJumps({ afk: openIncome });

/**
 * The index goes along only when the dialog is newly shown. The side entry and the taskDaily jump
 * pass 1, the task jump passes 2.
 */
const openTasks = (index: 1 | 2): void => {
  if (!isOpen("TaskDialog")) ShowDialog("task", "TaskDialog", { index });
};
addSideEntry({
  key: "taskDaily",
  side: "right",
  order: 10,
  icon: "tex/ui/icon/calendar",
  disc: "purple",
  name: () => I18N("任务"),
  open: () => openTasks(1),
});
watchRedDot({
  icon: "taskDaily",
  changeModels: ["TaskModel", "BattleModel"],
  detectFuc: () => getModel("TaskModel").getTaskRed(),
});
registerJumps({ taskDaily: () => openTasks(1), task: () => openTasks(2) });
