/*
 * Runs the skills that a side's player casts, from the request to the damage report.
 * castPlayerSkill opens a record in countPlayerDamage and starts the stages; doPlayerSkill chooses
 * points and targets and files a strike in playerDamageSkills; takeEffect carries it out when its
 * tick has come. UpdatePlayerSkill drives this in a fixed order of request, waiting steps, strikes
 * and reports, so a skill without delays goes through all of it in one update.
 */
import { BattleSkillState } from "../../enums";
import type { BattleAgent } from "../../types";
import { actions } from "../actions";
import { skillDispelBuff } from "../actions/dispel";
import type { BattleLogic_Skill } from "../BattleLogic_Skill";
import { sceneEffect } from "../scene";
import { getSkillTargets } from "../targets/targets";
import type { BattlePlayerSkill, PlayerDamageCount, SkillPoint, Strike } from "../types";
import { playerActions } from "./actions";
import { getPlayerSkillPoints } from "./points";
import { OWN_SLOTS } from "./slots";

/** Points and targets of one stage of a cast, until it takes effect. */
export interface PlayerStrike extends Strike {
  skill: BattlePlayerSkill;
  camp: number;
  /**
   * Which entry of D.dF this stage belongs to; 0 for a skill without stages.
   */
  dfId: number;
}

/** What a cast still has to do. */
export interface PlayerSkillStep {
  tick: number;
  run(): void;
}

/**
 * The loop over castPlayerSkills also reaches steps added while it runs, so a delay of 0 still
 * runs in the same update.
 */
const later = (logic: BattleLogic_Skill, delay: number, run: () => void) =>
  logic.castPlayerSkills.add({ tick: logic.tick + delay, run });

/** The skills that the battle begins with. */
export function UpdateBeginCastSkills(logic: BattleLogic_Skill): void {
  for (let camp = 1; camp <= 2; camp++)
    logic.playerSkills[camp]!.forEach((skill, slot) => {
      // Only queued here; the cast itself happens in the first UpdatePlayerSkill.
      if (slot >= OWN_SLOTS && skill?.D.bs) later(logic, 0, () => castPlayerSkill(logic, slot, camp));
    });
}

/** Casts what was asked for, and goes on with what is under way. */
export function UpdatePlayerSkill(logic: BattleLogic_Skill): void {
  const now = logic.tick;
  castRequested(logic, now);
  for (const step of logic.castPlayerSkills) {
    if (step.tick > now) continue;
    logic.castPlayerSkills.delete(step);
    step.run();
  }
  // Comes after the steps, because a stage without de1 files its strike under the current tick.
  for (const [tick, strikes] of logic.playerDamageSkills) {
    if (tick > now) continue;
    logic.playerDamageSkills.delete(tick);
    for (const strike of strikes) takeEffect(logic, strike);
  }
  for (const [id, cast] of logic.countPlayerDamage) {
    // A cast is reported when its last stage is due and its set of totems is empty, so that late
    // damage is still included.
    if (cast.tick > now || cast.totems.size) continue;
    logic.countPlayerDamage.delete(id);
    const skill = logic.playerSkills[cast.camp]![cast.id];
    if (!skill || cast.id >= OWN_SLOTS || !logic.replayShow) continue;
    // damageCount runs on over the whole battle; the difference from its value at the cast is this
    // cast's share.
    const damage = skill.damageCount - cast.bDamage;
    logic.countPlayerDamageList.push({ id: skill.id, lv: skill.lv, damage, camp: cast.camp });
  }
}

/** What the player asks for, or did in the battle that is replayed, goes before what comes by itself. */
function castRequested(logic: BattleLogic_Skill, now: number): void {
  const { autoCast } = logic;
  const cast = logic.playerCast ?? logic.skillOperateCast.get(now) ?? (autoCast.tick === now ? autoCast : undefined);
  logic.playerCast = undefined;
  if (!cast) return;
  const { skillIndex, camp } = cast;
  // In a battle that slows down the player may be faster than the cast that waits for its tick.
  if (camp === autoCast.camp && skillIndex === autoCast.skillIndex) autoCast.tick = -1;
  // Goes to the end of the queue, behind steps that were already waiting.
  later(logic, 0, () => castPlayerSkill(logic, skillIndex, camp));
  if (camp === 1 && skillIndex < OWN_SLOTS && !logic.battleInfo.mrzd)
    logic.skillOperate.set(now, { index: skillIndex });
}

