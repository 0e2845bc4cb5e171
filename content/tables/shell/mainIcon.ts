import type { Table } from "#content/tab";
import { table } from "#content/table";

/** What stands in the corners of the main screen for features and activities. */
export interface MainIcon {
  name: string;
  /** 1: leads to a feature, a row of systemOpen. */
  belong?: 1;
  /** 2, 3: leads to an activity, a row of that table. */
  system?: 2 | 3;
  systemId?: number;
  /** The key of an activity's door. */
  btnName?: string;
  /** Where it stands in its corner. */
  order: number;
  /** Where all want to stand, who has least of this gives way first. */
  important: number;
  /** Never gives way: it is there for an evening. */
  rare?: true;
}

declare module "#content/tab" {
  interface Tables {
    mainIcon: Table<MainIcon>;
  }
}

export default table<MainIcon>({
  // Left
  3: { name: "首领", belong: 1, systemId: 134, order: 1, important: 1 },
  4: { name: "手机", belong: 1, systemId: 119, order: 2, important: 2 },
  2: { name: "加速", belong: 1, systemId: 103, order: 3, important: 3 },
  1: { name: "打工收入", belong: 1, systemId: 105, order: 4, important: 4 },
  // Right
  // On the evenings of the championship, before all others.
  6: { name: "竞猜", belong: 1, systemId: 153, order: 1, important: 10, rare: true },
  // VIP takes the place of the first purchase, once all of that is taken.
  10: { name: "首充礼包", btnName: "firstRechargeGift", order: 2, important: 8 },
  11: { name: "贵宾", belong: 1, systemId: 189, order: 2, important: 2 },
  7: { name: "披萨", system: 2, systemId: 5000, btnName: "loginAwardBtn", order: 3, important: 7 },
  8: { name: "活动", btnName: "normalActivity", order: 4, important: 6 },
  9: { name: "福利", btnName: "welfareActivity", order: 5, important: 4 },
  14: { name: "分红卡", btnName: "dividendCard", order: 7, important: 3 },
  13: { name: "星光嘉宾", system: 3, systemId: 6001, btnName: "recruit", order: 6, important: 5 },
  5: { name: "任务", belong: 1, systemId: 115, order: 8, important: 1 },
  // It comes and goes: after the others, none of them moves under a finger.
  12: { name: "惊喜包裹", btnName: "tiggerGift", order: 9, important: 9 },
});
