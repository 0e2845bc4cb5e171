// Whom a pawn attacks from the cell it stands in: the guns and heroes of camp 1 by agent id, the nearest post first.
import { BattleConst } from "./BattleConst";

type Post = readonly [x: number, y: number];
type Order = readonly number[];

/** One order for each cell; cells with the same order share it. `posts` are in tenths of a cell, the gun's first. */
function orders(posts: readonly Post[]): { lut: readonly (readonly Order[])[] } {
  const known = new Map<string, Order>();
  const order = (x: number, y: number): Order => {
    const distance2 = posts.map(([px, py]) => (px - 10 * x) * (px - 10 * x) + (py - 10 * y) * (py - 10 * y));
    const ids = posts.map((_, i) => i + 1).sort((a, b) => distance2[a - 1]! - distance2[b - 1]! || a - b);
    const key = ids.join();
    if (!known.has(key)) known.set(key, ids);
    return known.get(key)!;
  };
  return {
    lut: Array.from({ length: BattleConst.SceneWidth }, (_, x) =>
      Array.from({ length: BattleConst.SceneHeight }, (_, y) => order(x, y)),
    ),
  };
}

/** For bunker art 2, with room for four heroes. */
export const PawnFindEnemy2Lut = orders([
  [192, 324],
  [169, 306],
  [212, 306],
  [168, 338],
  [212, 338],
]);

/** For bunker arts 1 and 3. */
export const PawnFindEnemy3Lut = orders([
  [190, 327],
  [158, 310],
  [173, 300],
  [169, 348],
  [222, 312],
  [154, 339],
  [208, 301],
]);
