import { CHOCO_DRILL, STAR_TICKET } from "#content/items";
import { withId } from "#content/rows";
import type { Table } from "#content/tab";
import { table } from "#content/table";
import type { Price } from "#content/tables/items/itemBuy";
import { TaskCond } from "#content/tables/pve/taskContent";
import { firstStage } from "#content/tables/stages/stage";

/** A task of an activity. It counts what is done while that runs. */
export interface ActTask {
  id: number;
  des: string;
  /** What it counts, a TaskCond, and how much of it. */
  condition: [kind: number, amount: number][];
  progressM: number;
  /** In place of these, several things that are asked for one after the other. */
  prgesCplx?: [kind: number, amount: number][];
  reward: Price[];
  /** From the first on, among those that are equally far. */
  sort: number;
  /** Not shown before this stage, level of the lord, VIP level, day of playing. */
  stageVis?: number;
  levelVis?: number;
  vipVis?: number;
  loginVis?: number;
  /** Where a tap leads: a row of systemOpen, or the first open one of these entries of mainIcon. */
  jump?: number;
  jumpA?: [mainIcon: number, activity?: number][];
  /** A swap in place of a task: what it costs, what it brings, and how often it can be made. */
  exchangeA?: Price[];
  exchangeB?: [Price];
  times?: number;
  /** It asks first how often. */
  confirm?: true;
}

declare module "#content/tab" {
  interface Tables {
    actTask: Table<ActTask>;
  }
}

type Task = Omit<ActTask, "id" | "sort">;
/** Where things are done, rows of systemOpen. */
const ways: { [kind: number]: number } = {
  [TaskCond.WinStage]: 124,
  [TaskCond.LevelUp]: 101,
  [TaskCond.TakeIncome]: 105,
  [TaskCond.QuickWork]: 105,
  [TaskCond.BeatBoss]: 134,
  [TaskCond.Tower]: 135,
  [TaskCond.Sweep]: 137,
  [TaskCond.Hire]: 142,
  [TaskCond.Appraise]: 147,
};
const task = (kind: number, progressM: number, des: string, ...reward: Price[]): Task => ({
  condition: [[kind, progressM]],
  progressM,
  des,
  jump: ways[kind],
  reward,
});
/** Once its feature is there. */
const from = (stage: number, later: Task): Task => ({ ...later, stageVis: firstStage + stage - 1 });
const numbered = (first: number, tasks: Task[]): { [id: number]: Omit<ActTask, "id"> } =>
  Object.fromEntries(tasks.map((one, i) => [first + i, { ...one, sort: i + 1 }]));

const drills = (count: number): Price => [CHOCO_DRILL, count];
const tickets = (count: number): Price => [STAR_TICKET, count];

export default table<ActTask>(
  withId<ActTask>({
    // While the chocolate factory is open: what nobody runs out of.
    ...numbered(25001, [
      task(TaskCond.Here, 1, "来店里1天", drills(6)),
      task(TaskCond.Here, 3, "来店里3天", drills(6)),
      task(TaskCond.Here, 5, "来店里5天", drills(8)),
      task(TaskCond.Here, 7, "来店里7天", drills(10)),
      task(TaskCond.WinStage, 10, "通过10个主线关卡", drills(5)),
      task(TaskCond.WinStage, 30, "通过30个主线关卡", drills(8)),
      task(TaskCond.WinStage, 60, "通过60个主线关卡", drills(10)),
      task(TaskCond.TakeIncome, 4, "领取4次打工收入", drills(5)),
      task(TaskCond.TakeIncome, 8, "领取8次打工收入", drills(6)),
      task(TaskCond.TakeIncome, 14, "领取14次打工收入", drills(8)),
      task(TaskCond.QuickWork, 3, "快速打工3次", drills(6)),
      task(TaskCond.QuickWork, 6, "快速打工6次", drills(8)),
      task(TaskCond.Sweep, 4, "扫荡4次", drills(5)),
      task(TaskCond.Sweep, 8, "扫荡8次", drills(7)),
      task(TaskCond.Sweep, 14, "扫荡14次", drills(8)),
      task(TaskCond.LevelUp, 30, "升级30次", drills(6)),
      task(TaskCond.LevelUp, 60, "升级60次", drills(8)),
    ]),
    // While a star is in town.
    ...numbered(60011, [
      task(TaskCond.WinStage, 10, "通过10个主线关卡", tickets(2)),
      task(TaskCond.TakeIncome, 5, "领取5次打工收入", tickets(2)),
      task(TaskCond.LevelUp, 50, "升级50次", tickets(2)),
      from(11, task(TaskCond.BeatBoss, 3, "打赢首领街3位对手", tickets(3))),
      task(TaskCond.Hire, 10, "招聘10次", tickets(3)),
      from(12, task(TaskCond.Appraise, 5, "鉴宝5次", tickets(3))),
      from(15, task(TaskCond.Tower, 10, "挑战写字楼10次", tickets(3))),
      from(17, task(TaskCond.Sweep, 6, "扫荡6次", tickets(4))),
    ]),
  }),
);
