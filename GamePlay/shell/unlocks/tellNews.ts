import type { Node } from "#engine/Node";
import { ShowDialog } from "#main/BaseView";
import { getModel } from "#main/ModelManager";
import { ViewManager } from "#main/ViewManager";

/** A feature's button on the main screen, while it is there: the news flies to it. */
export const buttonOf = (key: string): Node | undefined =>
  (ViewManager.Instance().views[0] as { getButton?(key: string): Node | undefined } | undefined)?.getButton?.(key);
export const onScreen = (key: string): boolean => !!buttonOf(key);

/** Tells of features that have opened. */
export function tellNews(): void {
  const model = getModel("SystemOpenModel");
  if (model.newByStage(onScreen).length) ShowDialog("systemOpen", "SystemOpenView", { sysOpenLevel: true });
  else if (model.newByDay(onScreen).length) ShowDialog("systemOpen", "SystemOpenView", { sysOpenDay: true });
  else model.setLastStageId();
}
