/** Every speed-up brings it. */
export const LOWEST = 2;

/** The highest speed that a player may choose whose talents add up to this. */
export const highestSpeed = (talents: number): number => Math.max(talents, LOWEST);
