import type { IconData } from "./icons/IconData";
import { itemLook } from "./icons/itemLook";
import { openItem } from "./icons/openItem";
import type { ItemCell, ItemLook } from "./pieces/cells";

/**
 * A prize on the way to something. `take`: it waits, and a tap takes it; else a tap explains it. `waiting`: what stands out
 * then beside the red dot.
 */
export function showPrize(cell: ItemCell, prize: IconData, take?: () => void, waiting?: ItemLook["state"]): void {
  const look = itemLook(prize);
  cell.show(take ? { ...look, state: waiting, red: true } : look);
  cell.onTap(take ?? (() => openItem(prize)));
}
