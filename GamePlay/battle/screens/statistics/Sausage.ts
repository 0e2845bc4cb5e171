import { Piece } from "#engine/build";
import type { Names } from "#engine/prefab";
import { LONGEST, type sausageKids } from "./parts";

const SHORTEST = 46;
/** Mustard ends with half a wave, so far from the sausage's ends. */
const [HALF_A_WAVE, ENDS] = [26, 22];

/** Whoever did more gets more of it. */
export class Sausage extends Piece<Names<typeof sausageKids>> {
  private share = 0;

  /** `share` of the longest one, of which it has grown a part. */
  show(share: number, inBun: boolean, part: number): void {
    this.ui.bun.visible = inBun;
    this.share = share;
    this.grow(part);
  }
  grow(part: number): void {
    const w = Math.max(SHORTEST, part * this.share * LONGEST);
    this.node.replace({ w });
    this.ui.mustard.node.replace({ w: Math.floor((w - ENDS) / HALF_A_WAVE + 0.4) * HALF_A_WAVE });
  }
}
