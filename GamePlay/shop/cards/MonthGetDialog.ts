import type { MonthCard } from "#content/tables/offers/monthCard";
import { BaseDialog } from "#main/BaseView";
import { getModel } from "#main/ModelManager";
import { format, I18N, Lang } from "#main/text";
import type prefab from "./MonthGetDialog.prefab";

/** Seconds until it closes by itself, and those at whose end a tap beside it does. */
const [STAYS, HELD] = [5, 2];

/** The player has bought a card. */
export class MonthGetDialog extends BaseDialog<typeof prefab, { config: MonthCard }> {
  override readonly sound = "sound/reward";
  private left = STAYS;

  override oninit(): void {
    const { ui } = this;
    const { id, mcNam, time, item } = this.inData.config;
    const days = getModel("MonthModel").getDaysLeft(id) || time;
    ui.name.text = Lang(mcNam);
    ui.plate.text = days ? format(I18N("{0}天"), days) : "";
    ui.validity.text = days ? format(I18N("还有{0}天"), days) : I18N("一直有效");
    ui.gifts.show(item);
    ui.close.onTap(() => this.close());
    this.count();
    const tick = () => {
      this.left--;
      if (this.left) this.count();
      else this.close();
    };
    this.onStands = () => this.delayCall(1000, tick);
  }
  private count(): void {
    this.ui.closing.text = format(I18N("{0}秒后关闭"), this.left);
  }
  /** Whoever tapped to buy has not seen it yet. */
  protected override touchedBeside(...touch: Parameters<BaseDialog["touchedBeside"]>): void {
    if (this.left <= STAYS - HELD) super.touchedBeside(...touch);
  }
}
