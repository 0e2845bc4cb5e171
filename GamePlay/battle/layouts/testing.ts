// Battles of one mode on small tables, for tests of single rules.
import { BattleConst } from "../sim/BattleConst";
import type { BattleMode } from "../sim/enums";
import { fillSmallTab, type TestTables } from "../sim/testing";
import type { BattleInfo, FighterHeroInfo, FighterInfo } from "../sim/types";
import type { BattleLayout } from "./common/BattleLayout";

const pawn = { name: "", atk: 10, hp: 100, def: 0, cza: 0, cah: 0, as: 100, sM: 100, heroA: 2, aa: 1, type: 1, fT: 1 };
const seats = [1, 2, 3, 4, 5, 6];
const aims = (camp: "O" | "E", order: number[]) =>
  Object.fromEntries([0, ...seats, 7].map((seat) => [`ARENA_AIM_${camp}_${seat}`, order]));

const settings = {
  WARNING_AREA: [10, 10, 27, 48],
  CASTLE_P_3: [[19, 35]],
  CASTLE_KILL1: [[25, 38]],
  CASTLE_KILL2: [[26, 38]],
  KILL2_GAP: [10, 3],
  DMG_RE: [1000, 900, 850, 800, 750, 700],
  POS_ZHUTA_2: [19, 32],
  PER_4WARD: 50,
  MAINLINE_BOSS_AIM_ORDER: [1],
  BG_RUN_SPEED_X: 0.02,
  BG_RUN_SPEED_Y: 0.04,
  CHEST_CREATE_POS: [19, 50],
  CHEST_STAY_POS: [19, 42],
  CHEST_SWAY_AREA: [14, 40, 24, 45],
  CASTLE_WIN_RUSH: 1000,
  ...Object.fromEntries(
    [1, 2, 3].flatMap((art) => seats.map((seat) => [`POS_FUTA_${art}_${seat}`, [12 + 2 * seat, 30]])),
  ),
  POS_DUEL: [[0, 0], ...seats.map((seat) => [12 + 2 * seat, 30])],
  POS_X: [[0, 0], ...seats.map((seat) => [9 + 3 * seat, 33])],
  ...aims("O", [10, 9, 8]),
  ...aims("E", [3, 2, 1]),
};

/** Pawns: 1 walks and hits by hand, 2 stands, 3 is a boss, 5 a building. The main gun shoots only when it is told to. */
const tables: TestTables = {
  bSetting: settings,
  setting: {},
  fbjm: {},
  heroStage: { 1: { bunker: 2, ac: 0, dc: 0, hc: 0, aE: 0, dE: 0, hE: 0 } },
  heroStar: { 1: { ac: 0 } },
  heroArt: { 2: { art: "", df: 10, aT: 1, fx: 1 } },
  mainGun: { 1: { dt: [5], dk: 100, skill: [] } },
  pawn: {
    1: pawn,
    2: { ...pawn, sM: 0 },
    3: { ...pawn, type: 3 },
    5: { ...pawn, type: 5, sM: 0, heroA: 1, aa: 30 },
    60900: { ...pawn, atk: 0 },
  },
  stageInfo: { 100: { id: 100, time: 0, npc: [[60900, 1]], rank: 1, area: [19, 50, 19, 50] } },
};

export const hero = (gridId: number, more: Partial<FighterHeroInfo> = {}): FighterHeroInfo => ({
  id: 1,
  level: 1,
  gridId,
  ...more,
});
export const fighter = (...heros: FighterHeroInfo[]): FighterInfo => ({
  cannon: { ID: 9, lv: 1, mainGunId: 1 },
  hero: heros,
});

/** A started battle of a mode; `more` adds rows to the tables. */
export function start<Logic extends BattleLayout>(
  Mode: new (mode: BattleMode) => Logic,
  mode: BattleMode,
  more: TestTables,
  info: Partial<BattleInfo> = {},
): Logic {
  const names = new Set([...Object.keys(tables), ...Object.keys(more)]);
  fillSmallTab(Object.fromEntries([...names].map((name) => [name, { ...tables[name], ...more[name] }])));
  BattleConst.Init();
  const logic = new Mode(mode);
  logic.Init({ mode, stageID: 1, seed: 1, fighters: [fighter(hero(1))], ...info });
  return logic;
}

/** Runs ticks up to, and with, the first that reaches a time; true when the battle ended. */
export function run(logic: BattleLayout, to: number): boolean {
  while (logic.tick < to) if (logic.Update(logic.tick + logic.TickFrame)) return true;
  return false;
}

/** stageInfo rows that come at once and fill their area. */
export const waves = (rows: { [id: number]: object }): TestTables[string] =>
  Object.fromEntries(Object.entries(rows).map(([id, row]) => [id, { id: Number(id), time: 0, rank: 1, ...row }]));
