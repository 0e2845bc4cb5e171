// Where a tap on an item leads, by its kind.
import { log } from "#engine/log";
import { ViewManager } from "#main/ViewManager";
import { showLaterDialog, showLaterView } from "../../later/screens";
import { ConstUtils } from "../ConstUtils";
import { getItemCfg, getItemType } from "../itemRows";
import type { IconData } from "./IconData";

const { itemType } = ConstUtils;
const MAIN_GUN = 2;

/** Explains an item in a small pop-up; nothing for one that no table knows. */
export function globalShowItemDetailHint(data: IconData): void {
  if (getItemCfg(data.itemId)) ViewManager.Instance().ShowDialog("common", "ComItemDetailHint", { data });
  else log("no table has the item", data.itemId);
}

const explain = (d: IconData) => (d.isSelectBox ? openBox(d) : globalShowItemDetailHint(d));
const openBox = (d: IconData) => showLaterDialog("bagView", "BagBoxUseDialog", d);
const gun = (id: number) => showLaterDialog("heroesView", "gunMergeShowDialog", { param: { id, max: true } });
const treasure = (d: IconData) =>
  showLaterDialog("treasure", "TreasureInfoDialog", { treasureId: d.itemId, noCult: true });

const opens: { [type: number]: (d: IconData) => void } = {
  [itemType.commander]: ({ itemId, hideNewSp, showStr }) =>
    getItemCfg(itemId)?.type === MAIN_GUN
      ? gun(itemId)
      : showLaterView("heroesView", "HeroesShowDialog", { id: itemId, hideNewSp, showStr }),
  [itemType.itemCommanderChip]: explain,
  [itemType.treasure]: treasure,
  [itemType.itemTreasureChip]: (d) => (d.inSelectBox ? explain(d) : treasure(d)),
  [itemType.weaponY]: (d) => showLaterDialog("bookView", "BookViewDetailDialog", { itemData: d, isMine: "uuid" in d }),
  [itemType.show]: (d) => showLaterDialog("common", "ComShowItemDetailHint", { data: d }),
  [itemType.skin]: ({ itemId }) => showLaterView("heroesView", "HeroesSkinShowView", { skinId: itemId }),
};
export const openItem = (data: IconData): void => (opens[getItemType(data.itemId) ?? 0] ?? explain)(data);
