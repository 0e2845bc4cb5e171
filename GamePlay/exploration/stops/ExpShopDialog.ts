/*
 * Shows the goods of the timed market and when it closes. The two are refreshed apart: goods are
 * tied to the market and item models, while the closing text has its own timer, because time
 * passes without a model changing.
 */
import { BaseDialog } from "#main/BaseView";
import { getModel } from "#main/ModelManager";
import { MarketType } from "#shared/ConstUtils";
import { shopCoins } from "#uikit/enterShop";
import type { TopNodeData } from "../../shell/topBar/record";
import type prefab from "./ExpShopDialog.prefab";
import { closingText } from "./market";

/** The shop of the way once more, for as long as it is open. */
export class ExpShopDialog extends BaseDialog<typeof prefab> {
  override getTopNodeData(): TopNodeData {
    return { showNode: shopCoins(MarketType.Timeing) };
  }
  override oninit(): void {
    this.keepDrawn(() => this.draw(), "MarketModel", "ItemModel");
    this.delayCall(1000, () => this.tellTime());
    // Without this call the line would stay empty until the timer first fires.
    this.tellTime();
  }
  private draw(): void {
    const goods = getModel("MarketModel").getMarketDataBytype(MarketType.Timeing);
    this.ui.goods.show(goods, ({ card }, one) => card.show(one));
  }
  private tellTime(): void {
    this.ui.timeLb.text = closingText();
  }
}
