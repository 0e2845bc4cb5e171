import { BUN, TEA } from "#content/items";
import type { Table } from "#content/tab";
import { table } from "#content/table";

/** What the game's club in the messaging app rewards. */
export interface GameHubTask {
  des: string;
  reward: readonly (readonly [item: number, count: number])[];
  paraNum: number;
  /** 1: once, and then it is gone; else once a day. */
  rewardType: 1 | 2;
}

declare module "#content/tab" {
  interface Tables {
    gameHubTask: Table<GameHubTask>;
  }
}

export default table<GameHubTask>({
  1: { des: "加入游戏圈", reward: [[TEA, 3]], paraNum: 1, rewardType: 1 },
  2: { des: "今天给街坊点赞3次", reward: [[TEA, 1]], paraNum: 3, rewardType: 2 },
  3: { des: "今天在圈里说句话", reward: [[BUN, 1]], paraNum: 1, rewardType: 2 },
});
