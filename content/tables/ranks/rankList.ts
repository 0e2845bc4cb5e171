import type { Flag } from "#content/rows";
import type { Table } from "#content/tab";
import { table } from "#content/table";

/** Leaderboards, by Rank_Type. */
export interface Leaderboard {
  /** Where it is listed, a Rank_Tab. */
  page: 1 | 2;
  /** 1: among all of its page. The others open from their own feature. */
  door?: Flag;
  /** The board that it belongs to, and those that belong together. */
  fs?: number;
  zb?: number[];
  /** Seen from a stage of the main line on (1), or from a day of the server (2). */
  openTime?: [kind: 1 | 2, from: number];
  /** Opens with a feature, a row of systemOpen (1), or on a day of the server (2). */
  open?: [kind: 1 | 2, by: number];
  /** Title, tab, and a score with its number. */
  name: string;
  name1: string;
  des: string;
  /** 1: it has goals, rows of rankTask. */
  taskOpen?: Flag;
  /** The score is power. */
  desicon?: Flag;
  /** Its sundae, tex/ranks/card/<picture>. */
  picture?: string;
  /** So many are shown. */
  displayNum: number;
  /** The team that a player's card shows. */
  teamU: number;
}

declare module "#content/tab" {
  interface Tables {
    rankList: Table<Leaderboard>;
  }
}

/** Teams to show, by FormationType: those that defend in the arena, of the towers, of the duels. Elsewhere the main line's. */
const [MAIN_LINE, ARENA_DEFENSE, CITY_DEFENSE, IN_TOWER, IN_CAMP_TOWERS, DUELS] = [0, 2, 6, 8, 10, 17];
const [GAMES, TOWER, CAMP_TOWERS, TREASURES, ARENA, GUILDS, RANKS, CITY] = [104, 135, 136, 146, 151, 164, 175, 193];
const open = (feature: number): Pick<Leaderboard, "open"> => ({ open: [1, feature] });
const board = (name: string, name1: string, des: string, more: Partial<Leaderboard>): Leaderboard => ({
  page: 1,
  name,
  name1,
  des,
  displayNum: 100,
  teamU: MAIN_LINE,
  ...more,
});
const power = { des: "RANK_POWER", desicon: 1 } as const;
const camps = [201, 202, 203, 204];
const inCamp = (name: string, camp: number): Leaderboard =>
  board(`${name}塔`, name, "", { zb: camps, teamU: IN_CAMP_TOWERS + camp - 1, ...open(CAMP_TOWERS) });

export default table<Leaderboard>({
  1: board("关卡榜", "RANK_TAB_1", "第{0}关", { door: 1, picture: "stages", taskOpen: 1, ...open(RANKS) }),
  2: board("写字楼榜", "RANK_TAB_2", "", { door: 1, picture: "tower", teamU: IN_TOWER, ...open(TOWER) }),
  3: board("战力榜", "RANK_TAB_3", "", { door: 1, picture: "power", taskOpen: 1, ...power, ...open(RANKS) }),
  4: board("英雄榜", "RANK_TAB_4", "", { door: 1, picture: "heroes", ...power, ...open(GAMES) }),
  5: board("宝物榜", "RANK_TAB_5", "RANK_STARS", { door: 1, picture: "treasures", taskOpen: 1, ...open(TREASURES) }),
  6: board("商会榜", "RANK_TAB_6", "", { door: 1, picture: "guilds", ...power, ...open(GUILDS) }),
  // From the city alone.
  8: board("粉丝榜", "粉丝榜", "RANK_FANS", { ...open(CITY) }),

  101: board("初级场", "RANK_TAB_402", "RANK_POINTS", { zb: [101, 102], teamU: ARENA_DEFENSE, ...open(ARENA) }),
  102: board("巅峰场", "RANK_TAB_401", "", {
    fs: 101,
    zb: [101, 102],
    teamU: CITY_DEFENSE,
    ...power,
    ...open(ARENA),
  }),

  201: inCamp("街坊", 1),
  202: inCamp("江湖", 2),
  203: { ...inCamp("潮玩", 3), name1: "RANK_TAB_203" },
  204: inCamp("远客", 4),

  // The guilds' week of wars: by guild, and by player.
  301: board("WAR_RANK_GUILDS", "WAR_TAB_GUILDS", "RANK_POINTS", { zb: [301, 302], displayNum: 50 }),
  302: board("WAR_RANK_PLAYERS", "WAR_TAB_PLAYERS", "RANK_POINTS", { zb: [301, 302], displayNum: 50 }),

  // The guild's boss: who hit it hardest, and which guilds have beaten most.
  303: board("GHBOSS_17", "GHBOSS_TAB_HITS", "GHBOSS_DAMAGE", { displayNum: 9999 }),
  304: board("GHBOSS_16", "GHBOSS_TAB_GUILDS", "GHBOSS_BEATEN", { displayNum: 9999 }),

  // The duels of all streets, of the own one, and the race of the championship.
  401: board("RANK_DUELS", "RANK_TAB_401", "RANK_POINTS", { zb: [401, 402], teamU: DUELS }),
  402: board("RANK_DUELS", "RANK_TAB_402", "RANK_POINTS", { zb: [401, 402], teamU: DUELS }),
  403: board("RANK_RACE", "RANK_TAB_403", "RANK_POINTS", { teamU: DUELS }),
});
