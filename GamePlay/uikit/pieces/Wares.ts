import { Piece } from "#engine/build";
import type { Names } from "#engine/prefab";
import { itemPicture } from "../icons/itemLook";
import type { Price } from "../itemRules";
import type { waresKids } from "../parts/hosts";

const MOST = 4;

/** On the belt: what there is to win in a long list, without numbers. */
export class Wares extends Piece<Names<typeof waresKids>> {
  show(prizes: readonly Price[]): void {
    const pictures = new Set(prizes.map(([itemId]) => itemPicture(itemId)));
    this.ui.wares.show([...pictures].slice(0, MOST), (cell, picture) => {
      cell.ware.pic = picture;
    });
  }
}
