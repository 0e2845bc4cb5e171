import { AudioManager } from "#main/AudioManager";
import { BaseDialog } from "#main/BaseView";
import { format, I18N } from "#main/text";
import { ViewManager } from "#main/ViewManager";
import type prefab from "./BigWaveDialog.prefab";

const SECONDS = 5;
/** A tap closes it from here on. */
const READ = 3;

/** Warns of a great wave of enemies, and leads the player back to the street. */
export class BigWaveDialog extends BaseDialog<typeof prefab> {
  private left = SECONDS;

  override oninit(): void {
    AudioManager.playSound("sound/dichaolaixi");
    this.ui.closeNode.onTap(() => this.left <= READ && this.back());
    this.delayCall(1000, () => this.countDown(this.left - 1), SECONDS, "countdown");
    this.countDown(SECONDS);
  }
  private countDown(left: number): void {
    this.left = left;
    this.ui.lb.text = format(I18N("点击任意位置返回主界面({0}s)"), left);
    if (!left) this.back();
  }
  private back(): void {
    this.close();
    ViewManager.Instance().returnMain();
  }
}
