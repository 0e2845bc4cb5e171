import { BaseDialog, ReflashMergeType } from "#main/BaseView";
import type prefab from "./MacOsPayDialog.prefab";

/** A computer can't pay: the player scans the code with a phone. `paySpriteFrame`: the picture's address. */
export class MacOsPayDialog extends BaseDialog<typeof prefab, { paySpriteFrame: string; rechargeId?: number }> {
  override reflashType: number = ReflashMergeType.Part;

  override oninit(): void {
    const { ui, inData } = this;
    ui.code.url = inData.paySpriteFrame;
    ui.close.onTap(() => this.close());
    // Nobody pays with the same code twice.
    this.registerListenerInView("RechargeModel", this, (grant) => {
      if (grant?.rechargeId === inData.rechargeId) this.close();
    });
  }
}
