// In what state streets, houses and what is asked of them can be.

export enum Street_status {
  /** The street is open. */
  unlock,
  /** Whoever taps it begins to open it. */
  can,
  unlocking,
}
/** The bubble over a street. */
export enum Street_QiPao_Status {
  none = -1,
  lock = 1,
  can,
  unlocking,
  finish,
  /** There is a place for a hero, or for a better one. */
  hasGezi,
  hasReward,
  waitUp,
  canUpEnd,
  facCanUp,
}
/** Why a street is not open. */
export enum Street_lock_Reason {
  lock = -1,
  mainLevel,
  regionLevel,
  peopleNum,
}
/** Why a street has no next level yet. */
export enum Region_Up_Lose_Reason {
  lock = -1,
  mainLevel,
  regionLevel,
  peopleNum,
  facLv,
  cost,
  waitUp,
}
/** What the next tap on a house does. */
export enum Facility_Up_Status {
  exp = 1,
  up,
}
export enum Fac_Up_Fail_Reason {
  limit = 1,
  noCost,
}
