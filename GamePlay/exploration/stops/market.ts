// The shop that is met on the way: it stays open for a while behind those who have left it.
import { tab } from "#content/tab";
import { ShowDialog } from "#main/BaseView";
import { lastDoor } from "#main/lastDoor";
import { getModel } from "#main/ModelManager";
import { format, I18N } from "#main/text";
import { MarketType } from "#shared/ConstUtils";
import { DateTool } from "#shared/DateTool";
import { readShops } from "#uikit/enterShop";

/** Seconds until it closes. */
function marketTimeLeft(): number {
  const { passTime = 0 } = getModel("ExplorationModel").getData().business ?? {};
  const { para = 0 } = tab.shopType[MarketType.Timeing]!;
  return DateTool.secondsTo(passTime + 60 * para);
}
/** The same for its button, which is there only for whoever has left the shop. */
export const shopTimeLeft = (): number =>
  getModel("ExplorationModel").getData().business?.passed ? marketTimeLeft() : 0;

export const openMarket = (): void => readShops(lastDoor(() => ShowDialog("exploration", "ExpShopDialog")));
export function closingText(): string {
  const left = marketTimeLeft();
  return left ? format(I18N("关闭倒计时：{0}"), DateTool.getTiming(left, 5)) : I18N("已结束");
}
