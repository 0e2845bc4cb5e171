import type { SkillBuff } from "#content/tables/skills/skillBuff";
import type { CastEffects, SkillHero } from "#content/tables/skills/skillHero";
import type { SkillObject } from "#content/tables/skills/skillObject";
import type { SkillPlayer } from "#content/tables/skills/skillPlayer";
import { AttrLength, BattleSkillState } from "../enums";
import type { BattleAgent } from "../types";
import type { SkillModifiers } from "./modifiers";

export type { SkillModifiers };

export interface Point {
  readonly x: number;
  readonly y: number;
}

/** Where a skill acts: at an agent or at a place. */
export type SkillPoint = BattleAgent | Point;

/** Skills by trigger code, in the order in which they were filed; a code without skills has no entry. */
export type SkillTab = (Set<BattleSkill> | undefined)[];

/** Who is credited with a hit, a heal or a shield, and whose attributes it is made from. */
export type BattleCaster = BattleAgent | BattlePlayerCaster;

/** What sets a trigger off besides its owner: mostly an agent, for a heal the healing record. */
export type TriggerOther = BattleAgent | BattleHit;

const noAttr = new Float64Array(AttrLength);

/** The attacking or healing side of a blow that is not an agent's own attack. */
export class BattleHit {
  /** Indexed by BattleAttr; only what a blow reads is filled. */
  attr: Float64Array = noAttr;
  /** 1 damage, 2 healing; totems also 3 summons and 6 share shields. */
  calculateType = 1;
  /** 2 fixed damage, 3 skill formula, 5 only shields; others ordinary. */
  hurtType = 0;
  /** Most that the base amount can be, 0 for no limit. */
  maxDamage = 0;
  /** Percent that passes shields and armours of heroes. */
  igShieldPro = 0;
  caster: BattleCaster | undefined = undefined;

  /** Gives the record attributes of its own. */
  ownAttr(): Float64Array {
    if (this.attr === noAttr) this.attr = new Float64Array(AttrLength);
    return this.attr;
  }
}

/** A skill of one agent. */
export class BattleSkill {
  /** Uses left, -1 for no limit. */
  count: number;
  /** Chance in percent. */
  pro: number;
  /** No cast before this battle time, ms. */
  cdPre: number;
  /** Cooldown in ms. */
  checkT: number;
  /** No cast before this tick. */
  castT = 0;
  /** Shortens the next cooldown once, down to a floor. */
  cdCut = 0;
  cdFloor = 0;
  /** The skill goes at this tick, 0 for never. */
  endTime = 0;

  /** Attacks counted towards the next cast. */
  attackTimes = 0;
  /** Damage taken that has not yet set the skill off. */
  hurtHp = 0;
  /** Damage taken by second of battle time. */
  hurtHpTable: Map<number, number> | undefined = undefined;
  /** Agents that came (+1) and went (-1) since the last cast. */
  changeAgentCount = 0;
  /** Agents that this skill summoned or cloned, the dead included. */
  readonly summoners: BattleAgent[] = [];
  /** Which offset the next summon takes. */
  summonPosIndex = 0;

  /** Dash strike: home, the number of its last strike, and how the owner stood before it left. */
  targetX = 0;
  targetY = 0;
  maxDfId: number | undefined = undefined;
  originalPosx: number | undefined = undefined;
  originalPosy: number | undefined = undefined;
  originalDir: number | undefined = undefined;

  constructor(
    readonly id: number,
    readonly D: SkillHero,
    readonly lv: number,
    readonly owner: BattleAgent,
  ) {
    const { nL, poss, cdPre, cdL } = D;
    this.count = nL || -1;
    this.pro = poss[0] + poss[1] * (lv - 1);
    this.cdPre = cdPre ? cdPre[0] + cdPre[1] * (lv - 1) : 0;
    this.checkT = cdL[0] + cdL[1] * (lv - 1);
  }
}

/** What an action acts on. */
export interface Strike {
  targets: BattleAgent[];
  points: SkillPoint[];
}

/** One strike of a skill on its way from the decision to its effect. */
export class BattleSkillCast implements Strike {
  state = BattleSkillState.BeforeShake;
  targets: BattleAgent[] = [];
  points: SkillPoint[] = [];
  /** The targets of each point that has any. */
  pTargets: BattleAgent[][] = [];
  /** Arrival ticks of the skill's bullets, one for each point with targets. */
  bulletCalTime: number[] = [];

  constructor(
    readonly castId: number,
    readonly skill: BattleSkill,
    /** Who set the skill off. */
    readonly targetC: TriggerOther | undefined,
    /** Tick at which points and targets are chosen; may be fractional. */
    readonly attackTick: number,
    /** Tick from which buffs and action run. */
    public calculTime: number,
    /** What the trigger passed on. */
    readonly param: unknown,
    readonly param2: number | undefined,
    /** Which strike of the skill this is, from 0. */
    readonly dfId: number,
  ) {}
}

/** Damage that waits for its time or for its bullet. */
export class BattleDelayedDamage {
  constructor(
    public tick: number,
    readonly targets: BattleAgent[],
    readonly cast: BattleSkillCast,
    /** The last damage of its cast. */
    readonly endIndex: boolean,
    readonly chain?: BulletChain,
  ) {}
}

/** A bullet that goes on from target to target. */
export interface BulletChain {
  /** What has not been dealt yet, in order. */
  waiting: BattleDelayedDamage[];
  /** Ids of the bullets that stay drawn until the last one lands. */
  drawn: number[] | undefined;
}

