import type { RankReward } from "#content/ranges";
import { tab } from "#content/tab";

/** What the places of a season are worth, as all ladders have it. */
export const seasonRewards = (): { [id: number]: RankReward } =>
  Object.fromEntries(
    Object.entries(tab.unionPvpRankTotal).map(([id, row]) => [id, { range: row!.rank, reward: row!.award }]),
  );
