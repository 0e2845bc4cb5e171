// How long until the next match.
import { getModel } from "#main/ModelManager";
import { DateTool } from "#shared/DateTool";
import { Roll_Battle_Stage } from "./phases";

const DAYS_AND_TIME = 5;
export const countdown = (to: number): string => DateTool.timeTo(to, DAYS_AND_TIME);

/** Of a round: "1:05". */
export const minutes = (seconds: number): string =>
  `${Math.floor(seconds / 60)}:${String(seconds % 60).padStart(2, "0")}`;

/** Of the race or the knock-out; after the last championship there is none. */
export function nextStart(): number | undefined {
  const model = getModel("RollWarModel");
  const times = model.getRollWarTimes();
  if (!times) return undefined;
  if (model.getRollBattleStatus().status === Roll_Battle_Stage.ScoreToGroup) return times.kot;
  return getModel("UserModel").getServerTime() < times.sot ? times.sot : model.getRollWarTimes(true)?.sot;
}
