import { BattleSetting } from "#content/tab";
import type { BattleAgent, BattleKiller } from "./BattleAgent";
import type { BattleBullet } from "./BattleBullet";
import { BattleLogic_Creater } from "./BattleLogic_Creater";
import type { Attacker } from "./BattleLogic_Main";
import { BattleRandom } from "./BattleRandom";
import { BulletPool } from "./bullets/BulletPool";
import { fireBullet, hitWithBullets } from "./bullets/bullets";
import { fireFlightProp, flyFlightProps, flyOutFlightProps } from "./bullets/flightProps";
import { bulletDamagePro, distancePro } from "./bullets/mainGunDamage";
import { type BattleBulletType, type BattleDamageEffType, BattleBulletType as BulletType } from "./enums";
import type { BattleInfo } from "./types";

/** Fires and flies every bullet, and holds the bunkers' shields. */
export abstract class BattleLogic_Bullet extends BattleLogic_Creater {
  /** Every live bullet in firing order, and the flying ones among them. */
  readonly bullets = new Map<number, BattleBullet>();
  readonly flightProps = new Map<number, BattleBullet>();
  readonly bulletPool = new BulletPool();
  /** Fired since the renderer last looked. */
  addBullets: BattleBullet[] = [];
  /** Chooses among an agent's bullets; apart from combat draws, which it must not shift. */
  readonly bulletRandom = new BattleRandom();

  /** By camp: whether the bunker's shield is up, and until when. */
  readonly shieldEnable = [false, false, false];
  readonly shieldTick = [0, 0, 0];
  /** [x1, y1, x2, y2] in which rebounding props fly. */
  reboundArea: readonly number[] = [0, 0, 0, 0];

  /** One blow on an agent of any kind; true when it died of it. */
  abstract BeAttacked(
    attacker: Attacker,
    target: BattleAgent,
    effect: BattleDamageEffType,
    D: object | undefined,
    pro?: number,
  ): boolean;
  /** Takes an agent that died from the field. */
  abstract OnRoleDie(agent: BattleAgent, killer?: BattleKiller): void;

  override Init(info: BattleInfo): void {
    super.Init(info);
    this.bulletRandom.SetSeed(info.seed);
    this.shieldEnable.fill(false);
    this.shieldTick.fill(0);
    this.shieldOffset[1] = [0, 0];
    this.shieldOffset[2] = [0, 0];
    this.reboundArea = BattleSetting.REBOUND_AREA;
  }

  override Clear(): void {
    super.Clear();
    this.addBullets = [];
    this.bullets.clear();
    this.flightProps.clear();
    this.bulletPool.clear();
  }

  /** Nothing when the caster has no bullets. */
  FireBullet(
    caster: BattleAgent,
    target: BattleAgent | undefined,
    x = target?.x ?? 0,
    y = target?.y ?? 0,
    damagePro = 1,
    attackIndex?: number,
    bulletId?: number,
    speed?: number,
    type: BattleBulletType = BulletType.Attack,
  ): BattleBullet | undefined {
    return fireBullet(this, caster, target, x, y, damagePro, attackIndex, bulletId, speed, type);
  }

  FireFlightProps(
    caster: BattleAgent,
    x: number,
    y: number,
    damagePro = 1,
    attackIndex?: number,
    bulletId?: number,
    speed?: number,
  ): BattleBullet | undefined {
    return fireFlightProp(this, caster, x, y, damagePro, attackIndex, bulletId, speed);
  }

  /** Everything that bullets do in a tick, and the end of the bunkers' shields. */
  UpdateBullet(tick: number): void {
    flyFlightProps(this, tick);
    for (let camp = 1; camp <= 2; camp++) if (tick >= this.shieldTick[camp]!) this.shieldEnable[camp] = false;
    hitWithBullets(this, tick);
  }

  /** Lets flight props leave the field while the battle's end is shown. */
  UpdateBulletAfterBattleEnd(tick: number): void {
    flyOutFlightProps(this, tick);
  }

  ShieldEnable(camp: number, duration: number): void {
    this.shieldEnable[camp] = true;
    this.shieldTick[camp] = this.tick + duration;
  }

  ChangeReboundAreaToBoss(): void {
    this.reboundArea = BattleSetting.REBOUND_AREABOSS;
  }

  /** How far the rebound rectangle lies from its usual place. */
  GetBoundOffSet(): [dx: number, dy: number] {
    const usual = BattleSetting.REBOUND_AREA;
    return [this.reboundArea[0]! - usual[0], this.reboundArea[1]! - usual[1]];
  }

  /** Damage ratio of a bullet's blow. */
  GetBulletDamagePro(caster: BattleAgent, bullet: BattleBullet, target: BattleAgent): number {
    return bulletDamagePro(caster, bullet, target);
  }

  /** What a main gun's ratio gains and loses by distance. */
  GetDisDamagePro(caster: BattleAgent, target: BattleAgent): number {
    return distancePro(caster, target);
  }
}
