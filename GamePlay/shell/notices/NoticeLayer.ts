import { warning } from "#engine/log";
import { tween } from "#engine/tween";
import { BaseLayer } from "#main/BaseView";
import { getModel } from "#main/ModelManager";
import type prefab from "./NoticeLayer.prefab";
import { tellNotice } from "./noticeText";

/** Seconds that a notice needs, and rests afterwards. */
const [RUN, REST] = [16, 0.3];

/** The band over which news runs, one after the other; on screens that do not want it, it runs unseen. */
export class NoticeLayer extends BaseLayer<typeof prefab> {
  private wanted = false;
  private running = false;

  playNext(): void {
    if (this.running) return;
    const notice = getModel("SysNoticeModel").shiftNoticeData();
    if (!notice) return this.hideNotice();
    this.running = true;
    const failed = (...why: unknown[]) => {
      warning("a notice without names", ...why);
      this.over();
    };
    tellNotice(notice, (text) => this.run(text), failed);
  }
  private run(text: string): void {
    const { band, runner, text: words } = this.ui;
    band.visible = this.wanted;
    words.text = text;
    const { node } = runner;
    // The text stands at its left end.
    const [edge, half] = [node.parent!.w / 2, node.w / 2];
    tween(node)
      .run(RUN, (t) => {
        node.x = half + edge - t * (2 * edge + words.node.w);
      })
      .delay(REST)
      .call(() => this.over())
      .start();
  }
  private over(): void {
    this.running = false;
    this.playNext();
  }

  /** Whether the screen on top wants it. */
  showNoticeBg(on: boolean): void {
    this.wanted = on;
    if (this.running) this.ui.band.visible = on;
    else this.playNext();
  }
  hideNotice(): void {
    this.ui.band.visible = false;
  }
  /** Away from its usual place. */
  changeNoticePos([x, y]: [number, number]): void {
    this.ui.band.node.replace({ x, y });
  }
}
