/** What the game tells texts about itself. */
export const texts = {
  /** Texts that stand in prefabs -> the player's language. */
  translate: (text: string): string => text,
  /** The short name of a picture inside a text -> its path. */
  picture: (name: string): string => name,
};
