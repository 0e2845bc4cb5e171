/*
 * Shows the blessings on offer with their prices and takes the player out of the stop again.
 * Opening draws the goods from the model, and later news from that model draws them afresh, so a
 * purchase needs no drawing of its own here. Both buying and leaving go through the server, and
 * what follows on screen waits for its reply.
 */
import { NIGHT_COINS } from "#content/items";
import { tab } from "#content/tab";
import { BaseLayer, ShowDialog, ShowTips } from "#main/BaseView";
import { getModel } from "#main/ModelManager";
import { format, I18N, Lang } from "#main/text";
import { ask } from "#net/ask";
import { ItemEnum } from "#shared/ConstUtils";
import { itemPicture } from "#uikit/icons/itemLook";
import type { ExplorationChooseView } from "../run/ExplorationChooseView";
import { priceOf } from "../runRules";
import type prefab from "./ExplorationTradeLayer.prefab";

const GOODS = 8;
const BLESSING = 1;

/** Granny Bun sells blessings for night coins. Nobody has to buy. */
export class ExplorationTradeLayer extends BaseLayer<typeof prefab, { run: ExplorationChooseView }> {
  private readonly model = getModel("ExplorationModel");

  override oninit(): void {
    this.onShow();
    // Registered here and not in onShow, so that showing the layer again adds no second listener.
    this.registerListenerInView("ExplorationModel", this, () => this.draw());
  }
  override onShow(): void {
    this.draw();
    this.inData.run.offer({ text: Lang("ROGUE_TEXT_26") }, () => this.leave());
  }
  private draw(): void {
    const { model } = this;
    const coins = getModel("ItemModel").getItemNumById(ItemEnum.RogueCoin);
    // Empty places are dropped before the cut, so they do not use up the eight.
    const goods = model.getTrade().filter(Boolean).slice(0, GOODS);
    this.ui.goods.show(
      goods,
      ({ card, buy }, id) => {
        const here = !!model.blessings[id];
        const cost = priceOf(id, model.getData().event?.TradeDiscount);
        card.show({ id, offered: !here });
        if (here) buy.show({ text: Lang("ROGUE_TEXT_62"), color: "off" });
        else buy.show({ text: I18N("购买"), icon: itemPicture(NIGHT_COINS), cost, enough: coins >= cost });
      },
      { buy: (id) => this.buy(id) },
    );
  }
  private buy(id: number): void {
    const { model } = this;
    // A blessing already held keeps its place and its button, so the tap has to be ignored here.
    if (model.blessings[id]) return;
    const coins = getModel("ItemModel").getItemNumById(ItemEnum.RogueCoin);
    // The price is worked out as in draw: with a cost of 50, 50 coins are enough and 49 are not.
    if (coins < priceOf(id, model.getData().event?.TradeDiscount))
      return ShowTips(format(I18N("{0}数量不足"), Lang(tab.item[ItemEnum.RogueCoin]!.name)));
    ask("RogueServer", "Buy", { bType: BLESSING, id }, () =>
      ShowDialog("exploration", "ExplorationGetDialog", { id }, undefined, () =>
        model.showPowerChange_Exp(undefined, false, id),
      ),
    );
  }
  private leave(): void {
    const { run } = this.inData;
    // The layer is left in the reply, once the server has answered that the stop is passed.
    ask("RogueServer", "TradeStagePass", { id: run.stage!.id }, () => run.exitCurLayer());
  }
}
