// What falls over a village, and the steam of its pot.
import type { Picture } from "#content/pictures.gen";
import type { Clip } from "#engine/clip";
import type { ParticleKind } from "#engine/Particles";

/** From the top of the land down to its last houses. */
const falls = (pic: Picture, rate: number, speed: readonly [number, number], spin: number): ParticleKind => ({
  pic,
  rate,
  life: [12, 18],
  speed,
  direction: [-105, -75],
  area: [540, 20],
  opacity: [255, 80],
  spin: [-spin, spin],
});
/** By area. In the south there is nothing but sun. */
export const weather: { [area: number]: ParticleKind } = {
  1: falls("tex/union/falls/1", 1.4, [60, 90], 50),
  2: falls("tex/union/falls/2", 1, [70, 110], 90),
  4: falls("tex/union/falls/4", 5, [60, 110], 0),
};

export const boils: Clip = {
  loop: true,
  tracks: {
    steam: {
      y: [
        [0, 0],
        [3, 70],
      ],
      opacity: [
        [0, 0],
        [0.6, 255],
        [3, 0],
      ],
    },
  },
};
