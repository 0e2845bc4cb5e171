import { BaseModel } from "#main/BaseModel";
import { ScheduleManager } from "#main/ScheduleManager";
import { ViewManager } from "#main/ViewManager";
import { send } from "#net/ServerManager";
import { known, street } from "#shared/guideNow";
import { GameTrackUtils } from "../sdk/GameTrackUtils";
import { GameConst } from "../startup/GameConst";
import { Guide } from "./Guide";
import { steps } from "./steps";

/** After the last step. */
const OVER = steps.length + 1;
/** From this step on the player's data do not tell it alone. */
const FREE = 7;
const EVERY = 100;

/** Which step of the guide the player is at: 1 to 8 while it runs, 9 after it. */
export class GuideModel extends BaseModel {
  private step = OVER;
  private readonly guide = new Guide();

  /** The step that the server has kept: at every login and after midnight. */
  setData(saved: number): void {
    const schedule = ScheduleManager.Instance();
    schedule.CleanDelayCall(this);
    // With the street open it is the same player, whose line was lost or whose day has changed.
    if (!street()) {
      known.forget();
      this.guide.forget();
    }
    // Steps ask what the player can do while they are guided.
    GameConst.Guiding = true;
    this.take(this.fitting(saved < FREE ? 1 : saved));
    if (this.step < OVER) schedule.DelayCall(EVERY, this, () => this.lead());
  }
  override getDataByKey(): number {
    return this.step;
  }
  /** The first from here on that fits the player's data. */
  private fitting(from: number): number {
    let step = from;
    while (step < OVER && !steps[step - 1]!.fits()) step++;
    return step;
  }

  /** A forced step runs: only what it points at can be tapped, and nothing else asks for attention. */
  isGuiding(): boolean {
    return GameConst.Guiding;
  }
  getCurGuideIndex(): number {
    return this.step;
  }
  /** Others hear of it, and so does the server. */
  setCurGuideIndex(step: number): void {
    if (step === this.step) return;
    this.take(step);
    send("PlayerServer", "SaveGuide", {});
    GameTrackUtils.TrackAll("GameGuide", { guideIndex: step });
    this.reflashData();
  }
  private take(step: number): void {
    this.step = step;
    const forced = steps[step - 1]?.free === undefined && step < OVER;
    GameConst.Guiding = ViewManager.Instance().guide.running = forced;
  }

  private lead(): void {
    this.setCurGuideIndex(this.fitting(this.step));
    this.guide.lead(this.step);
    if (this.step >= OVER) ScheduleManager.Instance().CleanDelayCall(this);
  }
}
