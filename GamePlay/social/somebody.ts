import { sprite } from "#engine/prefab";

/** Size of the pictures below "tex/hero/", and how far the ground in them is from their lower edge. */
const [W, H, GROUND] = [600, 580, 20];
/** Somebody in the middle, all of one size whatever they hold; `feet`: how high they stand over the lower edge of their place. */
export const somebody = (scale: number, feet: number) =>
  sprite("", { w: W * scale, h: H * scale, bottom: feet - GROUND * scale });
