import { FIRST_VISIT_ACTIVITY } from "#content/settings";
import { Setting, tab } from "#content/tab";
import type { Product } from "#content/tables/offers/recharge";
import { BaseLayer, ReflashMergeType, ShowDialog, ShowTips } from "#main/BaseView";
import { getModel } from "#main/ModelManager";
import { format, I18N, Lang } from "#main/text";
import { claim } from "#uikit/claim";
import { fitShow } from "#uikit/fitShow";
import { IconUtils } from "#uikit/IconUtils";
import { shortNumber } from "#uikit/numbers";
import { getLoaclDataWithUId, setLoaclDataWithUId } from "#uikit/playerStorage";
import { showRewardView } from "#uikit/rewards";
import type { ShopData } from "../../shell/topBar/shopTabs";
import { MONTH_PASS, MonthState } from "../cards/cardRules";
import type prefab from "./DiamondShopView_Diamond.prefab";

/** The first ones of recharge sell diamonds. */
const products = (): Product[] => Object.values(tab.recharge).flatMap((row) => (row!.gem ? row! : []));
const OPEN = 1;
/** Kept on this device: the month pass is still to be told of. */
const TELLS_NEXT = "DIAMOND_SHOP_PASS";
const FIT = { drawn: 440, largest: 0.96, free: 112 };
const HOUR = 3600;

/** Diamonds for money, twice as many the first time, and the month pass. */
export class DiamondShopView_Diamond extends BaseLayer<typeof prefab, ShopData> {
  override reflashType: number = ReflashMergeType.Part;
  private readonly cards = getModel("MonthModel");

  private get pass() {
    return tab.monthCard[MONTH_PASS]!;
  }

  override oninit(): void {
    this.resize();
    this.ui.claim.onTap(() => this.take());
    this.keepDrawn(() => this.refresh(), "MonthModel");
    this.registerListenerInView("RechargeModel", this, (grant) => {
      if (!grant || !this.rootNode.shown) return;
      const { rechargeId } = grant;
      this.refresh();
      if (tab.recharge[rechargeId]?.gem) showRewardView({ rewardData: grant });
      else if (rechargeId === this.pass.payId && getModel("RechargeModel").celebrates(grant))
        ShowDialog("activity", "MonthGetDialog", { config: this.pass });
    });
    this.delayCall(1000, () => this.tellDouble());
    this.checkFirstEnter();
  }
  /** The bar shrinks where the screen is low. */
  override resize(): void {
    const { stage, show } = this.ui;
    fitShow(this.node, stage.node, show.node, FIT);
  }
  override onShow(): void {
    this.resize();
    this.refresh();
  }

  private refresh(): void {
    const { ui } = this;
    ui.goods.show(products(), ({ heap, gem, more, twice, buy }, { id, gem: count = 0 }) => {
      const isFirst = !getModel("RechargeModel").getRechargeTimesById(id);
      heap.pic = `tex/diamonds/${id}`;
      gem.text = shortNumber(count);
      more.text = isFirst ? `+${shortNumber(count)}` : "";
      twice.show(isFirst ? "×2" : "");
      buy.show({ what: format(I18N("{0}钻石"), isFirst ? 2 * count : count), product: id });
    });
    ui.card.visible = this.cards.checkIsCanVis(this.pass);
    if (ui.card.visible) this.showPass();
  }

  private showPass(): void {
    const { ui, cards, pass } = this;
    const state = cards.getCardStateByID(MONTH_PASS);
    const isOwned = cards.getBuyCardById(MONTH_PASS);
    const days = cards.getDayTimes(MONTH_PASS);
    const name = Lang(pass.mcNam);
    ui.name.text = name;
    const coming = cards.getDaysLeft(MONTH_PASS) - Number(state === MonthState.Received);
    ui.left.text = format(I18N("{0}天"), isOwned ? coming : pass.time!);
    ui.gifts.show(pass.item, ({ gift }, [itemId, count]) => IconUtils.updateItem(gift, { itemId, count, click: 2 }));
    ui.perks.text = format(I18N("快速打工 +{0}，收入 +{1}小时"), pass.afkCount!, pass.afkTime! / HOUR);
    ui.claim.visible = isOwned;
    ui.claim.text = days > 1 ? format(I18N("领取{0}天"), days) : I18N(days ? "领取" : "已领取");
    ui.claim.color = state === MonthState.Available ? "main" : "off";
    ui.red.show(state === MonthState.Available);
    ui.renew.visible = !isOwned || cards.isShowSBtn(MONTH_PASS);
    const more = isOwned ? format(I18N("+{0}天"), pass.time!) : "";
    ui.renew.show({ what: name, note: more, product: pass.payId!, color: isOwned ? "second" : "good" });
    this.tellDouble();
  }
  private take(): void {
    if (!this.cards.getCardRedByID(MONTH_PASS)) return ShowTips(I18N("奖励已领取"));
    claim("SubscribeServer", "TakeRwd", { ids: [MONTH_PASS] }, undefined, { type: 2 });
  }
  private tellDouble(): void {
    const left = this.cards.isShowTwoTips(MONTH_PASS) && this.cards.getShowTimeTips(MONTH_PASS);
    this.ui.doubled.visible = !!left;
    if (left) this.ui.double.text = format(I18N("买一送一：{0}"), left);
  }

  /** Whoever comes for the first time gets a present, and the next time hears of the month pass. */
  private checkFirstEnter(): void {
    const isNew = getModel("ActivityModel").getActivtyOpen(Setting[FIRST_VISIT_ACTIVITY]) === OPEN;
    if (isNew && !getModel("RewardModel").getDiamondFirstGift()) {
      setLoaclDataWithUId(TELLS_NEXT, true);
      ShowDialog("recharge", "DiamondFirstGiftDialog");
    } else if (getLoaclDataWithUId(TELLS_NEXT)) {
      setLoaclDataWithUId(TELLS_NEXT, false);
      if (!this.cards.getBuyCardById(MONTH_PASS)) ShowDialog("recharge", "DiamondFirstMonthDialog");
    }
  }
}
