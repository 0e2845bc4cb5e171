import type { SkillBuff } from "#content/tables/skills/skillBuff";
import type { BattleAgent } from "../../types";
import type { BattleLogic_Skill } from "../BattleLogic_Skill";
import { BattleBuff, type BattleCaster, type BuffCondition, type BuffSource } from "../types";
import { touchedBy, updateDerived } from "./derived";
import { applyEffects, undoEffects } from "./effects";
import { DoDot, setPeriodic } from "./periodic";
import { setShield, shieldsOf, shieldValue, takeShield } from "./shields";

/** Gives a buff, or stacks of one that the holder has. Nothing when the holder is immune. */
export function AddBuff(
  logic: BattleLogic_Skill,
  caster: BattleCaster | undefined,
  holder: BattleAgent,
  row: SkillBuff,
  level: number,
  stacks: number,
  source: BuffSource | undefined,
): BattleBuff | undefined {
  if (holder.immuneBuff.get(row.la)) return undefined;
  logic.addBattleLog2(caster, holder, row);
  const { tick } = logic;
  const L = level - 1;
  const duration = row.time[0] + row.time[1] * L;
  const held = holder.buffs?.get(row.id);
  const buff = held ?? new BattleBuff(logic.buffID++, row, L, stacks, caster, holder, tick);
  const grew = !held || stack(logic, held, L, stacks);
  if (duration > 0) buff.et = tick + duration;
  if (!held) {
    if (row.val) buff.tick = tick;
    logic.buffs.set(buff.id, buff);
    (holder.buffs ??= new Map()).set(row.id, buff);
    if (logic.replayShow) logic.addBuffs.push(buff);
  }

  if (row.fr) {
    const amount = shieldValue(caster ?? holder, holder, row, L, source);
    setShield(logic, caster, holder, row, amount + (shieldsOf(holder, row).get(row.id) ?? 0), amount);
  }
  if (!held) applyEffects(buff, source);
  if (!held && row.attrE) logic.shieldToAttr.add(buff);
  if (grew) grow(logic, buff, L, held ? 0 : row.attrE ? touchedBy[row.attrE[1]]! : 0);
  if (row.val) setPeriodic(buff, caster, L);

  if (row.co) (holder.effectBuff[row.co[0]] ??= new Map()).set(row.id, { co: row.co, source, shield: 0 });
  if (row.fr || row.co) logic.RefreshBuffEffect(holder, 1);
  logic.RefreshBuffEffect(holder, 2);
  logic.RefreshBuffEffect(holder, 3);
  if (row.buc && buff.count >= row.buc[0]) {
    logic.RemoveBuff(buff);
    logic.CreateBuff(caster, holder, row.buc[1], 1, source, level);
  }
  if (row.xs) (holder.dispelBuff[row.xs[0]] ??= new Map()).set(row.id, row.xs);
  logic.dispelBuffByType(holder, 4);
  logic.invokeSkill(20, undefined, holder, buff);
  if (caster) logic.invokeSkill(29, caster, holder, buff);
  return buff;
}

/** Adds stacks to a buff that is held; true when there was room for any. */
function stack(logic: BattleLogic_Skill, buff: BattleBuff, L: number, stacks: number): boolean {
  const { num, co } = buff.D;
  const entry = co && buff.target.effectBuff[co[0]]?.get(buff.D.id);
  if (!buff.inEffect && entry) enterEffect(logic, buff, entry);
  const before = buff.count;
  const most = num === undefined ? Infinity : typeof num === "number" ? num : num[0] + num[1] * L;
  buff.count = Math.min(before + stacks, most);
  return before < buff.count;
}

/** One step of what grows with the stacks, however many came at once. */
function grow(logic: BattleLogic_Skill, buff: BattleBuff, L: number, touched: number): void {
  const { D, target } = buff;
  if (D.proc) for (const skill of D.proc[0]) target.skillsEx?.addChance(skill, D.proc[1]);
  if (D.attr) {
    const added = (buff.addAttr ??= new Map());
    for (const [attribute, base, step] of D.attr) {
      const amount = (base + step * L) | 0;
      target.attr[attribute]! += amount;
      added.set(attribute, (added.get(attribute) ?? 0) + amount);
      touched |= touchedBy[attribute]!;
    }
  }
  updateDerived(logic, target, touched);
}

