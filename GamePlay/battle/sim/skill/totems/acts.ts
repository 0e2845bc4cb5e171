import type { SkillObject } from "#content/tables/skills/skillObject";
import { BattleAttr, BattleDamageEffType, DAMAGE_FNT_GREEN } from "../../enums";
import { BattleAgent } from "../../types";
import { perLevel } from "../actions/action";
import { summonFor } from "../actions/summon";
import type { BattleLogic_Skill } from "../BattleLogic_Skill";
import { summonForPlayer } from "../player/summon";
import { spread } from "../spread";
import type { BattleTotem } from "../types";
import { shareShield } from "./shareShields";

type Act = (logic: BattleLogic_Skill, totem: BattleTotem, targets: BattleAgent[]) => void;

/** The part of an amount that depends on the target's hit points. */
function byTarget({ D, lv }: BattleTotem, { hp, maxhp }: BattleAgent, count: number): number {
  const { mh1, nh1, tn } = D;
  let amount = 0;
  if (mh1?.[0] === 2) amount += Math.floor(maxhp * perLevel(mh1[1], mh1[2], lv) * 0.01);
  if (nh1?.[0] === 2) amount += Math.floor(hp * perLevel(nh1[1], nh1[2], lv) * 0.01);
  return tn && tn < count ? spread(amount, tn, count) : amount;
}

const dependsOnTarget = ({ mh1, nh1 }: SkillObject) => mh1?.[0] === 2 || nh1?.[0] === 2;

/** Counts a hit, unless the totem has hit the agent as often as it may. */
function mayHit(totem: BattleTotem, { id }: BattleAgent): boolean {
  const { hL } = totem.D;
  if (!hL) return true;
  const hitter = (totem.hitter ??= new Map());
  const hits = hitter.get(id) ?? 0;
  if (hits >= hL[0]) return false;
  hitter.set(id, hits + 1);
  return true;
}

const damage: Act = (logic, totem, targets) => {
  const { D } = totem;
  const count = targets.length;
  const base = D.rt1 && D.tn && D.tn < count ? spread(totem.damage, D.tn, count) : totem.damage;
  const byPlayer = totem.sourceId !== undefined;
  let amount = base;
  for (const target of targets) {
    if (!mayHit(totem, target)) continue;
    // What depends on the target adds up from target to target in a player's totem.
    if (dependsOnTarget(D)) amount = (byPlayer ? amount : base) + byTarget(totem, target, count);
    if (byPlayer) logic.playerAttackTarget(amount, target, BattleDamageEffType.TotemDamage, totem);
    else {
      totem.attr[BattleAttr._final_atk_] = amount;
      logic.attackTarget(totem, target, BattleDamageEffType.TotemDamage, D);
    }
  }
};

const heal: Act = (logic, totem, targets) => {
  for (const target of targets) {
    if (!mayHit(totem, target)) continue;
    if (dependsOnTarget(totem.D)) totem.attr[BattleAttr._final_atk_] = byTarget(totem, target, targets.length);
    logic.roleBeHealed(totem, target, DAMAGE_FNT_GREEN);
  }
};

const summon: Act = (logic, totem, targets) => {
  if (totem.caster instanceof BattleAgent) summonFor(logic, totem.caster, totem, { targets: [], points: [] });
  else summonForPlayer(logic, totem, totem.camp, { targets, points: [totem] });
};

/** By the row's `dk1`. */
const acts: { [calculateType: number]: Act | undefined } = { 1: damage, 2: heal, 3: summon, 6: shareShield };

export function act(logic: BattleLogic_Skill, totem: BattleTotem, targets: BattleAgent[]): void {
  acts[totem.calculateType]?.(logic, totem, targets);
  const { D, caster, lv } = totem;
  if (!D.b1) return;
  const chance = D.bpro1?.[0] ?? 100;
  if (D.bd) logic.AddBuffByBD(D.bd, targets, D.b1, chance, totem);
  else
    for (const target of targets)
      if (logic.randomN(100) <= chance) logic.CreateBuff(caster, target, D.b1, 1, totem, lv);
}
