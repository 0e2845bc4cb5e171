import type { ItemTag } from "#content/tables/items/itemTagAdd";
import type { S_itemShowType } from "#shared/ConstUtils";

/** What screens say about an item that they show. */
export interface IconData {
  /** An item, hero, main gun, skin …: its kind follows from its number. */
  itemId: number;
  count?: number;
  notShowCount?: boolean;
  /** The whole number, however long. */
  notCutCount?: boolean;

  /** What a tap does: 1 nothing, 2 explains the item, 3 calls `clickCallback`, 4 explains it without ways to get it. */
  click?: 0 | 1 | 2 | 3 | 4;
  clickCallback?: () => void;
  /** The item is a box that the player opens with a tap. */
  isSelectBox?: boolean;
  /** It stands among the things to choose from a box. */
  inSelectBox?: boolean;

  darkF?: boolean;
  isGetSp?: boolean;
  /** Why it was given. */
  showType?: S_itemShowType;
  ext?: { id: number };
  /** Word on its corner: a row of itemTagAdd. */
  addition?: Pick<ItemTag, "text"> & Partial<ItemTag>;
  /** A small picture on the other corner. */
  flagPath?: string;
  /** Things to show off: until when, in seconds. */
  endTime?: number;

  // Heroes, vehicles, treasures.
  /** Rare heroes shine only where they are shown off. */
  isShowHero?: boolean;
  level?: number;
  hideLevel?: boolean;
  star?: number;
  skinId?: number;
  /** Of a vehicle that the player has. */
  uuid?: string;
  /** Whom it belongs to, and whether to leave out that hero's face. */
  heroId?: number;
  notShowHeroIcon?: boolean;
  /** Shows the awakening: of the player's own hero with any number but 0, of somebody else's with that hero's awakening. */
  hangCode?: number;
  otherPlayer?: boolean;
  isChips?: boolean;
  showHang?: boolean;
  showUpStar?: boolean;

  // Read by the pop-ups that explain an item.
  id?: number;
  use?: boolean | number;
  compose?: boolean;
  closeCall?: () => void;
  hideNewSp?: boolean;
  showStr?: string;
}
