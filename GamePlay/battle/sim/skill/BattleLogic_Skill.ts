import { tab } from "#content/tab";
import type { SkillBuff } from "#content/tables/skills/skillBuff";
import type { SkillEffects } from "#content/tables/skills/skillHero";
import { BattleLogic_Bullet } from "../BattleLogic_Bullet";
import type { Attacker, PlayerDamageSource } from "../BattleLogic_Main";
import { BattleAttr, type BattleDamageEffType } from "../enums";
import type { BattleAgent, BattleInfo, SkillEntry } from "../types";
import { AddBuff, ClearBuffs, RemoveBuff, UpdateBuffs } from "./buffs/buffs";
import { dispelBuffByType, passesTag, RefreshBuffEffect } from "./buffs/rules";
import { RemoveShareShield, UpdateShieldToAttr } from "./buffs/shields";
import { checkUpgrades } from "./buffs/upgrades";
import { castSkill, updateCastSkills } from "./casts";
import { type PlayerSkillStep, type PlayerStrike, UpdateBeginCastSkills, UpdatePlayerSkill } from "./player/casts";
import { checkPlayerSkill, PlayerSkillStatus, UpdateAutoCastSkill } from "./player/requests";
import { fillPlayerSkills } from "./player/slots";
import { checkSceneSpeedTime } from "./scene";
import { updateDamageSkill } from "./skillDamage";
import { cloneSkill, delectSkill, initSkill } from "./skills";
import type { AgentSkills } from "./skillTab";
import { gunSpot } from "./targets/gunSpot";
import { extraTargets } from "./targets/points";
import { BattleEndTotemDamage, createTotem, UpdateTotems } from "./totems/totems";
import { invokeSkill } from "./triggers";
import {
  type BattleBuff,
  type BattleCaster,
  type BattleDelayedDamage,
  BattleHit,
  BattlePlayerCaster,
  type BattlePlayerSkill,
  type BattleShareShield,
  type BattleSkill,
  type BattleSkillCast,
  type BattleSkillShow,
  type BattleTotem,
  type BuffSource,
  type PlayerDamageCount,
  type PlayerDamageReport,
  type PlayerSkillShow,
  type Point,
  type SkillPoint,
  type TriggerOther,
} from "./types";

type BuffRule = NonNullable<SkillEffects["bd"]>;
type ByCamp<T> = [none: undefined, self: T, enemy: T];

/** Skills, buffs, totems and player skills. What they do lies in the files beside this one; here it is bound together. */
export abstract class BattleLogic_Skill extends BattleLogic_Bullet {
  /** Every skill of the battle, and the casts under way. */
  readonly skills = new Map<number, BattleSkill>();
  readonly castSkills = new Map<number, BattleSkillCast>();
  readonly damageDelaySkills = new Set<BattleDelayedDamage>();
  /** The attacking side of skill damage; one is dealt after the other, so they share it. */
  readonly skillHit = new BattleHit();
  skillID = 0;
  castSkillID = 0;
  /** Which column the next summon takes. */
  summonPosIndex = 0;
  private lastUpdateTick = -1000;
  private beginCastSkill = false;
  sceneSpeedEndTime: number | undefined = undefined;

  readonly buffs = new Map<number, BattleBuff>();
  buffID = 0;
  /** Buffs whose attribute follows their holder's shields. */
  readonly shieldToAttr = new Set<BattleBuff>();
  readonly shareShield = new Map<number, BattleShareShield>();

  readonly totems = new Map<number, BattleTotem>();
  /** How many totems of a row there are, of both sides. */
  readonly totemsCount = new Map<number, number>();
  totemID = 0;

  /** By camp and slot: a side's own skills, from slot 5 on the linked and added ones. */
  playerSkills: ByCamp<(BattlePlayerSkill | undefined)[]> = [undefined, [], []];
  /** The slots of the skills that are cast along with a slot. */
  playerSkillLinks: ByCamp<(number[] | undefined)[]> = [undefined, [], []];
  playerSkillID = 0;
  /** By camp: whether its own player skills are cast by themselves. */
  autoCastSkill = [false, false, false];
  autoCastArmed: ByCamp<boolean[]> = [undefined, [], []];
  /** The cast that comes by itself at a tick, and the one that the player asked for. */
  readonly autoCast = { tick: -1, skillIndex: 0, camp: 0 };
  playerCast: { skillIndex: number; camp: number } | undefined = undefined;
  readonly castPlayerSkills = new Set<PlayerSkillStep>();
  readonly playerDamageSkills = new Map<number, PlayerStrike[]>();
  readonly countPlayerDamage = new Map<number, PlayerDamageCount>();

