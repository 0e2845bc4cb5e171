import { Piece } from "#engine/build";
import { pictureInfo } from "#engine/pictures";
import type { Names } from "#engine/prefab";
import type { Price } from "#shared/itemRules";
import { itemPicture } from "../icons/itemLook";
import type { waresKids } from "../parts/hosts";
import { fitPicture } from "./fitPicture";

const [MOST, SIDE, HIGH] = [4, 100, 128];
/** So many fit between cook and pigeon only when all are smaller. */
const SMALLER = 0.8;
/** Of a title's banner, which lies from corner to corner. */
const DIAGONAL = 132;

/** On the belt: what there is to win in a long list, without numbers. */
export class Wares extends Piece<Names<typeof waresKids>> {
  show(prizes: readonly Price[]): void {
    const pictures = [...new Set(prizes.map(([itemId]) => itemPicture(itemId)))].slice(0, MOST);
    const { node } = this.ui.wares;
    node.scale = pictures.length === MOST ? SMALLER : 1;
    // On the belt all the same.
    node.replace({ y: ((node.scale - 1) * HIGH) / 2 });
    this.ui.wares.show(pictures, (cell, picture) => {
      cell.ware.pic = picture;
      const { w, h } = pictureInfo(picture);
      const isLong = w > 2 * h;
      fitPicture(cell.ware, isLong ? DIAGONAL : SIDE);
      cell.ware.node.angle = isLong ? 45 : 0;
    });
  }
}
