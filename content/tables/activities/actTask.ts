import { STAR_TICKET } from "#content/items";
import { withId } from "#content/rows";
import type { Table } from "#content/tab";
import { table } from "#content/table";
import type { Price } from "#content/tables/items/itemBuy";
import { TaskCond } from "#content/tables/pve/taskContent";

/** A task of an activity. It counts what is done while that runs. */
export interface ActTask {
  id: number;
  des: string;
  /** What it counts, a TaskCond, and how much of it. */
  condition: [kind: number][];
  progressM: number;
  reward: Price[];
  /** From the first on, among those that are equally far. */
  sort: number;
  /** Not shown before this stage, level of the lord, VIP level. */
  stageVis?: number;
  levelVis?: number;
  vipVis?: number;
  /** Where a tap leads: a row of systemOpen, or the first open one of these entries of mainIcon. */
  jump?: number;
  jumpA?: [mainIcon: number, activity?: number][];
}

declare module "#content/tab" {
  interface Tables {
    actTask: Table<ActTask>;
  }
}

const [STREET, HEROES, IDLE, FAIR, APPRAISAL, TOWER, DUNGEONS, BOSSES] = [124, 101, 105, 142, 147, 135, 137, 134];
const task = (
  sort: number,
  kind: number,
  progressM: number,
  des: string,
  tickets: number,
  jump: number,
  more: Partial<ActTask> = {},
): Omit<ActTask, "id"> => ({
  sort,
  condition: [[kind]],
  progressM,
  des,
  jump,
  reward: [[STAR_TICKET, tickets]],
  ...more,
});

export default table<ActTask>(
  withId<ActTask>({
    60011: task(1, TaskCond.WinStage, 10, "通过10个主线关卡", 2, STREET),
    60012: task(2, TaskCond.TakeIncome, 5, "领取5次打工收入", 2, IDLE),
    60013: task(3, TaskCond.LevelUp, 50, "升级50次", 2, HEROES),
    60014: task(4, TaskCond.BeatBoss, 3, "打赢首领街3位对手", 3, BOSSES, { stageVis: 70111 }),
    60015: task(5, TaskCond.Hire, 10, "招聘10次", 3, FAIR),
    60016: task(6, TaskCond.Appraise, 5, "鉴宝5次", 3, APPRAISAL, { stageVis: 70112 }),
    60017: task(7, TaskCond.Tower, 10, "挑战写字楼10次", 3, TOWER, { stageVis: 70115 }),
    60018: task(8, TaskCond.Sweep, 6, "扫荡6次", 4, DUNGEONS, { stageVis: 70117 }),
  }),
);
