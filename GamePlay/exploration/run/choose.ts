import { ShowDialog } from "#main/BaseView";
import { getModel } from "#main/ModelManager";
import { ExplorationBlessState } from "../ExplorationModel";

/**
 * Lets the player choose all blessings and treasures that wait; whoever left in the middle finds them again. After the
 * run's end nothing goes on.
 */
export function chooseWhatWaits(done: () => void): void {
  const model = getModel("ExplorationModel");
  const { runId } = model;
  const { initialSelectTimes = 0, selectTimes = 0 } = model.getData().blessEntryInfo ?? {};
  // Without a step forward there is nothing to choose from just now.
  const again = () => {
    if (model.runId !== runId) return;
    const info = model.getData().blessEntryInfo;
    const moved = info?.initialSelectTimes !== initialSelectTimes || info?.selectTimes !== selectTimes;
    if (moved) chooseWhatWaits(done);
    else done();
  };
  if (model.getBlessState() !== ExplorationBlessState.None)
    return ShowDialog("exploration", "ExplorationChoseDialog", undefined, undefined, again);
  if (model.treasuresOffered.length && model.getTreasureSelectTimes() < model.getTreasureMaxSelectTimes())
    return ShowDialog("exploration", "ExplorationTreasureChoseDialog", undefined, undefined, () => {
      if (model.runId === runId) done();
    });
  done();
}
