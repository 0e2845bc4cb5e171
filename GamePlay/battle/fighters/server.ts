import type { ServerBattleInfo as Match, ServerFighterInfo as MatchFighter } from "../sim/types";

/** A map of a message, by whole numbers. */
export type ById<T> = { [id: string | number]: T };

/** The server's record of a battle to fight. */
export interface ServerBattleInfo extends Partial<Omit<Match, "owner" | "target">> {
  id?: number | string;
  seed?: number;
  /** Battle mode. */
  typeId: number;
  beginTime?: number;
  stageId?: number;
  /** Strength of the enemies, 1 when absent or 0. */
  Morale?: number;
  /** A chapter boss's team is this many levels stronger. */
  degree?: number;
  /** A hero who helps; counts for the camp bonus. */
  stageAssist?: { id: number };
  /** The player's side and, against a player, the other. */
  fighters?: ServerFighterInfo[];
  /** Matches: one line-up for each round. */
  owner?: ServerFighterInfo[];
  target?: ServerFighterInfo[];
  jssyId?: number;
}

export interface ServerFighterInfo extends Omit<MatchFighter, "hero"> {
  /** By seat, 1 to 6. */
  hero: ById<ServerHero>;
  /** The lord. */
  laird?: { level: number; stage: number };
  guns?: ById<{ star?: number }>;
  skill?: ({ id: number; level: number; lock?: boolean } | undefined)[];
  /** Hero skills given to the whole side. */
  skills?: { Id: number; level?: number }[];
  attrs?: SideBuffers;
  guidBook?: { level?: number; exp?: number; takenId?: number };
  treasure?: ById<{ star?: number }>;
  /** Camps, each with its seats. */
  arms?: ById<{ grids: ById<{ heroId?: number; star?: number }> }>;
  army?: { level?: number };
  guildTech?: GuildTech;
  guildBossDhp?: number;
  guildBossUpHp?: number;
  /** Times that the union sent the player to war. */
  clashDispTimes?: number;
  skinIds?: number[];
  mineScience?: ById<{ level: number }>;
  vtubers?: ById<VtuberData>;
}

export interface ServerHero {
  id: number;
  level: number;
  stage?: number;
  star?: number;
  /** Hit points left in percent; 100 when absent or 0. */
  hp?: number;
  skinId?: number;
  HeroAwakenId?: number;
  HeroAwakenProgress?: number;
  /** The skill slots. */
  skills?: SkillSlot[];
  equips?: Equip[];
  /** The vehicle. */
  bookItem?: Vehicle;
  isActiveExclusiveWeapon?: boolean;
  exclusiveWeaponLevel?: number;
}

export interface SkillSlot {
  Id: number;
  lock?: boolean;
}
export interface Equip {
  id: number;
  level: number;
  quality: number;
}
export interface Vehicle {
  id: number;
  star: number;
  level: number;
}
export interface GuildTech {
  researchId?: number;
  researchTimes?: number;
  /** By job: sciences learned, and the one that gives a skill. */
  careerInfo?: ById<{ attrUp?: ById<number>; skillUpId?: number }>;
}
export interface VtuberData {
  level: number;
  breakPoint?: number;
  lastBreakPoint?: number;
}
export interface Buffer {
  attr?: { id: number; value: number }[];
}
/** What the server adds to heroes: to all, by row, by camp, by job, to one. */
export interface SideBuffers {
  global?: Buffer;
  front?: Buffer;
  back?: Buffer;
  camp?: ById<Buffer>;
  career?: ById<Buffer>;
  hero?: ById<Buffer>;
}
