import { shortNumber, written } from "#uikit/numbers";

/** What comes in an hour: few enough to count, down to hundredths. */
export const hourly = (n: number): string => (n < 1e5 ? written(Math.round(100 * n) / 100) : shortNumber(n));
