import { ShowDialog } from "#main/BaseView";
import { getModel } from "#main/ModelManager";
import { DateTool } from "#shared/DateTool";
import { isOn } from "../door";
import { betSeconds } from "../schedule";

/** Once a round, while bets are taken: it is marked before the dialog loads, for two screens may ask. */
export function tellNewBets(): void {
  const model = getModel("RollWarModel");
  const { beginTime, opposingSides } = model.getGuess() ?? {};
  if (!isOn() || !beginTime || !opposingSides?.length || model.checkGuessFlag(beginTime)) return;
  if (DateTool.secondsTo(beginTime + betSeconds()) <= 0) return;
  model.setGuessFlag(beginTime);
  ShowDialog("rollWar", "RollWarJinCaiDialog", {});
}
