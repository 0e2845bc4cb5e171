import { Piece } from "#engine/build";
import type { NodeData } from "#engine/data";
import type { Node } from "#engine/Node";
import { tween } from "#engine/tween";

const PRESSED = 0.95;
const QUICK = 0.06;

/** A piece that gives way under the finger; what it does is its `onTap`. */
export class Pressable<U> extends Piece<U> {
  /** The background while pressed, for pieces that have one. */
  protected pressedPic(): string {
    return this.pic;
  }

  constructor(node: Node, d: NodeData) {
    super(node, d);
    let up = "";
    const release = () => {
      if (up) this.pic = up;
      up = "";
      tween(node).to(QUICK, { scale: 1 }).start();
    };
    node.touch = {
      start: () => {
        // What does nothing leaves the finger to what it lies on.
        if (!node.tap && !node.touch?.longPress) return false;
        up = this.pic;
        this.pic = this.pressedPic();
        tween(node).to(QUICK, { scale: PRESSED }).start();
        return true;
      },
      end: release,
      cancel: release,
    };
  }
}
