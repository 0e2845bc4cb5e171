/*
 * Shows what the pass pays level by level and sells it. The caller hands over the season's row,
 * whose `rechargeId` is both the product on the button and the grant that closes the dialog.
 */
import type { SeasonFund } from "#content/tables/offers/seasonFund";
import { worthInYuan } from "#content/worth";
import { BaseDialog, ReflashMergeType } from "#main/BaseView";
import { getModel } from "#main/ModelManager";
import { format, I18N } from "#main/text";
import { updateItem } from "#uikit/IconUtils";
import type prefab from "./SeasonBuySuperDialog.prefab";

/** What the pass brings, level by level. */
export class SeasonBuySuperDialog extends BaseDialog<typeof prefab, { foundData: SeasonFund }> {
  override reflashType: number = ReflashMergeType.Part;
  override oninit(): void {
    const { ui } = this;
    const { rechargeId } = this.inData.foundData;
    const rows = getModel("SeasonPassModel").getSeasonConfigData();
    ui.gifts.show(rows, ({ gift, when }, row) => {
      // A cell has room for one gift, the first of its row; the worth below adds up the whole
      // `payGift`.
      const [itemId, count] = row.payGift[0]!;
      updateItem(gift, { itemId, count, click: 2 });
      when.text = format(I18N("{0}级"), row.level);
    });
    const what = I18N("赛季通行证");
    const all = worthInYuan(rows.flatMap(({ payGift }) => payGift));
    ui.buy.show({ what, text: what, product: rechargeId, note: format(I18N("在店里值{0}元"), all) });
    this.registerListenerInView("RechargeModel", this, (grant) => {
      // Grants of other products leave the dialog open.
      if (grant?.rechargeId === rechargeId) this.close();
    });
  }
}
