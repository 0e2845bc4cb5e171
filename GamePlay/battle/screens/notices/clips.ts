// How the main line's notices come and go.
import type { Clip } from "#engine/clip";

/** Drops in from above, stays, and fades. Seconds. */
export const bannerClip: Clip = {
  tracks: {
    normal: {
      y: [
        [0, 260],
        [0.3, 0, "backOut"],
      ],
      opacity: [
        [0, 0],
        [0.2, 255],
        [2, 255],
        [2.5, 0],
      ],
    },
  },
};

/** A strip opens, somebody jumps onto it, and the words run in. */
export const entranceClip: Clip = {
  tracks: {
    entrance: {
      opacity: [
        [0, 0],
        [0.15, 255],
        [2, 255],
        [2.3, 0],
      ],
    },
    strip: {
      scaleY: [
        [0, 0],
        [0.2, 1, "backOut"],
      ],
    },
    figure: {
      y: [
        [0.1, 500],
        [0.4, 0, "quadIn"],
        [0.5, 26, "quadOut"],
        [0.6, 0, "quadIn"],
      ],
      angle: [
        [0.6, 0],
        [0.7, -5],
        [0.85, 5],
        [1, 0],
      ],
    },
    words: {
      x: [
        [0, 720],
        [0.35, -16, "quadOut"],
        [2, 16],
        [2.3, 720, "quadIn"],
      ],
    },
  },
};
