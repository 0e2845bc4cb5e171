import { tab } from "#content/tab";

/** Fragments for the hero's next step: joining, a star, an awakening; nothing when there is no further one. */
export const heroChips = {
  needed: (hero: number): number | undefined => tab.heroBase[hero]?.cn,
};
