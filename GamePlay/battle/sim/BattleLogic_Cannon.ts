import type { BattleAgent } from "./BattleAgent";
import { BattleConst } from "./BattleConst";
import { BattleLogic_Calculation } from "./BattleLogic_Calculation";
import { CannonBehavior } from "./cannon/CannonBehavior";
import type { BattleInfo } from "./types";

/** Lets the main guns shoot. The battlefields' levels stand on this one. */
export abstract class BattleLogic_Cannon extends BattleLogic_Calculation {
  cannonBehaviors = new CannonBehavior(this, 1);
  /** Only in modes whose second side has a gun. */
  enemyCannonBehaviors: CannonBehavior | undefined = undefined;
  /** Whether a finger aims the player's gun; where none does, a record only tells when the gun fired. */
  readonly aimedByHand: boolean = true;

  /** Whom the main gun of camp 1 aims at by itself. */
  abstract CannonFindAutoTarget(): BattleAgent | undefined;
  /** The same for camp 2, in modes where it has a gun. */
  CannonFindAutoTarget2(): BattleAgent | undefined {
    return undefined;
  }

  override Init(info: BattleInfo): void {
    super.Init(info);
    this.cannonBehaviors = new CannonBehavior(this, 1);
    this.enemyCannonBehaviors = BattleConst.EnemyCannon.has(this.mode) ? new CannonBehavior(this, 2) : undefined;
  }

  /** Called once the guns exist. */
  InitCannonBehavior(): void {
    this.cannonBehaviors.InitCannonBehavior(this.cannon);
    this.enemyCannonBehaviors?.InitCannonBehavior(this.enemyCannon);
  }

  /** The player's touch in cells, or none. */
  DoCannonAction(x?: number, y?: number): void {
    this.cannonBehaviors.DoCannonAction(x, y);
  }

  UpdateCannon(tick: number): void {
    this.cannonBehaviors.UpdateCannon(tick);
    this.enemyCannonBehaviors?.UpdateCannon(tick);
  }
}