/** What the renderer shows of skills, by the tick at which it shows it. */
export interface BattleSkillShow {
  id: number;
  D: CastEffects;
  /** 0 the cast starts, BeforeShake it strikes, SkillAttack it takes effect. */
  stage: BattleSkillState;
  camp: number;
  attacker?: BattleAgent;
  target?: BattleAgent;
  point?: SkillPoint;
  /** Direction of the strike in degrees. */
  sAngle?: number;
  index?: number;
  dfId?: number;
}

/** What gave a buff: an amount for its shield, or a place to be drawn to. */
export type BuffSource = number | Point;

/** An effect that an agent carries for a time. */
export class BattleBuff extends BattleHit {
  /** Expiry tick; none for endless. */
  et: number | undefined = undefined;
  /** Next time of the periodic effect. */
  tick: number | undefined = undefined;
  /** What it added to the holder's attributes, by BattleAttr. */
  addAttr: Map<number, number> | undefined = undefined;
  /** False while a conditional buff's condition is not met. */
  inEffect = true;
  /** Damage the holder had taken when the buff was added. */
  recordHurt: number | undefined = undefined;

  constructor(
    readonly id: number,
    readonly D: SkillBuff,
    /** Level - 1. */
    readonly lv: number,
    public count: number,
    caster: BattleCaster | undefined,
    readonly target: BattleAgent,
    readonly bt: number,
  ) {
    super();
    this.caster = caster;
  }
}

/** A condition that a buff of an agent is in effect by. */
export interface BuffCondition {
  co: NonNullable<SkillBuff["co"]>;
  source: BuffSource | undefined;
  /** What was left of the buff's shield when it went out of effect. */
  shield: number;
}

/** A shield that several agents stand under. */
export interface BattleShareShield {
  shield: number;
  readonly targets: Map<number, BattleAgent>;
  /** Tick and source row of the last hit it took. */
  tick: number;
  D: object | undefined;
  readonly totem: BattleTotem;
}

/** A thing that a skill left on the field. It is itself the attacking side of its hits. */
export class BattleTotem extends BattleHit {
  /** Row id of the caster's buff that keeps it alive. */
  xsType: number | undefined = undefined;
  /** Where it is, started and goes; for an orbit the centre. */
  x: number;
  y: number;
  bx: number;
  by: number;
  ex: number;
  ey: number;
  /** Cells a tick at normal speed. */
  readonly speed: number;
  /** Time of its next hit. */
  tick: number;
  /** Hits dealt by agent id, when their number is limited. */
  hitter: Map<number, number> | undefined = undefined;
  /** Until when its search passes an agent over, by agent id. */
  pointTicks: Map<number, number> | undefined = undefined;
  /** Amount of damage or healing before what depends on the target. */
  damage = 0;
  /** Ids of the share shields it made. */
  readonly shareShield: Set<number> = new Set();
  /** The agent it sticks to, ending with it; at a mere place it ends at once. */
  target: SkillPoint | undefined = undefined;
  damageCount = 0;
  healCount = 0;
  readonly summoners: BattleAgent[] = [];
  summonPosIndex = 0;

  constructor(
    readonly id: number,
    readonly D: SkillObject,
    readonly lv: number,
    x: number,
    y: number,
    readonly bt: number,
    /** Expiry tick. */
    public et: number,
    readonly camp: number,
    /** Cast of the player skill that made it. */
    readonly sourceId: number | undefined,
  ) {
    super();
    this.x = this.bx = this.ex = x;
    this.y = this.by = this.ey = y;
    this.speed = ((D.mS ?? 0) / 30) * 0.01;
    this.tick = bt + D.int;
    this.calculateType = D.dk1 ?? 0;
  }
}

/** A skill that the player casts, or that is cast along with one. */
export class BattlePlayerSkill {
  /** No cast before this battle time, ms. */
  readonly cdPre: number;
  /** Cooldown in ms. */
  readonly checkT: number;
  /** No cast before this tick. */
  castT = 0;
  damageCount = 0;
  healCount = 0;
  hurtCount = 0;
  shieldCount = 0;
  readonly summoners: BattleAgent[] = [];
  summonPosIndex = 0;

  constructor(
    readonly id: number,
    readonly lv: number,
    readonly unLock: boolean,
    readonly D: SkillPlayer,
    /** Its slot. */
    readonly index: number,
    readonly linkSkill: boolean,
  ) {
    this.cdPre = D.cdPre[0]!;
    this.checkT = D.cd[0]!;
  }
}

/** Stands in as the caster of what player skills do. */
export class BattlePlayerCaster {
  readonly isPlayer = true;
  readonly skillTab: SkillTab = [];

  constructor(
    readonly camp: number,
    /** The side's averaged attributes. */
    readonly attr: Float64Array,
    readonly maxhp: number,
    readonly x: number,
    readonly y: number,
    /** Whose counters are credited. */
    readonly skillInfo: BattlePlayerSkill | BattleTotem | undefined,
  ) {}
}

/** One cast of a player skill, until all it caused is counted. */
export interface PlayerDamageCount {
  /** The skill's slot. */
  id: number;
  camp: number;
  /** When its damage is reported, at the earliest. */
  tick: number;
  /** What the skill had dealt before the cast. */
  bDamage: number;
  totems: Set<BattleTotem>;
}

/** Reported to the renderer for each cast. */
export interface PlayerDamageReport {
  id: number;
  lv: number;
  damage: number;
  camp: number;
}

/** One stage of a player skill's cast, for the renderer. */
export interface PlayerSkillShow {
  skillInfo: BattlePlayerSkill;
  camp: number;
  dfId: number;
}
