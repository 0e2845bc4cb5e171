import type { Node } from "#engine/Node";
import { tween } from "#engine/tween";

/** Units that it comes from afar, and that it brakes too late. */
const [FAR, OVER] = [760, 26];
/** Seconds. */
const ARRIVES = 0.55;

/** A vehicle comes from the left, brakes too late and settles. */
export function driveIn(node: Node, done: () => void = () => {}): void {
  node.x -= FAR;
  tween(node)
    .by(ARRIVES, { x: FAR + OVER }, "quadOut")
    .call(done)
    .by(0.12, { x: -OVER, angle: -5 }, "quadOut")
    .by(0.22, { angle: 5 }, "backOut")
    .start();
}
