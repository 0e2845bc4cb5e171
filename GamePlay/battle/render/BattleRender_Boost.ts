import { DashState } from "../layouts/modes/BattleLogic_Mainline_Creater";
import { BattleRender_Skill } from "./BattleRender_Skill";

/** Adds the dash at the end of a stage: the bunker drives ahead at full speed. */
export class BattleRender_Boost extends BattleRender_Skill {
  private dashes = false;

  override Update(renderTick: number, ticksPerBatch: number, lerp: number): void {
    super.Update(renderTick, ticksPerBatch, lerp);
    const dashes = (this.logic as { dashState?: DashState }).dashState === DashState.Start;
    if (dashes === this.dashes) return;
    this.dashes = dashes;
    this.camera.dash(dashes);
  }

  protected override get hurries(): boolean {
    return super.hurries || this.dashes;
  }

  override Clear(): void {
    super.Clear();
    this.dashes = false;
  }
}
