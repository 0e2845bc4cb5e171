/*
 * Turns one shot of a main gun into bullets, in a way chosen by the gun's table row.
 * `CannonBehavior` calls `action` once a shot is due and has a fire point, and `update` on each
 * tick while the gun lives. Most ways fire at once within `action`; a burst only starts there and
 * keeps its progress in the behavior's `burstLeft`, `burstWait` and `actioning`.
 */
import type { BattleAgent } from "../BattleAgent";
import { BattleConst } from "../BattleConst";
import { angleTo } from "../directions";
import type { CannonBehavior } from "./CannonBehavior";

interface Point {
  readonly x: number;
  readonly y: number;
}

/** A way for a main gun to shoot. */
export interface Shooting {
  /** One shot, at the fire point. */
  action(gun: CannonBehavior, cannon: BattleAgent, at: Point): void;
  /** Every tick, also without a new shot. */
  update?(gun: CannonBehavior, cannon: BattleAgent): void;
  /** A touch only says when to fire; the shot goes to the target. */
  atTarget?: boolean;
}

/** Cells from the gun to where a burst is scattered. */
const BURST_DISTANCE = 8;

function distance(a: Point, b: Point): number {
  const dx = b.x - a.x;
  const dy = b.y - a.y;
  return Math.sqrt(dx * dx + dy * dy);
}

const single: Shooting = {
  action(gun, cannon, at) {
    gun.face(cannon, at);
    gun.bonus(cannon, at);
    gun.logic.FireFlightProps(cannon, at.x, at.y, gun.damagePro);
  },
};

const burst: Shooting = {
  // Fires nothing itself: `update` runs later in the same tick and, with the wait at 0, sends the
  // first bullet.
  action(gun, cannon, at) {
    gun.burstLeft = gun.mainGunD.bn![0];
    gun.burstWait = 0;
    gun.actioning = true;
    gun.face(cannon, at);
  },
  update(gun, cannon) {
    if (!gun.actioning) return;
    if (gun.burstWait <= 0) {
      // The wait is set before the decrement below, so 2 means every second tick, while 0 and 1
      // both mean every tick.
      gun.burstWait = gun.mainGunD.bn![1] ?? 0;
      // `firePos` still belongs to this burst, since no new shot is aimed while `actioning` is
      // set.
      scatter(gun, cannon, gun.firePos!);
      if (--gun.burstLeft <= 0) gun.actioning = false;
    }
    gun.burstWait--;
  },
};

function scatter(gun: CannonBehavior, cannon: BattleAgent, to: Point): void {
  const { logic, cannonBehaviorParam } = gun;
  const d = distance(cannon, to);
  const at = {
    x: cannon.x + (BURST_DISTANCE * (to.x - cannon.x)) / d,
    y: cannon.y + (BURST_DISTANCE * (to.y - cannon.y)) / d,
  };
  gun.face(cannon, at);
  gun.bonus(cannon, at);
  const spread = 100 * cannonBehaviorParam;
  // With a parameter of 1 the offset is a draw out of 100, less 50, in hundredths of a cell.
  // Swapping the x and y draws would move the bullets of a given random sequence.
  const x = at.x + 0.01 * (logic.randomN(spread) - spread / 2);
  const y = at.y + 0.01 * (logic.randomN(spread) - spread / 2);
  logic.FireFlightProps(cannon, x, y, gun.damagePro);
}

const fan: Shooting = {
  action(gun, cannon, at) {
    gun.face(cannon, at);
    gun.bonus(cannon, at);
    const bullets = gun.mainGunD.bn![0];
    // The parameter is the angle between neighbours: 3 bullets at 30 span 60 degrees, from 30
    // below the line of fire to 30 above.
    const spread = gun.cannonBehaviorParam * (bullets - 1);
    const step = spread / (bullets - 1);
    const d = distance(cannon, at);
    const first = angleTo(cannon.x, cannon.y, at.x, at.y) - spread / 2;
    for (let k = 0; k < bullets; k++) {
      const angle = first + k * step;
      // Brings the angle to a whole index from 0 to 359 for the tables: -10 becomes 350 and 370
      // becomes 10.
      const a = ((angle < 0 ? angle + 360 : angle) | 0) % 360;
      const x = cannon.x + d * BattleConst.cos[a]!;
      gun.logic.FireFlightProps(cannon, x, cannon.y + d * BattleConst.sin[a]!, gun.damagePro);
    }
  },
};

const atPoint: Shooting = {
  action(gun, cannon, at) {
    gun.face(cannon, at);
    gun.bonus(cannon, at);
    gun.logic.FireBullet(cannon, undefined, at.x, at.y, gun.damagePro);
  },
};

const atTarget: Shooting = {
  atTarget: true,
  action(gun, cannon) {
    const target = gun.autoLockedTarget;
    // A touch without a target still arrives here with the touched point, and then no bullet is
    // fired.
    if (!target || target.hp <= 0) return;
    gun.face(cannon, target);
    gun.bonus(cannon, target);
    gun.logic.FireBullet(cannon, target, target.x, target.y, gun.damagePro);
  },
};

/** By the first entry of a main gun's `dt`. */
export const shootings = { 1: single, 2: burst, 3: fan, 4: atPoint, 5: atTarget } as const;
