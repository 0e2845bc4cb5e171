import type { BattleAgent } from "./BattleAgent";
import { type Attacker, ownerOf, type PlayerDamageSource } from "./BattleLogic_Main";
import { beatBack } from "./damage/beatBack";
import { addAgentShield } from "./damage/counters";
import { heal, healHp } from "./damage/heal";
import { damageHero, hitHero } from "./damage/heroHits";
import { killOutright } from "./damage/kill";
import { damagePawn, hitPawn } from "./damage/pawnHits";
import { damageHeroByPlayer, damagePawnByPlayer, playerHitAmount } from "./damage/playerHits";
import { gunStat, heroStat, sideStat } from "./damage/statistics";
import {
  BattleAgentType,
  BattleDamageEffType,
  DAMAGE_CHAR_ROLLING,
  DAMAGE_FNT_CHAR,
  DAMAGE_FNT_GREEN,
  DAMAGE_FNT_WHITE,
  DAMAGE_FNT_YELLOW,
} from "./enums";
import { BattleLogic_Skill } from "./skill/BattleLogic_Skill";
import type { BattleCaster, BattleHit } from "./skill/types";
import type { BattleSideStat, FighterCannonInfo, FighterHeroInfo, GunStat, HeroStat } from "./types";

/** Every change of hit points. Each operation that can kill answers whether it did. */
export abstract class BattleLogic_Calculation extends BattleLogic_Skill {
  /** One blow; the caller runs OnRoleDie when it kills. Heroes are hit by other rules than pawns and buildings. */
  BeAttacked(
    attacker: Attacker,
    target: BattleAgent,
    effect: BattleDamageEffType = BattleDamageEffType.Other,
    D?: object,
    pro = 1,
  ): boolean {
    const hit = target.type === BattleAgentType.Hero ? hitHero : hitPawn;
    return hit(this, attacker, target, effect, D, pro, DAMAGE_FNT_WHITE);
  }

  /** A blow by a skill, a totem or a buff, with the death and the knock-back it causes. */
  attackTarget(
    attacker: Attacker,
    target: BattleAgent,
    effect: BattleDamageEffType = BattleDamageEffType.Other,
    D?: object & { hf1?: unknown },
  ): boolean {
    const owner = ownerOf(attacker);
    const byGun = effect === BattleDamageEffType.SkillDamage && owner?.cannon;
    const pro = byGun ? Math.max(0, 1 + this.GetDisDamagePro(owner, target)) : 1;
    if (this.BeAttacked(attacker, target, effect, D, pro)) {
      this.OnRoleDie(target, owner);
      return true;
    }
    if (D?.hf1 && target.type === BattleAgentType.Pawn && owner && owner.camp !== target.camp)
      this.PawnBeBeatBack(target, owner.x, owner.y);
    return false;
  }

  /** A blow by a player skill or its totem. */
  playerAttackTarget(
    damage: number,
    target: BattleAgent,
    effect: BattleDamageEffType = BattleDamageEffType.Other,
    source?: PlayerDamageSource,
  ): void {
    if (target.hp <= 0) return;
    const amount = playerHitAmount(this, damage, target, source);
    const least = target.type === BattleAgentType.Hero ? amount : Math.max(amount, 1);
    this.shareDamageAttackPlayer(least, target, effect, source, DAMAGE_FNT_YELLOW);
  }

  /** Deals a partner its part of a blow; it can neither be dodged nor shared again. */
  shareDamageAttack(attacker: Attacker, partner: BattleAgent, part: number, D: object | undefined, font: number): void {
    const { ShareDamage } = BattleDamageEffType;
    const died =
      partner.type === BattleAgentType.Hero
        ? damageHero(this, attacker, partner, part, 0, false, ShareDamage, D, font)
        : damagePawn(this, attacker, partner, part, false, ShareDamage, D, font);
    if (died) this.OnRoleDie(partner, ownerOf(attacker));
  }

  shareDamageAttackPlayer(
    amount: number,
    target: BattleAgent,
    effect: BattleDamageEffType,
    source: PlayerDamageSource | undefined,
    font: number,
  ): void {
    const damage = target.type === BattleAgentType.Hero ? damageHeroByPlayer : damagePawnByPlayer;
    if (damage(this, amount, target, effect, source, font)) this.OnRoleDie(target);
  }

  /** Knocks a pawn away from a point for 340 ms. */
  PawnBeBeatBack(pawn: BattleAgent, fromX: number, fromY: number, force = 3): void {
    beatBack(this, pawn, fromX, fromY, force);
  }

  /** Kills whatever protects the agent; the caller runs OnRoleDie. False for the dead. */
  EnemyBeKilled(agent: BattleAgent, effect: BattleDamageEffType, D?: object, font = DAMAGE_FNT_YELLOW): boolean {
    return killOutright(this, agent, agent.hp, font, effect, D);
  }

  /** As EnemyBeKilled, for what the scrolling castle runs over. */
  EnemyBeRolling(agent: BattleAgent, effect: BattleDamageEffType): boolean {
    return killOutright(this, agent, DAMAGE_CHAR_ROLLING, DAMAGE_FNT_CHAR, effect);
  }

  roleBeHealed(record: BattleHit, target: BattleAgent, font = DAMAGE_FNT_GREEN, D?: object): void {
    heal(this, record, target, font, D);
  }

  roleBeHealHp(healer: BattleCaster | BattleHit, target: BattleAgent, amount: number, font = DAMAGE_FNT_GREEN): void {
    healHp(this, healer, target, amount, font);
  }

  addAgentShield(giver: BattleCaster | undefined, amount: number): void {
    addAgentShield(giver, amount);
  }

  countBattleDamage(camp: number): Pick<BattleSideStat, "hero" | "gun" | "skill"> {
    return sideStat(this, camp);
  }

  countHeroDamage(info: FighterHeroInfo, hero: BattleAgent): HeroStat {
    return heroStat(info, hero);
  }

  countCannonDamage(info: FighterCannonInfo, gun: BattleAgent): GunStat {
    return gunStat(info, gun);
  }
}
