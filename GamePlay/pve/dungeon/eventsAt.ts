// What events add to a dungeon just now.
import { tab } from "#content/tab";
import { getModel } from "#main/ModelManager";
import { S_itemShowType } from "#shared/ConstUtils";
import type { Price } from "#shared/itemRules";
import type { IconData } from "#uikit/icons/IconData";
import { type Dungeon, dungeons } from "./dungeonRules";

/** The event that has it pay more. */
export const bonusAt = (dungeon: Dungeon): number | undefined =>
  getModel("ActivityAdditionModel").getOpeningACtivity(dungeons[dungeon].pays)[0]?.id;

/** What drops besides. */
export function dropsAt(dungeon: Dungeon): Price[] {
  const { drops } = dungeons[dungeon];
  const { reward, count } = tab.extraGift[drops]!;
  return getModel("ActivityModel").ifExtraDropActiityOpen(drops) ? reward.map((item) => [item, count]) : [];
}

/** The rewards of a sweep with their badges. */
export function sweepRewards(
  dungeon: Dungeon,
  usual: readonly Price[],
): [rewards: Price[], badge: (reward: Price) => Pick<IconData, "showType" | "ext">] {
  const [drops, bonus] = [dropsAt(dungeon), bonusAt(dungeon)];
  const raised = bonus ? { showType: S_itemShowType.ActAdd, ext: { id: bonus } } : {};
  return [
    [...usual, ...drops],
    (reward) => (drops.includes(reward) ? { showType: S_itemShowType.TimeLimitDrop } : raised),
  ];
}
