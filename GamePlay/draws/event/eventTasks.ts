// The tasks of a star's days.
import { tab } from "#content/tab";
import { getModel } from "#main/ModelManager";
import { type ListedTask, listTasks } from "../../activities/tasks/listTasks";

/**
 * An unknown draw falls back to task group 0, and an opening without data passes undefined as its
 * progress.
 */
export const eventTasks = (openId: number, actId: number): ListedTask[] =>
  listTasks(tab.ssrMain[actId]?.taskId ?? 0, getModel("LimitTimeDrawModel").getActData(openId)?.task);
