import { written } from "#uikit/numbers";

/** A chance as players read it. */
export const rateText = (rate: number): string => `${written(Math.floor(1000 * rate + 1e-9) / 10)}%`;
