import type { HeroArt } from "#content/tables/battle/heroArt";
import type { HeroBase } from "#content/tables/heroes/heroBase";
import type { SkillBuff } from "#content/tables/skills/skillBuff";
import type { RepeatWindow } from "#content/tables/skills/skillHero";
import type { Pawn } from "#content/tables/stages/pawn";
import {
  AttrLength,
  BattleAgentType,
  BattleAttackPriority,
  BattleAttackState,
  BattleAttackType,
  type BattleDieKind,
  BattleDirection,
  BattleMotion,
  BattleMoveType,
  BattleSummonType,
} from "./enums";
import { SkillModifiers } from "./skill/modifiers";
import type { BattleBuff, BattleCaster, BattleSkill, BuffCondition, SkillTab } from "./skill/types";

/** Who or what killed an agent; the battlefield itself leaves only how the death looks. */
export type BattleKiller = BattleCaster | { DieKind: BattleDieKind };

/**
 * Anything that fights: pawns, heroes, main guns, buildings, summons and clones. All kinds share one shape, so that the
 * hot loops stay fast; what a kind does not use keeps its neutral value. Positions and lengths are in cells, times in ms
 * of battle time.
 */
export class BattleAgent {
  readonly isPlayer = false;
  /** An agent's own attack is an ordinary hit without a record of its own. */
  readonly calculateType = 0;
  readonly hurtType = 0;
  readonly maxDamage = 0;
  readonly igShieldPro = 0;
  readonly caster = undefined;

  id = 0;
  type = BattleAgentType.Pawn;
  camp = 0;
  D!: Pawn | HeroBase;
  artD!: HeroArt;
  /** Growth level, from 0. */
  lv = 0;
  /** Seat 1 to 6; 0 for a main gun, 7 for a summon. */
  gridId: number | undefined = undefined;
  /** 1 and 2 ordinary, 3 boss, 5 building. */
  pawnType: number | undefined = undefined;
  boss = false;
  jobs = 0;
  race = 0;
  /** Column band of a hero: 1 left, 2 middle, 3 right. */
  row = 0;
  isAssist = false;
  /** Effect drawn under the unit. */
  showBunker: string | undefined = undefined;

  /** Indexed by BattleAttr. */
  attr: Float64Array = new Float64Array(AttrLength);
  hp = 0;
  maxhp = 0;
  damageCount = 0;
  healCount = 0;
  hurtCount = 0;
  shieldCount = 0;

  x = 0;
  y = 0;
  radius = 0.5;
  /** Cells a tick of 34 ms. */
  speed = 0;
  dir = BattleDirection.Down;
  motion = BattleMotion.Idle;
  forceMotion = false;
  repeatMotion: RepeatWindow | undefined = undefined;
  /** A skill's motion that only dying may replace. */
  lockMotion = BattleMotion.None;
  moving = false;
  moveType = BattleMoveType.None;
  /** A skill moves the hero until this tick. */
  forceMoveTick: number | undefined = undefined;
  /** A buff drags the agent there. */
  forcePos: { x: number; y: number; speed: number } | undefined = undefined;
  /** A knock-back under way; the steps are in cells a tick. */
  beatBack: [endTick: number, dx: number, dy: number] | undefined = undefined;
  canMoveTick = 0;
  forceX: number | undefined = undefined;
  forceY: number | undefined = undefined;
  /** Squared distances to the target and to the field's centre. */
  tarDis2 = 999999;
  cenDis2 = 999999;
  ignoreAtkDis = false;
  nearPawn: BattleAgent | undefined = undefined;
  nearPawnDis2 = 999999;
  /** Diameter that the renderer keeps other figures out of. */
  area: number | undefined = undefined;

  atkType = BattleAttackType.Range;
  atkRange = 0;
  /** Squared reach to the current target. */
  atkDis2 = 0;
  /** From one attack to the next. */
  atkDur = 0;
  /** Each blow's share of the attack, and its delay from the attack's start. */
  hitPro: number[] = [];
  hitDur: number[] = [];
  atkState = BattleAttackState.None;
  atkHitTime = 0;
  atkEndTime = 0;
  /** Next blow of an attack of several; such an agent fires one bullet row for each. */
  atkHitIndex: number | undefined = undefined;
  /** Damage ratio of a normal attack. */
  atkPro = 1;
  /** Further targets of each blow. */
  atkN = 0;
  bullet: readonly number[] = [];
  /** Bullet speed in cells a second, 0 for an agent without bullets. */
  bulletTime = 0;
  /** A buff's bullet in place of the agent's own. */
  buffBullet: number | undefined = undefined;
  atkPriority = BattleAttackPriority.None;

  target: BattleAgent | undefined = undefined;
  lastTarget: BattleAgent | undefined = undefined;
  /** The agent this one damaged last. */
  dTarget: BattleAgent | undefined = undefined;
  /** Some hero has picked it already. */
  beLocked = false;
  /** By lock kind 1 to 7: while above 0, choices of that kind pass the agent over. */
  cantBeLock = new Int32Array(8);
  killer: BattleKiller | undefined = undefined;

  /** By buff row; at most one each. */
  buffs: Map<number, BattleBuff> | undefined = undefined;
  /** What is left to absorb damage, by buff row; shields go before armours. */
  armors: Map<number, number> | undefined = undefined;
  shields: Map<number, number> | undefined = undefined;
  /** Percent of the agent's damage that feeds a share shield, by its id. */
  shareShields: Map<number, number> | undefined = undefined;
  /** Percent of each blow that goes to a partner, by agent id. */
  shareDamage: Map<number, number> | undefined = undefined;
  /** How many buffs the agent has of a category, of a kind and of a row. */
  buffTag1 = new Map<number, number>();
  buffTag2 = new Map<number, number>();
  buffTag3 = new Map<number, number>();
  immuneBuff = new Map<number, number>();
  /** By kind of rule, then by buff row. */
  dispelBuff: (Map<number, NonNullable<SkillBuff["xs"]>> | undefined)[] = [];
  effectBuff: (Map<number, BuffCondition> | undefined)[] = [];
  /** Causes at work; the state holds while the count is above 0. */
  frozen = 0;
  cantMove = 0;
  cantAtk = 0;
  cantSkill = 0;
  cantDie = 0;

  skills = new Map<number, BattleSkill>();
  skillTab: SkillTab = [];
  skillsEx = new SkillModifiers();

  summonType = BattleSummonType.None;
  /** Who summoned it: an agent's id, or the slot of a player skill. */
  summonerId: number | undefined = undefined;
  /** Tick at which a summon dies. */
  summonLife: number | undefined = undefined;
  /** Statistics and kill counts skip it. */
  ignoreCount = false;

  groupID: number | undefined = undefined;
  /** Tick of the last damage taken. */
  hurtTick = 0;
  /** Spared by the hazards of the ground. */
  antiEnv = false;
  loot: [item: number, amount: number][] | undefined = undefined;
  /** Guild boss: full hit points, and the most that this fight may take. */
  bossMaxHp = 0;
  bossMaxDhp = 0;
  /** The renderer keeps the figure's size whatever its buffs. */
  cantModel = false;

  cannon = false;
  /** The main gun aims by itself. */
  auto = false;
  mainGunId: number | undefined = undefined;
  /** Damage ratio added by pawn type; bonus and penalty by distance, in percent. */
  damagePro2: Map<number, number> | undefined = undefined;
  damagePro3: readonly [perCell: number, cap: number] | undefined = undefined;
  damagePro4: readonly [perCell: number, cap: number] | undefined = undefined;
}
