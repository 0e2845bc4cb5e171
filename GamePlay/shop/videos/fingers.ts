/** Where the store of videos has sent the player: a finger there points at the video's button. */
export enum adFingerType {
  None,
  Dungeon,
  Midas,
  BattleAuto,
  DrawBook,
  DrawCard,
  DrawTreasure,
}
const { Dungeon, Midas, BattleAuto, DrawBook, DrawCard, DrawTreasure } = adFingerType;
/** By the video, a row of advertiseAdd. */
export const fingers: { [ad: number]: adFingerType } = {
  1: DrawBook,
  2: DrawCard,
  4: DrawTreasure,
  7: BattleAuto,
  13: Midas,
  14: Dungeon,
  15: Dungeon,
};
