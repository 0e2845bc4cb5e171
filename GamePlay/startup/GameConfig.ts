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
  /** Signs the login at the gateway. */
  GATEWAY_KEY: "",
  /** The public key that patches must be signed for, in hexadecimal digits; without one there are none. */
  PATCH_KEY: "",
};
export type GameConfig = typeof GameConfig;
