import { shortNumber, written } from "#uikit/numbers";

/** What comes in an hour: where it is little, down to hundredths. */
export const hourly = (n: number): string =>
  n < 1e5 ? written(n < 100 ? Math.round(100 * n) / 100 : Math.round(n)) : shortNumber(n);
