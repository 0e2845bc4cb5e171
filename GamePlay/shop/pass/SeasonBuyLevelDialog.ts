/*
 * Sells levels of the season for diamonds. Minus, plus and slider all lead to `choose`, which
 * brings the count into range and redraws the gifts, the texts and the price from it.
 */
import { DIAMONDS } from "#content/items";
import type { Price } from "#content/tables/items/itemBuy";
import { BaseDialog } from "#main/BaseView";
import { getModel } from "#main/ModelManager";
import { format, I18N } from "#main/text";
import { claim } from "#uikit/claim";
import type prefab from "./SeasonBuyLevelDialog.prefab";

/** Levels of the season for diamonds. */
export class SeasonBuyLevelDialog extends BaseDialog<typeof prefab, { actId: number; openId: number }> {
  private readonly model = getModel("SeasonPassModel");
  private count = 1;

  /** As many as the player can pay. */
  private get most(): number {
    return this.model.getBuyLevel() - this.model.getCurLevel();
  }

  override oninit(): void {
    const { ui, model } = this;
    ui.paidPart.visible = !!model.getSeasonData()?.recharge;
    ui.minus.onTap(() => this.choose(this.count - 1));
    ui.plus.onTap(() => this.choose(this.count + 1));
    // Rounds up: with 7 to be had, the middle gives 4. The far left gives 0, which `choose` raises
    // to 1.
    ui.slide.onSlide((progress) => this.choose(Math.ceil(progress * this.most)));
    this.choose(1);
  }
  private choose(count: number): void {
    const { ui, model, most } = this;
    // The lower bound wins: when `most` is 0 the count is still 1, while the text says 0/0 and the
    // slider stays at 0.
    this.count = Math.max(Math.min(count, most), 1);
    const level = model.getCurLevel();
    const to = level + this.count;
    ui.levels.text = format(I18N("从{0}级到{1}级"), level, to);
    ui.count.text = `${Math.min(this.count, most)}/${most}`;
    ui.slide.progress = most ? this.count / most : 0;
    const giftsOf = (kind: number) => model.getBuyGiftData(this.count, kind).map(({ id, count }): Price => [id, count]);
    ui.free.show(giftsOf(1));
    ui.paid.show(giftsOf(2));
    const what = format(I18N("升到{0}级"), to);
    const cost: Price = [DIAMONDS, model.getCostForItemBuy(this.count)];
    ui.buy.show({ what, text: what, cost, buy: () => this.buy(to) });
  }
  private buy(level: number): void {
    // The server is told the level to reach, not how many to add.
    claim("SeasonFundServer", "BuyScore", { openId: this.inData.openId, level }, () => this.close());
  }
}
