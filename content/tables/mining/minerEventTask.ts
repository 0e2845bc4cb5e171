import {
  BOLTS,
  CAMP_TICKET,
  CHILI_OIL,
  DIAMONDS,
  GALLERY_TICKET,
  GOLD_DRILL,
  POLISH,
  RIDE_TICKET,
  TEST_TUBES,
  TREASURE_TICKET,
} from "#content/items";
import type { Table } from "#content/tab";
import { table } from "#content/table";
import type { Price } from "#content/tables/items/itemBuy";

/** An errand that heroes run for somebody in the mine. */
export interface MinerEventTask {
  name: string;
  des: string;
  /** Who asks for it: tex/hero/<pic>. */
  pic: string;
  /** Rarity, 3 to 6. */
  color: number;
  /** The camp whose heroes can go. */
  need: 1 | 2 | 3 | 4;
  /** At least so many go; up to the difference of both. */
  people: [least: number, most: number];
  /** As much luck as it takes to bring double for certain. */
  doubleMax: number;
  /** Seconds that it takes, and that it waits. */
  time: number;
  waitTime: number;
  award: Price[];
}

declare module "#content/tab" {
  interface Tables {
    minerEventTask: Table<MinerEventTask>;
  }
}

const HOUR = 3600;
const DAY = 24 * HOUR;
/** The longer the errand, the more of them go, and the more luck it takes. */
const errand = (
  need: MinerEventTask["need"],
  pic: string,
  name: string,
  des: string,
  [hours, places]: [hours: number, places: 1 | 2 | 3],
  ...award: Price[]
): MinerEventTask => ({
  name,
  des,
  pic,
  color: Math.min(2 + places + (hours > 6 ? 1 : 0), 6),
  need,
  people: [1, 1 + places],
  doubleMax: 60 * places,
  time: hours * HOUR,
  waitTime: DAY,
  award,
});

export default table<MinerEventTask>({
  1: errand(1, "granny", "找丢掉的袜子", "它昨晚说出去透口气。", [1, 1], [TEST_TUBES, 8], [DIAMONDS, 2]),
  2: errand(1, "cook", "给九楼送汤", "电梯坏了，汤不能凉。", [4, 2], [BOLTS, 16], [POLISH, 10]),
  3: errand(1, "dancer", "哄广场音箱睡觉", "它只听摇篮曲，还得是重低音的。", [8, 3], [TEST_TUBES, 26], [POLISH, 20]),
  4: errand(2, "fish", "遛鱼", "它说缸里闷。", [1, 1], [BOLTS, 8], [DIAMONDS, 2]),
  5: errand(2, "boxer", "替沙包讨个说法", "它想知道为什么总是它。", [3, 2], [TEST_TUBES, 14], [CHILI_OIL, 10]),
  6: errand(2, "tea", "把茶壶送回娘家", "回娘家的路，它认得。", [7, 3], [BOLTS, 24], [TREASURE_TICKET, 1]),
  7: errand(3, "boba", "数珍珠", "每杯都要一样多，少一颗它们会吵。", [2, 1], [TEST_TUBES, 11], [GOLD_DRILL, 2]),
  8: errand(3, "magician", "找回变没的兔子", "兔子觉得这次变得很成功。", [5, 2], [BOLTS, 19], [RIDE_TICKET, 1]),
  9: errand(3, "neon", "给霓虹灯换口味", "它想尝尝草莓色。", [8, 3], [TEST_TUBES, 26], [CAMP_TICKET, 1]),
  10: errand(4, "singer", "送麦克风去度假", "它整整一年没闭过嘴。", [2, 1], [BOLTS, 11], [GOLD_DRILL, 2]),
  11: errand(4, "canoe", "把船搬上山", "它想看看海从哪儿来。", [6, 2], [TEST_TUBES, 21], [DIAMONDS, 5]),
  12: errand(4, "rocket", "陪月亮值夜班", "它一个人有点怕黑。", [8, 3], [BOLTS, 26], [GALLERY_TICKET, 1]),
});
