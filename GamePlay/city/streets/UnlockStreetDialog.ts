import { BaseDialog } from "#main/BaseView";
import { showStreet } from "./showStreet";
import type prefab from "./UnlockStreetDialog.prefab";

/** A street that has opened. */
export class UnlockStreetDialog extends BaseDialog<typeof prefab, { streetId: number }> {
  override readonly sound = "sound/unlock";
  override oninit(): void {
    showStreet(this.ui, this.inData.streetId);
  }
}
