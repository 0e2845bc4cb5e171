import { BaseDialog } from "#main/BaseView";
import type prefab from "./DemoEndDialog.prefab";

/** After the third victory: that was it, and what the whole game has besides. However it closes, all begins anew. */
export class DemoEndDialog extends BaseDialog<typeof prefab, { again: () => void }> {
  override oninit(): void {
    this.ui.again.onTap(() => this.close());
  }
  override close(): void {
    super.close();
    this.inData.again();
  }
}
