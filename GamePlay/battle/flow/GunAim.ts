// The player's finger aims the main gun. The gun fires in a beat of its own, so a quick tap ends between two shots: it
// counts until the gun has fired.
import type { BattleLayout } from "../layouts/common/BattleLayout";

export class GunAim {
  /** Shots when the finger came down; absent while no finger aims. */
  private before: number | undefined;
  private lifted = false;

  constructor(private readonly logic: BattleLayout) {}

  /** In cells of the field. */
  start(x: number, y: number): void {
    if (this.lifted) this.before = undefined;
    this.before ??= this.logic.cannonOperate.size;
    this.lifted = false;
    this.logic.OnTouchStart(x, y);
  }
  end(): void {
    this.lifted = true;
    const { cannon } = this.logic;
    if (!cannon || cannon.hp <= 0 || cannon.auto) this.stop();
    else this.afterTick();
  }
  afterTick(): void {
    if (this.lifted && this.before !== this.logic.cannonOperate.size) this.stop();
  }
  private stop(): void {
    this.before = undefined;
    this.lifted = false;
    this.logic.OnTouchEnd();
  }
}
