import { tab } from "#content/tab";
import { BaseDialog, ShowDialog } from "#main/BaseView";
import { getModel } from "#main/ModelManager";
import { format, I18N } from "#main/text";
import { updateItem } from "../../IconUtils";
import { itemName } from "../../itemName";
import { setNumberShow } from "../../numbers";
import { dialogWd2_5 } from "../../openPopups";
import { stockOf } from "../deals/stock";
import type prefab from "./ItemDetailDialog.prefab";
import { fillWay, itemWays } from "./itemWays";
import { showThing } from "./showThing";

const PITCH = 98;
const MOST = 4.4;
/** Told to the opener when the player has left for one of the ways. */
const LEFT = 1;

/** What gives the missing thing at once. */
interface Remedy {
  itemId: number;
  name: string;
  count: string;
  word: string;
  soldOut?: boolean;
  take(taken: () => void): void;
}
const ownRemedy = ({ id: itemId, count }: { id: number; count: number }): Remedy => ({
  itemId,
  name: itemName(itemId),
  count: format(I18N("拥有 {0}"), setNumberShow(count)),
  word: I18N("使用"),
  take: (afterUseCall) => ShowDialog("bagView", "BagItemUseDialog", { itemId, count, afterUseCall }),
});
function packRemedy({ cashId, count }: { cashId: number; count: number }): Remedy {
  const { name, price, gift } = tab.cashGift[cashId]!;
  return {
    itemId: gift[0]![0],
    name: I18N(name),
    count: format(I18N("还能买{0}次"), count),
    word: format(I18N("{0}元"), price),
    soldOut: !count,
    take: (closeCallBack) => ShowDialog("common", "BuyItemDetailDialog", { cashId, closeCallBack }),
  };
}

/** For money that the player earns in the game. */
function purchase(itemId: number): Remedy[] {
  if (!tab.itemBuy[itemId]) return [];
  const [price, currency] = getModel("ItemModel").getItemCostForItemBuy(itemId, 1);
  return [
    {
      itemId,
      name: itemName(itemId),
      count: format(I18N("每个 {0} {1}"), price, itemName(currency)),
      word: I18N("购买"),
      soldOut: !stockOf(itemId),
      take: () => dialogWd2_5({ itemId }),
    },
  ];
}

export interface Missing {
  id: number;
  closeCall?: (left?: number) => void;
}

/** Something is missing: what the player has that gives it, and where more is found. */
export class ItemDetailDialog extends BaseDialog<typeof prefab, Missing> {
  override oninit(): void {
    const { ways } = this.ui;
    const all = itemWays(this.inData.id);
    this.ui.where.visible = ways.visible = all.length > 0;
    ways.node.replace({ h: PITCH * Math.min(all.length, MOST) });
    ways.show(all, fillWay, {
      go: (way) => {
        this.close(LEFT);
        way.go?.();
      },
    });
    this.keepDrawn(() => this.refresh(), "ItemModel");
  }
  private refresh(): void {
    const { id } = this.inData;
    showThing(this.ui, id);
    const { fastCash = [], fastUse = [] } = tab.item[id] ?? {};
    const offers = [
      ...getModel("ActivityCashGiftModel").getItemFastCashList(fastCash).map(packRemedy),
      ...getModel("ItemModel").getFastUseItemCount(fastUse).map(ownRemedy),
      ...purchase(id),
    ];
    const { remedies } = this.ui;
    remedies.visible = offers.length > 0;
    remedies.show(
      offers,
      (cell, { itemId, name, count, word, soldOut }) => {
        updateItem(cell.own, { itemId, click: 2 });
        cell.name.text = name;
        cell.count.text = count;
        cell.use.text = word;
        cell.use.color = soldOut ? "off" : "main";
      },
      { use: ({ take, soldOut }) => !soldOut && take(() => this.refresh()) },
    );
  }
  override close(left?: number): void {
    const { closeCall } = this.inData;
    this.inData = { ...this.inData, closeCall: undefined };
    closeCall?.(left);
    super.close();
  }
}
