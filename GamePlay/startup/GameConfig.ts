/** Settings of this build, read at the start. Addresses end with a slash. */
export const GameConfig = {
  APP_VERSION: "",
  BUILD_NUMBER: 0,
  /** The game's HTTP server. */
  SERVER_URL: "",
  /** What says whether the game is open, before anything else is asked. */
  CDN_URL: "",
  /** Where the pages about terms, privacy and accounts are. */
  SITE_URL: "",
  /** The chat's path at the game's server, or an address of its own; "": there is none. */
  CHAT_URL: "",
  /** Says in which region the player's address lies, for the area of a new guild; "": nobody is asked. */
  AREA_ADVICE_URL: "",
  /** Signs the login at the gateway. */
  GATEWAY_KEY: "",
  /** The public key that patches must be signed for, in hexadecimal digits; without one there are none. */
  PATCH_KEY: "",
};
export type GameConfig = typeof GameConfig;
