// Who is at the job fair in the evening.
import { box, sprite } from "#engine/prefab";

/** They stand on the lower edge of 720 units; the cards are above them. */
export const applicants = {
  _yawn: sprite("tex/ui/draws/yawn", { x: -244, bottom: -12 }),
  _noPigeons: sprite("tex/ui/draws/noPigeons", { x: 132, bottom: -6 }),
  _guest: sprite("tex/ui/draws/guest", { x: 262, bottom: -12 }),
  _cat: box({ w: 260, h: 200, bottom: -18, x: -10, z: 1 }, { cat: sprite("tex/ui/draws/cat", { w: 260, h: 200 }) }),
};
