import {
  CAMP_TICKET,
  CANDY,
  CHOCO_DRILL,
  DIAMONDS,
  FAIR_TICKET,
  GALLERY_TICKET,
  GOLDEN_RIDE_TICKET,
  LUNCH,
  POLISH,
  RIDE_TICKET,
  STAR_TICKET,
  TEA,
  TIP,
  TREASURE_TICKET,
} from "#content/items";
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
  [TaskCond.Talk]: 154,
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

/** What everybody can do on any day. */
const days = (count: number, ...reward: Price[]) => task(TaskCond.Here, count, `来店里${count}天`, ...reward);
const stages = (count: number, ...reward: Price[]) =>
  task(TaskCond.WinStage, count, `通过${count}个主线关卡`, ...reward);
const takes = (count: number, ...reward: Price[]) =>
  task(TaskCond.TakeIncome, count, `领取${count}次打工收入`, ...reward);
const shifts = (count: number, ...reward: Price[]) => task(TaskCond.QuickWork, count, `快速打工${count}次`, ...reward);
const sweeps = (count: number, ...reward: Price[]) => task(TaskCond.Sweep, count, `扫荡${count}次`, ...reward);
const levels = (count: number, ...reward: Price[]) => task(TaskCond.LevelUp, count, `升级${count}次`, ...reward);
const hires = (count: number, ...reward: Price[]) => task(TaskCond.Hire, count, `招聘${count}次`, ...reward);
const bosses = (count: number, ...reward: Price[]) =>
  task(TaskCond.BeatBoss, count, `打赢首领街${count}位对手`, ...reward);
const looks = (count: number, ...reward: Price[]) => task(TaskCond.Appraise, count, `鉴宝${count}次`, ...reward);
const talk = (count: number, ...reward: Price[]) => task(TaskCond.Talk, count, `在聊天里说${count}句话`, ...reward);
const buyers = (count: number, ...reward: Price[]) =>
  task(TaskCond.FundBuyers, count, `${count}位店长买了西瓜基金`, ...reward);
const minutes = (count: number, ...reward: Price[]) => task(TaskCond.Minutes, count, `今天在线${count}分钟`, ...reward);

/** A day of the party; what is special about it stands in the middle. */
const party = (day: number, special: (...reward: Price[]) => Task) => {
  const candy: Price = [CANDY, 10];
  return numbered(26001 + 10 * day, [
    days(1, candy, [TEA, 1]),
    stages(4 + day, candy, [FAIR_TICKET, 1]),
    special(candy, [TREASURE_TICKET, 1]),
    takes(2, candy, [RIDE_TICKET, 1]),
    levels(5 + 5 * day, candy, [POLISH, 5]),
    // Now and then somebody wants to talk.
    day % 3 === 2 ? talk(day, candy, [CAMP_TICKET, 1]) : shifts(1, candy, [CAMP_TICKET, 1]),
  ]);
};
const tip: Price = [TIP, 10];
const swap = (gives: Price, gets: Price, times: number): Task => ({
  des: "",
  condition: [],
  progressM: 0,
  reward: [],
  exchangeA: [gives],
  exchangeB: [gets],
  times,
  ...(times > 1 && { confirm: true }),
});

const drills = (count: number): Price => [CHOCO_DRILL, count];
const tickets = (count: number): Price => [STAR_TICKET, count];

export default table<ActTask>(
  withId<ActTask>({
    // While the chocolate factory is open: what nobody runs out of.
    ...numbered(25001, [
      days(1, drills(6)),
      days(3, drills(6)),
      days(5, drills(8)),
      days(7, drills(10)),
      stages(10, drills(5)),
      stages(30, drills(8)),
      stages(60, drills(10)),
      takes(4, drills(5)),
      takes(8, drills(6)),
      takes(14, drills(8)),
      shifts(3, drills(6)),
      shifts(6, drills(8)),
      sweeps(4, drills(5)),
      sweeps(8, drills(7)),
      sweeps(14, drills(8)),
      levels(30, drills(6)),
      levels(60, drills(8)),
    ]),
    // The welcome party, day by day.
    ...party(1, (...reward) => hires(2, ...reward)),
    ...party(2, (...reward) => bosses(1, ...reward)),
    ...party(3, (...reward) => looks(1, ...reward)),
    ...party(4, (...reward) => hires(4, ...reward)),
    ...party(5, (...reward) => bosses(2, ...reward)),
    ...party(6, (...reward) => looks(2, ...reward)),
    ...party(7, (...reward) => hires(6, ...reward)),
    // While the tip jar stands there: anew every day.
    ...numbered(27001, [
      days(1, tip, [TEA, 1]),
      stages(5, tip, [FAIR_TICKET, 1]),
      takes(2, tip, [RIDE_TICKET, 1]),
      levels(10, tip, [POLISH, 5]),
      shifts(1, tip, [TREASURE_TICKET, 1]),
      minutes(15, tip, [CAMP_TICKET, 1]),
    ]),
    // Swaps beside it.
    ...numbered(28001, [
      swap([TEA, 5], [FAIR_TICKET, 1], 5),
      swap([POLISH, 30], [TREASURE_TICKET, 1], 5),
      swap([RIDE_TICKET, 5], [GOLDEN_RIDE_TICKET, 1], 2),
      swap([FAIR_TICKET, 5], [CAMP_TICKET, 4], 3),
      swap([TREASURE_TICKET, 4], [GALLERY_TICKET, 2], 3),
      swap([CAMP_TICKET, 4], [STAR_TICKET, 3], 1),
    ]),
    // For everybody who is there.
    // For everybody, once so many have bought the melon fund.
    ...numbered(30001, [
      buyers(1, [TEA, 3]),
      buyers(5, [FAIR_TICKET, 2]),
      buyers(20, [DIAMONDS, 50]),
      buyers(50, [TREASURE_TICKET, 2]),
      buyers(100, [DIAMONDS, 100]),
    ]),
    29001: {
      des: "",
      condition: [],
      progressM: 0,
      reward: [
        [LUNCH, 1],
        [FAIR_TICKET, 3],
        [DIAMONDS, 50],
      ],
      sort: 1,
    },
    // While a star is in town.
    ...numbered(60011, [
      stages(10, tickets(2)),
      takes(5, tickets(2)),
      levels(50, tickets(2)),
      from(11, bosses(3, tickets(3))),
      hires(10, tickets(3)),
      from(12, looks(5, tickets(3))),
      from(15, task(TaskCond.Tower, 10, "挑战写字楼10次", tickets(3))),
      from(17, sweeps(6, tickets(4))),
    ]),
  }),
);
