import { withId } from "#content/rows";
import type { Table } from "#content/tab";
import { table } from "#content/table";
import { firstStage } from "#content/tables/stages/stage";

/** A feature and what opens it. Texts are those that players read. */
export interface SystemOpen {
  id: number;
  /** Its key. */
  si: string;
  name: string;
  des?: string;
  /** Its picture below "tex/ui/", for the news that it is open. */
  icon?: string;
  /** Its button on the main screen, where the news flies to; rows without one open silently. */
  btn?: string;

  /** Opens at a stage of the main line, */
  OB?: number;
  /** at a hero's level, at the lord's stage, at a hero's star, at a level of the treasure album, */
  hL?: number;
  bStage?: number;
  hS?: number;
  tS?: number;
  /** on a day of the server (1 is the first), at a VIP level. */
  sd?: number;
  vip?: number;
  /** 2: any of these is enough. */
  opT?: 2;
  /** Shown, though locked, from this stage, day and star on. */
  show?: number;
  showTime?: number;
  showStar?: number;

  /** Not even its tab is there before this stage and day of the server. */
  dp?: [stage: number, day: number];

  /** What a locked entry says, and what a tap on it answers, by the condition that fails. */
  tip?: string;
  clicktip?: string;
  clicktipHL?: string;
  clicktipHS?: string;
  clicktipTS?: string;
  clicktipSd?: string;
  clicktipVip?: string;

  /** Behind a tab: its place from the top, last without one, and the items that can be won there. */
  sorder?: number;
  rs?: number[];

  /** Order in which the main screen's finger points out what is new. */
  finger?: number;
}

declare module "#content/tab" {
  interface Tables {
    systemOpen: Table<SystemOpen>;
  }
}

type Row = Omit<SystemOpen, "id">;
/** By the number of the stage that must be reached. */
const at = (stage: number, si: string, name: string, more: Partial<Row> = {}): Row => ({
  si,
  name,
  OB: firstStage + stage - 1,
  tip: `第${stage}关`,
  clicktip: `到达第${stage}关，${name}就开张`,
  ...more,
});
/** With a button on the main screen. */
const button = (stage: number, si: string, name: string, icon: string, des: string, more: Partial<Row> = {}): Row =>
  at(stage, si, name, { btn: si, icon, des, ...more });
const skill = (slot: number, stage: number): Row => at(stage, `skill${slot}`, `第${slot}个店长技能`);
const seat = (n: number): Row => at(1, `Position${n}`, `第${n}个工位`);

export default table<SystemOpen>(
  withId<SystemOpen>({
    101: button(2, "player", "英雄", "heroIcon/courier", "给伙计们升级，店就更稳"),
    102: button(12, "improve", "强化", "icon/forge", "阵营、宝物，样样都能变强"),
    103: button(6, "auto", "加速", "icon/speed", "一杯提神奶茶，全店手脚麻利"),
    104: button(15, "game", "玩法", "icon/play", "街区之外，还有更多生意"),
    105: button(4, "afk", "打工收入", "item/purse", "您不在店里，伙计们也在挣钱"),
    106: button(5, "double", "自动战斗", "icon/fight", "店长技能会自己放，您喝口茶", { finger: 2 }),
    107: button(3, "chest", "宝箱", "icon/box", "拆箱子，看看今天运气如何"),
    118: at(6, "chestOpenJump", "跳过开箱动画"),
    117: button(6, "mail", "邮件", "icon/mail", "信和礼物，鸽子都替您看着呢", { btn: "phone" }),
    108: at(1, "taskLine", "主线任务", { finger: 1 }),
    109: at(2, "treasure", "店长技能"),
    110: skill(1, 2),
    111: skill(2, 30),
    112: skill(3, 45),
    113: skill(4, 60),
    114: at(10, "quickup", "连续升级"),
    115: button(10, "taskDaily", "日常任务", "icon/calendar", "每天来上班，天天有奖拿", { show: firstStage + 6 }),
    116: at(10, "task", "成就"),
    133: at(6, "marquee", "街头喇叭"),
    119: at(1, "phone", "手机"),
    120: at(1, "settings", "设置"),
    128: at(1, "savePower", "省电模式"),
    129: at(10, "quickStar", "一键升星"),
    131: at(2, "heroHandbook", "英雄图鉴"),
    132: at(10, "skin", "皮肤"),
    121: seat(1),
    122: seat(2),
    123: seat(3),
    124: at(1, "open", "战斗"),
    125: seat(4),
    126: seat(5),
    127: seat(6),
    161: button(20, "union", "商会", "icon/union", "和街坊店长们一起做大生意"),
  }),
);