/** Casts a skill and those linked to it, whatever their own status. */
function castPlayerSkill(logic: BattleLogic_Skill, slot: number, camp: number): void {
  const skill = logic.playerSkills[camp]![slot];
  if (!skill) return;
  const { D } = skill;
  const now = logic.tick;
  const id = logic.playerSkillID++;
  // Linked skills come through here too, so each has an id and a record of its own.
  const cast: PlayerDamageCount = { id: slot, camp, tick: now, bDamage: skill.damageCount, totems: new Set() };
  logic.countPlayerDamage.set(id, cast);
  skill.castT = now + skill.checkT;

  let report = D.de1 ?? 0;
  // The last totem's delay is taken as the longest, as is the last of D.dF below. With de1 500, a
  // totem at 200 and a last stage at 300, the report is due 1000 after the cast.
  if (D.ob) report += typeof D.ob === "number" ? (D.yc ?? 0) : (D.ob.at(-1)?.[1] ?? 0);
  if (D.dF) {
    D.dF.forEach((delay, stage) => {
      later(logic, delay, () => doPlayerSkill(logic, skill, camp, id, stage));
    });
    report += D.dF.at(-1) ?? 0;
  } else doPlayerSkill(logic, skill, camp, id, 0);
  cast.tick = now + report;

  // Links are followed from skill to skill, so a circle among them would recurse without end.
  for (const linked of logic.playerSkillLinks[camp]![slot] ?? []) castPlayerSkill(logic, linked, camp);
}

/** One stage of a cast: points are chosen, totems appear, targets are marked. */
function doPlayerSkill(
  logic: BattleLogic_Skill,
  skill: BattlePlayerSkill,
  camp: number,
  id: number,
  dfId: number,
): void {
  const { D } = skill;
  sceneEffect(logic, D.sp, camp);
  const points = getPlayerSkillPoints(logic, D, camp);
  // Without points there are no totems and no strike, yet trigger 36 below still goes out.
  if (points) {
    const targets: BattleAgent[] = [];
    const seeker = logic.initPlayerSkillCaster(camp, skill);
    for (const point of points) {
      leaveTotems(logic, skill, camp, id, point);
      targets.push(...getSkillTargets(logic, point, D, seeker));
      show(logic, skill, camp, dfId, { point });
    }
    const tick = logic.tick + (D.de1 ?? 0);
    // Strikes of several skills or stages can fall on one tick, so they share a list and take
    // effect in the order they were filed.
    const strikes = logic.playerDamageSkills.get(tick) ?? [];
    strikes.push({ skill, camp, targets, points, dfId });
    logic.playerDamageSkills.set(tick, strikes);
    if (logic.replayShow) logic.addPlayerSkills.push({ skillInfo: skill, camp, dfId });
  }
  // Goes out for each stage, not once for a cast; linked and added skills do not set it off.
  if (skill.index < OWN_SLOTS) logic.invokeSkill(36, undefined, undefined, skill, false, camp);
}

function leaveTotems(
  logic: BattleLogic_Skill,
  { D, lv }: BattlePlayerSkill,
  camp: number,
  id: number,
  point: SkillPoint,
): void {
  const { ob, yc } = D;
  if (!ob) return;
  // Where the point is now: an agent may have moved on when the totem comes.
  const { x, y } = point;
  if (typeof ob === "object")
    for (const [totem, delay, dx, dy] of ob)
      later(logic, delay, () => logic.createTotem(totem, x + dx, y + dy, lv, undefined, camp, id, dx, dy, point));
  else if (yc) later(logic, yc, () => logic.createTotem(ob, x, y, lv, undefined, camp, id));
  else logic.createTotem(ob, x, y, 1, undefined, camp, id, 0, 0, point);
}

function takeEffect(logic: BattleLogic_Skill, strike: PlayerStrike): void {
  const { skill, camp, targets, dfId } = strike;
  const { D, lv } = skill;
  // A buff meant for the caster (bm1 1) is not given here, as a player skill has no agent as its
  // owner.
  const buff = D.bm1 === 1 ? undefined : D.b1;
  const chance = D.bpro1 ? D.bpro1[0] + D.bpro1[1] * (lv - 1) : 100;
  const caster = logic.initPlayerSkillCaster(camp, skill);
  for (const target of targets) {
    show(logic, skill, camp, dfId, { target });
    if (buff && logic.randomN(100) <= chance) logic.CreateBuff(caster, target, buff, D.bc || 1, undefined, lv);
  }
  skillDispelBuff(logic, D, targets);
  // dk1 3 summons, so it goes on without targets.
  if (!D.dk1 || (!targets.length && D.dk1 !== 3)) return;
  const own = playerActions[D.dk1];
  if (own) own(logic, strike, skill, camp);
  else actions[D.dk1]?.act?.(logic, strike, skill, camp);
}

function show(
  logic: BattleLogic_Skill,
  { id, D }: BattlePlayerSkill,
  camp: number,
  dfId: number,
  at: { point: SkillPoint } | { target: BattleAgent },
): void {
  if (logic.replayShow)
    logic.showSkill(logic.tick, { id, D, stage: BattleSkillState.SkillAttack, index: 1, camp, dfId, ...at });
}
