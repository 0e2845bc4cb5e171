/** Height of a line, and how many are seen at once: the last one half, so that players scroll. */
export const LINE = 108;
export const LINES = 7.6;
