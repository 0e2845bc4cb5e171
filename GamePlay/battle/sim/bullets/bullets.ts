// Ordinary bullets have no place of their own: they are fired, hit and end at ticks known from the start.
import { tab } from "#content/tab";
import type { BattleAgent } from "../BattleAgent";
import type { BattleBullet } from "../BattleBullet";
import type { BattleLogic_Bullet } from "../BattleLogic_Bullet";
import { BattleAttr, BattleBulletKind, BattleBulletPath, BattleBulletType, BattleDamageEffType } from "../enums";
import { error } from "../log";

/** The bullet row that a shot uses: the one asked for, a buff's, or the agent's own for that blow. */
export function bulletRow(
  logic: BattleLogic_Bullet,
  caster: BattleAgent,
  attackIndex: number | undefined,
  bulletId: number | undefined,
): number | undefined {
  if (bulletId) return bulletId;
  if (caster.buffBullet) return caster.buffBullet;
  const own = caster.bullet;
  if (attackIndex !== undefined) return own[attackIndex];
  return own.length > 1 ? own[logic.bulletRandom.randomN(own.length) - 1] : own[0];
}

export function fireBullet(
  logic: BattleLogic_Bullet,
  caster: BattleAgent,
  target: BattleAgent | undefined,
  x: number,
  y: number,
  damagePro: number,
  attackIndex: number | undefined,
  bulletId: number | undefined,
  speed: number | undefined,
  type: BattleBulletType,
): BattleBullet | undefined {
  const ownSpeed = speed ?? caster.bulletTime;
  if (!ownSpeed) return undefined;
  const id = bulletRow(logic, caster, attackIndex, bulletId);
  const D = tab.bulletEffect[id!];
  if (!D) {
    error("子弹不存在", id);
    return undefined;
  }
  if (D.fs === 1) return logic.FireFlightProps(caster, x, y, damagePro, attackIndex, id, speed);

  const bullet = logic.bulletPool.take();
  const { tick } = logic;
  const dx = (target ? target.x : x) - caster.x;
  const dy = (target ? target.y : y) - caster.y;
  const flight = ownSpeed * (1 + 0.001 * caster.attr[BattleAttr._atkSpeed_pro_]!);
  const linked = D.type === BattleBulletPath.Linked;
  bullet.ht = linked ? tick : tick + (((1000 * Math.sqrt(dx * dx + dy * dy)) / flight) | 0);
  bullet.et = linked ? tick + caster.atkDur + 50 : bullet.ht;
  bullet.D = D;
  bullet.kind = target ? BattleBulletKind.Role2Role : BattleBulletKind.Role2Point;
  bullet.damagePro = damagePro;
  bullet.caster = caster;
  bullet.target = target;
  bullet.ex = x;
  bullet.ey = y;
  bullet.bt = tick;
  bullet.type = type;
  bullet.hits.clear();
  logic.bullets.set(bullet.id, bullet);
  if (logic.replayShow) logic.addBullets.push(bullet);
  return bullet;
}

export function hitWithBullets(logic: BattleLogic_Bullet, tick: number): void {
  for (const bullet of logic.bullets.values()) {
    if (bullet.ht !== undefined && tick >= bullet.ht && bullet.type === BattleBulletType.Attack) {
      bullet.ht = undefined;
      if (bullet.kind === BattleBulletKind.Role2Role) hit(logic, bullet, bullet.caster, bullet.target!);
    }
    if (tick >= bullet.et) retire(logic, bullet);
  }
}

function hit(logic: BattleLogic_Bullet, bullet: BattleBullet, caster: BattleAgent, target: BattleAgent): void {
  if (caster.hp <= 0 || target.hp <= 0) return;
  const pro = logic.GetBulletDamagePro(caster, bullet, target);
  if (logic.BeAttacked(caster, target, BattleDamageEffType.BulletDamage, bullet.D, pro))
    logic.OnRoleDie(target, caster);
  logic.invokeSkill(8, target, caster, BattleBulletType.Attack);
  logic.invokeSkill(28, undefined, target, 2, undefined, 0);
  logic.invokeSkill(30, caster, target);
  logic.invokeSkill(32, caster, target, bullet);
}

export function retire(logic: BattleLogic_Bullet, bullet: BattleBullet): void {
  if (logic.bullets.delete(bullet.id)) logic.bulletPool.give(bullet);
}
