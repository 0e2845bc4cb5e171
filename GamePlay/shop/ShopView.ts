import { tab } from "#content/tab";
import { tween } from "#engine/tween";
import { BaseView, ShowTips } from "#main/BaseView";
import { getModel } from "#main/ModelManager";
import { format, I18N, Lang, LangWithParam } from "#main/text";
import { ask } from "#net/ask";
import { MarketType } from "#shared/ConstUtils";
import { DateTool } from "#shared/DateTool";
import { SystemUtils } from "#shared/SystemUtils";
import { readShops, shopCoins } from "#uikit/enterShop";
import { itemPicture } from "#uikit/icons/itemLook";
import { itemName } from "#uikit/itemName";
import { dialogWd1_3 } from "#uikit/openPopups";
import type { TopNodeData } from "../shell/topBar/record";
import { MONTH_PASS } from "./cards/cardRules";
import { changing, restockTimes } from "./restock";
import type prefab from "./ShopView.prefab";
import { streetOrder } from "./tabOrder";

/** Seconds after which the server has filled the shelves. */
const SETTLED = 3;
/** Seconds in which somebody fills them by hand. */
const FILLING = 0.3;
/** The page of the cards that bring something every day: an entry of the street, and its activity. */
const CARDS: [number, number][] = [[9, 1]];
/** On the screen the oldest one stands on top. */
const shops = () => streetOrder(Object.values(tab.shopType).map((row) => row!)).map(({ id }) => id);

/** The shops for what players win: each coin has its own, and its own keeper. */
export class ShopView extends BaseView<typeof prefab, { marketType: MarketType; itemId?: number | undefined }> {
  override readonly music = "music/counter";
  private readonly model = getModel("MarketModel");
  private shop: number = MarketType.Common;

  private get row() {
    return tab.shopType[this.shop]!;
  }
  private get next(): number | undefined {
    return restockTimes(this.row.reType, getModel("UserModel").getServerTime(), DateTool.serverTimeZone)[1];
  }
  override getTopNodeData(): TopNodeData {
    return { showNode: shopCoins(this.shop) };
  }

  override oninit(): void {
    const { ui, model, inData } = this;
    this.shop = inData.marketType;
    const all = shops();
    ui.tabs.choose(all.indexOf(this.shop));
    ui.tabs.allowed = (i) => this.isOpen(all[i]!);
    ui.tabs.changed = (i) => this.enter(all[i]!);
    ui.refill.onTap(() => this.refill());
    ui.pass.onTap(() => SystemUtils.jumpActivity(CARDS));
    this.keepDrawn(() => this.refresh(), "MarketModel", "ItemModel", "MonthModel");
    this.delayCall(1000, () => this.tellTime());
    const wanted = model.getMarketDataBytype(this.shop).findIndex(({ id }) => tab.shop[id!]!.item[0] === inData.itemId);
    if (wanted > 0) ui.goods.scrollTo(wanted - 1, 0.5);
    this.registerListenerInView("UserModel", this, (tag) => tag === "ZERO_REFRESH" && readShops());
    for (const type of all) this.waitFor(type);
  }
  /** Reads the shelves anew once a season has filled them. */
  private waitFor(type: number): void {
    const now = getModel("UserModel").getServerTime();
    const next = restockTimes(tab.shopType[type]!.reType, now, DateTool.serverTimeZone)[1];
    if (next) this.AddTimer(next + SETTLED, () => readShops());
  }
  private isOpen(type: number): boolean {
    return SystemUtils.mayOpen(tab.shopType[type]!.open);
  }
  private enter(shop: number): void {
    this.shop = shop;
    this.refreshTopNode();
    this.refresh();
    this.ui.goods.scrollTo(0);
  }

  private refresh(): void {
    const { ui, model, shop } = this;
    const { title, hello, joke, keeper, rePrice = [] } = this.row;
    const seen = new Set(model.getMarketTabs().map(({ id }) => id));
    for (const [i, id] of shops().entries()) {
      ui.tabs.showTab(i, seen.has(id));
      ui.tabs.lock(i, !SystemUtils.isOpen(tab.shopType[id]!.open));
      ui.tabs.red(i, model.shopTabRed(id));
    }
    ui.title.text = Lang(title);
    ui.hello.text = Lang(hello);
    ui.joke.text = Lang(joke);
    ui.keeper.show(`tex/hero/${keeper}`);
    ui.goods.show(model.getMarketDataBytype(shop), ({ card }, goods) => card.show(goods));
    const most = model.getRefreshLimitTimes(shop);
    const used = model.getMarketRefreshNum(shop);
    ui.refill.visible = most > 0 && rePrice.length > 0;
    if (ui.refill.visible) {
      const [item, price] = this.refillPrice;
      ui.refill.show({
        text: format(I18N("补货 {0}/{1}"), Math.max(most - used, 0), most),
        ...(price ? { icon: itemPicture(item), cost: price } : { cost: I18N("免费") }),
        ...(this.isFull && { why: I18N("货还齐着") }),
        color: used < most && !this.isFull ? "second" : "off",
      });
    }
    ui.pass.visible = ui.line.visible =
      !getModel("MonthModel").getBuyCardById(MONTH_PASS) && SystemUtils.checkActivityOpen(CARDS);
    this.tellTime();
  }
  private tellTime(): void {
    const { ui, next } = this;
    ui.clock.visible = ui.time.visible = !!next;
    if (!next) return;
    const left = DateTool.secondsTo(next);
    ui.time.text = format(I18N("{0}后换新货"), DateTool.leftTimeFormat(left));
  }

  // ---- filling the shelves by hand
  /** Nothing would change. */
  private get isFull(): boolean {
    return !changing(this.model.getMarketDataBytype(this.shop)).length;
  }
  private get refillPrice(): readonly [item: number, price: number] {
    const { rePrice = [] } = this.row;
    return rePrice[this.model.getMarketRefreshNum(this.shop)] ?? rePrice.at(-1)!;
  }
  private refill(): void {
    const { model, shop } = this;
    const [item, price] = this.refillPrice;
    if (this.isFull) return ShowTips(I18N("货还齐着"));
    if (getModel("ItemModel").getItemDataById(item).count < price) return ShowTips(Lang("SHOP_TIPS1"));
    if (model.getMarketRefreshNum(shop) >= model.getRefreshLimitTimes(shop)) return ShowTips(Lang("SHOP_RE"));
    if (model.refreshFlag) return this.fill();
    const cost = price ? `${itemName(item)} ×${price}` : I18N("免费");
    dialogWd1_3({
      title: I18N("刷  新"),
      rxdesc: LangWithParam(this.shop === MarketType.Common ? "SHOP_TIPS3" : "SHOP_TIPS2", [cost]),
      select: model.refreshFlag,
      callback1: () => this.fill(),
      callback3: (on) => void (model.refreshFlag = on),
    });
  }
  private fill(): void {
    const { goods } = this.ui;
    ask("MarketServer", "Refresh", { ids: [this.shop] }, () => {
      tween(goods.node).to(FILLING, { opacity: 0 }).to(FILLING, { opacity: 255 }).start();
    });
  }
}
