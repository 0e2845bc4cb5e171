import { DIAMONDS, GOLDEN_STAMPS, STAMPS } from "#content/items";
import type { Table } from "#content/tab";
import { table } from "#content/table";
import type { Price } from "#content/tables/items/itemBuy";

/** A part of a chapter. Its last stage is one large card: an elite, or the boss. */
export interface Story {
  name: string;
  /** How many stages of each kind it has. */
  stage: [fights: number, elites: number, bosses: number, others: number];
  /** The prize for coming to its end. */
  schedule: Price;
}

declare module "#content/tab" {
  interface Tables {
    rogueStory: Table<Story>;
  }
}

/** Three to a chapter, one after the other. */
export default table<Story>({
  1: { name: "房租日", stage: [2, 1, 0, 1], schedule: [DIAMONDS, 80] },
  2: { name: "楼上有人跳舞", stage: [1, 1, 0, 1], schedule: [STAMPS, 60] },
  3: { name: "包租喵的牌局", stage: [2, 0, 1, 2], schedule: [GOLDEN_STAMPS, 4] },
  4: { name: "夜市大逃单", stage: [2, 1, 0, 1], schedule: [DIAMONDS, 100] },
  5: { name: "谁吃了月亮饼", stage: [2, 1, 0, 1], schedule: [STAMPS, 80] },
  6: { name: "冰柜的秘密", stage: [2, 0, 1, 2], schedule: [GOLDEN_STAMPS, 5] },
  7: { name: "排队的尽头", stage: [2, 1, 0, 2], schedule: [DIAMONDS, 120] },
  8: { name: "会走路的招牌", stage: [2, 1, 0, 1], schedule: [STAMPS, 100] },
  9: { name: "夹夹的金库", stage: [2, 0, 1, 2], schedule: [GOLDEN_STAMPS, 6] },
  10: { name: "打烊以后", stage: [2, 1, 0, 2], schedule: [DIAMONDS, 150] },
  11: { name: "拆迁通知", stage: [2, 1, 0, 2], schedule: [STAMPS, 120] },
  12: { name: "整条街的晚饭", stage: [2, 0, 1, 3], schedule: [GOLDEN_STAMPS, 8] },
});
