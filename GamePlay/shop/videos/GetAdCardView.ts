import { BaseDialog } from "#main/BaseView";
import { format, I18N } from "#main/text";
import type prefab from "./GetAdCardView.prefab";

/** Seconds until it goes by itself. */
const STAYS = 5;

/** No more videos: said once, after the purchase. */
export class GetAdCardView extends BaseDialog<typeof prefab> {
  private left = STAYS;

  override oninit(): void {
    const { ui } = this;
    const tell = () => {
      ui.ok.text = format(I18N("好的（{0}秒）"), this.left);
    };
    tell();
    ui.ok.onTap(() => this.close());
    ui.close.onTap(() => this.close());
    this.delayCall(1000, () => {
      this.left--;
      if (this.left > 0) tell();
      else this.close();
    });
  }
}
