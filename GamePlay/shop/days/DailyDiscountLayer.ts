/*
 * Shows one day's bargains and lets the player leaf through the days, up to tomorrow. The chosen
 * day is the page's own state, while the numbers sold live in the model. Opening the page,
 * choosing a day and a timer each ask the server for that day's goods; the answer goes into the
 * model, whose change draws the page again. Buying is left to the server, and the page merely
 * works out beforehand why it would refuse.
 */
import { tab } from "#content/tab";
import type { Bargain } from "#content/tables/offers/dailyDiscount";
import { savedBy, worth } from "#content/worth";
import { BaseLayer, ShowTips } from "#main/BaseView";
import { getModel } from "#main/ModelManager";
import { format, I18N } from "#main/text";
import { ask } from "#net/ask";
import { claim } from "#uikit/claim";
import { fitShow } from "#uikit/fitShow";
import { IconUtils } from "#uikit/IconUtils";
import { itemName } from "#uikit/itemName";
import type { ActLayerInitData } from "../../activities/pages";
import { countDown } from "../../activities/room";
import { bargainsOf, Offer, offerOf, type Sold } from "./bargainRules";
import type prefab from "./DailyDiscountLayer.prefab";

/**
 * `drawn` is the height of `show` in the prefab and has to follow it.
 */
const FIT = { drawn: 560, largest: 1 };
/** All players buy from one stock: it is read anew so often, in ms. */
const POLL = 5000;
/**
 * In ms. The red dots stay for a moment after the page opens, then go out for the rest of the day.
 */
const SEEN_AFTER = 1000;

/** Two bargains a day: one for everybody, one for important customers. */
export class DailyDiscountLayer extends BaseLayer<typeof prefab, ActLayerInitData> {
  private readonly model = getModel("DailyDiscountModel");
  private day = 1;

  /**
   * Read anew on each use, so the locks follow when the server's day changes under an open page;
   * the chosen day stays where it was.
   */
  private get today(): number {
    return getModel("UserModel").serverOpenDay;
  }
  /**
   * The activity needs at least one bargain: the largest of none is -Infinity, and the strip would
   * be empty.
   */
  private get days(): number {
    return Math.max(...bargainsOf(this.inData.actId).map(({ day }) => day));
  }

  override oninit(): void {
    const { ui, inData } = this;
    this.resize();
    const { title, artTitle = title } = tab.activity[inData.actId]!;
    ui.title.text = I18N(artTitle);
    countDown(this, inData, ui.time);
    // When the server is older than the bargains, the last day is shown: on day 9 with 7 days of
    // bargains, day 7.
    this.day = Math.min(this.today, this.days);
    this.keepDrawn(() => this.refresh(), "DailyDiscountModel", "UserModel");
    // The first four days leave the strip at its start; day 6 scrolls to 2.
    ui.days.scrollTo(Math.max(this.day - 4, 0));
    this.read();
    this.delayCall(POLL, () => this.read());
    this.delayCall(SEEN_AFTER, () => this.model.keepSeen(), 1);
  }
  /** The barber's shop shrinks where the screen is low. */
  override resize(): void {
    const { stage, show } = this.ui;
    fitShow(this.node, stage.node, show.node, FIT);
  }
  private read(): void {
    const { openId } = this.inData;
    const { day } = this;
    // Tomorrow can be chosen but is not asked about. Its goods stay unknown, which `offerOf` reads
    // as not yet on sale.
    if (day > this.today || !getModel("ActivityModel").getOpenByOpenId(openId)) return;
    // An answer that arrives after another day was chosen still fits, because goods are merged
    // under their own ids.
    ask("DailyDiscountServer", "GetGoods", { openId, day }, ({ goods }) => this.model.updateGoods(openId, goods));
  }

  private refresh(): void {
    const { ui, model, inData, today } = this;
    const { openId, actId } = inData;
    const all = Array.from({ length: this.days }, (_, i) => i + 1);
    ui.days.show(
      all,
      ({ tag, number, lock, soon, red }, day) => {
        const isLater = day > today + 1;
        tag.pic = day === this.day ? "tex/bargains/now" : isLater ? "tex/bargains/later" : "tex/bargains/day";
        number.text = day;
        lock.visible = isLater;
        soon.visible = day === today + 1;
        red.show(model.getDayData(openId, day).red);
      },
      { tag: (day) => this.choose(day) },
    );
    const goods = model.getActData(openId) ?? {};
    ui.mirrors.show(bargainsOf(actId, this.day), (cell, row) => this.showBargain(cell, row, goods[row.id]));
  }
  private choose(day: number): void {
    // On day 3, a tap on day 5 tells of 2 more days, while day 4 opens.
    if (day > this.today + 1) return ShowTips(format(I18N("再过{0}天"), day - this.today));
    if (day === this.day) return;
    this.day = day;
    // Draws at once from what is known already; the answer to `read` then brings the numbers up to
    // date.
    this.refresh();
    this.read();
  }

  private showBargain(cell: (typeof this.ui.mirrors.cells)[number], row: Bargain, sold: Sold | undefined): void {
    const { vipLimit, goods, price2, perNum, totalNum } = row;
    const [itemId, count] = goods;
    // Unknown goods look like untouched stock here; `whyNot` is what keeps them from being bought.
    const { times = 0, totalTimes = 0 } = sold ?? {};
    const name = itemName(itemId);
    cell.mirror.pic = vipLimit ? "tex/bargains/golden" : "tex/bargains/mirror";
    cell.from.visible = vipLimit > 0;
    cell.level.text = format(I18N("贵宾{0}起"), vipLimit);
    IconUtils.updateItem(cell.item, { itemId, count, click: 2, notCutCount: true });
    cell.off.show(`-${savedBy([goods], price2[1])}%`);
    cell.name.text = name;
    cell.stock.show(Math.max(totalNum - totalTimes, 0), totalNum);
    cell.left.text = format(I18N("您还能买：{0}"), `${perNum - times}/${perNum}`);
    cell.was.text = worth([goods]);
    cell.buy.show({
      what: `${name}×${count}`,
      cost: price2,
      why: this.whyNot(row, sold),
      buy: () => claim("DailyDiscountServer", "Buy", { openId: this.inData.openId, id: row.id }),
    });
  }
  /**
   * The state of the offer goes before the player's level, so a golden bargain already sold out
   * says that and doesn't ask for a higher level. Undefined means nothing stands in the way. A
   * `vipLimit` of 0 lets everybody through.
   */
  private whyNot(row: Bargain, sold: Sold | undefined): string | undefined {
    const offer = offerOf(row, sold);
    if (offer === Offer.Later) return I18N("明天才卖");
    if (offer === Offer.Bought) return I18N("您已经买过了");
    if (offer === Offer.SoldOut) return I18N("已售罄");
    const isMember = getModel("UserModel").getViplevel() >= row.vipLimit;
    return isMember ? undefined : format(I18N("贵宾{0}才能买"), row.vipLimit);
  }
}
