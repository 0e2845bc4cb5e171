import { BaseDialog } from "#main/BaseView";
import { getItemCfg, qualityOf } from "#shared/itemRows";
import { updateItem } from "#uikit/IconUtils";
import { itemName } from "#uikit/itemName";
import type prefab from "./UnionHelpConfirmDialog.prefab";

interface Asked {
  itemId: number;
  count: number;
  callBack(): void;
}

/** There is one wish at a time: better ask. */
export class UnionHelpConfirmDialog extends BaseDialog<typeof prefab, Asked> {
  override oninit(): void {
    const { ui } = this;
    const { itemId, count, callBack } = this.inData;
    const row = getItemCfg(itemId);
    updateItem(ui.item, { itemId, count, click: 2 });
    ui.name.text = itemName(itemId);
    ui.name.style = `q${(row ? qualityOf(row) : 1) as 1}`;
    ui.no.onTap(() => this.close());
    ui.yes.onTap(() => {
      this.close();
      callBack();
    });
  }
}
