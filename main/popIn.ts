import type { Node } from "#engine/Node";
import { tween } from "#engine/tween";

/** How dialogs open: a short wait, then past their size and back. */
export function popIn(node: Node, quick: boolean, done: () => void): void {
  node.scale = 0;
  tween(node)
    .delay(quick ? 0.01 : 0.04)
    .set({ scale: 0.3 })
    .to(0.07, { scale: 1 })
    .to(0.13, { scale: 1.1 })
    .to(0.2, { scale: 1 })
    .call(done)
    .start();
}
