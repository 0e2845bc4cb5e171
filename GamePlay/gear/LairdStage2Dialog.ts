/*
 * Celebrates a stage the boss has just taken, with the main gun standing on the stall. The model
 * already holds the new stage, so the old stall is that of one stage less. If the two stalls
 * differ, the old one is exchanged for the new one before the player's eyes.
 */
import { tween } from "#engine/tween";
import { getModel } from "#main/ModelManager";
import { burst } from "../heroes/skills/unlockBurst";
import { Celebration, type Done } from "../heroes/stages/Celebration";
import { stallOf } from "../heroes/stages/stageChange";

/** Seconds for which the old stall may say goodbye. */
const OLD = 0.6;

/** The shop has taken the stage; with some of them it gets a new stall. */
export class LairdStage2Dialog extends Celebration<Done> {
  override readonly sound = "sound/levelUp";
  private get stage(): number {
    return getModel("HeroesModel").getData().laird.stage;
  }
  protected figure(): string {
    const heroes = getModel("HeroesModel");
    return heroes.fullSizeOf(heroes.mainGunId);
  }
  override setEnterData(): void {
    // Both stalls, since the second is put in during the tween.
    this.preloadResList = [this.figure(), stallOf(this.stage - 1), stallOf(this.stage)];
  }
  override oninit(): void {
    super.oninit();
    const { ground, figure } = this.ui;
    const [old, now] = [stallOf(this.stage - 1), stallOf(this.stage)];
    ground.visible = true;
    ground.pic = old;
    figure.node.replace({ w: 372, h: 360, bottom: 104 });
    // Stages can share a stall, and then nothing has to change.
    if (now === old) return;
    tween(ground.node)
      .delay(OLD)
      .to(0.12, { scale: 0.8 }, "quadIn")
      .call(() => {
        // Swapped after 0.6 + 0.12 seconds, when the stall is smallest.
        ground.pic = now;
        burst(ground.node);
      })
      .to(0.3, { scale: 1 }, "backOut")
      .start();
  }
}
