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

/** Ordinary enemies flinch when they are hit, whatever they do. The others shake and fight on. */
const flinches: RoleFrames = { fc: [0, 4, 6, 5, 5, 3, 1, 2, 5, 5] };
const gun: RoleFrames = { fc: [0, 1, 1, 3, 3, 3, 1, 0, 3, 3] };

export default table<RoleFrames>({
  // Everybody who has no row of their own.
  missing: { fc: [0, 4, 6, 5, 5, 3, 1, 0, 5, 5] },
  cart: flinches,
  pigeon: flinches,
  vending: flinches,
  clock: flinches,
  raccoon: flinches,
  sock: flinches,
  bag: flinches,
  crab: flinches,
  durian: flinches,
  // It flees and does nothing else.
  goldCart: { fc: [0, 4, 6, 5, 0, 3, 1, 2, 0, 0] },
  gun,
  gun2: gun,
  gun3: gun,
  gun4: gun,
});
