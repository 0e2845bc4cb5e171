import { tab } from "#content/tab";
import { BaseDialog, ReflashMergeType, ShowTips } from "#main/BaseView";
import { getModel } from "#main/ModelManager";
import { format, I18N, Lang } from "#main/text";
import { SHOP_RUN } from "../../../shop/packs/packRules";
import { showRewardView } from "../../rewards";
import { payWithMoney } from "../../spend";
import type prefab from "./BuyItemDetailDialog.prefab";

export interface Pack {
  /** A row of cashGift. */
  cashId: number;
  closeCallBack?: () => void;
}

/** A pack for real money: what is in it, and what it costs. */
export class BuyItemDetailDialog extends BaseDialog<typeof prefab, Pack> {
  override reflashType: number = ReflashMergeType.Part;

  override oninit(): void {
    const { title, gift, left, buy, close } = this.ui;
    const { cashId } = this.inData;
    const { name, price, rechargeId = 0, gift: inside } = tab.cashGift[cashId]!;
    const times = getModel("ActivityCashGiftModel").getBuyNumByOpenIdAndCashId(SHOP_RUN, cashId);
    title.text = Lang(name);
    gift.show(inside);
    left.text = times > 0 ? format(I18N("还能买{0}次"), times) : I18N("全被鸽子买走了，下次早点来。");
    buy.text = times > 0 ? format(I18N("{0}元"), price) : I18N("已售罄");
    buy.color = times > 0 ? "main" : "off";
    const leave = () => {
      this.close();
      this.inData.closeCallBack?.();
    };
    close.onTap(leave);
    buy.onTap(() => (times > 0 ? payWithMoney(rechargeId, Lang(name)) : ShowTips(I18N("已售罄"))));
    this.registerListenerInView("RechargeModel", this, (grant) => {
      if (grant?.rechargeId !== rechargeId) return;
      leave();
      showRewardView({ rewardData: grant });
    });
  }
}
