// The player's finger aims the main gun. The gun fires in a beat of its own, so a quick tap ends between two shots: it
// counts until the gun has fired, and for longer while somebody still learns to hold it.
import type { BattleLayout } from "../layouts/common/BattleLayout";

export class GunAim {
  /** For so many ms a lifted finger still aims: whoever taps once a second fires on. */
  lingers = 0;
  /** Shots when the finger came down; absent while no finger aims. */
  private before: number | undefined;
  /** ms for which the finger that was lifted still aims. */
  private left: number | undefined;

  constructor(private readonly logic: BattleLayout) {}

  get aims(): boolean {
    return this.before !== undefined;
  }
  /** In cells of the field. */
  start(x: number, y: number): void {
    if (this.left !== undefined) this.before = undefined;
    this.before ??= this.logic.cannonOperate.size;
    this.left = undefined;
    this.logic.OnTouchStart(x, y);
  }
  end(): void {
    this.left = this.lingers;
    const { cannon } = this.logic;
    if (!cannon || cannon.hp <= 0 || cannon.auto) this.stop();
    else this.stopInTime();
  }
  afterTick(): void {
    if (this.left === undefined) return;
    this.left -= this.logic.TickFrame;
    this.stopInTime();
  }
  private stopInTime(): void {
    if (this.left! <= 0 && this.before !== this.logic.cannonOperate.size) this.stop();
  }
  private stop(): void {
    this.before = this.left = undefined;
    this.logic.OnTouchEnd();
  }
}
