import type { Table } from "#content/tab";
import { table } from "#content/table";

/** What waits at a stage where nobody fights. */
export interface Stop {
  name: string;
  des: string;
  /** Its picture below "tex/run/". */
  pic: string;
  /** A kind of stage: 1 a place to rest, 2 a way round, 3 a market, 4 something odd, 8 a shop. */
  type: 1 | 2 | 3 | 4 | 8;
}

declare module "#content/tab" {
  interface Tables {
    rogueLevel: Table<Stop>;
  }
}

export default table<Stop>({
  1: { type: 1, name: "续命咖啡机", des: "热的，免费的，有点吵。", pic: "rest" },
  2: { type: 2, name: "抄近路", des: "牌重新发，路也换一条。", pic: "byroad" },
  3: { type: 3, name: "奶奶的摊位", des: "夜市币换祝福，不讲价。", pic: "market" },
  4: { type: 4, name: "免费试吃？", des: "闻着很香，看着很饿。", pic: "event" },
  5: { type: 4, name: "有人敲门", des: "敲得很有礼貌。三下。", pic: "event" },
  6: { type: 4, name: "奇怪的客人", des: "他点了一份“随便”。", pic: "event" },
  7: { type: 8, name: "午夜快闪店", des: "开到路灯睡着为止。", pic: "store" },
});
