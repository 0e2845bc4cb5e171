// In which order streamers stand: who can join, who is here, who is still to come.
import { tab } from "#content/tab";

const quality = (id: number): number => tab.vtuber[id]!.qu;

const [JOINS, HERE, LATER] = [0, 1, 2];
export function inOrder(
  ids: readonly number[],
  isHere: (id: number) => boolean,
  canJoin: (id: number) => boolean,
): number[] {
  const group = (id: number) => (isHere(id) ? HERE : canJoin(id) ? JOINS : LATER);
  // The best come first; of those to come, who is easiest to get.
  const up = (id: number) => (group(id) === LATER ? 1 : -1);
  return [...ids].sort((a, b) => group(a) - group(b) || up(a) * (quality(a) - quality(b)) || a - b);
}
