// What events add to what is earned anyway.
import { tab } from "#content/tab";
import { bonusItem } from "../GamePlay/activities/boards/bonusRules";
import { S_itemShowType } from "../GamePlay/shared/ConstUtils";
import type { Price } from "../GamePlay/shared/itemRules";
import type { Call } from "./Feature";
import { credit, grant } from "./features/items";

const [DROPS, BONUS] = [13, 15];
/** Events of such a type in which the player takes part now. */
const running = ({ player, now }: Call, acType: number): number[] =>
  player.act.open
    .filter(
      (run) => run.acType === acType && run.startT <= now && now <= run.endT && player.battle.stageId >= run.stageLimit,
    )
    .map(({ actId }) => actId);

/** Pays, and shows apart what a bonus adds. `where`: one of `Pays`. */
export function grantRaised(call: Call, where: number, rewards: readonly Price[]): void {
  grant(call, rewards);
  const raised = rewards.filter(([item]) => item === bonusItem[where]);
  const all = raised.reduce((sum, [, count]) => sum + count, 0);
  for (const id of running(call, BONUS)) {
    const [place, percent] = tab.actAddition[id]!.additionId;
    const count = Math.floor((all * percent) / 100);
    if (place !== where || !count) continue;
    credit(call, bonusItem[where]!, count);
    call.show.push({ id: bonusItem[where], count, showType: S_itemShowType.ActAdd, ext: { id } });
  }
}

/** What a dungeon drops besides; `event`: the number of its activity. */
export function dropExtra(call: Call, event: number): void {
  if (!running(call, DROPS).includes(event)) return;
  const { reward, count } = tab.extraGift[event]!;
  for (const id of reward) {
    credit(call, id, count);
    call.show.push({ id, count, showType: S_itemShowType.TimeLimitDrop });
  }
}
/** Idle work finds the same now and then. */
export const idleDrops = (call: Call): number[] => {
  const [event = 0] = running(call, DROPS).sort((a, b) => a - b);
  return tab.extraGift[event]?.reward ?? [];
};
