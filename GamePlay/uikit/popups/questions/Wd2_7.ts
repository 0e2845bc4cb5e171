import { tab } from "#content/tab";
import { BaseDialog, ReflashMergeType, ShowTips } from "#main/BaseView";
import { getModel } from "#main/ModelManager";
import { format, I18N, Lang } from "#main/text";
import { ask } from "#net/ask";
import { SystemUtils } from "#shared/SystemUtils";
import { adFingerType } from "../../../shop/videos/fingers";
import { restAfterTap } from "../../quickTaps";
import { type Counter, counterOf, leftText } from "./counterRules";
import type prefab from "./Wd2_7.prefab";

const MONTH_CARD = 183;

/** More uses of something limited: for a video, or for diamonds. */
export class Wd2_7 extends BaseDialog<typeof prefab, { reflashId: number; talentType?: number }> {
  override reflashType: number = ReflashMergeType.Part;

  private get counter(): Counter {
    return counterOf(this.inData.reflashId, this.inData.talentType);
  }

  override oninit(): void {
    const { ui } = this;
    ui.ad.onTap(() => this.watch());
    ui.buy.onTap(() => this.pay());
    ui.card.text = Lang("MONTHCARD_FREEAD_TIPS_3");
    ui.card.onTap(() => SystemUtils.systemJump(MONTH_CARD, undefined, true));
    this.registerListenerInView("UserModel", this, (tag) => tag === "updateAdvTimes" && this.refresh());
    this.keepDrawn(() => this.refresh(), "ItemModel", "RefreshModel");
    getModel("AdvertiseModel").showADGuide(ui.ad.node, adFingerType.Dungeon);
  }

  private refresh(): void {
    const { ui } = this;
    const { uses, ads, purchases, price } = this.counter;
    const enough = getModel("ItemModel").getDiamonNum() >= price;
    const isSpared = getModel("MonthModel").getBuyMonthCardCanFreeAd();
    ui.desc.text = format(Lang("Z_13"), Math.max(uses, 0));
    ui.videos.visible = ads.of > 0;
    ui.card.visible = ads.of > 0 && !isSpared;
    ui.ad.show({
      text: I18N(isSpared ? "直接领取" : "看个视频"),
      color: ads.left > 0 ? "good" : "off",
    });
    ui.adsLeft.text = leftText(ads);
    ui.buy.show({
      text: I18N("加一次"),
      icon: "tex/ui/icon/diamond",
      cost: price,
      enough,
      color: purchases.left > 0 ? "main" : "off",
    });
    ui.buysLeft.text = leftText(purchases);
  }

  private watch(): void {
    if (this.counter.ads.left <= 0) return ShowTips(I18N("广告次数已用完"));
    const id = tab.reflashBuy[this.inData.reflashId]!.ggsd!;
    getModel("AdvertiseModel").playAd(id, 2, true, () => ShowTips(I18N("购买成功")));
  }
  private pay(): void {
    const { purchases, price } = this.counter;
    if (purchases.left <= 0) return ShowTips(I18N("购买次数已用完"));
    if (getModel("ItemModel").getDiamonNum() < price) return ShowTips(I18N("钻石不足"));
    restAfterTap(this);
    const request = { id: this.inData.reflashId, count: 1 };
    ask("RefreshServer", "Buy", request, () => ShowTips(I18N("购买成功")));
  }
}
