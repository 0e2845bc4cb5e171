import { withId } from "#content/rows";
import type { Table } from "#content/tab";
import { table } from "#content/table";
import { TaskCond } from "#content/tables/pve/taskContent";

/** A task that scores for the season pass. */
export interface SeasonTask {
  id: number;
  /** What it counts, a TaskCond, and how much of it. */
  condition: [[kind: number, target: number]];
  des: string;
  /** Where it is done, a row of systemOpen. */
  button: number;
}

declare module "#content/tab" {
  interface Tables {
    seasonFundTask: Table<SeasonTask>;
  }
}

/** Where things are done, rows of systemOpen, and how it is said. */
const kinds: { [kind: number]: [way: number, says: (times: number) => string] } = {
  [TaskCond.WinStage]: [124, (n) => `通过${n}个主线关卡`],
  [TaskCond.LevelUp]: [101, (n) => `升级${n}次`],
  [TaskCond.TakeIncome]: [105, (n) => `领取${n}次打工收入`],
  [TaskCond.QuickWork]: [105, (n) => `快速打工${n}次`],
  [TaskCond.BeatBoss]: [134, (n) => `打赢首领街${n}位对手`],
  [TaskCond.Sweep]: [137, (n) => `扫荡${n}次`],
  [TaskCond.Hire]: [142, (n) => `招聘${n}次`],
  [TaskCond.Appraise]: [147, (n) => `鉴宝${n}次`],
};
type Asked = [kind: number, target: number];
const numbered = (first: number, tasks: Asked[]): { [id: number]: Omit<SeasonTask, "id"> } =>
  Object.fromEntries(
    tasks.map(([kind, target], i) => {
      const [button, says] = kinds[kind]!;
      return [first + i, { condition: [[kind, target]], des: says(target), button }];
    }),
  );

const { WinStage, LevelUp, TakeIncome, QuickWork, BeatBoss, Sweep, Hire, Appraise } = TaskCond;
/** Where each kind of them begins: one a day, those of the season, those for whoever has the pass. */
export const DAILY = 1;
export const SEASON = 101;
export const EXCLUSIVE = 201;

export default table<SeasonTask>(
  withId<SeasonTask>({
    ...numbered(DAILY, [
      [TakeIncome, 2],
      [LevelUp, 10],
      [Sweep, 2],
      [QuickWork, 1],
      [Hire, 1],
      [TakeIncome, 3],
      [Sweep, 3],
      [LevelUp, 15],
      [Appraise, 1],
      [QuickWork, 2],
    ]),
    // Four from the start, four more every Monday.
    ...numbered(SEASON, [
      [TakeIncome, 8],
      [LevelUp, 50],
      [Hire, 10],
      [WinStage, 10],

      [Sweep, 10],
      [QuickWork, 5],
      [Appraise, 5],
      [LevelUp, 60],

      [TakeIncome, 10],
      [Hire, 12],
      [Sweep, 12],
      [BeatBoss, 2],

      [QuickWork, 6],
      [LevelUp, 70],
      [Appraise, 6],
      [WinStage, 10],

      [TakeIncome, 10],
      [Sweep, 12],
      [Hire, 12],
      [QuickWork, 6],
    ]),
    // Two from the start, two more every Monday.
    ...numbered(EXCLUSIVE, [
      [TakeIncome, 12],
      [Hire, 15],
      [Sweep, 15],
      [LevelUp, 80],
      [QuickWork, 7],
      [Appraise, 8],
      [TakeIncome, 14],
      [Hire, 15],
      [Sweep, 15],
      [LevelUp, 80],
    ]),
  }),
);
