import type { Sound } from "#content/sounds/sounds";

/** Heard when it shows what was drawn, by the best colour. */
export const cardSound = (color: number): Sound =>
  color > 5 ? "sound/cardBest" : color === 5 ? "sound/cardBetter" : "sound/cardGood";
