import type { Node } from "#engine/Node";
import { stopTweens, tween } from "#engine/tween";

/** 0 to 255. */
const DARK = 200;
const CLEAR = 10;
const SECONDS = 0.5;

/** The screen's black cover, which hides the change from one street to the next. */
export class Fade {
  private cover: Node | undefined;

  SetUINode(node: Node): void {
    this.cover = node.getChildByName("black");
  }
  BlackAppear(): void {
    this.to(DARK);
  }
  BlackDisappear(): void {
    if (this.cover && this.cover.opacity > CLEAR) this.to(0);
  }
  private to(opacity: number): void {
    const { cover } = this;
    if (!cover) return;
    stopTweens(cover);
    tween(cover).to(SECONDS, { opacity }).start();
  }
}
