import type { Picture } from "./pictures.gen";
import item from "./tables/items/item";

/** An item's picture, for node trees and tables. While the game runs, itemPicture has it. */
export const pictureOf = (id: number): Picture => `tex/ui/item/${item.rows[id]!.icon}` as Picture;
