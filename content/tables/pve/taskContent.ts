import { withId } from "#content/rows";
import type { Table } from "#content/tab";
import { table } from "#content/table";
import type { Price } from "#content/tables/items/itemBuy";

/** What a task asks for: the server counts all but taps. */
export const TaskCond = {
  /** Reach a level of the main line, of the lord, of any hero. */
  Stage: 1,
  LordLevel: 2,
  HeroLevel: 3,
  /** So many times: levels gained, income taken, quick work, stages won. */
  LevelUp: 4,
  TakeIncome: 5,
  QuickWork: 6,
  WinStage: 7,
  /** Taps on the battlefield, counted by the client. */
  Tap: 17,
} as const;

export interface TaskContent {
  id: number;
  /** 1 daily, 2 achievement, 3 main line, 4 hidden, 5 city achievement. */
  type: 1 | 2 | 3 | 4 | 5;
  /** Opens after a task (1), at a level of the lord (2), at a stage (3); never yet: at a time (4). */
  ul?: [kind: 1 | 2 | 3 | 4, value: number];
  /** Achievements that follow one another. */
  chain?: number;
  cd: [kind: number, count: number][];
  /** How much of it. */
  sb: number;
  /** Where a tap leads: a row of systemOpen. */
  bt?: [system: number, ...more: number[]];
  rank: number;
  aw: Price[];
  /** The feature that it belongs to, a row of systemOpen: without it a daily task does not count. */
  hd?: number;
  /** Activity points of a daily task. */
  jf?: number;
  des: string;
  des1?: string;
  name?: string;
}

declare module "#content/tab" {
  interface Tables {
    taskContent: Table<TaskContent>;
  }
}

type Task = Omit<TaskContent, "id">;
/** Where things are done, rows of systemOpen: the heroes' tab, the idle income. */
const [HEROES, INCOME] = [101, 105];
const ways: { [kind: number]: [number] } = {
  [TaskCond.LordLevel]: [HEROES],
  [TaskCond.HeroLevel]: [HEROES],
  [TaskCond.LevelUp]: [HEROES],
  [TaskCond.TakeIncome]: [INCOME],
  [TaskCond.QuickWork]: [INCOME],
};
const main = (rank: number, kind: number, sb: number, des: string, ...aw: Price[]): Task => ({
  type: 3,
  ul: rank > 1 ? [1, 3000 + rank - 1] : undefined,
  cd: [[kind, sb]],
  sb,
  bt: ways[kind],
  rank,
  aw,
  des,
});
/** Half an hour and two hours of idle work: what they pay grows with the stage that was reached. */
const [LUNCH, BANQUET] = [102005, 102003];
const daily = (rank: number, kind: number, sb: number, jf: number, des: string): Task => ({
  type: 1,
  cd: [[kind, sb]],
  sb,
  bt: ways[kind],
  rank,
  jf,
  aw: [[LUNCH, 1]],
  des,
});
/** Each step follows on the one before it. */
const chain = (from: number, kind: number, name: string, des: string, steps: number[]): { [id: number]: Task } =>
  Object.fromEntries(
    steps.map((sb, i) => [
      from + i,
      {
        type: 2,
        chain: from,
        ul: i ? [1, from + i - 1] : undefined,
        cd: [[kind, sb]],
        sb,
        rank: from,
        aw: [[2, 20 * (i + 1)]],
        name,
        des: des.replace("#", String(sb)),
      } satisfies Task,
    ]),
  );

export default table<TaskContent>(
  withId<TaskContent>({
    1001: daily(1, TaskCond.WinStage, 5, 20, "通过5个主线关卡"),
    1002: daily(2, TaskCond.LevelUp, 10, 20, "升级10次"),
    1003: daily(3, TaskCond.TakeIncome, 2, 20, "领取2次打工收入"),
    1004: daily(4, TaskCond.QuickWork, 1, 20, "快速打工1次"),
    1005: daily(5, TaskCond.WinStage, 15, 20, "通过15个主线关卡"),

    ...chain(2001, TaskCond.Stage, "街区名人", "主线到达第#关", [10, 20, 30, 40, 50, 60, 80, 100]),
    ...chain(2101, TaskCond.LordLevel, "资深店长", "店长升到#级", [10, 20, 40, 60, 100]),
    ...chain(2201, TaskCond.HeroLevel, "用人有方", "任意英雄升到#级", [10, 20, 40, 60, 100]),
    ...chain(2301, TaskCond.WinStage, "开门大吉", "累计通过#个关卡", [20, 50, 100, 200, 400]),
    ...chain(2401, TaskCond.LevelUp, "天天向上", "累计升级#次", [50, 200, 500, 1000, 2000]),
    ...chain(2501, TaskCond.TakeIncome, "数钱手软", "累计领取打工收入#次", [5, 20, 50, 100, 200]),

    3001: main(1, TaskCond.Tap, 3, "点击街道，让主炮瞄准3次", [1, 100]),
    3002: main(2, TaskCond.Stage, 2, "到达主线第2关", [1, 200]),
    3003: main(3, TaskCond.LevelUp, 2, "升级2次", [100001, 10]),
    3004: main(4, TaskCond.Stage, 5, "到达主线第5关", [2, 20]),
    3005: main(5, TaskCond.TakeIncome, 1, "领取打工收入", [1, 100]),
    3006: main(6, TaskCond.LordLevel, 5, "店长升到5级", [2, 30]),
    3007: main(7, TaskCond.Stage, 10, "到达主线第10关", [100001, 20]),
    3008: main(8, TaskCond.HeroLevel, 10, "任意英雄升到10级", [2, 50]),
    3009: main(9, TaskCond.QuickWork, 1, "快速打工1次", [1, 300]),
    3010: main(10, TaskCond.Stage, 20, "到达主线第20关", [2, 100]),
    3011: main(11, TaskCond.LordLevel, 20, "店长升到20级", [100001, 50]),
    3012: main(12, TaskCond.Stage, 25, "到达主线第25关", [2, 100]),
    3013: main(13, TaskCond.HeroLevel, 25, "任意英雄升到25级", [BANQUET, 1]),
    3014: main(14, TaskCond.Stage, 30, "到达主线第30关", [100001, 60]),
    3015: main(15, TaskCond.LordLevel, 35, "店长升到35级", [2, 100]),
    3016: main(16, TaskCond.Stage, 40, "到达主线第40关", [2, 200]),
    3017: main(17, TaskCond.HeroLevel, 40, "任意英雄升到40级", [BANQUET, 1]),
    3018: main(18, TaskCond.LordLevel, 50, "店长升到50级", [100001, 100]),
    3019: main(19, TaskCond.Stage, 50, "到达主线第50关", [2, 200]),
    3020: main(20, TaskCond.HeroLevel, 55, "任意英雄升到55级", [BANQUET, 2]),
    3021: main(21, TaskCond.Stage, 60, "到达主线第60关", [2, 300]),
    3022: main(22, TaskCond.LordLevel, 70, "店长升到70级", [100001, 150]),
    3023: main(23, TaskCond.Stage, 80, "到达主线第80关", [2, 300]),
    3024: main(24, TaskCond.HeroLevel, 90, "任意英雄升到90级", [BANQUET, 2]),
    3025: main(25, TaskCond.Stage, 100, "到达主线第100关", [2, 500]),
  }),
);
