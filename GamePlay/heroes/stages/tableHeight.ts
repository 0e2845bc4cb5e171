export const LINE = 42;
/** Of the panel that lists so many changes. */
export const tableHeight = (changes: number): number => changes * LINE + 32;
