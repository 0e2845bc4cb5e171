// Where a tap on an item leads, by its kind.

import { tab } from "#content/tab";
import { log } from "#engine/log";
import { ShowDialog, ShowTips, ShowView } from "#main/BaseView";
import { ConstUtils } from "#shared/ConstUtils";
import { getItemCfg, getItemType } from "#shared/itemRows";
import { MAIN_GUN } from "../../heroes/rules/mainGun";
import { itemLock } from "../itemLock";
import type { IconData } from "./IconData";

const { itemType } = ConstUtils;

/** Explains an item in a small pop-up; nothing for one that no table knows. */
export function globalShowItemDetailHint(data: IconData): void {
  if (getItemCfg(data.itemId)) ShowDialog("common", "ComItemDetailHint", { data });
  else log("no table has the item", data.itemId);
}

/** Lets the player open a box; one whose feature is still closed says why. */
export function CheckShowBagBoxUseDialog(data: IconData): void {
  const lock = itemLock(tab.item[data.itemId]?.condition);
  if (lock) ShowTips(lock.tip);
  else ShowDialog("bagView", "BagBoxUseDialog", data);
}
/** Explains something to show off: a title, a frame, a picture. */
export const globalShowItemShowDetailHint = (data: IconData): void =>
  ShowDialog("common", "ComShowItemDetailHint", { data });
/** One's own vehicle has a `uuid`. */
export const globalShowBookDetailDialog = (itemData: IconData): void =>
  ShowDialog("bookView", "BookViewDetailDialog", { itemData, isMine: !!itemData.uuid });

const explain = (d: IconData) => (d.isSelectBox ? CheckShowBagBoxUseDialog(d) : globalShowItemDetailHint(d));
const gun = (id: number) => ShowView("heroesView", "gunMergeShowDialog", { param: { id, max: true } });
const treasure = (d: IconData) => ShowDialog("treasure", "TreasureInfoDialog", { treasureId: d.itemId, noCult: true });

const opens: { [type: number]: (d: IconData) => void } = {
  [itemType.commander]: ({ itemId, hideNewSp, showStr }) =>
    getItemCfg(itemId)?.type === MAIN_GUN
      ? gun(itemId)
      : ShowView("heroesView", "HeroesShowDialog", { id: itemId, hideNewSp, showStr }),
  [itemType.itemCommanderChip](d) {
    const { mainGun } = getItemCfg(d.itemId) ?? {};
    if (mainGun && !d.isSelectBox) gun(mainGun);
    else explain(d);
  },
  [itemType.treasure]: treasure,
  [itemType.itemTreasureChip]: (d) => (d.inSelectBox ? explain(d) : treasure(d)),
  [itemType.weaponY]: globalShowBookDetailDialog,
  [itemType.show]: globalShowItemShowDetailHint,
  [itemType.skin]: ({ itemId }) => ShowView("heroesView", "HeroesSkinShowView", { skinId: itemId }),
};
export const openItem = (data: IconData): void => (opens[getItemType(data.itemId) ?? 0] ?? explain)(data);
