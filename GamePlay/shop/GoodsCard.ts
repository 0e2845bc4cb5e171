import { tab } from "#content/tab";
import type { Goods } from "#content/tables/shops/shop";
import { Piece } from "#engine/build";
import type { Names } from "#engine/prefab";
import { getModel } from "#main/ModelManager";
import { format, I18N, Lang } from "#main/text";
import type { ShopGoods } from "#proto/gen/messages";
import { IconUtils } from "#uikit/IconUtils";
import { itemPicture } from "#uikit/icons/itemLook";
import { itemName } from "#uikit/itemName";
import { shortNumber } from "#uikit/numbers";
import { buyGoods } from "./buyGoods";
import { MarketState } from "./marketState";
import type { goodsCardKids } from "./parts";

/** What must come first, for goods that are not sold yet. */
const reasons: { [state in MarketState]?: (value: number) => string } = {
  [MarketState.Stege]: (stage) => format(I18N("{0}段位解锁"), Lang(tab.arenaStage[stage]!.name)),
  [MarketState.Rank]: (place) => format(I18N("巅峰场前{0}"), place),
  [MarketState.MainStage]: (stage) => format(I18N("主线通关{0}关解锁"), getModel("BattleModel").getStageLvById(stage)),
  [MarketState.ServerDay]: (day) => format(I18N("开服{0}天解锁"), day),
  [MarketState.heroMaxStar]: (star) => format(I18N("英雄{0}星解锁"), star),
  [MarketState.drawCardNum]: (hires) => format(I18N("招聘{0}次解锁"), hires),
};
const FREE = -1;
const offText = ({ discount }: Goods): string => {
  if (!discount) return "";
  return discount === FREE ? I18N("免费") : `-${100 - 10 * discount}%`;
};

/** Of pieces the badge says that they are some: whom or what they make is enough. */
function shortName(id: number): string {
  const { hero, mainGun, treasure } = tab.item[id] ?? {};
  const whole = tab.heroBase[hero ?? mainGun ?? 0] ?? tab.treasure[treasure ?? 0];
  return whole ? Lang(whole.name) : itemName(id);
}

/** Something that a shop sells, with its price or what stands in the way. A tap on the price buys it. */
export class GoodsCard extends Piece<Names<typeof goodsCardKids>> {
  show(goods: Partial<ShopGoods>): void {
    const { ui } = this;
    const model = getModel("MarketModel");
    const row = tab.shop[goods.id!]!;
    const { shop, grid, item, cost, times = 0, limit, free } = row;
    const state = model.getMarketItemState(goods);
    const why = reasons[state]?.(limit![1]);
    ui.name.text = shortName(item[0]);
    IconUtils.updateItem(ui.item, { itemId: item[0], count: item[1], click: 4 });
    ui.off.show(offText(row));
    ui.red.show(model.checkGoodsRed(goods.id!, shop));
    const words = tab.shopType[shop]!.noRe.includes(grid) ? "今日限购 {0}/{1}" : "限购 {0}/{1}";
    ui.left.text = times ? format(I18N(words), Math.max(times - (goods.times ?? 0), 0), times) : "";
    ui.sold.visible = state === MarketState.Times;
    ui.locked.visible = !!why;
    ui.why.text = why ?? "";
    ui.buy.visible = !why && !ui.sold.visible;
    ui.buy.color = free ? "main" : state === MarketState.Cost ? "off" : "good";
    ui.buy.icon = free ? "" : itemPicture(cost[0]);
    ui.buy.text = free ? I18N("免费") : shortNumber(cost[1]);
    ui.buy.onTap(() => buyGoods(goods));
  }
}
