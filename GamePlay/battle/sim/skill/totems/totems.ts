import { tab } from "#content/tab";
import type { SkillObject } from "#content/tables/skills/skillObject";
import { BattleAttr } from "../../enums";
import type { BattleLogic_Skill } from "../BattleLogic_Skill";
import { tagById } from "../buffs/tags";
import { getSkillsEx, ModifierKind } from "../modifiers";
import { RangeMode } from "../targets/ranges";
import { getSkillTargets } from "../targets/targets";
import { type BattleCaster, BattleTotem, type SkillPoint } from "../types";
import { act } from "./acts";
import { movementOf } from "./moves";
import { settleShareShields } from "./shareShields";

/** What a hit or a heal of a totem takes from its caster as it was when the totem appeared. */
const hitSnapshot = [
  BattleAttr._breakDef_,
  BattleAttr._crit_,
  BattleAttr._final_critDamage_,
  BattleAttr._final_skillDemageInc_,
  BattleAttr._final_skillfDemageInc_,
  BattleAttr._final_modeDemageInc_,
  BattleAttr._Kill_base_,
  BattleAttr._blood_,
];
const snapshots: { [calculateType: number]: readonly BattleAttr[] } = { 1: hitSnapshot, 2: [BattleAttr._heal_] };

/** Leaves a totem on the field, unless enough of its row are there. */
export function createTotem(
  logic: BattleLogic_Skill,
  id: number,
  x: number,
  y: number,
  level: number,
  caster: BattleCaster | undefined,
  camp: number,
  sourceId: number | undefined,
  dx: number,
  dy: number,
  point: SkillPoint | undefined,
): void {
  const D = tab.skillObject[id];
  if (!D) throw new Error(`skillObject has no row ${id}`);
  const alive = logic.totemsCount.get(id) ?? 0;
  if (D.ln && D.ln <= alive) return;
  const [base, step] = getSkillsEx(caster, ModifierKind.Totem, 0, id, "time", D.time);
  const life = base + (level - 1) * step;
  if (life < 0) return;

  const now = logic.tick;
  const totem = new BattleTotem(logic.totemID++, D, level, x, y, now, now + life, camp, sourceId);
  movementOf(totem).place?.(totem, logic, caster, { dx, dy, point });

  const source = caster ? caster.attr : logic.totalAttr[camp]!;
  const attr = totem.ownAttr();
  attr[BattleAttr._final_atk_] = totem.damage = baseAmount(D, source[BattleAttr._final_atk_]!, level);
  for (const i of snapshots[totem.calculateType] ?? []) attr[i] = source[i]!;
  totem.caster = caster ?? playerCaster(logic, totem);

  logic.totems.set(totem.id, totem);
  logic.totemsCount.set(id, alive + 1);
  if (!D.first) return;
  totem.tick = now;
  logic.UpdateTotems(now, false, totem);
}

function baseAmount({ dk1, vp1, va1 }: SkillObject, attack: number, level: number): number {
  if (dk1 !== 1 && dk1 !== 2) return 0;
  let amount = vp1 ? (attack * (vp1[0] + vp1[1] * (level - 1)) * 0.01) | 0 : 0;
  if (va1) amount += va1[0] + va1[1] * (level - 1);
  return amount;
}

/** The totem of a player skill is counted with the cast that made it. */
function playerCaster(logic: BattleLogic_Skill, totem: BattleTotem): BattleCaster {
  const cast = logic.countPlayerDamage.get(totem.sourceId!);
  cast?.totems.add(totem);
  return logic.initPlayerSkillCaster(totem.camp, cast && logic.playerSkills[cast.camp]![cast.id]);
}

/** Moves totems, lets them act and ends them. After the battle's end they only move. */
export function UpdateTotems(logic: BattleLogic_Skill, now: number, afterEnd: boolean, only?: BattleTotem): void {
  // As they are at the start, whatever the totems set off.
  const self = logic.shieldEnable[1]!;
  const enemy = logic.shieldEnable[2]!;
  if (only) step(logic, only, now, afterEnd, only.camp === 1 ? enemy : self);
  else for (const totem of logic.totems.values()) step(logic, totem, now, afterEnd, totem.camp === 1 ? enemy : self);
}

function step(logic: BattleLogic_Skill, totem: BattleTotem, now: number, afterEnd: boolean, shielded: boolean): void {
  const { D } = totem;
  movementOf(totem).move?.(totem, logic, now);
  if (D.xs?.[0] === 1) liveOn(totem, D.xs, now);
  if (now >= totem.tick) {
    totem.tick += D.int;
    if (!afterEnd) {
      // A shield holds off the hit and, with it, the end of the totem.
      if (totem.calculateType === 1 && shielded) return;
      act(logic, totem, getSkillTargets(logic, totem, D, totem, rangeMode(D)));
    }
  }
  if (now >= totem.et) end(logic, totem);
}

function rangeMode({ rt1, r1 }: SkillObject): RangeMode {
  if (rt1 === 3) return RangeMode.Way;
  return typeof r1 === "object" && r1[0] ? RangeMode.Around : RangeMode.Front;
}

/** Keeps a totem alive as long as its caster holds a buff with one of the tags. */
function liveOn(totem: BattleTotem, [, field, values]: NonNullable<SkillObject["xs"]>, now: number): void {
  const { caster } = totem;
  if (!caster) return;
  const buffs = caster.isPlayer ? undefined : caster.buffs;
  totem.et = now;
  if (!buffs) return;
  if (totem.xsType === undefined || !buffs.has(totem.xsType)) {
    totem.xsType = undefined;
    for (const { D } of buffs.values())
      if (values.includes(tagById(D, field)!)) {
        totem.xsType = D.id;
        break;
      }
    if (totem.xsType === undefined) return;
  }
  totem.et = now + 1;
}

function end(logic: BattleLogic_Skill, totem: BattleTotem): void {
  count(logic, totem);
  logic.countPlayerDamage.get(totem.sourceId!)?.totems.delete(totem);
  if (totem.shareShield.size) settleShareShields(logic, totem);
  if (logic.totems.delete(totem.id)) logic.totemsCount.set(totem.D.id, logic.totemsCount.get(totem.D.id)! - 1);
}

/** Passes what a totem did to the player skill that made it. */
function count(logic: BattleLogic_Skill, totem: BattleTotem): void {
  const cast = logic.countPlayerDamage.get(totem.sourceId!);
  const skill = cast && logic.playerSkills[totem.camp]![cast.id];
  if (!skill) return;
  if (totem.calculateType === 1) skill.damageCount += totem.damageCount;
  else if (totem.calculateType === 2) skill.healCount += totem.healCount;
}

/** Before the statistics are taken: what the totems that are still there did. */
export function BattleEndTotemDamage(logic: BattleLogic_Skill): void {
  for (const totem of logic.totems.values()) count(logic, totem);
}
