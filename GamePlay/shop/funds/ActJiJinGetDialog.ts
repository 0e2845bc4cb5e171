import type { Price } from "#content/tables/items/itemBuy";
import type { FundConfig } from "#content/tables/offers/fundConfig";
import { BaseDialog } from "#main/BaseView";
import { format, I18N } from "#main/text";
import type prefab from "./ActJiJinGetDialog.prefab";
import { rowsOf } from "./fundRules";

/** Seconds until it closes by itself, and those at whose end a tap does. */
const [STAYS, HELD] = [5, 2];

/** A fund is bought. */
export class ActJiJinGetDialog extends BaseDialog<typeof prefab, { fundConfig: FundConfig }> {
  override readonly sound = "sound/reward";
  private left = STAYS;

  override oninit(): void {
    const { ui } = this;
    const { fundConfig } = this.inData;
    ui.name.text = I18N(fundConfig.name);
    const sums = new Map<number, number>();
    for (const { giftP } of rowsOf(fundConfig))
      for (const [item, count] of giftP) sums.set(item, (sums.get(item) ?? 0) + count);
    ui.gifts.show([...sums] satisfies Price[]);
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
