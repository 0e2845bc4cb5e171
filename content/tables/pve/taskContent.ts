import {
  BRICKS,
  CHILI_OIL,
  DIAMONDS,
  FAIR_TICKET,
  FAN_MAIL,
  FEAST,
  GOLD,
  GOLD_DRILL,
  LUNCH,
  MEDALS,
  PRAISE,
  SLIP_SCRAPS,
  WOOD,
} from "#content/items";
import { withId } from "#content/rows";
import type { Table } from "#content/tab";
import { table } from "#content/table";
import type { Price } from "#content/tables/items/itemBuy";
import { firstStage } from "#content/tables/stages/stage";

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
  /** Sweeps of a dungeon, rivals beaten on Boss Street. */
  Sweep: 8,
  BeatBoss: 9,
  /** Battles in the tower, and in those of the camps; the floor reached in the first. */
  Tower: 10,
  CampTower: 11,
  Floor: 12,
  /** Heroes hired at the job fair. */
  Hire: 13,
  /** Levels and qualities of equipment. */
  GearUp: 14,
  /** Tries at the appraisals and in the gallery. */
  Appraise: 15,
  /** Taps on the battlefield, counted by the client. */
  Tap: 17,
  /** Levels and stars of vehicles. */
  RideUp: 18,
  /** Stars of main guns; steps of the items that only one hero can have. */
  GunStar: 19,
  OwnItemUp: 20,
  /** The jar of Boss Street emptied. */
  TakeTips: 21,
  /** Hits of a drill in the mine, and errands for it that came home. */
  Dig: 41,
  Errand: 42,
  /** In the city: taps on houses, floors that came, levels of streets, floors of the highest house, stores emptied, */
  Build: 51,
  CityFloor: 52,
  StreetUp: 53,
  HighHouse: 54,
  EmptyStores: 55,
  /** what happened in the streets, the level of fans, and heroes who work at once. */
  StreetEvent: 56,
  Fans: 57,
  Crew: 58,
  /** Heroes sent to teach. */
  Teach: 61,
  /** Live shows, and gifts for streamers. */
  Show: 71,
  StreamerGift: 72,
  /** Lines and stickers in the chat, as the client tells. */
  Talk: 43,
  /** Days on which the player was here; minutes online today. Only activities ask for them. */
  Here: 22,
  Minutes: 307,
  /** Chefs who have bought a fund: a number that all share. */
  FundBuyers: 308,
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
const [TOWER, CAMP_TOWER] = [135, 136];
const [GEAR, RIDES] = [130, 128];
const [BOSSES, DUNGEONS] = [134, 137];
const [FAIR, APPRAISALS] = [142, 147];
const MINE = 192;
const CITY = 193;
const SCHOOLS = 194;
const SHOWS = 197;
const ways: { [kind: number]: [number] } = {
  [TaskCond.LordLevel]: [HEROES],
  [TaskCond.HeroLevel]: [HEROES],
  [TaskCond.LevelUp]: [HEROES],
  [TaskCond.TakeIncome]: [INCOME],
  [TaskCond.QuickWork]: [INCOME],
  [TaskCond.Tower]: [TOWER],
  [TaskCond.CampTower]: [CAMP_TOWER],
  [TaskCond.Floor]: [TOWER],
  [TaskCond.GearUp]: [GEAR],
  [TaskCond.RideUp]: [RIDES],
  [TaskCond.Sweep]: [DUNGEONS],
  [TaskCond.BeatBoss]: [BOSSES],
  [TaskCond.TakeTips]: [BOSSES],
  [TaskCond.Hire]: [FAIR],
  [TaskCond.Appraise]: [APPRAISALS],
  [TaskCond.GunStar]: [HEROES],
  [TaskCond.Dig]: [MINE],
  [TaskCond.Errand]: [MINE],
  [TaskCond.Build]: [CITY],
  [TaskCond.Teach]: [SCHOOLS],
  [TaskCond.Show]: [SHOWS],
  // They hang beside the equipment.
  [TaskCond.OwnItemUp]: [GEAR],
};
/** Players have them by their numbers, which stay: a new one takes the next, wherever it comes. */
type MainTask = Omit<TaskContent, "rank">;
const main = (id: number, kind: number, sb: number, des: string, ...aw: Price[]): MainTask => ({
  id,
  type: 3,
  cd: [[kind, sb]],
  sb,
  bt: ways[kind],
  aw,
  des,
});
/** One after the other. */
const mainLine = (...tasks: MainTask[]): { [id: number]: Task } =>
  Object.fromEntries(
    tasks.map(({ id, ...task }, i) => [id, { ...task, ul: i ? [1, tasks[i - 1]!.id] : undefined, rank: i + 1 }]),
  );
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
        aw: [[DIAMONDS, 5 * (i + 1)]],
        name,
        des: des.replace("#", String(sb)),
      } satisfies Task,
    ]),
  );
