/** What the player's looks ask about heroes. */
export const heroesOwned = {
  ifHaveHero: (_hero: number): boolean => false,
  /** Obtained or put on. */
  ifHaveSkin: (_skin: number): boolean => false,
  /** Of the main line-up; none: 0. */
  strongestHero: (): number => 0,
};
