/*
 * Celebrates a hero's own item after it has woken up or gained a level. An upLevel of 0 stands for
 * waking: figure() then starts with the sleeping picture, and wake() swaps in the other one
 * halfway through a tween. Any other level shows the awake picture from the start, without that
 * tween.
 */
import { tab } from "#content/tab";
import { tween } from "#engine/tween";
import { I18N } from "#main/text";
import { burst } from "../../heroes/skills/unlockBurst";
import { Celebration, type Done } from "../../heroes/stages/Celebration";
import { picture } from "./ownItem";

export interface ItemShown extends Done {
  heroId: number;
  /** 0: it has just woken up. */
  upLevel: number;
}
/** Seconds for which it may go on sleeping. */
const STILL = 0.7;
const SIZE = { w: 330, h: 330, bottom: 40 };

/** An item has woken up, or has taught its hero something. */
export class ExclusiveShowDialog extends Celebration<ItemShown> {
  override readonly sound = "sound/starUp";

  protected figure(): string {
    return picture(tab.heroExclusive[this.inData.heroId]!.p2, !this.inData.upLevel);
  }
  override setEnterData(): void {
    const { p2 } = tab.heroExclusive[this.inData.heroId]!;
    // Both pictures are named here because waking shows one after the other, and the second is
    // needed in the middle of the tween.
    this.preloadResList = [picture(p2, true), picture(p2, false)];
  }
  override oninit(): void {
    super.oninit();
    const { title, figure } = this.ui;
    title.text = I18N(this.inData.upLevel ? "强化成功" : "激活成功");
    figure.node.replace(SIZE);
    if (!this.inData.upLevel) this.wake();
  }
  private wake(): void {
    const { figure } = this.ui;
    const { p2 } = tab.heroExclusive[this.inData.heroId]!;
    // The item rests for 0.7 s and is squashed for 0.12 s, so the picture changes at about 0.82 s,
    // when it is flattest, and springs back by about 1.17 s.
    tween(figure.node)
      .delay(STILL)
      .to(0.12, { scaleX: 1.1, scaleY: 0.85 }, "quadIn")
      .call(() => {
        figure.pic = picture(p2, false);
        burst(figure.node);
      })
      .to(0.35, { scaleX: 1, scaleY: 1 }, "backOut")
      .start();
  }
}
