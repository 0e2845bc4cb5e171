/*
 * Plays a short effect on a street: a box falls, wobbles and swells away, while a ring of pieces
 * flies out from the same spot. The nodes it adds destroy themselves at the end of their tweens,
 * so the caller keeps no handle.
 */
import { Node } from "#engine/Node";
import { Sprite } from "#engine/Sprite";
import { tween } from "#engine/tween";

const STARS = 14;
const HEIGHT = 190;

function piece(parent: Node, pic: string, y: number): Node {
  const node = parent.add(new Node("piece"));
  new Sprite(node, { t: "sprite", pic });
  node.y = y;
  return node;
}
/** A box comes down over a street, and bursts into stars and dust. */
export function burst(street: Node): void {
  const box = piece(street, "tex/city/event/chest", HEIGHT + 300);
  box.z = 5;
  box.scale = 2.2;
  tween(box)
    .to(0.22, { y: HEIGHT }, "quadIn")
    .to(0.06, { scaleX: 2.5, scaleY: 1.9 })
    .to(0.08, { scaleX: 2.1, scaleY: 2.4 })
    .to(0.08, { scaleX: 2.2, scaleY: 2.2 })
    .to(0.12, { scaleX: 2.9, scaleY: 2.9, opacity: 0 }, "quadOut")
    .call(() => box.destroy())
    .start();
  for (let i = 0; i < STARS; i++) {
    const star = piece(street, i % 3 ? "tex/city/star" : "tex/city/puff", HEIGHT);
    const angle = (2 * Math.PI * i) / STARS;
    star.z = 5;
    star.scale = 0;
    // The box begins to swell at 0.22 + 0.06 + 0.08 + 0.08 = 0.44, so the pieces, at scale 0 until
    // then, appear at 0.46.
    tween(star)
      .delay(0.46)
      .set({ scale: 1 })
      .by(0.5, { x: 320 * Math.cos(angle), y: 190 * Math.sin(angle) }, "quadOut")
      .to(0.25, { opacity: 0 })
      .call(() => star.destroy())
      .start();
  }
}
