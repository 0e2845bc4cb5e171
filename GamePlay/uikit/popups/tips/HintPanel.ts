import type { Prefab } from "#engine/prefab";
import type { Sprite } from "#engine/Sprite";
import { BaseLayer } from "#main/BaseView";
import type { HintData } from "../../GlobalHintView";

/** How far the tail may go from the middle, less than half the width. */
const CORNER = 46;
interface Tails {
  tailDown?: Sprite;
  tailUp?: Sprite;
}

/** A speech bubble beside what the player touched: its tail points there. */
export abstract class HintPanel<P extends Prefab<any, any>, D> extends BaseLayer<P, HintData<D>> {
  /** Each time its host has put it somewhere. */
  placed(): void {
    const { tailDown, tailUp } = this.ui as Tails;
    const { targetNode } = this.inData;
    if (!tailDown || !tailUp) return;
    tailDown.visible = tailUp.visible = false;
    if (!targetNode || targetNode.isDestroying()) return;
    const to = targetNode.toWorld((0.5 - targetNode.anchorX) * targetNode.w);
    const from = this.node.toWorld();
    const most = this.node.w / 2 - CORNER;
    const tail = to.y < from.y ? tailDown : tailUp;
    tail.visible = Math.abs(to.y - from.y) > this.node.h / 2;
    tail.node.replace({ x: Math.min(Math.max(to.x - from.x, -most), most) });
  }
}
