import type { Table } from "#content/tab";
import { table } from "#content/table";

/** Frame counts of each animation, by motion: none, idle, walk, attack, cast, die, fallen, hurt, second and third cast. */
export interface RoleFrames {
  fc: number[];
  /** Height to the top of the head and size in units, and the directions that are drawn. The content build measures them. */
  h?: number;
  sh?: number;
  dir?: number[];
}

declare module "#content/tab" {
  interface Tables {
    role_fc: Table<RoleFrames>;
  }
}

export default table<RoleFrames>({
  // Everybody who has no row of their own.
  missing: { fc: [0, 4, 6, 5, 5, 3, 1, 2, 5, 5] },
  gun: { fc: [0, 1, 1, 3, 3, 3, 1, 1, 3, 3] },
  gun2: { fc: [0, 1, 1, 3, 3, 3, 1, 1, 3, 3] },
});
