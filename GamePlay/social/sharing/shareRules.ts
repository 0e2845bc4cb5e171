// What a share of the game brings, for players and for the server.
import { tab } from "#content/tab";
import type { Share } from "#proto/gen/messages";

const config = () => tab.shareConfig[1]!;
const at = (list: readonly number[], n: number): number => list[Math.min(n, list.length - 1)] ?? 0;
const countOf = ({ counts }: Partial<Share>, type: number): number => counts?.[type] ?? 0;

/** Of the next one of its kind. */
export function shareReward(share: Partial<Share>, type: number): number {
  const { rewardNum, rewardLimit } = config();
  return Math.max(0, Math.min(at(rewardNum, countOf(share, type)), rewardLimit - (share.totalReward ?? 0)));
}
/** In seconds, of all shares of its kind today. */
export const timeAway = (share: Partial<Share>, type: number): number => at(config().time, countOf(share, type));
/** `chance`: a new number from 0 to 1 each time. */
export const isLucky = (share: Partial<Share>, type: number, chance: () => number): boolean => {
  const n = countOf(share, type) + 1;
  return config().probability.some(([from, to, percent]) => from <= n && n <= to && 100 * chance() <= percent);
};
