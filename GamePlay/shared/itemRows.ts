// What an item is: its kind and its row, which may lie in any of several tables.
import { tab } from "#content/tab";
import type { Item } from "#content/tables/items/item";

/** What rows of different tables have in common; each has some of it. */
export interface ItemRow extends Partial<Item> {
  /** The row of "show" with its name. */
  titleID?: number;
  /** Quality where a table has no `color`. */
  qu?: number;
  /** Of a hero or main gun. */
  type?: number;
  art?: number;
  heroArt?: number;
}

const types = new Map<number, number>();

/** The item's kind, a value of ConstUtils.itemType. */
export function getItemType(id: number): number | undefined {
  let type = types.get(id);
  if (type === undefined) {
    type = Object.values(tab.itemBase).find((kind) => kind!.num[0] <= id && id <= kind!.num[1])?.id;
    if (type !== undefined) types.set(id, type);
  }
  return type;
}

/** The item's row, or nothing for what does not exist. */
export function getItemCfg(id: number): ItemRow | undefined {
  const name = tab.itemBase[getItemType(id) ?? 0]?.ex;
  return name ? (tab as unknown as Record<string, Record<number, ItemRow> | undefined>)[name]?.[id] : undefined;
}

export const qualityOf = (row: ItemRow): number => row.color ?? row.qu ?? 1;
