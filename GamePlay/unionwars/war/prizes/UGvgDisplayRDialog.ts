import { LOSERS_BOX, WINNERS_BOX } from "#content/items";
import { BaseDialog } from "#main/BaseView";
import { I18N } from "#main/text";
import { IconUtils } from "#uikit/IconUtils";
import type prefab from "./UGvgDisplayRDialog.prefab";

/** What both sides open after the war. */
export class UGvgDisplayRDialog extends BaseDialog<typeof prefab> {
  override oninit(): void {
    const { winners, others, when } = this.ui;
    IconUtils.updateItem(winners, { itemId: WINNERS_BOX, click: 2 });
    IconUtils.updateItem(others, { itemId: LOSERS_BOX, click: 2 });
    when.text = I18N("{21:10}开箱，参战的人人有份");
  }
}
