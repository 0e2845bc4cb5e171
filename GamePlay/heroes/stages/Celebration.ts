import type { Sound } from "#content/sounds/sounds";
import type { Node } from "#engine/Node";
import { tween } from "#engine/tween";
import { BaseDialog } from "#main/BaseView";
import { unlockBurst } from "../skills/unlockBurst";
import type { stageDone } from "./parts";
import { showStage } from "./showStage";
import type { StageChange } from "./stageChange";

export interface Done {
  change: StageChange;
  /** After the player has seen it. */
  updateCall?: () => void;
}
/** Taps in the first moment are still meant for the button that led here. */
const SETTLE = 300;
/** Seconds. */
const APPEAR = 0.3;

/** Somebody has become better: what has changed, until the next tap. */
export abstract class Celebration<D extends Done> extends BaseDialog<ReturnType<typeof stageDone>, D> {
  abstract override readonly sound: Sound;
  protected abstract figure(): string;
  /** Whose skill it shows. */
  protected heroId?(): number;

  /** Who is celebrated should not come late. */
  override setEnterData(): void {
    this.preloadResList = [this.figure()];
  }
  override oninit(): void {
    const { change, updateCall } = this.inData;
    showStage(this.ui, change, this.heroId?.());
    if (change.gift?.skillId) unlockBurst(this.ui.skill);
    else this.appear(this.ui.gift.node);
    this.ui.figure.pic = this.figure();
    this.delayCall(
      SETTLE,
      () => {
        // The list of changes would keep a tap for itself.
        for (const place of [this.ui.outside, this.ui.changes])
          place.onTap(() => {
            this.close();
            updateCall?.();
          });
      },
      1,
    );
  }
  private appear(gift: Node): void {
    gift.opacity = 0;
    tween(gift).to(APPEAR, { opacity: 255 }).start();
  }
}
