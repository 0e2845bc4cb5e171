/** Leaderboards: ids of the table rankList. */
export enum Rank_Type {
  battle = 1,
  tower,
  power,
  handbook,
  treasur,
  union,
  street = 8,
  arena = 101,
  topArena,
  campTower1 = 201,
  campTower2,
  campTower3,
  campTower4,
  unionScore = 301,
  unionSelf,
  bossHits,
  bossGuilds,
  rollMy = 401,
  rollCross,
  rollWar,
}
/** Pages of the list of all leaderboards. */
export enum Rank_Tab {
  challenge = 1,
  strength,
}
