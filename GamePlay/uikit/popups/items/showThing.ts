import type { Label } from "#engine/text";
import { getModel } from "#main/ModelManager";
import { format, I18N, Lang } from "#main/text";
import { getItemCfg, qualityOf } from "#shared/itemRows";
import { updateItem } from "../../IconUtils";
import { itemName } from "../../itemName";
import { setNumberShow } from "../../numbers";
import type { ItemCell } from "../../pieces/cells";

/** Names an item in the colour of its quality. */
export function showName(label: Label, itemId: number): void {
  label.text = itemName(itemId);
  label.style = `q${qualityOf(getItemCfg(itemId)!) as 1}`;
}

/** Says at the head of a dialog which item it is about; `count`: so many come at once. */
export function showThing(
  ui: { title: Label; des: Label; owned: Label; icon?: ItemCell },
  itemId: number,
  owned = getModel("ItemModel").getItemNumById(itemId),
  count?: number,
): void {
  const name = itemName(itemId) || I18N("购买");
  ui.title.text = count && count > 1 ? `${name} ×${setNumberShow(count)}` : name;
  if (ui.icon) updateItem(ui.icon, { itemId, count, click: 1 });
  ui.owned.text = format(I18N("拥有 {0}"), setNumberShow(owned));
  ui.des.text = Lang(getItemCfg(itemId)?.des ?? "");
}
