import { SPEED_UP } from "#content/settings";
import { Setting } from "#content/tab";
import { BaseDialog, ReflashMergeType, ShowTips } from "#main/BaseView";
import { getModel } from "#main/ModelManager";
import { I18N, Lang } from "#main/text";
import { ask } from "#net/ask";
import { showUpVipDialog } from "../../openPopups";
import { leftText, speedUps } from "./counterRules";
import { evenLines } from "./evenLines";
import type prefab from "./Wd1_2.prefab";

const FREE = 0;
const DIAMONDS = 1;

/** The drink that makes battles faster: some a day are free, others cost diamonds. */
export class Wd1_2 extends BaseDialog<typeof prefab, { type: 1 }> {
  override reflashType: number = ReflashMergeType.Part;

  override oninit(): void {
    const [, minutes] = Setting[SPEED_UP];
    evenLines(this.ui.desc, Lang("COMMON_TIPS_1").replace("&time", String(minutes)));
    this.ui.get.onTap(() => this.get());
    this.keepDrawn(() => this.refresh(), "BattleModel", "ItemModel");
  }

  private refresh(): void {
    const { ui } = this;
    const { free, purchases, price } = speedUps();
    const enough = getModel("ItemModel").getDiamonNum() >= price;
    if (free.left > 0) ui.get.show({ text: I18N("免费来一杯") });
    else if (purchases.left <= 0) ui.get.show({ text: I18N("再来一杯"), why: I18N("购买次数已用完"), color: "off" });
    else
      ui.get.show({
        text: I18N("再来一杯"),
        icon: "tex/ui/icon/diamond",
        cost: price,
        enough,
      });
    ui.left.text = leftText(free.left > 0 ? free : purchases);
  }

  private get(): void {
    const { free, purchases, price } = speedUps();
    if (free.left > 0) return this.order(FREE);
    if (purchases.left <= 0) return showUpVipDialog() ? ShowTips(I18N("购买次数已用完")) : undefined;
    if (getModel("ItemModel").getDiamonNum() < price) return ShowTips(Lang("CURRENCY_TEXT_1"));
    this.order(DIAMONDS);
  }
  private order(type: number): void {
    ask("BattleServer", "BuyAutoItem", { type }, () => {
      ShowTips(I18N("购买成功"));
      // It was bought for this battle; while one still works, the next is kept.
      const { endTime = 0 } = getModel("BattleModel").getAutoBattle();
      if (endTime <= getModel("UserModel").getServerTime()) ask("BattleServer", "UseAutoItem", {});
    });
  }
}
