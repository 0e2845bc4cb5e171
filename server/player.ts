import { tab } from "#content/tab";
import type { BattleResultRecord, Init, ServerBattleInfo, UserData } from "#proto/gen/messages";
import type { Begun } from "../GamePlay/pve/incomeRules";
import type { Clock } from "./Clock";

/** Records as the server holds them: nothing is missing. */
export type Whole<T> = T extends readonly (infer E)[]
  ? Whole<E>[]
  : T extends object
    ? { [K in keyof T]-?: Whole<T[K]> }
    : T;

type Kept =
  | "user"
  | "serverInfo"
  | "avatarInfo"
  | "decorations"
  | "rename"
  | "switch"
  | "clDBSave"
  | "formationRecommend"
  | "vip"
  | "adRI"
  | "guide"
  | "bag"
  | "recover"
  | "buy"
  | "refresh"
  | "reward"
  | "battle"
  | "heroes"
  | "skin"
  | "guidBook"
  | "forms"
  | "afk"
  | "day"
  | "achieve"
  | "major"
  | "cityAchieve";
/** The player's data. A service that keeps more adds its keys here and their first values to newPlayer. */
export type Player = Whole<Pick<UserData, Kept>>;

/** What the server alone remembers of a player. */
export interface Own {
  account: string;
  /** The last day whose counters were started anew. */
  day: number;
  /** Number of the last request that was carried out. */
  lastSn: number;
  /** Battles that have begun and not ended, by mode, and the number of the last one. */
  battles: { [mode: number]: Init<ServerBattleInfo> };
  lastBattle: number;
  /** The last battles that were won on the main line, the newest first; their ids are the stages'. */
  stageStats?: Init<BattleResultRecord>[];
  /** What idle work has begun and not yet brought. */
  begun: Begun;
}

/** An answer as it went out, for whoever asks again. */
export interface Answered {
  sn: number;
  /** Message id of the request. */
  id: number;
  reply: object;
}

export interface Saved {
  data: Player;
  own: Own;
  answers: Answered[];
}

export const FIRST_STAGE = 70101;
export const FIRST_GUN = 1000;
const SEATS = [1, 2, 3, 4, 5, 6];

/** The boss on the first day: a main gun, some change, and nobody to help. */
export function newPlayer(id: number, serverId: number, openTime: number, clock: Clock): Player {
  const now = clock.seconds;
  return {
    user: {
      id,
      shortId: id,
      name: `店长${id}`,
      serverId,
      serverName: `${serverId}号街`,
      power: 0,
      createTime: now,
      loginDays: 1,
      loginTime: now,
      onlineTime: 0,
    },
    serverInfo: { openTime, timeZone: clock.timeZone, crossServerId: 1 },
    avatarInfo: { avatar: 0, avatarUrl: "", frame: 0, title: 0, book: 0, skin: 0 },
    decorations: { decoration: {}, show: {} },
    rename: { hasRenameTime: 0, changeTimeDaily: 0 },
    switch: { ids: [] },
    clDBSave: { systemOpen: {}, firstBattleFail: false },
    formationRecommend: { takenIds: {} },
    vip: { level: 0, buy: {} },
    adRI: { adInfos: {}, timesReward: {}, times: { todayTimes: 0, totalTiems: 0 } },
    guide: 1,
    bag: { items: [] },
    recover: {
      items: Object.entries(tab.itemTime).map(([item, row]) => ({ id: Number(item), count: row!.cc, lastTime: now })),
    },
    buy: { items: [] },
    refresh: { items: {} },
    reward: { books: {}, diamondShop: false, roleTry: [] },
    battle: {
      stageId: FIRST_STAGE,
      help: { using: { id: 0, level: 0, star: 0, stage: 0, name: "", endTime: 0 }, usingBegin: 0 },
      auto: { endTime: 0, free: 0, diamond: 0 },
      arenaJump: false,
      takeChapter: 0,
      morale: 1,
      nextMorale: 1,
    },
    heroes: {
      hero: {},
      laird: { id: 1, level: 1, stage: 0, mainGunId: FIRST_GUN, star: 1 },
      grids: Object.fromEntries(SEATS.map((seat) => [seat, { level: 1, stage: 0, equips: [] }])),
      gun: { [FIRST_GUN]: { id: FIRST_GUN, star: 1, stage: 0, skills: [], guidBookCount: 0 } },
      gunPower: {},
    },
    skin: { items: {} },
    guidBook: { level: 1, exp: 0, takenId: 0 },
    forms: { forms: [{ type: 0, team: [{ grid: {}, gunId: FIRST_GUN, skills: {} }] }] },
    afk: { takeTime: now, quickFree: 0, quickBuy: 0 },
    day: { day: { dayAct: 0, weekAct: 0, dayIds: [], weekIds: [] }, tasks: { jobs: [] } },
    achieve: { jobs: [] },
    major: { jobs: [] },
    cityAchieve: { jobs: [] },
  };
}

export const newOwn = (account: string, day: number): Own => ({
  account,
  day,
  lastSn: 0,
  battles: {},
  lastBattle: 0,
  begun: {},
});

/** Gives players of earlier days the records and fields that did not exist then. */
export function complete(player: Player, fresh: Player): void {
  for (const [key, record] of Object.entries(fresh) as [keyof Player, object][]) {
    if (typeof player[key] === "object") Object.assign(player[key], { ...record, ...player[key] });
    else Object.assign(player, { [key]: player[key] ?? record });
  }
}
