/*
 * Draws both ticket offers from the price rules and sends the purchase to the server. A refresh
 * reads the prices, the purchases left and the player's money, then gives both buttons their
 * handlers. A tap checks the limit, then the money, and then sends the request.
 */
import { BaseDialog, ShowTips } from "#main/BaseView";
import { getModel } from "#main/ModelManager";
import { format, I18N } from "#main/text";
import { claimInTurn } from "#uikit/claim";
import { IconUtils } from "#uikit/IconUtils";
import { itemPicture } from "#uikit/icons/itemLook";
import { itemName } from "#uikit/itemName";
import { showDiamondShopDialog } from "#uikit/openPopups";
import type { CostButton } from "#uikit/pieces/CostButton";
import type { ItemCell } from "#uikit/pieces/cells";
import { restAfterTap } from "#uikit/quickTaps";
import type { Batch } from "../prices";
import { ticketPrice, ticketsLeft } from "./eventRules";
import type prefab from "./LimitDrawBuyDialog.prefab";

/** Sells the star's tickets, one or ten at a time. */
export class LimitDrawBuyDialog extends BaseDialog<typeof prefab, { cost: number; themeId: number }> {
  private readonly model = getModel("LimitTimeDrawModel");

  override oninit(): void {
    this.ui.title.text = itemName(this.inData.cost);
    // Purchases left come from the draw model and money from the item model, so a change in either
    // can alter what is offered.
    this.keepDrawn(() => this.refresh(), "LimitTimeDrawModel", "ItemModel");
  }
  /** Tickets that the player may still buy. */
  private get left(): number {
    // With no event running the lookup finds nothing, and ticketsLeft gets undefined as the number
    // bought.
    return ticketsLeft(this.inData.themeId, this.model.getActData(this.model.getOpenId() ?? 0)?.hasBoughtTicketNum);
  }
  private refresh(): void {
    const { ui, inData } = this;
    const [, one] = ticketPrice(inData.themeId, 1);
    const [, ten] = ticketPrice(inData.themeId, 10);
    // Ten tickets are compared with ten single ones: at 100 for one and 900 for ten this is 100 -
    // 9000 / 100 = 10, shown as "-10%". Both sizes must cost the same currency for that to mean
    // anything. Zero or less clears the tag.
    const saved = Math.round(100 - (10 * ten) / one);
    ui.heap.show(itemPicture(inData.cost), 10);
    ui.saving.show(saved > 0 ? `-${saved}%` : "");
    ui.left.text = format(I18N("剩余购买次数：{0}"), this.left);
    this.offer(ui.one, ui.buyOne, 1);
    this.offer(ui.ten, ui.buyTen, 10);
  }
  private offer(cell: ItemCell, button: CostButton, count: Batch): void {
    const [money, price] = ticketPrice(this.inData.themeId, count);
    const enough = getModel("ItemModel").getItemNumById(money) >= price;
    IconUtils.updateItem(cell, { itemId: this.inData.cost, count, click: 2 });
    button.show({
      text: I18N("购买"),
      icon: itemPicture(money),
      cost: price,
      enough,
      color: count === 10 ? "main" : "second",
    });
    // The handler holds the value of enough from this drawing, so it is set again with every
    // refresh; the purchases left are read at the tap.
    button.onTap(() => this.buy(count, enough));
  }
  private buy(count: Batch, enough: boolean): void {
    // The limit comes before the money, so nobody is sent to the shop for tickets they may not
    // buy. With 5 left, a ten is refused whole, not cut down to 5.
    if (this.left < count) return ShowTips(I18N("购买次数不足!"));
    if (!enough) return showDiamondShopDialog();
    const { themeId } = this.inData;
    const openId = this.model.getOpenId() ?? 0;
    restAfterTap(this);
    claimInTurn(this.model, "TimeLimitDrawServer", "BuyCard", { openId, themeId, count }, undefined, { type: 2 });
  }
}
