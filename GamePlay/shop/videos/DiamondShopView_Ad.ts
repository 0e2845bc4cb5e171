import { tab } from "#content/tab";
import { PRODUCT } from "#content/tables/offers/recharge";
import { BaseLayer, ReflashMergeType, ShowDialog, ShowTips } from "#main/BaseView";
import { getModel } from "#main/ModelManager";
import { format, I18N, Lang } from "#main/text";
import { SystemUtils } from "#shared/SystemUtils";
import { claim } from "#uikit/claim";
import { IconUtils } from "#uikit/IconUtils";
import { itemName } from "#uikit/itemName";
import { setLoaclDataWithUId } from "#uikit/playerStorage";
import type { ShopData } from "../../shell/topBar/shopTabs";
import type prefab from "./DiamondShopView_Ad.prefab";

/** Kept on this device: the player has been here. */
const SEEN = "AdStoreEnterRed";
const MILESTONE = 1;
/** Room for the card below the list. */
const CARD = 144;

/** The cinema: whoever watches gets something, and whoever has the card gets it without watching. */
export class DiamondShopView_Ad extends BaseLayer<typeof prefab, ShopData> {
  override reflashType: number = ReflashMergeType.Part;
  private readonly model = getModel("AdvertiseModel");

  override oninit(): void {
    setLoaclDataWithUId(SEEN, true);
    this.ui.take.onTap(() => this.take());
    this.keepDrawn(() => this.refresh(), "UserModel", "MonthModel");
    this.registerListenerInView("RechargeModel", this, (grant) => {
      if (grant?.rechargeId !== PRODUCT.noVideos || !this.rootNode.shown) return;
      if (getModel("RechargeModel").celebrates(grant)) ShowDialog("recharge", "GetAdCardView");
    });
    getModel("UserModel").reflashData("updateAdvTimes");
  }

  private refresh(): void {
    const { ui, model } = this;
    const isSpared = getModel("MonthModel").getBuyMonthCardCanFreeAd();
    ui.card.visible = !isSpared;
    ui.videos.node.replace({ bottom: isSpared ? 0 : CARD });
    ui.buy.show({ what: Lang("CARD_5"), product: PRODUCT.noVideos });
    ui.videos.show(model.getStoreAds(), ({ name, gift, left, watch }, ad) => {
      const { jumpSystem, imgResource = "", reward, time } = tab.advertiseAdd[ad]!;
      const [itemId, count] = reward?.[0] ?? [0, 0];
      name.text = jumpSystem ? I18N(tab.systemOpen[jumpSystem]!.name) : itemName(itemId);
      if (jumpSystem) gift.show({ icon: imgResource, quality: 3 });
      else IconUtils.updateItem(gift, { itemId, count, click: 2 });
      const isEndless = model.isEndless(ad);
      const isThere = model.getAdLeft(ad) > 0 || isEndless;
      left.text = isEndless ? "∞" : `${model.getAdLeft(ad)}/${time}`;
      watch.text = jumpSystem ? I18N("前往") : isSpared ? I18N("领取") : I18N("观看");
      watch.icon = isSpared || jumpSystem ? "" : "tex/ui/appraisal/video";
      watch.color = !isThere ? "off" : jumpSystem ? "second" : "main";
      watch.onTap(() => this.open(ad));
    });
    this.showMilestone();
  }
  private open(ad: number): void {
    const { model } = this;
    const { jumpSystem } = tab.advertiseAdd[ad]!;
    if (!jumpSystem || !model.getAdLeft(ad)) return model.watch(ad);
    model.adFingerType = model.getadFingerTypeById(ad);
    SystemUtils.systemJump(jumpSystem, undefined, true);
  }

  private get seen(): number {
    const { todayTimes = 0, totalTiems = 0 } = getModel("UserModel").getWatchAdvInfo().times ?? {};
    return tab.adCount[MILESTONE]!.cycle ? todayTimes : totalTiems;
  }
  private get isTaken(): boolean {
    return !!getModel("UserModel").getWatchAdvInfoTimesReward()[MILESTONE];
  }
  private showMilestone(): void {
    const { ui, seen, isTaken } = this;
    const { count, reward } = tab.adCount[MILESTONE]!;
    const missing = Math.max(count - seen, 0);
    const isWaiting = !isTaken && !missing;
    const [itemId, number] = reward[0]!;
    ui.seen.show(Math.min(seen, count), count);
    ui.about.text = isTaken
      ? Lang("ADSTORE_AWARD_GET")
      : missing
        ? format(Lang("ADSTORE_AWARD_COUNT"), missing)
        : I18N("已达成");
    IconUtils.updateItem(ui.prize, { itemId, count: number, click: 2, isGetSp: isTaken });
    ui.take.text = isTaken ? I18N("已领取") : I18N("领取");
    ui.take.color = isWaiting ? "main" : "off";
    ui.manyRed.show(isWaiting);
  }
  private take(): void {
    if (this.isTaken) return ShowTips(I18N("奖励已领取"));
    const missing = tab.adCount[MILESTONE]!.count - this.seen;
    if (missing > 0) return ShowTips(format(Lang("ADSTORE_AWARD_COUNT"), missing));
    claim("PlayerServer", "TakeAdvTimesReward", { ids: [MILESTONE] });
  }
}
