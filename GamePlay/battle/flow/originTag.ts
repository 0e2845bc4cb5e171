/** A whole number from 1 to 99999999, drawn anew for whatever reports results: the server tells by it who did. */
export const originTag = (): number => 1 + Math.floor(99_999_999 * Math.random());
