import { DIAMONDS, VIP_POINTS } from "#content/items";
import { tab } from "#content/tab";
import { worth } from "#content/worth";
import { tween } from "#engine/tween";
import { BaseLayer, HintSide, ReflashMergeType, ShowHintView } from "#main/BaseView";
import { getModel } from "#main/ModelManager";
import { format, I18N } from "#main/text";
import { claim } from "#uikit/claim";
import { fitShow } from "#uikit/fitShow";

import { IconUtils } from "#uikit/IconUtils";
import { shortNumber } from "#uikit/numbers";
import type { ShopData } from "../../shell/topBar/shopTabs";
import type prefab from "./DiamondShopView_Vip.prefab";
import { gainLook, gainPicture, gainText } from "./gainText";
import { places } from "./table";
import { gainsOf, pagesFor, topLevel } from "./vipRules";

const FIT = { drawn: 690, largest: 1 };
/** From the middle of a thing's picture to its foot. */
const FOOT = 67;
/** Of what only the next level brings. */
const CHALKED = 90;

/** The best table in the house: a page for each VIP level, with what it brings and its pack. */
export class DiamondShopView_Vip extends BaseLayer<typeof prefab, ShopData> {
  override reflashType: number = ReflashMergeType.Part;
  private readonly user = getModel("UserModel");
  private pages: number[] = [];
  private shown = 1;

  override oninit(): void {
    const { ui, user } = this;
    this.resize();
    const level = user.getViplevel();
    this.pages = pagesFor(level);
    this.show(this.inData?.jumpLevel ?? level);
    ui.left.onTap(() => this.turn(-1));
    ui.right.onTap(() => this.turn(1));
    ui.rules.onTap(() =>
      ShowHintView("globalPrefab", "Wd5_7_small", ui.rules.node, HintSide.Below, { desc: "VIP_RULE" }),
    );
    this.keepDrawn(() => this.refresh(), "ItemModel", "RechargeModel");
    let known = level;
    this.registerListenerInView("UserModel", this, () => {
      const now = user.getViplevel();
      // A new level, and more pages with it.
      this.pages = pagesFor(now);
      if (now > known) this.show(now);
      known = now;
      this.refresh();
    });
  }
  /** The room shrinks where the screen is low. */
  override resize(): void {
    const { stage, show, says } = this.ui;
    const { scale } = fitShow(this.node, stage.node, show.node, FIT);
    // A small one would stand behind the points.
    says.visible = scale > 0.9;
  }
  override onShow(): void {
    this.resize();
    this.refresh();
  }

  private show(level: number): void {
    this.shown = this.pages.includes(level) ? level : this.pages[0]!;
  }
  private turn(by: number): void {
    this.show(this.shown + by);
    this.refresh();
    this.ui.gains.scrollTo(0);
  }

  private refresh(): void {
    this.showPoints();
    this.showTable();
    this.showGains();
    this.showPack();
    const { ui, user, shown, pages } = this;
    ui.title.text = format(I18N("贵宾{0}：{1}"), shown, I18N(tab.vip[shown]!.name));
    ui.left.visible = shown > pages[0]!;
    ui.right.visible = shown < pages.at(-1)!;
    ui.leftRed.show(user.getVipRed(1, shown - 1));
    ui.rightRed.show(user.getVipRed(shown + 1, user.getViplevel()));
  }
  private showPoints(): void {
    const { ui, user } = this;
    const level = user.getViplevel();
    const points = getModel("ItemModel").getItemNumById(VIP_POINTS);
    const next = tab.vip[level + 1];
    ui.badge.pic = user.getVipBgPath(level).replace("/spriteFrame", "");
    ui.level.text = format(I18N("贵宾{0}"), level);
    ui.points.show(points, (next ?? tab.vip[level]!).exp);
    ui.missing.text = next
      ? format(I18N("还差{0}分到贵宾{1}"), next.exp - points, level + 1)
      : I18N("您已达到最高等级");
  }
  /** What has been laid until this level, and what the next one would add. */
  private showTable(): void {
    const { ui, shown } = this;
    ui.things.show(places.slice(0, shown + 1), ({ whole, picture, next, level }, [x, y, size], i) => {
      const isNext = i === shown;
      whole.node.replace({ x, y: FOOT * size - y });
      whole.node.scale = size;
      picture.pic = `tex/vip/thing/${i + 1}`;
      picture.node.opacity = isNext ? CHALKED : 255;
      next.visible = isNext;
      level.text = format(I18N("贵宾{0}"), shown + 1);
    });
  }
  private showGains(): void {
    const { ui, shown } = this;
    ui.from.text = format(I18N("{0}分起"), shortNumber(tab.vip[shown]!.exp));
    ui.gains.show(gainsOf(shown), ({ icon, what, fresh, more }, gain) => {
      const look = gainLook(gain.type);
      icon.pic = gainPicture(gain.type);
      what.text = look.name();
      fresh.visible = !!gain.more;
      more.text = look.text(gain.value);
    });
    ui.next.visible = shown < topLevel();
    const added = gainsOf(shown + 1).filter(({ more }) => more);
    ui.nextText.text = format(
      I18N("贵宾{0}再加：{1}"),
      shown + 1,
      added.map(({ type, more }) => gainText(type, more)).join(" · "),
    );
  }

  private showPack(): void {
    const { ui, user, shown } = this;
    const { award, cost } = tab.vip[shown]!;
    const { level = 0, buy = {} } = user.getVipData();
    ui.pack.text = format(I18N("贵宾{0}礼包"), shown);
    ui.gifts.show(award, ({ gift }, [itemId, count]) =>
      IconUtils.updateItem(gift, { itemId, count, click: 2, isGetSp: !!buy[shown] }),
    );
    const why = shown > level ? I18N("贵宾等级不足") : buy[shown] ? I18N("已经购买过该礼包") : undefined;
    ui.buy.show({
      what: format(I18N("贵宾{0}礼包"), shown),
      text: buy[shown] ? I18N("已买") : I18N("买下礼包"),
      note: format(I18N("在店里值{0}钻石"), shortNumber(worth(award))),
      cost: [DIAMONDS, cost],
      ...(why && { why }),
      buy: () => claim("RechargeServer", "BuyVipGift", { id: shown }, () => this.lift()),
    });
  }
  /** There was something under it. */
  private lift(): void {
    const { cloche } = this.ui;
    const { y } = cloche.node;
    tween(cloche.node)
      .to(0.2, { y: y + 60 }, "quadOut")
      .delay(0.3)
      .to(0.2, { y }, "quadIn")
      .start();
  }
}
