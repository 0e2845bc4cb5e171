import type { Clips, Track } from "#engine/clip";

/** Somebody breathes once, as part of a clip of so many seconds: several in one picture begin at different moments. */
export const breath = (start: number, length: number): Track => ({
  scaleY: [
    [0, 1],
    [start, 1],
    [start + 1, 1.03, "sineInOut"],
    [start + 2, 1, "sineInOut"],
    [length, 1],
  ],
});
/** A clip for whoever stands alone, in the node `who`. */
export const breathing = (start = 0, length = 2.4): Clips => ({
  idle: { loop: true, tracks: { who: breath(start, length) } },
});
