import { BaseDialog } from "#main/BaseView";
import { Lang } from "#main/text";
import type prefab from "./DiamondFirstMonthDialog.prefab";

/** Tells once of the month pass, which stands right behind it. */
export class DiamondFirstMonthDialog extends BaseDialog<typeof prefab> {
  override oninit(): void {
    const { ui } = this;
    ui.about.text = Lang("FIRSTENTR_DIAMONDSTORE_TEXT_4");
    ui.ok.text = Lang("FIRSTENTR_DIAMONDSTORE_TEXT_5");
    ui.ok.onTap(() => this.close());
    ui.close.onTap(() => this.close());
  }
}
