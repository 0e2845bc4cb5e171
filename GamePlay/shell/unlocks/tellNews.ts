import type { Node } from "#engine/Node";
import { ShowDialog } from "#main/BaseView";
import { getModel } from "#main/ModelManager";

/** Tells of features that have opened and have a button on the screen, to which the news flies. */
export function tellNews(find: (button: string) => Node | undefined): void {
  const model = getModel("SystemOpenModel");
  const onScreen = (button: string) => !!find(button);
  if (model.newByStage(onScreen).length) ShowDialog("systemOpen", "SystemOpenView", { sysOpenLevel: true, find });
  else if (model.newByDay(onScreen).length) ShowDialog("systemOpen", "SystemOpenView", { sysOpenDay: true, find });
  else model.setLastStageId();
}
