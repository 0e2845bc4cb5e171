import { BattleConst } from "../sim/BattleConst";
import type { CannonBehavior } from "../sim/cannon/CannonBehavior";
import { BattleState } from "../sim/enums";
import { BattleRender_Main } from "./BattleRender_Main";
import { degrees } from "./measures";
import { type BattleEffectSFAnimation, keepEffect } from "./nodes/BattleEffectSFAnimation";

/** Effects of a gun are drawn pointing upwards. */
const UPWARDS = 270;
/** Share of the turn that is made in an update. */
const TURN = 0.6;

/** Adds what comes out of the main guns: it turns to where they fire. */
export abstract class BattleRender_Operation extends BattleRender_Main {
  /** By camp. */
  private readonly shots: (BattleEffectSFAnimation | undefined)[] = [];

  override Update(renderTick: number, ticksPerBatch: number, lerp: number): void {
    super.Update(renderTick, ticksPerBatch, lerp);
    this.updateShot(1, this.logic.cannonBehaviors);
    this.updateShot(2, this.logic.enemyCannonBehaviors);
  }

  private updateShot(camp: number, gun: CannonBehavior | undefined): void {
    const effect = this.logic.state === BattleState.Over ? undefined : gun?.effect;
    const cannon = gun?.cannon;
    let shot = this.shots[camp];
    if (!effect || !cannon) {
      shot?.destroy();
      this.shots[camp] = undefined;
      return;
    }
    const angle = degrees(effect.y - cannon.y, effect.x - cannon.x) + UPWARDS;
    if (shot) {
      const turn = ((((angle - shot.angle) % 360) + 540) % 360) - 180;
      shot.angle += TURN * turn;
      return;
    }
    const scale = effect.scale * BattleConst.ObjScale;
    shot = keepEffect(this.scene.eff_up_node, effect.name, cannon.x, cannon.y, scale);
    shot.angle = angle;
    this.shots[camp] = shot;
  }

  override Clear(): void {
    super.Clear();
    this.shots.length = 0;
  }
}
