// The posts of the guilds' war, and what fights for them bring.
import { Setting, tab } from "#content/tab";
import type { UnionPvpPost } from "#content/tables/union/unionPvpPost";

export enum UnionGvgPost {
  Pioneer = 1,
  Guard,
  Soldier,
}
/** What a guild sees of a post of the other one: nothing, what a spy has found, what a fight has shown. */
export enum UnionGvgGridStatus {
  Lock,
  spy,
  Battle,
}
/** Those in front, whose people the leaders choose. */
export const CHOSEN_POSTS = 6;
const IN_FRONT = 3;

/** By its number, from 1. */
export function postAt(grid: number): UnionGvgPost {
  if (grid <= IN_FRONT) return UnionGvgPost.Pioneer;
  return grid <= CHOSEN_POSTS ? UnionGvgPost.Guard : UnionGvgPost.Soldier;
}
export const postRow = (post?: number): UnionPvpPost => tab.unionPvpPost[post || UnionGvgPost.Soldier]!;

/** Attacks that somebody has in a war; a post takes as many. */
export const attacksEach = (): number => Setting[27003];

/** Points for both sides, each by the post that they hold themselves. */
export function pointsOf(attacker: number | undefined, defender: number | undefined, won: boolean) {
  const { winScore1, failScore1 } = postRow(attacker);
  const { winScore2, failScore2 } = postRow(defender);
  return won ? { attacker: winScore1, defender: -failScore2 } : { attacker: failScore1, defender: winScore2 };
}
