import type { FundConfig } from "#content/tables/offers/fundConfig";
import { worthInYuan } from "#content/worth";
import { BaseDialog, ReflashMergeType } from "#main/BaseView";
import { format, I18N } from "#main/text";
import { updateItem } from "#uikit/IconUtils";
import type prefab from "./ActKaiFuJiJinRewardDialog.prefab";
import { rowsOf } from "./fundRules";

/** What a fund brings, stage by stage. */
export class ActKaiFuJiJinRewardDialog extends BaseDialog<typeof prefab, { foundData: FundConfig }> {
  override reflashType: number = ReflashMergeType.Part;
  override oninit(): void {
    const { ui } = this;
    const { foundData } = this.inData;
    const rows = rowsOf(foundData);
    const what = I18N(foundData.name);
    ui.title.text = what;
    ui.gifts.show(rows, ({ gift, when }, { giftP, conD }) => {
      const [itemId, count] = giftP.at(-1)!;
      updateItem(gift, { itemId, count, click: 2 });
      when.text = format(I18N("第{0}关"), conD);
    });
    const note = format(I18N("在店里值{0}元"), worthInYuan(rows.flatMap(({ giftP }) => giftP)));
    ui.buy.show({ what, text: what, product: foundData.recharge, note });
    this.registerListenerInView("RechargeModel", this, (grant) => {
      if (grant?.rechargeId === foundData.recharge) this.close();
    });
  }
}
