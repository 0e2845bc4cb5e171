/*
 * Shows the cap, ribbon and number of a master level, either at once or in the middle of a jump.
 */
import { Piece } from "#engine/build";
import type { Names } from "#engine/prefab";
import { stopTweens, tween } from "#engine/tween";
import type { masterBadgeKids } from "../parts";

const HOP = 24;

export class MasterBadge extends Piece<Names<typeof masterBadgeKids>> {
  show(level: number): void {
    const { ui } = this;
    ui.face.pic = `tex/gear/cap${level}`;
    ui.ribbon.pic = `tex/gear/ribbon${level}`;
    ui.level.text = level;
  }
  /** Jumps up and counts one higher. */
  rise(level: number): void {
    const { node } = this.ui.cap;
    stopTweens(node);
    // Taken from laidY, not from the y of the moment, which a stopped jump may have left higher.
    const y = node.laidY;
    // The new level is drawn at the top of the jump, after 0.12 seconds.
    tween(node)
      .to(0.12, { y: y + HOP, scale: 1.1 }, "quadOut")
      .call(() => this.show(level))
      .to(0.2, { y, scale: 1 }, "backOut")
      .start();
  }
}
