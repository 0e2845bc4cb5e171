/** Whether something can be bought, or why not. */
export enum MarketState {
  None,
  Times,
  Cost,
  Stege,
  Rank,
  MainStage,
  ServerDay,
  heroMaxStar,
  drawCardNum,
  OK,
}
