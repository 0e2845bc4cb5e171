import { symbolAuthors } from "#content/symbolAuthors.gen";
import { BaseDialog } from "#main/BaseView";
import type prefab from "./CreditsDialog.prefab";

/** Who made what we did not draw ourselves. */
export class CreditsDialog extends BaseDialog<typeof prefab> {
  override oninit(): void {
    this.ui.authors.text = symbolAuthors.join(", ");
  }
}
