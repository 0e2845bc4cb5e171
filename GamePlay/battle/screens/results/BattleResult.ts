/*
 * Shows the victory or the defeat board, plays its clip and hides the whole node when that ends,
 * after 1.25 or 2 seconds.
 */
import { playClip } from "#engine/clip";
import { BaseLayer } from "#main/BaseView";
import { I18N } from "#main/text";
import type prefab from "./BattleResult.prefab";

/** Over the main line: tells how a stage ended, and goes by itself. */
export class BattleResult extends BaseLayer<typeof prefab, { win: boolean } | undefined> {
  override oninit(): void {
    // Opened without data, it stays hidden until viewShow is called.
    if (this.inData) this.viewShow(this.inData.win);
  }
  viewShow(win: boolean): void {
    const { board, victory, won, defeat } = this.ui;
    board.visible = !win;
    victory.visible = win;
    won.text = I18N("这一关拿下！");
    defeat.text = I18N("店被砸了，马上重开！");
    this.node.visible = true;
    playClip(this.node, win ? "pop" : "drop", () => {
      this.node.visible = false;
    });
  }
}
