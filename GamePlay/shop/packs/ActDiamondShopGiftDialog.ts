/*
 * Fills the machine in the shop with the packs of the run that ActivityModel names at the moment.
 * The run isn't handed in: each refresh asks for it, and enter takes over title and clock when it
 * is another one. Showing the tab and changes of the named models both lead to refresh. Sold-out
 * packs keep their place here, as the rows follow the activity's task list and aren't sorted by
 * status.
 */
import { tab } from "#content/tab";
import type { Price } from "#content/tables/items/itemBuy";
import { BaseLayer, ReflashMergeType } from "#main/BaseView";
import { getModel } from "#main/ModelManager";
import { I18N } from "#main/text";
import type { ItemCell } from "#uikit/pieces/cells";
import type { Run } from "../../activities/pages";
import { tellTime } from "../../activities/room";
import type { ShopData } from "../../shell/topBar/shopTabs";
import type prefab from "./ActDiamondShopGiftDialog.prefab";
import { celebrate, showWays } from "./packDeals";
import { CashGiftStatus, isFreeGift } from "./packRules";
import { leftText, worthText } from "./packTexts";
import { showFree } from "./showFree";
import { showGift } from "./showGift";

/** The same lunches from a machine, three to a row. */
export class ActDiamondShopGiftDialog extends BaseLayer<typeof prefab, ShopData> {
  override reflashType: number = ReflashMergeType.Part;
  private readonly model = getModel("ActivityCashGiftModel");
  /**
   * Undefined until a refresh has found a run; the clock and the listener for purchases do nothing
   * before that.
   */
  private run: Run | undefined;

  override oninit(): void {
    this.registerListenerInView("RechargeModel", this, (grant) => {
      // The listener outlives a change of tab, so a purchase made while this one is hidden isn't
      // celebrated here.
      if (this.run && this.rootNode.shown) celebrate(this.run.openId, grant);
    });
    this.keepDrawn(() => this.refresh(), "ActivityCashGiftModel", "ActivityModel", "UserModel", "BattleModel");
    this.delayCall(1000, () => this.tick());
  }
  override onShow(): void {
    this.refresh();
  }

  private refresh(): void {
    const { ui, model } = this;
    const run = getModel("ActivityModel").getDiamondShopGiftData() as Run | undefined;
    // The shop leaves this tab by itself.
    if (!run) return;
    // Also true the first time, when no run is known yet. Later redraws of the same run leave the
    // title alone.
    if (run.openId !== this.run?.openId) this.enter(run);
    const { openId } = run;
    const shown = model.getShownPacks(openId);
    showFree(ui, openId, shown);
    const rows = shown.map((pack) => tab.cashGift[pack]!).filter((row) => !isFreeGift(row));
    const isSoldOut = (pack: number) => model.getShowStatusByOpenIdAndCashId(openId, pack) === CashGiftStatus.SoldOut;
    // The first sold-out pack gets the guest and his bubble, other sold-out ones an empty place.
    // With none sold out this is -1, which matches no cell.
    const guest = rows.findIndex(({ id }) => isSoldOut(id));
    ui.packs.show(rows, (cell, row, i) => {
      const isGone = isSoldOut(row.id);
      cell.glass.pic = isGone ? (i === guest ? "tex/packsShop/guest" : "tex/packsShop/empty") : "tex/packsShop/flap";
      cell.says.visible = i === guest;
      const first = row.giftS ?? row.gift.length;
      const show = ({ gift }: { gift: ItemCell }, price: Price) => showGift(gift, price);
      cell.large.show(isGone ? [] : row.gift.slice(0, first), show);
      // Alone they stand in the middle.
      cell.large.node.replace({ top: row.gift.length > first ? 46 : 76 });
      // What the large row didn't take. With giftS 1 and four gifts, one is large and three are
      // small; without giftS all are large and this row stays empty.
      cell.small.show(isGone ? [] : row.gift.slice(first), show);
      // Paid for, but the choice is still open: the text then asks to choose instead of telling
      // how many are left.
      const isPaid = model.getShowStatusByOpenIdAndCashId(openId, row.id) === CashGiftStatus.ToClaim;
      const left = leftText(row, model.getBuyNumByOpenIdAndCashId(openId, row.id), model.getBuyMaxNum(row));
      cell.left.text = isGone ? I18N("已售罄") : isPaid ? I18N("付过了：选一样") : left;
      const worth = isGone ? "" : worthText(row);
      cell.worth.visible = !!worth;
      cell.yuan.text = worth;
      showWays(cell, openId, row);
    });
  }
  private tick(): void {
    if (this.run) tellTime(this.run.openId, this.ui.time);
  }
  private enter(run: Run): void {
    // Set before tick, which reads it; calling tick here tells the time of the new run without
    // waiting for the timer.
    this.run = run;
    const { title, artTitle = title } = tab.activity[run.actId]!;
    this.ui.title.text = I18N(artTitle);
    this.tick();
  }
}
