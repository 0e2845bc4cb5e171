// The tasks of an activity as the player sees them now.
import { tab } from "#content/tab";
import type { ActTask } from "#content/tables/activities/actTask";
import { getModel } from "#main/ModelManager";
import type { Tasks } from "#proto/gen/messages";
import { DateTool } from "#shared/DateTool";
import { TaskStateType } from "../../pve/taskState";
import { isShown, minutesOnline, type TaskPlayer, type TaskView, taskView } from "./taskRules";

export interface ListedTask extends TaskView {
  row: ActTask;
}

/**
 * Gathers from three models what the rules ask about a player. It is a snapshot: call it again for
 * each drawing, or minutes and levels go stale.
 */
export function playerNow(): TaskPlayer {
  const user = getModel("UserModel");
  // One reading serves both the time and the start of its day, so the two cannot fall on different
  // days around midnight.
  const now = user.getServerTime();
  const online = { loginTime: user.getLoginTime(), onlineTime: user.getDayOnlineTime() };
  return {
    stageId: getModel("BattleModel").getStageId(),
    lordLevel: getModel("HeroesModel").getLairdData().level,
    vipLevel: user.getViplevel(),
    loginDays: user.getLoginDays(),
    minutes: minutesOnline(online, now, DateTool.DayZeroTime(now)),
  };
}

const { Available, None, Go, Received } = TaskStateType;
/**
 * Go and None share a rank, so tasks in progress keep the order of `sort` whether or not they lead
 * somewhere.
 */
const rank = { [Available]: 0, [Go]: 1, [None]: 1, [Received]: 2 };
/** What can be claimed first, what is done last. `ids`: rows of actTask. */
export function listRows(ids: readonly number[], own: Tasks | undefined): ListedTask[] {
  const player = playerNow();
  return ids
    .flatMap((id) => tab.actTask[id] ?? [])
    .filter((row) => isShown(row, player))
    .map((row) => {
      // A row without a job is still listed; `taskView` then counts its progress as 0.
      const job = own?.jobs.find(({ id }) => id === row.id);
      return { row, ...taskView(row, job, player) };
    })
    .sort((a, b) => rank[a.state] - rank[b.state] || a.row.sort - b.row.sort);
}
/** Those of a row of "activity". */
export const listTasks = (actId: number, own: Tasks | undefined): ListedTask[] =>
  listRows(tab.activity[actId]?.task ?? [], own);
/**
 * Works on a finished list, so rows hidden from the player do not count.
 */
export const canClaim = (tasks: readonly ListedTask[]): boolean => tasks.some(({ state }) => state === Available);
