import { tab } from "#content/tab";
import { getModel } from "#main/ModelManager";
import { talentValue } from "#shared/talentValue";

/** How many of an item of itemBuy the player may still buy today; talents allow more. */
export function stockOf(itemId: number): number {
  const { limitDay, Talent_type } = tab.itemBuy[itemId]!;
  const more = limitDay && Talent_type ? talentValue(Talent_type) : 0;
  return Math.max(getModel("ItemModel").getBuyLeftCount(itemId) + more, 0);
}
