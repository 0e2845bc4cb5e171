/*
 * Runs the shop as a stop inside the run's view. Showing it asks for the shops, writes the closing
 * text and hands the run a button that leads to `leave`; the goods are drawn through the models
 * the layer is tied to, and the closing text has its own timer.
 */
import { BaseLayer } from "#main/BaseView";
import { getModel } from "#main/ModelManager";
import { Lang } from "#main/text";
import { ask } from "#net/ask";
import { MarketType } from "#shared/ConstUtils";
import { readShops } from "#uikit/enterShop";
import type { ExplorationChooseView } from "../run/ExplorationChooseView";
import type prefab from "./ExpShopLayer.prefab";
import { closingText } from "./market";

/** A shop in the middle of the night. What is not bought now can be bought for a while. */
export class ExpShopLayer extends BaseLayer<typeof prefab, { run: ExplorationChooseView }> {
  override oninit(): void {
    this.keepDrawn(() => this.draw(), "MarketModel", "ItemModel");
    this.delayCall(1000, () => this.tellTime());
    this.onShow();
  }
  override onShow(): void {
    readShops();
    this.tellTime();
    this.inData.run.offer({ text: Lang("ROGUE_TEXT_26") }, () => this.leave());
  }
  private draw(): void {
    const goods = getModel("MarketModel").getMarketDataBytype(MarketType.Timeing);
    this.ui.goods.show(goods, ({ card }, one) => card.show(one));
  }
  private tellTime(): void {
    this.ui.timeLb.text = closingText();
  }
  private leave(): void {
    const { run } = this.inData;
    // The layer closes in the callback, after the server has been told that the shop was passed.
    // The stage is read before that, while the run still stands at it.
    ask("RogueServer", "BusinessStagePass", { id: run.stage!.id }, () => {
      run.exitCurLayer();
      run.keepShop();
    });
  }
}
