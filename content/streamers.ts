// Streamers by name, for code and tables; tables/streamers/vtuber.ts has their rows.
export const MAX = 1;
export const NATE = 2;
export const BEA = 3;
export const FLOSSIE = 4;
export const SID = 5;
export const LILLY = 6;
export const PETE = 7;
export const GRAN = 8;
export const FOX = 9;

/** Pieces make those who don't come by themselves, and pay for everybody's breakthroughs. */
export const pieceOf = (streamer: number): number => 118_000 + streamer;
/** The number by which each of their breakthroughs, from 1, is found; gifts and letters are numbered in the same way. */
export const stepOf = (streamer: number, step: number): number => 100 * streamer + step;
