import type { Node } from "#engine/Node";
import { ShowTips } from "#main/BaseView";
import { getModel } from "#main/ModelManager";
import { I18N } from "#main/text";
import { ask } from "#net/ask";
import { ConstUtils } from "#shared/ConstUtils";
import { getItemType } from "#shared/itemRows";
import { SystemUtils } from "#shared/SystemUtils";
import { showRewardView } from "#uikit/rewards";
import { TweenUtils } from "#uikit/TweenUtils";
import { TaskStateType } from "../../pve/taskState";

const { coin, diamond } = ConstUtils.itemID;
const flights: { [item: number]: string } = { [coin]: "tex/ui/icon/gold", [diamond]: "tex/ui/icon/diamond" };
const FLYERS = 16;

/** Takes the reward of the task of the moment, or leads to where it is done. `counter`: where an item is counted. */
export function claimTask(from: Node, counter: (item: number) => Node | undefined): void {
  const tasks = getModel("TaskModel");
  const row = tasks.getMainCfg();
  if (!row) return;
  const state = tasks.getTaskState(row);
  if (state === TaskStateType.Go) return SystemUtils.systemJump(row.bt![0], row.bt, true);
  if (state !== TaskStateType.Available) return ShowTips(I18N("任务尚未完成"));
  ask("TaskServer", "TakeRwd", { ids: [row.id] }, (reply) => {
    const { id } = reply.show[0] ?? { id: 0 };
    // A new hero is celebrated; everything else floats by while the battle goes on.
    showRewardView({ rewardData: reply, type: getItemType(id) === ConstUtils.itemType.commander ? 1 : 2 });
    const to = counter(id);
    if (to && flights[id]) TweenUtils.BoomItem(from, to, flights[id], FLYERS, 0.8);
  });
}
