import { Piece } from "#engine/build";
import type { Names } from "#engine/prefab";
import { shortNumber } from "#uikit/numbers";
import type { topEntryKids } from "./parts";

/** Of an entry that also shows what comes in, and what that takes of it. */
const [WIDE, GAIN] = [264, 112];
const MARGIN = 14;

export class TopEntry extends Piece<Names<typeof topEntryKids>> {
  private _takesGain = false;

  set takesGain(on: boolean) {
    this._takesGain = on;
    this.node.replace({ w: on ? WIDE : "fill" });
  }
  /** What the running stage has brought so far; 0 takes it away. `hot`: it counts double. */
  showGain(amount: number, hot: boolean): void {
    const { gain, chip } = this.ui;
    gain.text = amount ? `+${shortNumber(amount)}` : "";
    gain.style = hot ? "hotGainOnTop" : "gainOnTop";
    if (this._takesGain) chip.keepFree(amount ? GAIN : MARGIN);
  }
}
