/**
 * Adds up from 0, so an empty list gives 0.
 */
export const sum = (numbers: readonly number[]): number => numbers.reduce((total, n) => total + n, 0);
