import { tab } from "#content/tab";
import { Lang } from "#main/text";
import { getItemCfg } from "#shared/itemRows";

/** What players call an item of any kind. Titles and frames have their names in "show". */
export function itemName(id: number): string {
  const { name, titleID = 0 } = getItemCfg(id) ?? {};
  return Lang(name ?? tab.show[titleID]?.name ?? "");
}
