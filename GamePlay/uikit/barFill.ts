/**
 * How full a bar is on which gifts stand, each for so many points: at `marks`, from 0 to 1, or each at the end of an equal
 * part of it.
 */
export function barFill(points: number, needs: readonly number[], marks?: readonly number[]): number {
  const next = needs.findIndex((need) => points < need);
  if (next < 0) return needs.length ? 1 : 0;
  const markOf = (i: number) => (i < 0 ? 0 : marks ? marks[i]! : (i + 1) / needs.length);
  const [before, start] = [needs[next - 1] ?? 0, markOf(next - 1)];
  return start + ((points - before) / (needs[next]! - before)) * (markOf(next) - start);
}
