/*
 * Draws one item of a pack on a small cell, with a smaller badge and without level or stars;
 * isTaken marks it as received.
 */
import type { Price } from "#content/tables/items/itemBuy";
import { IconUtils } from "#uikit/IconUtils";
import type { ItemCell } from "#uikit/pieces/cells";

/** Words on small cells. */
const SMALL = 0.84;

export function showGift(cell: ItemCell, [itemId, count]: Price, isTaken = false): void {
  IconUtils.updateItem(cell, { itemId, count, click: 2, isGetSp: isTaken, hideLevel: true, hideNewSp: true });
  cell.ui.badge.node.scale = SMALL;
  cell.ui.stars.visible = false;
}
