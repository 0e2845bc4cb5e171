// How far players have grown by a stage of the main line.

/** Where growth begins, and where it ends. */
const [FIRST, TOP] = [10, 300];
/** The first days bring levels faster than stages: most of them here, and from there on they are caught up with. */
const [BEGINS, MOST, ENDS, EARLY] = [10, 20, 48, 7];
/** The last stages of the first hundred take days: that brings a few levels more. */
const [SLOWER, LATE] = [80, 8];

function ahead(n: number): number {
  if (n > SLOWER) return Math.min(Math.floor((n - SLOWER) / 2.5), LATE);
  const part = Math.min((n - BEGINS) / (MOST - BEGINS), (ENDS - n) / (ENDS - MOST));
  return Math.floor(EARLY * Math.max(part, 0));
}
/** Level of the lord and the heroes. */
export const levelBy = (n: number): number => Math.min(Math.max(n + ahead(n), FIRST), TOP);
