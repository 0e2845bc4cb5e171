import { AudioManager } from "#main/AudioManager";
import { BaseDialog } from "#main/BaseView";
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

/** Somebody has become better: what has changed, until the next tap. */
export abstract class Celebration<D extends Done> extends BaseDialog<ReturnType<typeof stageDone>, D> {
  protected abstract readonly sound: string;
  protected abstract figure(): string;
  /** Whose skill it shows. */
  protected heroId?(): number;

  override oninit(): void {
    const { change, updateCall } = this.inData;
    AudioManager.playSound(this.sound);
    showStage(this.ui, change, this.heroId?.());
    this.ui.figure.pic = this.figure();
    this.delayCall(
      SETTLE,
      () =>
        this.ui.outside.onTap(() => {
          this.close();
          updateCall?.();
        }),
      1,
    );
  }
}
