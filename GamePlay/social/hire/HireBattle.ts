/** What a battle about work decides, as the server numbers them. */
export enum HireBattle {
  /** The player no longer works for somebody. */
  Free = 1,
  /** Somebody's helper comes to the player. */
  Poach,
  /** Whoever loses helps the player. */
  Hire,
}
