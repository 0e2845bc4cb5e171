// The ways to the idle income and the tasks.

import { PURSE } from "#content/items";
import { ShowDialog } from "#main/BaseView";
import { getModel } from "#main/ModelManager";
import { I18N } from "#main/text";
import { ViewManager } from "#main/ViewManager";
import { DateTool } from "#shared/DateTool";
import { itemPicture } from "#uikit/icons/itemLook";
import type { Door } from "../feature";
import { askToRemind } from "./askToRemind";

/** Explanations lead here from within these dialogs: they must not pile up. */
const isOpen = (name: string): boolean => ViewManager.Instance().returnToDialog(name);
/**
 * If the dialog is already there, it is returned to and `index` has no effect.
 */
const openTasks = (index: 1 | 2): void => {
  if (!isOpen("TaskDialog")) ShowDialog("task", "TaskDialog", { index });
};

const model = () => getModel("AfkModel");
/** Seconds until the till is full. */
const left = (): number => model().getAfkMaxTime() - model().getWorkedTime();

/**
 * The idle income's entry doubles as its clock: the name counts down and the bar fills as `left`
 * shrinks. With 3 of 12 hours left it stands at 0.75.
 */
export const doors: Record<string, Door> = {
  afk: {
    open: () => {
      if (!isOpen("AfkDialog")) ShowDialog("afkDialog", "AfkDialog");
      // Asked in either case, whether the dialog was newly opened or returned to.
      askToRemind();
    },
    entry: {
      side: "left",
      icon: () => itemPicture(PURSE),
      disc: "gold",
      name: () => (left() > 0 ? DateTool.getTiming(left()) : I18N("奖励已满")),
      progress: () => 1 - left() / model().getAfkMaxTime(),
      says: () => (left() > 0 ? undefined : I18N("装不下啦，快来收！")),
    },
    redDot: {
      changeModels: ["AfkModel", "BattleModel"],
      // A full till is enough for the dot; otherwise a free offer or a reward to collect can light
      // it.
      detectFuc: () => left() <= 0 || model().getMainFreeRed() || model().checkCanGetReward(),
    },
  },
  taskDaily: {
    // The daily entry opens the first page. The plain `task` door below opens the second and has
    // no entry of its own.
    open: () => openTasks(1),
    entry: {
      side: "right",
      icon: () => "tex/ui/icon/calendar",
      disc: "purple",
      name: () => I18N("任务"),
    },
    redDot: {
      changeModels: ["TaskModel", "BattleModel"],
      detectFuc: () => getModel("TaskModel").getTaskRed(),
    },
  },
  task: { open: () => openTasks(2) },
};
