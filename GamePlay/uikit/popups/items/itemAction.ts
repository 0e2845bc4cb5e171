// What can be done with an item from its explanation, by its kind.
import { tab } from "#content/tab";
import { ShowDialog, ShowTips, ShowView } from "#main/BaseView";
import { getModel } from "#main/ModelManager";
import { I18N, Lang } from "#main/text";
import { ConstUtils } from "#shared/ConstUtils";
import { getItemCfg, getItemType } from "#shared/itemRows";
import { awakeningRow, nextStep } from "../../../heroes/rules/awakening";
import type { IconData } from "../../icons/IconData";
import { openItem } from "../../icons/openItem";
import { itemLock } from "../../itemLock";
import { dialogWd2_5 } from "../../openPopups";

const { itemType } = ConstUtils;
export interface ItemAction {
  word: string;
  /** Owned and needed, for a bar. */
  progress?: readonly [have: number, need: number];
  run(closeHint: () => void): void;
}
const bars = new Set<number | undefined>([itemType.weaponYChip, itemType.exclusiveWeaponsChip]);
const count = (id: number): number => getModel("ItemModel").getCountByItemId(id);
const boxes = new Set<number | undefined>([1, 3]);

/** For the hero to join, for the next star, or for the next step of awakening; nothing when all is reached. */
function chipsNeeded(hero: number): number | undefined {
  const heroes = getModel("HeroesModel");
  const record = heroes.getDataById(hero);
  if (!record || record.notHave) return record?.needChips;
  if (!heroes.checkHang(hero)) return tab.heroStar[record.star]?.cost;
  const { HeroAwakenId: id, HeroAwakenProgress: progress } = record;
  return (id ? nextStep(hero, id, progress) : awakeningRow(hero, 1))?.cost[0]?.[1];
}
/** For the treasure to be whole, or for its next star. */
function chipsForTreasure(treasure: number): number | undefined {
  const { get, cfg } = getModel("TreasureModel").getTreaDetailInfo(treasure);
  return get ? getModel("TreasureModel").getStarCost(treasure) : cfg.cn3;
}
const fragments = (itemId: number, need: number | undefined): Omit<ItemAction, "run"> => ({
  word: I18N("详情"),
  progress: need === undefined ? undefined : [count(itemId), need],
});
function compose({ itemId }: IconData): ItemAction {
  const { num, condition } = tab.compose[itemId]!;
  return {
    word: I18N("合成"),
    progress: bars.has(getItemType(itemId)) ? [count(itemId), num] : undefined,
    run(closeCallBack) {
      if (count(itemId) < num) ShowTips(Lang("ITEM_TEXT_1"));
      else if (itemLock(condition)) ShowTips(Lang("ITEM_TEXT_2"));
      else dialogWd2_5({ itemId, showType: 2, closeCallBack });
    },
  };
}
/** Nothing: there is no button. */
export function itemAction(data: IconData): ItemAction | undefined {
  const { itemId } = data;
  const row = getItemCfg(itemId);
  if (data.compose && tab.compose[itemId]) return compose(data);
  if (row?.hero) {
    const { hero } = row;
    const run = () => ShowView("heroesView", "HeroesShowDialog", { id: hero, hideNewSp: true });
    return { ...fragments(itemId, chipsNeeded(hero)), run };
  }
  if (row?.treasure) return { ...fragments(itemId, chipsForTreasure(row.treasure)), run: () => openItem(data) };
  if (!data.use || !row?.use) return undefined;
  return {
    word: I18N("使用"),
    run(closeCallBack) {
      const lock = itemLock(row.condition);
      const name = boxes.has(tab.itemGift[itemId]?.type) ? "BagBoxUseDialog" : "BagItemUseDialog";
      if (lock) ShowTips(lock.tip);
      else ShowDialog("bagView", name, { ...data, closeCallBack });
    },
  };
}
