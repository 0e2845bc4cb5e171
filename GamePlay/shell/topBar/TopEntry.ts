import { Piece } from "#engine/build";
import type { Names } from "#engine/prefab";
import { shortNumber } from "#uikit/numbers";
import type { topEntryKids } from "./parts";

/** Gold needs room for what comes in. */
const WIDE = 264;

export class TopEntry extends Piece<Names<typeof topEntryKids>> {
  set wide(on: boolean) {
    this.node.replace({ w: on ? WIDE : "fill" });
  }
  /** What the running stage has brought so far; 0 takes it away. `hot`: it counts double. */
  showGain(amount: number, hot: boolean): void {
    const { gain } = this.ui;
    gain.text = amount ? `+${shortNumber(amount)}` : "";
    gain.style = hot ? "hotGainOnTop" : "gainOnTop";
  }
}
