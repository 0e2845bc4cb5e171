/** Switches of the running game. */
export const GameConst = {
  /** A forced step of the tutorial runs. */
  Guiding: false,
  /** For clean pictures, until the game starts again: without skills and tabs, without what lies over the battle. */
  Debug_key_eff_6: false,
  Debug_key_eff_8: false,
};
