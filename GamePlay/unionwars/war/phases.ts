// The clock of the guilds' war: for the screens, and for the server that keeps to it. All in seconds.
import { tab } from "#content/tab";

export enum UnionGvgPeriod {
  None,
  Matching,
  Prepare,
  Battle,
  Settlement,
}

const lengths = (): [phase: number, seconds: number][] =>
  Object.entries(tab.unionPvpConfig).map(([phase, row]) => [Number(phase), 60 * row!.open]);

/** The phase of a war that began at `openTime`, and when it ends. */
export function periodAt(openTime: number, now: number): [phase: UnionGvgPeriod, end: number] {
  if (!openTime) return [UnionGvgPeriod.None, 0];
  let end = openTime;
  for (const [phase, seconds] of lengths()) {
    end += seconds;
    if (now < end) return [phase, end];
  }
  return [UnionGvgPeriod.None, 0];
}

export const startOf = (openTime: number, phase: UnionGvgPeriod): number =>
  lengths().reduce((start, [before, seconds]) => (before < phase ? start + seconds : start), openTime);
