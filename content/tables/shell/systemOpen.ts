import {
  BOLTS,
  BRICKS,
  BUN,
  BUN_CHIPS,
  CUP_COINS,
  DIAMONDS,
  DUEL_COINS,
  FAIR_TICKET,
  GOLD,
  GOLDEN_STAMPS,
  NIGHT_COINS,
  PRAISE,
  RAINBOW_KEY,
  STAMPS,
  TEST_TUBES,
  WOOD,
} from "#content/items";
import { withId } from "#content/rows";
import type { Table } from "#content/tab";
import { table } from "#content/table";
import { firstStage } from "#content/tables/stages/stage";
import { STREAMERS_FROM } from "#content/tables/streamers/vtuber";
import { slotRows } from "#content/tables/treasures/treasureBook";

/** A feature and what opens it. Texts are those that players read. */
export interface SystemOpen {
  id: number;
  /** Its key. */
  si: string;
  name: string;
  des?: string;
  /** Its picture below "tex/ui/", for the news that it is open. */
  icon?: string;
  /**
   * Its button on the main screen, where the news flies to; rows without one open silently. At most two a stage: what
   * comes together with the door that it lies behind is found there.
   */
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
/** The first comes with a stage, the others with rewards of the treasure album. */
const firstSkill = at(2, "skill1", "第1个店长技能");
const laterSkill = (slot: number, tS: number): Row => ({
  si: `skill${slot}`,
  name: `第${slot}个店长技能`,
  tS,
  tip: `图鉴${tS}级`,
  clicktipTS: `宝物图鉴到${tS}级，就多带一个技能`,
});
const seat = (n: number): Row => at(1, `Position${n}`, `第${n}个工位`);

/** Before the job fair opens, nothing stands beside the chests. */
const fair: [stage: number, day: number] = [firstStage + 3, 1];

export default table<SystemOpen>(
  withId<SystemOpen>({
    101: button(2, "player", "英雄", "heroIcon/courier", "给伙计们升级，店就更稳"),
    102: button(12, "improve", "强化", "icon/forge", "阵营、宝物，样样都能变强"),
    103: button(6, "auto", "加速", "icon/speed", "一杯提神奶茶，全店手脚麻利"),
    104: button(15, "game", "玩法", "icon/play", "街区之外，还有更多生意"),
    105: button(4, "afk", "打工收入", "item/purse", "您不在店里，伙计们也在挣钱"),
    106: button(5, "double", "自动战斗", "icon/fight", "店长技能会自己放，您喝口茶", { finger: 2 }),
    107: button(3, "chest", "宝箱", "icon/box", "拆箱子，看看今天运气如何"),
    130: button(7, "weapon", "装备", "item/helmet", "四件行头挂上了，业绩终于有处花", { btn: "player" }),
    118: at(6, "chestOpenJump", "跳过开箱动画"),
    117: button(6, "mail", "邮件", "icon/mail", "信和礼物，鸽子都替您看着呢", { btn: "phone" }),
    108: at(1, "taskLine", "主线任务", { finger: 1 }),
    110: firstSkill,
    111: laterSkill(2, slotRows[0]! + 1),
    112: laterSkill(3, slotRows[1]! + 1),
    113: laterSkill(4, slotRows[2]! + 1),
    114: at(6, "quickup", "连续升级"),
    115: button(10, "taskDaily", "日常任务", "icon/calendar", "每天来上班，天天有奖拿", { show: firstStage + 6 }),
    116: at(10, "task", "成就"),
    133: at(6, "marquee", "街头喇叭"),
    119: at(1, "phone", "手机"),
    120: at(1, "settings", "设置"),
    128: button(22, "weaponY", "座驾", "item/rentalBike", "上班不用跑了，每位英雄一辆", { btn: "player" }),
    140: at(1, "savePower", "省电模式"),
    129: at(10, "quickStar", "一键升星"),
    198: at(2, "heroHandbook", "英雄图鉴"),
    132: at(10, "skin", "皮肤"),
    121: seat(1),
    122: seat(2),
    123: seat(3),
    124: at(1, "open", "战斗"),
    125: seat(4),
    126: seat(5),
    127: seat(6),
    134: button(11, "mainBoss", "首领街", "icon/boss", "打赢的首领，天天来交小费", { show: firstStage + 8 }),
    135: at(15, "tower", "通天写字楼", {
      sorder: 20,
      rs: [1001, DIAMONDS, RAINBOW_KEY],
    }),
    136: button(30, "tower1", "阵营塔", "icon/travel", "四座楼，一天开一座，只让自己人进", { btn: "game" }),
    137: button(17, "resources", "金库和检查日", "item/gold", "大主顾来了，检查组也来了", {
      btn: "game",
      sorder: 30,
      rs: [GOLD, PRAISE],
    }),
    138: at(17, "gold", "金库"),
    139: at(17, "performance", "检查日"),
    141: button(24, "rogue", "街头探索", "icon/travel", "抽一张牌，走一段路，路的尽头有首领", {
      btn: "game",
      sorder: 40,
      rs: [NIGHT_COINS, STAMPS, GOLDEN_STAMPS],
    }),
    151: button(18, "arena", "擂台", "icon/rank", "全街的店长都来比试，赢了有掌声", {
      btn: "game",
      sorder: 10,
      rs: [CUP_COINS, DIAMONDS, BUN],
    }),
    152: button(32, "rollArena", "切磋天梯", "icon/rank", "两队对两队，一级一级往上爬", {
      btn: "game",
      sorder: 11,
      rs: [DUEL_COINS, DIAMONDS, FAIR_TICKET],
    }),
    153: at(32, "rollWar", "卷王争霸", {
      sorder: 12,
      rs: [BUN_CHIPS, DUEL_COINS, DIAMONDS],
    }),
    150: button(26, "weaponYCard", "车行", "chests/rides", "转一转轮盘，开一辆新座驾回家", { btn: "chest", dp: fair }),
    142: button(4, "card", "招聘会", "chests/jobs", "抽一张简历，看看谁来上班", { btn: "chest", dp: fair }),
    143: at(4, "seniorCard", "阵营招聘"),
    144: at(8, "cardDrawJump", "跳过招聘动画"),
    146: at(12, "treasure", "宝物", { sorder: 10 }),
    147: button(12, "treasureConfig", "寻宝", "chests/wonders", "架子上的宝物都是活的，快去挑一件", {
      btn: "chest",
      dp: fair,
    }),
    148: at(12, "treasureHall", "展馆"),
    149: at(14, "treasureDrawJump", "跳过鉴宝动画"),
    182: button(26, "exclusive", "专属物品", "item/slip", "每位英雄都有一件只听自己话的宝贝", { btn: "player" }),
    192: button(34, "miner", "店下矿洞", "item/drill", "地窖底下还有地窖，丁当当已经下去了", {
      btn: "game",
      sorder: 50,
      rs: [TEST_TUBES, BOLTS, DIAMONDS],
    }),
    195: at(34, "minerCard", "矿洞卡"),
    196: button(STREAMERS_FROM, "vtuber", "开播啦", "icon/camera", "橱窗里的电视机亮了，有人想来咱们店开播", {
      btn: "improve",
      sorder: 30,
    }),
    197: at(STREAMERS_FROM, "vtuberLive", "直播间"),
    193: button(44, "street1", "小城", "item/bricks", "房子也要吃饱，才长得高", {
      btn: "game",
      sorder: 60,
      rs: [BRICKS, WOOD, DIAMONDS],
    }),
    131: at(48, "streetCrew", "一键派人"),
    194: button(54, "camp", "学校", "icon/book", "能者为师，全店一起长本事", { btn: "improve", sorder: 5 }),
    187: at(21, "midas", "点金"),
    183: at(16, "advertiseStore", "爆米花影院"),
    188: at(6, "diamondShop", "钻石吧"),
    189: at(6, "VIP", "贵宾"),
    171: button(16, "shop", "商店", "icon/shop", "奶奶的货架，天天换新", { btn: "phone" }),
    172: at(18, "arenaStore", "竞技售货机"),
    173: at(24, "rogueShop", "奇遇商店"),
    174: at(32, "rollStore", "卷王商店"),
    154: at(8, "chatsystem", "聊天"),
    155: button(13, "friend", "好友", "icon/friends", "有人带了便当来，再不来就凉了", { btn: "phone" }),
    156: button(19, "hire", "招工", "icon/shop", "打赢别的店长，请他来帮忙", { btn: "phone" }),
    175: at(10, "rank", "排行榜"),
    190: at(8, "normalActivity", "活动"),
    191: at(8, "welfareActivity", "福利"),
    161: button(20, "union", "商会", "icon/union", "和街坊店长们一起做大生意"),
    162: at(20, "unionDonate", "储钱罐"),
    163: at(20, "unionRedbag", "红包"),
    164: at(20, "unionRank", "商会名录"),
    165: at(28, "unionSkill", "试菜厨房"),
    166: at(88, "unionResearch", "香料研究"),
    167: at(22, "unionBoss", "商会首领"),
    168: at(40, "unionWar", "商会战"),
    169: at(20, "unionHelp", "互助"),
    185: at(20, "unionHall", "商会大厅"),
    186: at(20, "unionStore", "商会小铺"),
  }),
);
