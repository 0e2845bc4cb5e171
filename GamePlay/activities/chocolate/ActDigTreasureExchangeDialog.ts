import { BaseDialog, ShowDialog, ShowTips } from "#main/BaseView";
import { getModel } from "#main/ModelManager";
import { format, I18N, Lang } from "#main/text";
import { SystemUtils } from "#shared/SystemUtils";
import { claimInTurn } from "#uikit/claim";
import { updateItem } from "#uikit/IconUtils";
import { itemPicture } from "#uikit/icons/itemLook";
import { itemName } from "#uikit/itemName";
import { shortNumber } from "#uikit/numbers";
import { MarketState } from "../../shop/marketState";
import type prefab from "./ActDigTreasureExchangeDialog.prefab";
import type { ExchangeGoods } from "./DigTreasureModel";

const SMALL = 3;
const FREE = -1;
/** Of goods without a limit, at once. */
const MOST = 99;

/** What beans buy. */
export class ActDigTreasureExchangeDialog extends BaseDialog<typeof prefab, { openId: number }> {
  override oninit(): void {
    const { ui } = this;
    const { crumbs, cost, cashGift } = getModel("DigTreasureModel").configOf(this.inData.openId);
    ui.beans.icon = itemPicture(crumbs[0]);
    ui.drills.icon = itemPicture(cost[0]);
    if (SystemUtils.checkActivityOpen(cashGift))
      ui.drills.onGet(() => {
        this.close();
        SystemUtils.jumpActivity(cashGift);
      });
    this.keepDrawn(() => this.refresh(crumbs[0], cost[0]), "DigTreasureModel", "ItemModel");
  }

  private refresh(bean: number, drill: number): void {
    const { ui } = this;
    const held = (id: number) => getModel("ItemModel").getCountByItemId(id);
    ui.beans.show(held(bean));
    ui.drills.show(held(drill));
    ui.goods.show(
      getModel("DigTreasureModel").getExchangeShopData(this.inData.openId),
      ({ name, ware, off, left, buy, sold }, { row, count, state }) => {
        const [itemId, some] = row.award[0];
        const { times = 0, discount = 0, cost } = row;
        const isSold = state === MarketState.Times;
        name.text = itemName(itemId);
        updateItem(ware, { itemId, count: some, click: 2 });
        off.show(discount > 0 ? `-${100 - 10 * discount}%` : "");
        left.text = times ? format(I18N("限购 {0}/{1}"), Math.max(times - count, 0), times) : "";
        sold.visible = isSold;
        buy.color = isSold || state === MarketState.Cost ? "off" : discount === FREE ? "main" : "good";
        buy.icon = cost && !isSold ? itemPicture(cost[0][0]) : "";
        buy.text = isSold ? I18N("已售罄") : cost ? shortNumber(cost[0][1]) : I18N("免费");
        buy.red = !cost && !isSold;
      },
      { buy: (goods) => this.buy(goods) },
    );
  }

  private buy({ row, count: bought, state }: ExchangeGoods): void {
    if (state === MarketState.Times) return ShowTips(Lang("BUY_NOTIMES"));
    const { openId } = this.inData;
    const { id: shopId, times, award, cost } = row;
    const exchange = (count: number) =>
      claimInTurn(row, "ActShopServer", "Exchange", { openId, shopId, count }, undefined, { type: SMALL });
    if (!cost) return exchange(1);
    const [[costId, perCost]] = cost;
    const payable = Math.floor(getModel("ItemModel").getCountByItemId(costId) / perCost);
    const [itemId, itemNum] = award[0];
    ShowDialog("globalPrefab", "Wd2_6", {
      goodsId: shopId,
      itemId,
      itemNum,
      costId,
      perCost,
      limit: times ? times - bought : Math.max(Math.min(payable, MOST), 1),
      confirmCallBack: (ids: number[]) => exchange(ids.length),
    });
  }
}
