import type { Table } from "#content/tab";
import { table } from "#content/table";

/** Levels of streamers, in per mille; the key is quality x 10000 + level. */
export interface VtuberLevel {
  attack: number;
  hp: number;
}

declare module "#content/tab" {
  interface Tables {
    vtuberLevel: Table<VtuberLevel>;
  }
}

export default table<VtuberLevel>(
  Object.fromEntries(
    [3, 4, 5].flatMap((quality) =>
      Array.from({ length: 30 }, (_, i): [number, VtuberLevel] => [
        quality * 10000 + i + 1,
        { attack: quality * (i + 1), hp: quality * (i + 1) },
      ]),
    ),
  ),
);
