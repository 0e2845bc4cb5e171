// Odds that get better the more is drawn, for screens and for the server.
import type { Table } from "#content/tab";

export interface Level {
  /** The pool. */
  configId: number;
  lv: number;
  /** Draws that bring the pool there. */
  times: number;
}
export const levelsOf = <R extends Level>(rows: Table<R>, pool: number): R[] =>
  Object.values(rows).flatMap((row) => (row?.configId === pool ? [row] : []));
/** Where so many draws have brought it: the last row that they reach. */
export const levelAfter = (levels: readonly Level[], draws: number): number =>
  levels.filter(({ times }) => draws >= times).at(-1)?.lv ?? 1;
export const byLevel = <R extends Level>(levels: readonly R[]): { [lv: number]: R } =>
  Object.fromEntries(levels.map((row) => [row.lv, row]));
