// What a screen asks the top bar to show: the answer of its getTopNodeData.

export interface TopEntryRecord {
  /** 1 a number, 2 the gold with what the running stage adds, 3 a number with a plus. */
  type: 1 | 2 | 3;
  /** "power" for the player's, or an item. */
  id: number | string;
  /** What the plus does in place of leading to where the item can be found; a plain number is explained first. */
  callBack?: () => void;
  /** In place of the item's count. */
  numFunc?: () => number;
  /** The power of this formation in place of the player's. */
  formationType?: number;
}

export interface TopNodeData {
  /** Up to three. */
  showNode: readonly TopEntryRecord[];
  /** How far the running stage of the main line is. */
  showStage?: boolean;
}
