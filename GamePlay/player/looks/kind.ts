/** What the server calls the things that somebody wears. */
export const Kind = { Title: 1, Frame: 3, Ride: 4 } as const;
export type Kind = (typeof Kind)[keyof typeof Kind];

/** Items from here on grant frames, those before titles. */
export const FIRST_FRAME = 195001;
