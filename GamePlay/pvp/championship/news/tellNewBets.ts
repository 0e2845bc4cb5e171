import { ShowDialog } from "#main/BaseView";
import { getModel } from "#main/ModelManager";
import { isOn } from "../door";

/** Once a round: it is marked before the dialog loads, for two screens may ask. */
export function tellNewBets(): void {
  const model = getModel("RollWarModel");
  const { beginTime, opposingSides } = model.getGuess() ?? {};
  if (!isOn() || !beginTime || !opposingSides?.length || model.checkGuessFlag(beginTime)) return;
  model.setGuessFlag(beginTime);
  ShowDialog("rollWar", "RollWarJinCaiDialog", {});
}