/** Adds a buff's attributes to its holder once more, or takes them back. */
function addAttributes(logic: BattleLogic_Skill, { addAttr, target }: BattleBuff, sign: 1 | -1): void {
  if (!addAttr) return;
  let touched = 0;
  for (const [attribute, amount] of addAttr) {
    target.attr[attribute]! += sign * amount;
    touched |= touchedBy[attribute]!;
  }
  updateDerived(logic, target, touched);
}

/** A conditional buff gets back its shield and its attributes, and nothing else of what leaving took. */
export function enterEffect(logic: BattleLogic_Skill, buff: BattleBuff, entry: BuffCondition): void {
  const { D, caster, target } = buff;
  if (D.fr) {
    setShield(logic, caster, target, D, entry.shield, entry.shield);
    entry.shield = 0;
  }
  buff.inEffect = true;
  addAttributes(logic, buff, 1);
}

/** Takes back what a buff does; the condition's entry keeps what is left of its shield. */
export function leaveEffect(logic: BattleLogic_Skill, buff: BattleBuff, entry?: BuffCondition): void {
  if (buff.D.fr) {
    const left = takeShield(logic, buff.target, buff.D);
    if (entry) entry.shield += left;
  }
  addAttributes(logic, buff, -1);
  undoEffects(buff);
  buff.inEffect = false;
}

/** Takes off some stacks, or the whole buff. One out of effect has its effects taken back a second time. */
export function RemoveBuff(logic: BattleLogic_Skill, buff: BattleBuff, stacks?: number): void {
  const { D, target } = buff;
  if (target.buffs?.get(D.id) !== buff) return;
  if (stacks !== undefined && buff.count > stacks) {
    const before = buff.count;
    buff.count -= stacks;
    shrink(logic, buff, before);
    return;
  }
  leaveEffect(logic, buff);
  target.buffs.delete(D.id);
  logic.buffs.delete(buff.id);
  if (D.co) target.effectBuff[D.co[0]]?.delete(D.id);
  if (D.fr) logic.RefreshBuffEffect(target, 1);
  logic.RefreshBuffEffect(target, 2);
  if (D.attrE) logic.shieldToAttr.delete(buff);
  if (D.xs) target.dispelBuff[D.xs[0]]?.delete(D.id);
  logic.dispelBuffByType(target, 3, D);
  logic.invokeSkill(33, undefined, target, buff);
}

function shrink(logic: BattleLogic_Skill, buff: BattleBuff, before: number): void {
  const { D, addAttr, target, count, lv } = buff;
  if (D.val) setPeriodic(buff, buff.caster, lv);
  if (!addAttr) return;
  let touched = 0;
  for (const [attribute, amount] of addAttr) {
    const left = ((amount * count) / before) | 0;
    addAttr.set(attribute, left);
    target.attr[attribute]! += left - amount;
    touched |= touchedBy[attribute]!;
  }
  updateDerived(logic, target, touched);
}

/** Drops the buffs of an agent that leaves the field. What they changed stays changed, and nothing is set off. */
export function ClearBuffs(logic: BattleLogic_Skill, agent: BattleAgent): void {
  if (agent.buffs) for (const buff of agent.buffs.values()) logic.buffs.delete(buff.id);
  agent.buffs = agent.armors = agent.shields = agent.shareShields = agent.forcePos = undefined;
  // New ones, since agents that were copied from each other may share the old.
  agent.buffTag1 = new Map();
  agent.buffTag2 = new Map();
  agent.buffTag3 = new Map();
  agent.immuneBuff = new Map();
  agent.dispelBuff = [];
  agent.effectBuff = [];
  agent.cantBeLock = new Int32Array(8);
  agent.frozen = agent.cantMove = agent.cantAtk = agent.cantSkill = agent.cantDie = 0;
}

/** Ends what is over and lets the rest do its periodic work. */
export function UpdateBuffs(logic: BattleLogic_Skill, now: number): void {
  for (const buff of logic.buffs.values())
    if (buff.et && buff.et <= now) logic.RemoveBuff(buff);
    else if (buff.tick && now >= buff.tick) {
      buff.tick += buff.D.int!;
      if (buff.inEffect) DoDot(logic, buff);
    }
}
