import { Piece } from "#engine/build";
import type { Sprite } from "#engine/Sprite";
import { stopTweens, tween } from "#engine/tween";

/** On the counter: it grows and shrinks piece by piece. */
export class Heap extends Piece {
  /** As many pieces of a picture, ten at most. */
  show(pic: string, count: number): void {
    for (const [i, { comp, visible }] of this.node.kids.entries()) {
      const piece = comp as Sprite;
      piece.pic = pic;
      piece.visible = i < count;
      if (visible || !piece.visible) continue;
      stopTweens(piece.node);
      piece.node.scale = 0.6;
      tween(piece.node).to(0.15, { scale: 1 }, "backOut").start();
    }
  }
}