  /** Queues that the renderer empties. */
  readonly addSkills = new Map<number, BattleSkillShow[]>();
  addBuffs: BattleBuff[] = [];
  addPlayerSkills: PlayerSkillShow[] = [];
  countPlayerDamageList: PlayerDamageReport[] = [];

  /** Blows with all that follows from them. */
  abstract attackTarget(attacker: Attacker, target: BattleAgent, effect?: BattleDamageEffType, D?: object): boolean;
  abstract playerAttackTarget(
    damage: number,
    target: BattleAgent,
    effect?: BattleDamageEffType,
    source?: PlayerDamageSource,
  ): void;
  abstract roleBeHealed(record: BattleHit, target: BattleAgent, font?: number, D?: object): void;
  abstract roleBeHealHp(healer: BattleCaster | BattleHit, target: BattleAgent, amount: number, font?: number): void;
  abstract addAgentShield(giver: BattleCaster | undefined, amount: number): void;
  /** The main guns' controllers. */
  abstract cannonBehaviors: { readonly firePos: Point | undefined } | undefined;
  abstract enemyCannonBehaviors: { readonly firePos: Point | undefined } | undefined;

  override Init(info: BattleInfo): void {
    super.Init(info);
    checkUpgrades(tab.skillBuff);
    this.initPlayerSkill();
    this.sceneSpeedEndTime = undefined;
    this.summonPosIndex = 0;
    this.beginCastSkill = true;
  }

  override Clear(): void {
    super.Clear();
    this.skillTab.length = 0;
    for (const map of [this.skills, this.castSkills, this.damageDelaySkills, this.addSkills]) map.clear();
    this.skillID = this.castSkillID = 0;
    this.lastUpdateTick = -1000;
    this.beginCastSkill = false;
    for (const map of [this.buffs, this.shieldToAttr, this.shareShield, this.totems, this.totemsCount]) map.clear();
    this.buffID = this.totemID = this.playerSkillID = 0;
    this.playerSkills = [undefined, [], []];
    this.playerSkillLinks = [undefined, [], []];
    this.autoCastSkill = [false, false, false];
    this.autoCastArmed = [undefined, [], []];
    this.autoCast.tick = -1;
    this.playerCast = undefined;
    for (const map of [this.castPlayerSkills, this.playerDamageSkills, this.countPlayerDamage]) map.clear();
    this.addBuffs = [];
    this.addPlayerSkills = [];
    this.countPlayerDamageList = [];
  }

  /** The order of a tick. */
  UpdateSkill(tick: number): void {
    if (this.beginCastSkill) {
      this.beginCastSkill = false;
      UpdateBeginCastSkills(this);
      this.invokeSkill(2, undefined);
    }
    UpdateBuffs(this, tick);
    if (tick - this.lastUpdateTick >= 1000) {
      this.lastUpdateTick = tick;
      this.invokeSkill(1, undefined);
      UpdateShieldToAttr(this);
    }
    this.UpdateTotems(tick);
    UpdatePlayerSkill(this);
    UpdateAutoCastSkill(this);
    updateCastSkills(this);
    updateDamageSkill(this);
  }

  initSkill(entries: Iterable<SkillEntry>, agent: BattleAgent): AgentSkills {
    return initSkill(this, entries, agent);
  }

  cloneSkill(skills: Map<number, BattleSkill>, clone: BattleAgent, excluded: ReadonlySet<number>): AgentSkills {
    return cloneSkill(this, skills, clone, excluded);
  }

  delectSkill(skill: BattleSkill): void {
    delectSkill(this, skill);
  }

  invokeSkill(
    code: number,
    agent: BattleCaster | undefined,
    other?: TriggerOther,
    param?: unknown,
    immediate?: boolean,
    param2?: number,
  ): boolean {
    return invokeSkill(this, code, agent, other, param, immediate, param2);
  }

  castSkill(skill: BattleSkill): void {
    castSkill(this, skill, undefined);
  }

  /** Whom each blow of a normal attack strikes besides its target. */
  extraTargets(agent: BattleAgent): BattleAgent[] {
    return extraTargets(this, agent);
  }

  checkSceneSpeedTime(tick: number): void {
    checkSceneSpeedTime(this, tick);
  }

  /** Plays something of a skill once the battle shown reaches the tick. */
  showSkill(tick: number, show: BattleSkillShow): void {
    const shows = this.addSkills.get(tick);
    if (shows) shows.push(show);
    else this.addSkills.set(tick, [show]);
  }

