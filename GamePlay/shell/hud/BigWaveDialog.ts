import { Motion, RoleSFAnimation } from "#engine/animation";
import { tween } from "#engine/tween";
import { BaseDialog } from "#main/BaseView";
import { format, I18N } from "#main/text";
import { ViewManager } from "#main/ViewManager";
import type prefab from "./BigWaveDialog.prefab";

const SECONDS = 5;
/** A tap closes it from here on. */
const READ = 3;

/** Whoever has come to the street until now comes again, all at once, in rows that are so far apart. */
const crowd = ["sock", "pigeon", "cart", "bag", "raccoon", "clock"];
const [ROWS, APART, BETWEEN] = [4, 112, 122];
/** From one edge of the screen to the other and a little farther, and the seconds that it takes. */
const [WAY, PASSING] = [980, 3.2];
const SIZE = 1.15;
const RIGHT = 7;

/** Warns of a great wave of enemies, and leads the player back to the street. */
export class BigWaveDialog extends BaseDialog<typeof prefab> {
  override readonly sound = "sound/horde";
  private left = SECONDS;

  override oninit(): void {
    this.ui.closeNode.onTap(() => this.left <= READ && this.back());
    this.delayCall(1000, () => this.countDown(this.left - 1), SECONDS, "countdown");
    this.countDown(SECONDS);
    for (let row = 0; row < ROWS; row++) this.letRun(row);
  }
  /** One behind the other, round and round; those in front are drawn last. */
  private letRun(row: number): void {
    const { node } = this.ui.wave;
    const count = Math.floor(WAY / BETWEEN);
    for (let i = 0; i < count; i++) {
      const one = RoleSFAnimation.Create(crowd[(i + 2 * row) % crowd.length]!, `wave ${row} ${i}`);
      node.add(one);
      one.scale = SIZE;
      one.y = (ROWS / 2 - row - 0.9) * APART;
      one.SetMotionAndDirction(Motion.Move, RIGHT);
      const begun = (i + (row % 2) / 2) / count;
      tween(one)
        .repeat(Number.POSITIVE_INFINITY, (t) =>
          t.run(PASSING, (now) => {
            one.x = (((begun + now) % 1) - 0.5) * WAY;
          }),
        )
        .start();
    }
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
