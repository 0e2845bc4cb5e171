// The ways to features, by their keys. Each feature registers its own.
import type { SystemOpen } from "#content/tables/shell/systemOpen";

export type Jump = (row: SystemOpen | undefined, data?: unknown) => void;
const jumps = new Map<string, Jump>();

export function registerJumps(ways: { [key: string]: Jump }): void {
  for (const key in ways) jumps.set(key, ways[key]!);
}
/** Goes there without asking whether it is open; nowhere when there is no way. */
export const jumpTo = (key: string, row?: SystemOpen, data?: unknown): void => jumps.get(key)?.(row, data);
