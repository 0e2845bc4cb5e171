/** Of equal heroes the one that joined the cast first. */
export const bestFirst = (a: Ranked, b: Ranked): number =>
  b.quality - a.quality || b.star - a.star || a.lb2 - b.lb2 || a.lb1 - b.lb1 || a.id - b.id;

interface Ranked {
  id: number;
  quality: number;
  star: number;
  /** Job and camp. */
  lb1: number;
  lb2: number;
}
