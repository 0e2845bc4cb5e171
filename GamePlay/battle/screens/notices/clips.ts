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

/** A red strip flashes while the words run in and the skull jumps. */
export const bossClip: Clip = {
  tracks: {
    boss: {
      opacity: [
        [0, 0],
        [0.15, 255],
        [1.9, 255],
        [2.3, 0],
      ],
    },
    strip: {
      scaleY: [
        [0, 0],
        [0.2, 1, "backOut"],
      ],
      opacity: [
        [0, 200],
        [0.4, 90],
        [0.8, 200],
        [1.2, 90],
        [1.6, 200],
      ],
    },
    words: {
      x: [
        [0, -720],
        [0.3, 20, "quadOut"],
        [1.9, -20],
        [2.3, 720, "quadIn"],
      ],
    },
    skull: {
      scale: [
        [0.3, 1],
        [0.5, 1.35],
        [0.7, 1],
        [0.9, 1.35],
        [1.1, 1],
      ],
    },
  },
};
