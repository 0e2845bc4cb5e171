/** The camps of the city, where heroes train. */
export const camps = {
  /** The camp of a hero; 0 without one. */
  ofHero: (_hero: number): number => 0,
  /** What strengthens a camp, in percent: all together, and what its heroes give it. */
  bonusOf: (_camp: number): { armyAttr: number; baseAttr: number } => ({ armyAttr: 0, baseAttr: 0 }),
};
