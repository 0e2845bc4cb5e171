import type { FighterBonuses } from "../fighters/bonuses";
import type { BattleMode } from "./enums";

export { BattleAgent, type BattleKiller } from "./BattleAgent";
export { BattleBullet } from "./BattleBullet";

/** A skill as a fighter brings it: row, level from 1, hero slot, where it comes from, id of the hero who has it. */
export type SkillEntry = [id: number, level: number, slot?: number, source?: number, heroId?: number];

/** What a battle is made from. The same record and the same operations always give the same battle. */
export interface BattleInfo {
  id?: number | string;
  mode: BattleMode;
  seed?: number;
  stageID?: number;
  /** Stage table of a tower battle. */
  stageName?: string;
  /** Time limit in ms, 180000 when absent. */
  time?: number;
  /** Strength of the enemies, 1 when absent or 0. */
  morale?: number;
  /** Camp 1, then camp 2. */
  fighters: FighterInfo[];
  /** By side: attribute skills that act on every hero of it. */
  addSkills?: SkillEntry[][];
  /** What the player did, for a replay. */
  frames?: Partial<BattleFrames>;
  /** Highest tier of the camp bonus that counts. */
  campAddCount?: number;
  /** Plays itself from the start, and records none of it. */
  mrzd?: boolean;
  cycleId?: number;
  jssyId?: number;
  fbjmId?: number;
  serverInfo?: ServerBattleInfo;
}

export interface FighterInfo {
  cannon?: FighterCannonInfo;
  /** By ascending seat. */
  hero?: FighterHeroInfo[];
  skills?: ({ id: number; level: number; lock?: boolean } | undefined)[];
  addPlayerSkills?: [id: number, level: number][];
  name?: string;
  id?: number | string;
  avatarInfo?: unknown;
  /** Portrait of a chapter boss's team, and its frame. */
  avatar?: string;
  avatarEx?: string;
  ftPower?: number;
  buffer?: number[];
  /** Guild boss: damage dealt to it before, and the most that this fight may deal. */
  guildBossDhp?: number;
  guildBossUpHp?: number;
}

/** What heroes and main guns have in common. */
export interface FighterUnitInfo extends FighterBonuses {
  stage?: number;
  star?: number;
  lairdStage?: number;
  skinId?: number;
  awakenId?: number;
  /** Active skills, attribute skills. */
  addSkill?: [SkillEntry[], SkillEntry[]];
  /** Added to the attributes one by one. */
  addAttrInfo?: ArrayLike<number>;
  addBuff?: number[];
  /** Shown for heroes of the computer. */
  showLevel?: number;
  showStar?: number;
  showStage?: number;
}

export interface FighterHeroInfo extends FighterUnitInfo {
  /** heroBase, or heroNpc for the computer. */
  id: number;
  /** Seat 1 to 6. */
  gridId: number;
  /** From 1. */
  level: number;
  /** Hit points at the start in percent, 100 when absent. */
  hp?: number;
}

export interface FighterCannonInfo extends FighterUnitInfo {
  ID: number;
  lv: number;
  mainGunId: number;
}

/** The server's record of a match over several rounds. */
export interface ServerBattleInfo {
  owner: ServerFighterInfo[];
  target: ServerFighterInfo[];
  /** The line-ups in play. */
  ownerIndex?: number;
  targetIndex?: number;
  battleRound?: number;
  winRound?: [owner: number, target: number];
  battleResult?: BattleResultRecord;
}

export interface ServerFighterInfo {
  hero: { [seat: number]: { hp?: number } };
  mainGunId?: number;
  guns?: { [id: number]: unknown };
  buffers?: number[];
  name?: string;
  id?: number | string;
  avatarInfo?: unknown;
  ftPower?: number;
}

/** What the player did, by tick in ms. */
export interface BattleFrames {
  /** Points the main gun fired at. */
  cannon: Map<number, { x: number; y: number }>;
  /** Slots of player skills that were cast. */
  skill: Map<number, { index: number }>;
  /** Battle speeds, 1 to 4. */
  speed: Map<number, number>;
}

/** The result of a battle; that of a match over several rounds holds their results. */
export interface BattleResultRecord {
  win: boolean;
  id?: number | string;
  /** ms of battle time at the end. */
  tick?: number;
  /** Whole seconds, at least 1. */
  battleTime: number;
  totalTime: number;
  stat?: BattleSideStat[];
  rounds?: BattleResultRecord[];
  /** Set by the host: what a replay must reproduce, and where the battle came from. */
  check?: string;
  /** What the other side has left, 0 to 1. */
  enemyLeft?: number;
  scene?: number;
}

export interface BattleSideStat {
  hero: HeroStat[];
  gun: GunStat[];
  skill: SkillStat[];
  playerName?: string;
  playerId?: number | string;
  avatarInfo?: unknown;
  /** Damage dealt to the guild boss. */
  dhp?: number;
}

export interface SkillStat {
  id: number;
  damage: number;
  heal: number;
  hurt: number;
  shield: number;
  level: number;
}

export interface GunStat extends SkillStat {
  star?: number;
  stage?: number;
  /** Hit points left in percent, rounded up. */
  hp: number;
}

export interface HeroStat extends GunStat {
  gridId: number;
  awakenId?: number;
  skinId?: number;
}

/** A number to show. Rows are reused from tick to tick. */
export interface DamageRow {
  id: number;
  /** An amount, or a character code when the font is DAMAGE_FNT_CHAR. */
  amount: number;
  font: number;
  effect: number;
  /** The row of the skill, bullet or art that caused it. */
  D: object | undefined;
  /** Pawn type of the attacker; a boss's hits are always shown. */
  pawnType: number | undefined;
}