/** The same in the city: wood for one, bricks for the next. */
const inCity = (...[from, ...more]: Parameters<typeof chain>): { [id: number]: Task } =>
  Object.fromEntries(
    Object.values(chain(from, ...more)).map((task, i) => [
      from + i,
      {
        ...task,
        type: 5,
        aw: [(from - 1) % 20 ? [BRICKS, 300 * (i + 1)] : [WOOD, 50 * (i + 1)], [DIAMONDS, 5 * (i + 1)]],
      },
    ]),
  );

export default table<TaskContent>(
  withId<TaskContent>({
    1001: daily(1, TaskCond.WinStage, 5, 20, "通过5个主线关卡"),
    1002: daily(2, TaskCond.LevelUp, 10, 20, "升级10次"),
    1003: daily(3, TaskCond.TakeIncome, 2, 20, "领取2次打工收入"),
    1004: daily(4, TaskCond.QuickWork, 1, 20, "快速打工1次"),
    1005: daily(5, TaskCond.WinStage, 15, 20, "通过15个主线关卡"),

    1006: { ...daily(6, TaskCond.GearUp, 4, 10, "升级装备4次"), hd: GEAR, aw: [[PRAISE, 10]] },
    1007: { ...daily(7, TaskCond.RideUp, 2, 10, "升级座驾2次"), hd: RIDES, aw: [[CHILI_OIL, 20]] },
    1011: { ...daily(11, TaskCond.Tower, 2, 10, "挑战写字楼2次"), hd: TOWER },
    1012: { ...daily(12, TaskCond.CampTower, 1, 10, "挑战阵营塔1次"), hd: CAMP_TOWER },
    1013: { ...daily(13, TaskCond.Sweep, 2, 10, "扫荡2次"), hd: DUNGEONS },
    // Nobody leaves tips before the first boss is beaten.
    1014: { ...daily(14, TaskCond.TakeTips, 1, 10, "收1次首领的小费"), hd: BOSSES, ul: [3, firstStage + 21] },

    1021: { ...daily(21, TaskCond.Dig, 20, 10, "在矿洞里钻20下"), hd: MINE, aw: [[GOLD_DRILL, 2]] },
    1022: { ...daily(22, TaskCond.Build, 15, 10, "在小城里盖15下"), hd: CITY, aw: [[WOOD, 20]] },
    1023: { ...daily(23, TaskCond.Teach, 1, 10, "派1位英雄去上课"), hd: SCHOOLS, aw: [[WOOD, 20]] },
    1024: { ...daily(24, TaskCond.Show, 5, 10, "开播5次"), hd: SHOWS, aw: [[FAN_MAIL, 1]] },

    ...chain(2001, TaskCond.Stage, "街区名人", "主线到达第#关", [10, 20, 30, 40, 50, 60, 80, 100]),
    ...chain(2101, TaskCond.LordLevel, "资深店长", "店长升到#级", [10, 20, 40, 60, 100]),
    ...chain(2201, TaskCond.HeroLevel, "用人有方", "任意英雄升到#级", [10, 20, 40, 60, 100]),
    ...chain(2301, TaskCond.WinStage, "开门大吉", "累计通过#个关卡", [20, 50, 100, 200, 400]),
    ...chain(2401, TaskCond.LevelUp, "天天向上", "累计升级#次", [50, 200, 500, 1000, 2000]),
    ...chain(2801, TaskCond.GearUp, "人靠衣装", "累计升级装备#次", [20, 100, 400, 1000, 1800]),
    ...chain(2821, TaskCond.GunStar, "越打越旺", "主炮累计升星#次", [1, 4, 8, 15, 25]),
    ...chain(2831, TaskCond.OwnItemUp, "物归原主", "累计唤醒或强化专属物品#次", [1, 5, 15, 30, 60]),
    ...chain(2501, TaskCond.TakeIncome, "数钱手软", "累计领取打工收入#次", [5, 20, 50, 100, 200]),
    ...chain(2701, TaskCond.Hire, "求贤若渴", "累计招聘#次", [10, 50, 100, 200, 500]),
    ...chain(2711, TaskCond.Appraise, "火眼金睛", "累计鉴宝#次", [10, 50, 100, 200, 500]),
    ...chain(2601, TaskCond.Floor, "步步高升", "登上写字楼第#层", [5, 10, 20, 30, 40, 50, 60]),
    ...chain(2901, TaskCond.BeatBoss, "一条街都服", "打赢首领街#位对手", [5, 10, 20, 30, 45, 60]),

    ...inCity(5001, TaskCond.Build, "点石成楼", "一共盖#下", [50, 200, 600, 1500, 3000]),
    ...inCity(5011, TaskCond.CityFloor, "又高一层", "小城里一共加盖#层", [10, 50, 150, 350, 700]),
    ...inCity(5021, TaskCond.HighHouse, "恐高的别看", "一栋房子盖到#层", [5, 10, 20, 35, 50]),
    ...inCity(5031, TaskCond.StreetUp, "街比人红", "街道一共升级#次", [1, 4, 8, 14, 20]),
    ...inCity(5041, TaskCond.EmptyStores, "颗粒归仓", "收#次小城的货", [3, 15, 40, 90, 180]),
    ...inCity(5051, TaskCond.StreetEvent, "街上的事都归我管", "处理#件街上的事", [3, 15, 50, 120, 250]),
    ...inCity(5061, TaskCond.Fans, "人见人爱", "粉丝升到#级", [2, 4, 6, 9, 12]),
    ...inCity(5071, TaskCond.Crew, "全员上街", "同时有#位英雄在小城干活", [2, 5, 9, 14, 20]),

    // What a task asks for opens before it comes, and what it takes is there by then.
    ...mainLine(
      main(3001, TaskCond.Tap, 3, "点击街道，让主炮瞄准3次", [GOLD, 100]),
      main(3002, TaskCond.Stage, 2, "到达主线第2关", [GOLD, 200]),
      main(3003, TaskCond.LevelUp, 2, "升级2次", [MEDALS, 10]),
      main(3004, TaskCond.Stage, 5, "到达主线第5关", [DIAMONDS, 5]),
      main(3005, TaskCond.TakeIncome, 1, "领取打工收入", [GOLD, 100]),
      main(3006, TaskCond.LordLevel, 5, "店长升到5级", [DIAMONDS, 10]),
      main(3034, TaskCond.Stage, 7, "到达主线第7关", [PRAISE, 20]),
      main(3007, TaskCond.GearUp, 4, "升级装备4次", [PRAISE, 20]),
      main(3008, TaskCond.Stage, 10, "到达主线第10关", [MEDALS, 20], [FAIR_TICKET, 3]),
      main(3010, TaskCond.HeroLevel, 10, "任意英雄升到10级", [DIAMONDS, 15]),
      main(3011, TaskCond.QuickWork, 1, "快速打工1次", [GOLD, 300]),
      main(3035, TaskCond.Stage, 12, "到达主线第12关", [MEDALS, 10]),
      main(3009, TaskCond.BeatBoss, 1, "打赢首领街1位对手", [MEDALS, 20]),
      main(3012, TaskCond.Stage, 15, "到达主线第15关", [DIAMONDS, 15], [FAIR_TICKET, 3]),
      main(3013, TaskCond.Tower, 1, "挑战写字楼1次", [DIAMONDS, 15]),
      main(3014, TaskCond.Stage, 20, "到达主线第20关", [DIAMONDS, 30], [FAIR_TICKET, 3]),
      main(3015, TaskCond.Sweep, 1, "扫荡1次", [PRAISE, 50]),
      main(3016, TaskCond.LordLevel, 20, "店长升到20级", [MEDALS, 50]),
      main(3018, TaskCond.Stage, 25, "到达主线第25关", [DIAMONDS, 30], [FAIR_TICKET, 3]),
      main(3017, TaskCond.RideUp, 1, "升级座驾1次", [CHILI_OIL, 50]),
      main(3019, TaskCond.HeroLevel, 25, "任意英雄升到25级", [FEAST, 1]),
      main(3020, TaskCond.Stage, 30, "到达主线第30关", [MEDALS, 60], [FAIR_TICKET, 3]),
      main(3021, TaskCond.CampTower, 1, "挑战阵营塔1次", [DIAMONDS, 30]),
      main(3022, TaskCond.LordLevel, 35, "店长升到35级", [DIAMONDS, 30]),
      main(3023, TaskCond.OwnItemUp, 1, "累计唤醒或强化专属物品1次", [SLIP_SCRAPS, 20]),
      main(3036, TaskCond.Stage, 35, "到达主线第35关", [DIAMONDS, 30]),
      main(3024, TaskCond.Stage, 40, "到达主线第40关", [DIAMONDS, 60], [FAIR_TICKET, 3]),
      main(3025, TaskCond.HeroLevel, 40, "任意英雄升到40级", [FEAST, 1]),
      main(3037, TaskCond.Stage, 45, "到达主线第45关", [DIAMONDS, 30]),
      main(3026, TaskCond.LordLevel, 50, "店长升到50级", [MEDALS, 100]),
      main(3027, TaskCond.Stage, 50, "到达主线第50关", [DIAMONDS, 60], [FAIR_TICKET, 3]),
      main(3028, TaskCond.HeroLevel, 55, "任意英雄升到55级", [FEAST, 2]),
      main(3029, TaskCond.Stage, 60, "到达主线第60关", [DIAMONDS, 100], [FAIR_TICKET, 3]),
      main(3030, TaskCond.LordLevel, 70, "店长升到70级", [MEDALS, 150]),
      main(3031, TaskCond.Stage, 80, "到达主线第80关", [DIAMONDS, 100], [FAIR_TICKET, 3]),
      main(3032, TaskCond.HeroLevel, 90, "任意英雄升到90级", [FEAST, 2]),
      main(3033, TaskCond.Stage, 100, "到达主线第100关", [DIAMONDS, 150], [FAIR_TICKET, 3]),
    ),
  }),
);
