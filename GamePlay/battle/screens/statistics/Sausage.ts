import { Piece } from "#engine/build";
import type { Names } from "#engine/prefab";
import { stopTweens, tween } from "#engine/tween";
import { LONGEST, type sausageKids } from "./parts";

export const GROWS = 0.4;
const SHORTEST = 46;
/** Mustard ends with half a wave, so far from the sausage's ends. */
const [HALF_A_WAVE, ENDS] = [26, 22];

/** Whoever did more gets more of it. */
export class Sausage extends Piece<Names<typeof sausageKids>> {
  /** `share` of the longest one; `grows`: it does so before one's eyes. */
  show(share: number, inBun: boolean, grows: boolean): void {
    const { node, ui } = this;
    ui.bun.visible = inBun;
    stopTweens(node);
    const draw = (t: number) => {
      const w = Math.max(SHORTEST, t * share * LONGEST);
      node.replace({ w });
      ui.mustard.node.replace({ w: Math.floor((w - ENDS) / HALF_A_WAVE + 0.4) * HALF_A_WAVE });
    };
    draw(grows ? 0 : 1);
    if (grows) tween(node).run(GROWS, draw, "quadOut").start();
  }
}
