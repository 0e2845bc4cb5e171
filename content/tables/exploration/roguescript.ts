import type { Table } from "#content/tab";
import { table } from "#content/table";

/** What a stop on the way does to the adventure. */
export interface Script {
  /**
   * 1 choose blessings, 2 choose treasures, 3 choose blessings of menus begun, 4 choose among those of the start, 5 to 7
   * blessings by chance (of a quality, any, of menus begun), 8 heals, 9 hurts, 10 a treasure by chance, 11 and 12 one
   * choice more and one card less after the next fight, 13 one new offer free, 14 cheaper blessings, 15 gets people up
   * again, 16 and 17 coins won and lost.
   */
  type: 1 | 2 | 3 | 4 | 5 | 6 | 7 | 8 | 9 | 10 | 11 | 12 | 13 | 14 | 15 | 16 | 17;
  des: string;
  /** How many; health in percent; for 14 what is left of a price, in per mille. */
  para1: number;
  /** For 5 the quality, for 15 the health in percent with which they get up. */
  para2?: number;
}

declare module "#content/tab" {
  interface Tables {
    roguescript: Table<Script>;
  }
}

export default table<Script>({
  101: { type: 1, para1: 1, des: "挑1份祝福" },
  102: { type: 1, para1: 2, des: "挑2份祝福" },
  201: { type: 2, para1: 1, des: "挑1件宝物，借用到路的尽头" },
  301: { type: 3, para1: 1, des: "从正在凑的套餐里挑1份祝福" },
  401: { type: 4, para1: 1, des: "挑1份出发时没选的祝福" },
  501: { type: 5, para1: 1, para2: 5, des: "得到1份最好的祝福" },
  502: { type: 5, para1: 2, para2: 3, des: "得到2份普通祝福" },
  601: { type: 6, para1: 1, des: "得到1份随机祝福" },
  701: { type: 7, para1: 1, des: "从正在凑的套餐里得1份祝福" },
  801: { type: 8, para1: 30, des: "所有人恢复30%生命" },
  802: { type: 8, para1: 50, des: "所有人恢复50%生命" },
  803: { type: 8, para1: 100, des: "所有人恢复100%生命" },
  901: { type: 9, para1: 10, des: "所有人失去10%生命" },
  902: { type: 9, para1: 20, des: "所有人失去20%生命" },
  1001: { type: 10, para1: 1, des: "得到1件宝物，借用到路的尽头" },
  1101: { type: 11, para1: 1, des: "下一场胜利后，多挑1份祝福" },
  1201: { type: 12, para1: 1, des: "下一场胜利后，少1张祝福牌" },
  1301: { type: 13, para1: 1, des: "祝福可以免费换1次" },
  1401: { type: 14, para1: 800, des: "奶奶的摊位，从此打八折" },
  1501: { type: 15, para1: 1, para2: 50, des: "叫醒1位累倒的英雄" },
  1502: { type: 15, para1: 2, para2: 50, des: "叫醒2位累倒的英雄" },
  1601: { type: 16, para1: 60, des: "得到60个夜市币" },
  1602: { type: 16, para1: 120, des: "得到120个夜市币" },
  1701: { type: 17, para1: 40, des: "失去40个夜市币" },
});
