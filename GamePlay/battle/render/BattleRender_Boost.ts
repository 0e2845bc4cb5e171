import { BattleBoostMode, type BattleLogic_Mainline_Boost } from "../layouts/modes/BattleLogic_Mainline_Boost";
import { DashState } from "../layouts/modes/BattleLogic_Mainline_Creater";
import type { BattleAgent } from "../sim/BattleAgent";
import { CreateHeroRender } from "./agents/create";
import { BattleRender_Skill } from "./BattleRender_Skill";
import { GLOW, glow } from "./boost/glow";
import type { BattleSFAnimation } from "./nodes/BattleSFAnimation";

/** Whoever the racing bunker hits flies so far, as a share of the usual way, and lies there for so many seconds. */
const [FAR, LIES] = [1.5, 2];

/** Adds what goes faster than a battle: the dash at the end of a stage, and the race through crowds of dummies. */
export class BattleRender_Boost extends BattleRender_Skill {
  private dashes = false;
  private boostMode = BattleBoostMode.None;
  /** From the first race on. */
  private fliesFar = false;

  private get race(): Partial<BattleLogic_Mainline_Boost> {
    return this.logic as Partial<BattleLogic_Mainline_Boost>;
  }

  override Update(renderTick: number, ticksPerBatch: number, lerp: number): void {
    this.followRace();
    super.Update(renderTick, ticksPerBatch, lerp);
    const dashes = this.race.dashState === DashState.Start;
    if (dashes === this.dashes) return;
    this.dashes = dashes;
    this.camera.dash(dashes);
    if (dashes) this.background.stretchRoad();
  }

  protected override get hurries(): boolean {
    return super.hurries || this.dashes || this.boostMode === BattleBoostMode.Fast;
  }

  private followRace(): void {
    const { boostMode = BattleBoostMode.None } = this.race;
    if (boostMode !== this.boostMode) {
      this.boostMode = boostMode;
      if (boostMode === BattleBoostMode.Fast) this.EnableBoostMode();
      else if (boostMode === BattleBoostMode.Over) this.DisableBoostMode();
    }
    if (boostMode !== BattleBoostMode.None) this.freeDummies();
  }

  /** Nothing is left on the street but the bunker with its gun. */
  private EnableBoostMode(): void {
    const { logic, mode } = this;
    this.Clear();
    this.camera.reset(mode);
    this.bunkers.create(mode, [logic.bunkerArtIndex1, logic.bunkerArtIndex2]);
    this.rollers.Init(logic);
    if (logic.cannon) this.cannon = CreateHeroRender(this, logic.cannon);
    this.fliesFar = true;
    this.dieFlyPro = 1;
    glow(this, true);
    this.rollers.race(GLOW);
  }
  private DisableBoostMode(): void {
    glow(this, false);
    this.rollers.race(undefined);
  }

  /** Whose figure has gone may come again; this update takes the figure away. */
  private freeDummies(): void {
    for (const [id, role] of this.renderAgents) if (!role.visible) this.race.boostPawnIDPool?.push(id);
  }

  override CreatePawnRender(pawn: BattleAgent): BattleSFAnimation {
    const role = super.CreatePawnRender(pawn);
    if (this.fliesFar) {
      role.disK = FAR;
      role.dieDisappearTime = LIES;
    }
    return role;
  }

  override Clear(): void {
    super.Clear();
    this.dashes = false;
  }
}
