// What can be done with an item from its explanation, by its kind.
import { tab } from "#content/tab";
import { ShowTips } from "#main/BaseView";
import { getModel } from "#main/ModelManager";
import { I18N, Lang } from "#main/text";
import { showLaterDialog, showLaterView } from "../../later/screens";
import { SystemUtils } from "../../shell/SystemUtils";
import { ConstUtils } from "../ConstUtils";
import type { IconData } from "../icons/IconData";
import { openItem } from "../icons/openItem";
import { getItemCfg, getItemType } from "../itemRows";

const { itemType } = ConstUtils;
/**
 * A button for the hint: its word, and what a tap does.
 */
export interface ItemAction {
  word: string;
  /** Owned and needed, for a bar. */
  progress?: readonly [have: number, need: number];
  /**
   * Gets the function that closes the hint. Composing and using pass it on to the dialog they
   * open; the details of a hero or treasure leave it alone.
   */
  run(closeHint: () => void): void;
}
/**
 * Of the items that can be composed, only these kinds show a bar.
 */
const bars = new Set<number | undefined>([itemType.weaponYChip, itemType.exclusiveWeaponsChip]);
const count = (id: number): number => getModel("ItemModel").getCountByItemId(id);
/**
 * Types of itemGift that open in the box dialog.
 */
const boxes = new Set<number | undefined>([1, 3]);

/** For the hero to join, or for the next star; nothing when there is no further one. */
function chipsNeeded(hero: number): number | undefined {
  const record = getModel("HeroesModel").getDataById(hero);
  // A hero not yet owned needs the chips for joining. Otherwise the row of the current star gives
  // the cost, with star 0 when there is no record; a missing row gives undefined, which means no
  // bar.
  return record?.notHave ? record.needChips : tab.heroStar[record?.star ?? 0]?.cost;
}
function compose({ itemId }: IconData): ItemAction {
  const { num } = tab.compose[itemId]!;
  return {
    word: I18N("合成"),
    progress: bars.has(getItemType(itemId)) ? [count(itemId), num] : undefined,
    // Counts again on the tap, because the parts may have changed since the bar was worked out.
    // With 7 of 30 parts only the tip appears.
    run(closeCallBack) {
      if (count(itemId) < num) ShowTips(Lang("ITEM_TEXT_1"));
      else showLaterDialog("globalPrefab", "Wd2_5", { itemId, showType: 2, closeCallBack });
    },
  };
}
/** Nothing: there is no button. */
export function itemAction(data: IconData): ItemAction | undefined {
  const { itemId } = data;
  const row = getItemCfg(itemId);
  // The order decides when several cases fit: composing comes first, but only if the opener asks
  // for it and a recipe exists. Heroes and treasures follow and need no flag, so a hero's
  // fragments lead to the hero even without use.
  if (data.compose && tab.compose[itemId]) return compose(data);
  if (row?.hero) {
    const { hero } = row;
    const need = chipsNeeded(hero);
    return {
      word: I18N("详情"),
      progress: need === undefined ? undefined : [count(itemId), need],
      run: () => showLaterView("heroesView", "HeroesShowDialog", { id: hero, hideNewSp: true }),
    };
  }
  if (row?.treasure) return { word: I18N("详情"), run: () => openItem(data) };
  // What remains needs both the opener's permission and a use in the item's row.
  if (!data.use || !row?.use) return undefined;
  return {
    word: I18N("使用"),
    run(closeCallBack) {
      // The check returns a tuple whose first entry says whether the system is open and whose
      // fifth is the text for when it isn't. Items without a condition count as open.
      const [open, , , , clickText = ""] = row.condition ? SystemUtils.checkSystemOpen(row.condition) : [true];
      // An item without a gift row has no type here and gets the ordinary use dialog.
      const name = boxes.has(tab.itemGift[itemId]?.type) ? "BagBoxUseDialog" : "BagItemUseDialog";
      if (open) showLaterDialog("bagView", name, { data, closeCallBack });
      else ShowTips(clickText);
    },
  };
}
