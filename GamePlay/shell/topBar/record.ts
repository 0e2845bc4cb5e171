// What a screen asks the top bar to show: the answer of its getTopNodeData.

export interface TopEntryRecord {
  /** 1 a number, 2 the gold with what the running stage adds, 3 a number with a plus. */
  type: 1 | 2 | 3;
  /** "power" for the player's, or an item. */
  id: number | string;
  /** What the plus does in place of leading to where the item can be found; a plain number is explained first. */
  callBack?: () => void;
  /** A number with a plus that has none here. */
  hideAdd?: boolean;
  /** In place of the item's count. */
  numFunc?: () => number | string;
  /** The whole number, however long. */
  longCount?: boolean;
  /** The power of this formation in place of the player's. */
  formationType?: number;
}

export interface TopNodeData {
  /** From left to right; they share the width. */
  showNode?: readonly TopEntryRecord[];
  /** So wide, at the left, when the rest of the line has something else. */
  w?: number;
  /** A title below them. */
  titleDes?: string;
  /** How much higher than usual the bar hangs. */
  positionY?: number;
  /** How far the running stage of the main line is. */
  showStage?: boolean;
}
