// How the things that come back from a vehicle are laid out to look at.
import { CHILI_OIL } from "#content/items";
import { tab } from "#content/tab";
import { ConstUtils } from "#shared/ConstUtils";
import { getItemType } from "#shared/itemRows";
import type { Returned } from "./vehicleRules";

/** What levels cost comes from every vehicle: it lies on one heap. */
const SUMMED = CHILI_OIL;

const newestFirst = (entries: readonly Returned[]): Returned[] => [...entries].sort((a, b) => b.itemId - a.itemId);

export function merged(entries: readonly Returned[]): Returned[] {
  const same = entries.filter(({ itemId }) => itemId === SUMMED);
  const count = same.reduce((sum, entry) => sum + entry.count!, 0);
  const heap = same.length ? [{ ...same[0]!, count }] : [];
  return newestFirst([...heap, ...entries.filter(({ itemId }) => itemId !== SUMMED)]);
}

/** Vehicles stand alone; of other things a cell holds so many. */
export function cutIntoStacks(entries: readonly Returned[]): Returned[] {
  const cut = (entry: Returned): Returned[] => {
    const { itemId, count = 0 } = entry;
    const stack = tab.item[itemId]?.stack ?? 0;
    if (getItemType(itemId) === ConstUtils.itemType.weaponY || stack < 1) return [entry];
    const rest = count % stack;
    const full = Array.from({ length: Math.floor(count / stack) }, () => ({ ...entry, count: stack }));
    return rest ? [...full, { ...entry, count: rest }] : full;
  };
  return newestFirst(entries.flatMap(cut));
}
