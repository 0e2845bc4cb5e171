import { tab } from "#content/tab";
import type { MainGun } from "#content/tables/gear/mainGun";
import type { BattleAgent } from "../BattleAgent";
import { round } from "../BattleConst";
import type { BattleLogic_Cannon } from "../BattleLogic_Cannon";
import { directionTo } from "../directions";
import { BattleMotion } from "../enums";
import { type Shooting, shootings } from "./shootings";

/** How long the effect of a shot stays, ms. */
const EFFECT_TIME = 500;

interface Point {
  readonly x: number;
  readonly y: number;
}

export interface CannonEffect extends Point {
  name: string;
  scale: number;
}

const placeOf = ({ x, y }: Point): Point => ({ x: round(x, 1), y: round(y, 1) });

/** Lets one side's main gun shoot: aimed by the player's touch, by itself, or by the record of a replay. */
export class CannonBehavior {
  cannon: BattleAgent | undefined = undefined;
  mainGunD!: MainGun;
  private shooting!: Shooting;
  cannonBehaviorParam = 0;
  /** Damage ratio of each bullet. */
  damagePro = 1;
  nextActionTick = 0;
  /** A burst is under way: it holds off new shots and touches. */
  actioning = false;

  /** Where the player touches, and where the current shot goes. */
  private touch: Point | undefined = undefined;
  firePos: Point | undefined = undefined;
  autoLockedTarget: BattleAgent | undefined = undefined;
  /** What the last shot shows, until its tick. */
  effect: CannonEffect | undefined = undefined;
  private effectEnd = 0;

  /** Shots since the last bonus bullet. */
  private addCurTimes = 0;
  /** Bullets left of a burst, and ticks until the next one. */
  burstLeft = 0;
  burstWait = 0;

  constructor(
    readonly logic: BattleLogic_Cannon,
    readonly camp: 1 | 2,
  ) {}

  /** Takes over a gun once it exists. */
  InitCannonBehavior(cannon: BattleAgent | undefined): void {
    this.cannon = cannon;
    if (!cannon) return;
    const D = tab.mainGun[cannon.mainGunId!];
    if (!D) throw new Error(`mainGun has no row ${cannon.mainGunId}`);
    this.mainGunD = D;
    this.shooting = shootings[D.dt[0]];
    this.cannonBehaviorParam = D.dt[1] ?? 0;
    this.damagePro = 0.01 * D.dk;
    this.addCurTimes = 0;
    cannon.damagePro2 = new Map(D.increase?.map(([type, percent]) => [type, 1 + 0.01 * percent]));
    cannon.damagePro3 = D.hin;
    cannon.damagePro4 = D.hde;
    if (D.fe) {
      cannon.bullet = D.fe;
      cannon.bulletTime = D.fs ?? 0;
    }
  }

  /** The player touches a point, or no longer touches the field. */
  DoCannonAction(x?: number, y?: number): void {
    if (!this.actioning) this.touch = x === undefined || y === undefined ? undefined : { x, y };
  }

  UpdateCannon(tick: number): void {
    const { cannon } = this;
    if (cannon && cannon.hp > 0) {
      if (!this.actioning && tick >= this.nextActionTick) this.shoot(cannon, tick);
      this.shooting.update?.(this, cannon);
    }
    if (this.effect && tick >= this.effectEnd) this.effect = undefined;
  }

  private shoot(cannon: BattleAgent, tick: number): void {
    const { logic, mainGunD } = this;
    logic.ChangeMotion(cannon, BattleMotion.Idle);
    this.nextActionTick = tick + cannon.atkDur;
    if (this.camp === 1) this.aimSelf(cannon, tick);
    else this.aimEnemy(cannon);
    const { firePos, autoLockedTarget } = this;
    if (!firePos) return;

    this.shooting.action(this, cannon, firePos);
    const { target } = cannon;
    if (!target || target.hp <= 0) {
      if (target && autoLockedTarget && autoLockedTarget !== target) logic.invokeSkill(34, cannon);
      cannon.target = autoLockedTarget;
    }
    logic.invokeSkill(6, cannon, cannon.target, undefined, true);
    logic.invokeSkill(28, undefined, cannon, 1, true, 0);
    if (this.camp === 2) cannon.target = undefined;
    if (mainGunD.effRplc) {
      this.effect = { name: mainGunD.effRplc, scale: 0.01 * (mainGunD.eRSc ?? 100), x: firePos.x, y: firePos.y };
      this.effectEnd = tick + EFFECT_TIME;
    }
  }

  /** What the player's gun fires at is recorded, so that a replay fires at the same points in the same ticks. */
  private aimSelf(cannon: BattleAgent, tick: number): void {
    const { logic } = this;
    const target = cannon.target && cannon.target.hp > 0 ? cannon.target : logic.CannonFindAutoTarget();
    this.autoLockedTarget = target;
    this.firePos = undefined;
    if (cannon.auto) {
      if (!target) return;
      this.firePos = placeOf(target);
      if (!logic.isReplay && !logic.battleInfo.mrzd) logic.cannonOperate.set(tick, this.firePos);
    } else if (logic.isReplay) {
      const at = logic.cannonOperate.get(tick);
      this.firePos = logic.aimedByHand ? at : at && target && placeOf(target);
    } else if (this.touch) {
      logic.cannonOperate.set(tick, this.touch);
      this.firePos = this.touch;
      this.touch = undefined;
      if (this.shooting.atTarget && target) this.firePos = placeOf(target);
    }
  }

  private aimEnemy(cannon: BattleAgent): void {
    const target = cannon.auto ? this.logic.CannonFindAutoTarget2() : undefined;
    this.autoLockedTarget = target;
    this.firePos = target && { x: target.x, y: target.y };
  }

  /** Turns the gun to a point and shows that it fires. */
  face(cannon: BattleAgent, { x, y }: Point): void {
    cannon.dir = directionTo(cannon.x, cannon.y, x, y);
    this.logic.ChangeMotion(cannon, BattleMotion.Attack, true);
  }

  /** Every so many shots a bonus bullet flies along. */
  bonus(cannon: BattleAgent, { x, y }: Point): void {
    const { addFe, addTimes, addA, addFs } = this.mainGunD;
    if (!addFe?.[0] || ++this.addCurTimes !== addTimes) return;
    this.addCurTimes = 0;
    this.logic.FireFlightProps(cannon, x, y, 0.01 * (addA ?? 100), undefined, addFe[0], addFs);
  }
}
