/*
 * Shows the `tab.talk` rows it was opened with, one at a time. The rows are looked up when the
 * data come in, the first is spoken on opening, and a tap brings the next. After the last one a
 * tap closes the dialogue, provided the reading time is over.
 */
import { Setting, tab } from "#content/tab";
import type { Talk } from "#content/tables/battle/talk";
import { hasAsset } from "#engine/assets";
import { BaseDialog, BgType, ShowAnimType } from "#main/BaseView";
import { pulse, slideIn, write } from "./speech";
import type prefab from "./TalkDialog.prefab";

/** Setting: seconds until it may be closed. */
const READ = 302;
const skeletonOf = ({ image }: Talk) => `skeleton/${image}`;

/** The shop's people speak, a line with each tap. */
export class TalkDialog extends BaseDialog<typeof prefab, { talks: readonly number[] }> {
  override bgType: number = BgType.None;
  override showAnimType: number = ShowAnimType.None;
  private lines: Talk[] = [];
  /**
   * Lines shown so far, and so also the index of the next one.
   */
  private spoken = 0;
  private mayClose = false;

  override setEnterData(): void {
    // An id without a row adds nothing: [3, 999, 21] leaves two lines if 999 is unknown.
    this.lines = this.inData.talks.flatMap((id) => tab.talk[id] ?? []);
    this.preloadResList = this.lines.map(skeletonOf).filter(hasAsset);
  }
  override oninit(): void {
    const { tap, speech } = this.ui;
    // Returns before the lock is taken, so an empty dialogue leaves none behind.
    if (!this.lines.length) return this.delayCall(0, () => this.close(), 1, "nothing to say");
    this.lock("TalkDialog:anim");
    slideIn(speech.node, () => this.unlock("TalkDialog:anim"));
    this.delayCall(1000 * Setting[READ], () => (this.mayClose = true), 1, "read");
    tap.onTap(() => this.next());
    this.speak();
  }
  private next(): void {
    if (this.spoken < this.lines.length) this.speak();
    else if (this.mayClose) return this.close();
    // Whoever was tapping the street has not read it yet, and looks there now.
    this.lock("TalkDialog:talk");
    // Reached by a tap that came too early to close, too: the bubble pulses and the last line
    // stays.
    pulse(this.ui.bubble.node, () => this.unlock("TalkDialog:talk"));
  }
  private speak(): void {
    const line = this.lines[this.spoken]!;
    write(this.ui, line);
    this.showFigure(line);
    this.spoken++;
  }
  /** Most of the cast stand still; some can move. */
  private showFigure(line: Talk): void {
    const { still, moving } = this.ui;
    const path = skeletonOf(line);
    moving.visible = hasAsset(path);
    still.visible = !moving.visible;
    if (still.visible) {
      still.pic = `tex/hero/${line.image}`;
      return;
    }
    moving.path = path;
    // `speak` counts up only after this, so 0 means the first line.
    if (!this.spoken) moving.play("appear");
    moving.queue("idle2", true);
  }
}
