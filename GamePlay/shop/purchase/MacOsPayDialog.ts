import { BaseDialog } from "#main/BaseView";
import type prefab from "./MacOsPayDialog.prefab";

/** A computer can't pay: the player scans the code with a phone. `paySpriteFrame`: the picture's address. */
export class MacOsPayDialog extends BaseDialog<typeof prefab, { paySpriteFrame: string }> {
  override oninit(): void {
    this.ui.code.url = this.inData.paySpriteFrame;
    this.ui.close.onTap(() => this.close());
  }
}
