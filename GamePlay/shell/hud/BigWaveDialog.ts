import { Motion, RoleSFAnimation } from "#engine/animation";
import { tween } from "#engine/tween";
import { BaseDialog } from "#main/BaseView";
import { format, I18N } from "#main/text";
import { ViewManager } from "#main/ViewManager";
import type prefab from "./BigWaveDialog.prefab";

const SECONDS = 5;
/** A frame, in seconds. */
const SLOWEST = 0.1;
/** A tap closes it from here on. */
const READ = 3;

/** Whoever has come to the street until now comes again, all at once: those in the middle lead. */
const crowd = ["sock", "pigeon", "cart", "bag", "raccoon", "clock"];
const [ROWS, APART] = [4, 104];
/** Where the first of them runs, how far those behind are, and how much an outer row lags. */
const [FRONT, BEHIND, LAG] = [66, 88, 60];
const LEFT_EDGE = -400;
const [SIZE, LEADER] = [1.15, 1.5];
const RIGHT = 7;
/** The crowd's way from beyond the left edge, and seconds for it and for a sway. */
const [WAY, COMING, SWAY] = [760, 1.1, 0.9];

/** Warns of a great wave of enemies, and leads the player back to the street. */
export class BigWaveDialog extends BaseDialog<typeof prefab> {
  override readonly sound = "sound/horde";
  // Nobody counts down before there is something to see.
  override preloadResList = ["tex/wave/street", "tex/hero/gun", ...crowd.map((art) => `tex/role/${art}`)];
  private left = SECONDS;
  private seen = 0;

  override oninit(): void {
    this.ui.closeNode.onTap(() => this.left <= READ && this.back());
    this.countDown(SECONDS);
    for (let row = 0; row < ROWS; row++) this.letRun(row);
  }
  /** Counts what is seen: a device that stutters shows it no shorter. */
  override update(dt: number): void {
    this.seen += Math.min(dt, SLOWEST);
    const left = Math.max(SECONDS - Math.floor(this.seen), 0);
    if (left !== this.left) this.countDown(left);
  }
  /** One behind the other, and none of them in step. */
  private letRun(row: number): void {
    const outer = Math.abs(row - 1.5) - 0.5;
    const front = FRONT - LAG * outer;
    const count = Math.ceil((front - LEFT_EDGE) / BEHIND);
    for (let i = count - 1; i >= 0; i--) {
      const leads = row === 2 && !i;
      const one = RoleSFAnimation.Create(crowd[(i + 2 * row) % crowd.length]!, `wave ${row} ${i}`);
      this.ui.wave.node.add(one);
      one.scale = leads ? LEADER : SIZE;
      const odd = ((i * 5 + row * 3) % 7) - 3;
      one.y = (ROWS / 2 - row - 0.9) * APART + 5 * odd;
      one.SetMotionAndDirction(Motion.Move, RIGHT);
      const there = front - i * BEHIND + 6 * odd;
      one.x = there - WAY;
      tween(one)
        .delay(0.05 * i)
        .to(COMING, { x: there }, "quadOut")
        .repeat(Number.POSITIVE_INFINITY, (t) =>
          t.to(SWAY, { x: there - 14 - 2 * odd }, "sineInOut").to(SWAY, { x: there }, "sineInOut"),
        )
        .start();
    }
  }
  private countDown(left: number): void {
    this.left = left;
    this.ui.lb.text = format(I18N("点一下，上街迎战（{0}秒）"), left);
    if (!left) this.back();
  }
  private back(): void {
    this.close();
    ViewManager.Instance().returnMain();
  }
}