  /** Gives a buff by its row; nothing when the row does not exist or the holder is immune. */
  CreateBuff(
    caster: BattleCaster | undefined,
    holder: BattleAgent,
    id: number,
    stacks = 1,
    source?: BuffSource,
    level = 1,
  ): BattleBuff | undefined {
    const row = tab.skillBuff[id];
    return row && AddBuff(this, caster, holder, row, level, stacks, source);
  }

  AddBuff(
    caster: BattleCaster | undefined,
    holder: BattleAgent,
    row: SkillBuff,
    level = 1,
    stacks = 1,
    source?: BuffSource,
  ): BattleBuff | undefined {
    return AddBuff(this, caster, holder, row, level, stacks, source);
  }

  /** Gives a totem's buff to those who have, or lack, buffs with a tag. Only they cost a draw. */
  AddBuffByBD(rule: BuffRule, targets: readonly BattleAgent[], id: number, chance: number, totem: BattleTotem): void {
    for (const target of targets)
      if (passesTag(rule, target) && this.randomN(100) <= chance)
        this.CreateBuff(totem.caster, target, id, 1, totem, totem.lv);
  }

  AddBuffByBD2(
    rule: BuffRule,
    target: BattleAgent,
    id: number,
    chance: number,
    stacks: number,
    caster: BattleAgent,
    level: number,
  ): void {
    if (passesTag(rule, target) && this.randomN(100) <= chance)
      this.CreateBuff(caster, target, id, stacks, undefined, level);
  }

  RemoveBuff(buff: BattleBuff, stacks?: number): void {
    RemoveBuff(this, buff, stacks);
  }

  RemoveBuffByID(holder: BattleAgent, id: number): void {
    const buff = holder.buffs?.get(id);
    if (buff) RemoveBuff(this, buff);
  }

  /** For an agent that leaves the field. */
  ClearBuffs(agent: BattleAgent): void {
    ClearBuffs(this, agent);
  }

  /** Ends buffs by their own rule: 2 a hit, 3 another buff, 4 hit points. */
  dispelBuffByType(holder: BattleAgent, kind: number, removed?: SkillBuff): void {
    dispelBuffByType(this, holder, kind, removed);
  }

  /** Looks at conditional buffs again: 1 shields, 2 other buffs, 3 hit points. */
  RefreshBuffEffect(holder: BattleAgent, kind: number): void {
    RefreshBuffEffect(this, holder, kind);
  }

  RemoveShareShield(id: number): void {
    RemoveShareShield(this, id);
  }

  createTotem(
    id: number,
    x: number,
    y: number,
    level: number,
    caster: BattleCaster | undefined,
    camp = 1,
    sourceId?: number,
    dx = 0,
    dy = 0,
    point?: SkillPoint,
  ): void {
    createTotem(this, id, x, y, level, caster, camp, sourceId, dx, dy, point);
  }

  UpdateTotems(tick: number, afterEnd = false, only?: BattleTotem): void {
    UpdateTotems(this, tick, afterEnd, only);
  }

  BattleEndTotemDamage(): void {
    BattleEndTotemDamage(this);
  }

  /** Fills the player skills; battlefields with two players fill both sides. */
  initPlayerSkill(): void {
    this.fillPlayerSkills(1);
  }

  fillPlayerSkills(camp: 1 | 2): void {
    const fighter = this.battleInfo.fighters[camp - 1];
    if (fighter) fillPlayerSkills(this, camp, fighter);
  }

  getPlayerSkills(): readonly (BattlePlayerSkill | undefined)[] {
    return this.playerSkills[1];
  }

  checkPlayerSkill(skill: BattlePlayerSkill): PlayerSkillStatus {
    return checkPlayerSkill(this, skill);
  }

  /** Asks for a cast; when it is ready the next tick casts it, in place of any other. */
  addCastPlayerSkill(skillIndex: number, camp: number): PlayerSkillStatus {
    const status = checkPlayerSkill(this, this.playerSkills[camp]![skillIndex]!);
    if (status === PlayerSkillStatus.Ready) this.playerCast = { skillIndex, camp };
    return status;
  }

  /** Who casts a player skill: the side's averaged attributes at its main gun. */
  initPlayerSkillCaster(camp: number, skill: BattlePlayerSkill | BattleTotem | undefined): BattlePlayerCaster {
    const attr = this.totalAttr[camp]!;
    const { x, y } = gunSpot(this, camp);
    return new BattlePlayerCaster(camp, attr, attr[BattleAttr._hp_]!, x, y, skill);
  }
}
