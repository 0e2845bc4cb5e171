import type { Flag } from "#content/rows";
import type { Table } from "#content/tab";
import { table } from "#content/table";

/** The rules of each mode's battle screen. */
export interface BattleRules {
  /** Length in seconds. */
  sc: number;
  /** Plays itself from the start. */
  mrzd: Flag;
  /** The player may switch that. */
  djzd: Flag;
  /** Highest tier of the camp bonus that counts. */
  ca: number;
  /** Buttons: give up, speed, automatic battle, skip. */
  tc?: Flag;
  bs?: Flag;
  zd?: Flag;
  tg?: Flag;
  /** Shows the camps of the player's side. */
  jb?: Flag;
}

declare module "#content/tab" {
  interface Tables {
    fbjm: Table<BattleRules>;
  }
}

/** By hand; by itself, and the player may take over; only watched, so that nobody could give it up. */
const shown = { bs: 1, zd: 1, jb: 1 } as const;
const byHand = { mrzd: 0, djzd: 1, tc: 1, ...shown } as const;
const alone = { mrzd: 1, djzd: 1, tc: 1, ...shown } as const;
const watched = { mrzd: 1, djzd: 0, ...shown } as const;

export default table<BattleRules>({
  // Gold dungeon, performance dungeon, tower, the last floor of its blocks, guild boss
  1: { sc: 60, ca: 3, tg: 1, ...byHand },
  101: { sc: 120, ca: 3, tg: 1, ...byHand },
  2: { sc: 180, ca: 3, ...byHand },
  10: { sc: 180, ca: 3, ...byHand },
  3: { sc: 60, ca: 3, ...alone },
  // Both arenas, exploration, chapter bosses
  4: { sc: 90, ca: 3, ...watched },
  // On their field nobody aims the gun by hand: it is silent until the automatic battle is on.
  5: { sc: 120, ca: 3, ...alone },
  6: { sc: 120, ca: 3, tg: 1, ...alone },
  601: { sc: 120, ca: 3, tg: 1, ...alone },
  602: { sc: 120, ca: 3, tg: 1, tc: 1, ...watched },
  // Union war, duels, duels of the past
  7: { sc: 90, ca: 3, tg: 1, ...watched },
  8: { sc: 90, ca: 3, tg: 1, ...watched },
  801: { sc: 90, ca: 3, tg: 1, ...watched },
  // Preview, hiring, draw show
  11: { sc: 90, ca: 3, tg: 1, ...watched },
  12: { sc: 90, ca: 3, tg: 1, ...watched },
  13: { sc: 60, ca: 3, tg: 1, tc: 1, ...watched },
  // Any battle of the past
  401: { sc: 180, ca: 3, mrzd: 1, djzd: 0, tg: 1, bs: 1, jb: 1 },
});
