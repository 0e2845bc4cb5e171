// The tasks of a star's days, as the player sees them.
import { tab } from "#content/tab";
import type { ActTask } from "#content/tables/activities/actTask";
import { getModel } from "#main/ModelManager";
import { TaskStateType } from "../../pve/taskState";

const { Available, None, Go, Received } = TaskStateType;

export interface EventTask {
  row: ActTask;
  state: TaskStateType;
  /** What shows of its progress. */
  shown: number;
}

function isSeen({ stageVis = 0, levelVis = 0, vipVis = 0 }: ActTask): boolean {
  const level = getModel("HeroesModel").getLairdData().level;
  const stage = getModel("BattleModel").getStageId();
  return stageVis <= stage && (!level || levelVis <= level) && vipVis <= getModel("UserModel").getViplevel();
}
function taskOf(openId: number, row: ActTask): EventTask {
  const { condition, progressM, id, jump, jumpA } = row;
  const { pro, getReward } = getModel("LimitTimeDrawModel").getProgressByOpiIdAType(openId, id, condition[0]![0]);
  const state = getReward ? Received : pro >= progressM ? Available : jump || jumpA ? Go : None;
  return { row, state, shown: getReward ? progressM : Math.min(pro, progressM) };
}

const order = [Available, Go, None, Received];
const rank = ({ state }: EventTask) => (state === None ? order.indexOf(Go) : order.indexOf(state));
/** What can be claimed first, what is done last. */
export function eventTasks(openId: number, actId: number): EventTask[] {
  const ids = tab.activity[tab.ssrMain[actId]?.taskId ?? 0]?.task ?? [];
  return ids
    .flatMap((id) => tab.actTask[id] ?? [])
    .filter(isSeen)
    .map((row) => taskOf(openId, row))
    .sort((a, b) => rank(a) - rank(b) || a.row.sort - b.row.sort);
}
