import type { Node } from "#engine/Node";
import { ShowDialog } from "#main/BaseView";
import { getModel } from "#main/ModelManager";
import { ViewManager } from "#main/ViewManager";
import { inStreet } from "#shared/guideNow";
import { afterRewardTips } from "#uikit/rewardTips";

/** A feature's button on the main screen, while it is there: the news flies to it. */
export const buttonOf = (key: string): Node | undefined =>
  (ViewManager.Instance().views[0] as { getButton?(key: string): Node | undefined } | undefined)?.getButton?.(key);
export const onScreen = (key: string): boolean => !!buttonOf(key);

/** Tells of features that have opened; false when there are none. */
export function tellNews(done: () => void): boolean {
  const model = getModel("SystemOpenModel");
  const tell = (asked: { sysOpenLevel: true } | { sysOpenDay: true }) =>
    afterRewardTips(model, () => {
      if (inStreet()) ShowDialog("systemOpen", "SystemOpenView", asked, undefined, done);
      else done();
    });
  if (model.newByStage(onScreen).length) tell({ sysOpenLevel: true });
  else if (model.newByDay(onScreen).length) tell({ sysOpenDay: true });
  else {
    model.setLastStageId();
    return false;
  }
  return true;
}
