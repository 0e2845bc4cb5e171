import type { Table } from "#content/tab";
import { table } from "#content/table";

/** A kind of post in the guilds' war: 1 in front, 2 on guard, 3 for the rest of the crew. */
export interface UnionPvpPost {
  name: string;
  /** What it is there for. */
  des: string;
  /** Points for whoever attacks from such a post and wins, or loses. */
  winScore1: number;
  failScore1: number;
  /** Points for whoever holds such a post, and those that they lose with it. */
  winScore2: number;
  failScore2: number;
}

declare module "#content/tab" {
  interface Tables {
    unionPvpPost: Table<UnionPvpPost>;
  }
}

const post = (
  name: string,
  des: string,
  ...[winScore1, failScore1, winScore2, failScore2]: [number, number, number, number]
): UnionPvpPost => ({ name, des, winScore1, failScore1, winScore2, failScore2 });

export default table<UnionPvpPost>({
  1: post("WAR_FRONT", "WAR_FRONT_ABOUT", 40, 8, 15, 18),
  2: post("WAR_GUARD", "WAR_GUARD_ABOUT", 30, 5, 10, 12),
  3: post("WAR_CREW", "WAR_CREW_ABOUT", 20, 3, 6, 8),
});
