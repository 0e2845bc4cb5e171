/** The widest name that a player may have. */
export const MAX_NAME = 14;

/** Letters and digits count 1, Chinese characters 2. */
export const textWidth = (text: string): number => text.replace(/[\u2e80-\uffff]/g, "xx").length;
