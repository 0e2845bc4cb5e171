// Numbers that the server, the tables and every feature agree on.
import * as items from "#content/items";

/** Kinds of items: rows of itemBase, each with a range of item ids. */
const itemType = {
  resource: 1,
  /** Heroes and main guns. */
  commander: 2,
  chest: 3,
  item: 101,
  itemGift: 102,
  itemCommanderChip: 103,
  itemScore: 104,
  itemTime: 106,
  /** Vehicles, also called books. */
  weaponY: 107,
  treasure: 108,
  itemTreasureChip: 109,
  /** Pictures, frames and titles. */
  show: 111,
  weaponYChip: 113,
  gun: 114,
  skin: 115,
  exclusiveWeapons: 116,
  exclusiveWeaponsChip: 117,
  vtuberChip: 118,
} as const;

const itemID = {
  coin: items.GOLD,
  diamond: items.DIAMONDS,
  privilegeTick: items.PERK_PASS,
  xianjinquan: items.VOUCHER,
  dungeonTick: items.CELLAR_TICKET,
} as const;
/** Tickets that come back with time. */
const itemTimeID = {
  towerTicket: items.TOWER_TICKET,
  dungeonCoinTicket: items.VAULT_TICKET,
  dungeonKpiTicket: items.PARTY_TICKET,
  mineDrill: items.MINING_DRILL,
} as const;

/** Other, items, heroes, vehicles, materials, exclusive items. */
const bagTabType = { bagYiWai: 0, bagDaoJu: 1, bagYingXiong: 2, bagShenQi: 3, bagCaiLiao: 4, zhuanShuWuQi: 6 } as const;

/** What can be done only so often a day: rows of reflashBuy. */
const ReflashType = {
  TYPE_AFK: 1,
  TYPE_BATTLEAUTO: 2,
  TYPE_CHALLENGE: 3,
  TYPE_TOPCHALLENGE: 4,
  TYPE_MIDAS: 6,
  TYPE_ROLLARENA: 10,
  TYPE_DUNGEONCOIN: 500,
  TYPE_DUNGEONKPI: 501,
} as const;

/** Types of activities: `acType` in activityOpen. */
const ActType = {
  /** A list of tasks. */
  TYPE_KUANGHUAN: 1,
  /** Everybody's first week. */
  TYPE_QIRIDENGLU: 3,
  /** Cards that bring something every day. */
  TYPE_YUEKA: 4,
  /** Funds. */
  TYPE_KAIFUJIJIN: 5,
  TYPE_CASHGIFT: 6,
  TYPE_DAILYRECHARGE: 7,
  TYPE_DAILYDISCOUNT: 8,
  TYPE_MONTHSIGN: 9,
  TYPE_SEASONPASS: 10,
  TYPE_CASHGIFT1: 11,
  TYPE_CARNIVAL: 12,
  TYPE_EXTRADROPS: 13,
  TYPE_ADDITION: 15,
  TYPE_ADBOARD: 16,
  TYPE_LIMITRECHARGE: 17,
  TYPE_CAMPSIGN: 18,
  TYPE_DIGTREASURE: 19,
  TYPE_ADVERTISINGREWARD: 20,
  /** Tasks that bring points, and points that bring gifts. */
  TYPE_INTEGRAL: 21,
  TYPE_DAILY_BENEFITS: 22,
  TYPE_LINKAGE: 23,
  TYPE_TESTREBATE: 24,
} as const;

const RechargeId = {
  recharge1: 1,
  recharge2: 2,
  recharge3: 3,
  recharge4: 4,
  recharge5: 5,
  recharge6: 6,
  recharge7: 7,
  recharge8: 8,
  recharge9: 9,
  recharge10: 10,
  recharge11: 11,
  recharge12: 12,
} as const;

export const ConstUtils = {
  itemType,
  itemID,
  itemTimeID,
  bagTabType,
  ReflashType,
  ActType,
  RechargeId,
  /** Panels of the union's street. */
  UscType: { TYPE_UPGRADE: 1, TYPE_FORGING: 2 },
  /** The end of what a player may show for ever, in seconds. */
  showItemForeverTime: 9_999_999_999,
} as const;

export const ItemEnum = {
  gold: items.GOLD,
  diamond: items.DIAMONDS,
  kpi: items.PRAISE,
  RogueCoin: items.NIGHT_COINS,
  UnionCoin: items.GUILD_COINS,
} as const;
export enum MarketType {
  Common = 1,
  Arena,
  Rogue,
  Union,
  RollWar,
  Timeing,
}
export enum RankType {
  Battle = 1,
  Tower = 2,
  BattlePower = 3,
  ArenaNormal = 101,
  ArenaPeak = 102,
  CampTower1 = 201,
  CampTower2 = 202,
  CampTower3 = 203,
  CampTower4 = 204,
}
/** The towers of the four camps, and the main one. */
export enum TowerID {
  TOWER_1 = 1,
  TOWER_2,
  TOWER_3,
  TOWER_4,
  TOWER_Main,
}
export enum ActArea {
  Area_1 = 1,
  Area_2,
  Area_3,
  Area_4,
  Area_5,
}
/** Why a reward came: the badge on its cell. */
export enum S_itemShowType {
  ShowDefault,
  MidasTouch,
  Addition,
  ShowVip,
  GuildBossKill,
  ShowFast,
  MonthSign,
  TimeLimitDrop,
  ActAdd,
  VtuberPrivilege,
  ShowBook,
  MinerCard,
}
export enum AndroidLoginType {
  Guest = "Guest",
  Google = "Google",
  Facebook = "Facebook",
}
