import type { Prefab } from "#engine/prefab";
import { BaseDialog } from "#main/BaseView";
import { format, I18N } from "#main/text";

/** Seconds until it closes by itself, and those at whose end a tap beside it does. */
const [STAYS, HELD] = [5, 2];

/** Shows what has just been bought, and for how long it will. */
export abstract class BoughtDialog<P extends Prefab<any, any>, D> extends BaseDialog<P, D> {
  override readonly sound = "sound/reward";
  private left = STAYS;

  override oninit(): void {
    this.count();
    this.onStands = () => this.delayCall(1000, () => this.tick());
  }
  private tick(): void {
    this.left--;
    if (this.left) this.count();
    else this.close();
  }
  private count(): void {
    const { closing } = this.ui as { closing: { text: string } };
    closing.text = format(I18N("{0}秒后关闭"), this.left);
  }
  /** Whoever tapped to buy has not seen it yet. */
  protected override touchedBeside(...touch: Parameters<BaseDialog["touchedBeside"]>): void {
    if (this.left <= STAYS - HELD) super.touchedBeside(...touch);
  }
}
