/*
 * Carries a node's changes over to its pixi object, as far as the bits in changes name them. Place
 * and children are set right here; the look goes to a Show, picked from kinds by what the
 * component draws and replaced when the node gets another component. A Show passes again on to its
 * pages, and that reports the look as changed.
 */
import { Change, changed, type View } from "../backend";
import type { Component } from "../Component";
import type { Node } from "../Node";
import { Drawn } from "./Drawn";
import { kinds, type Show } from "./kinds";

/** Keeps one pixi object in step with a node. */
export class NodeView implements View {
  readonly drawn: Drawn;
  private comp: Component | undefined;
  private show: Show | undefined;

  constructor(readonly node: Node) {
    this.drawn = new Drawn(node);
  }

  sync(node: Node, changes: number): void {
    if (changes & Change.place) this.place(node);
    if (changes & Change.kids) this.order(node);
    if (changes & Change.look) this.look(node);
  }

  private place(n: Node): void {
    const { drawn } = this;
    // The node's y points up and pixi's down, so both y and the angle change sign.
    drawn.position.set(n.x, -n.y);
    drawn.scale.set(n.scaleX, n.scaleY);
    drawn.angle = -n.angle;
    drawn.alpha = n.opacity / 255;
    drawn.visible = n.shown;
  }

  private order(n: Node): void {
    const { drawn } = this;
    const kids = n.drawOrder;
    for (let i = 0; i < kids.length; i++) {
      const { drawn: kid } = kids[i]!.view as NodeView;
      if (kid.parent !== drawn) drawn.addChild(kid);
      kid.zIndex = i + 1; // above what its parent shows
    }
    // The kids are all in by now, so equal counts mean that nothing is left over.
    if (drawn.children.length === kids.length) return;
    // Goes through a copy, for removeChild shortens the array. Masks, layers and skeletons are
    // children too, but no Drawn, and stay.
    for (const kid of [...drawn.children]) if (kid instanceof Drawn && kid.node.parent !== n) drawn.removeChild(kid);
  }

  private look(n: Node): void {
    if (n.comp !== this.comp) {
      // The old one must let go of its mask, page or figure before another takes over the same
      // object.
      this.show?.destroy?.();
      this.comp = n.comp;
      const Kind = this.comp && kinds[this.comp.draws];
      this.show = Kind && new Kind(this, this.comp!);
    }
    this.show?.sync();
  }

  /** What it shows became ready, or is lost. */
  again = (): void => changed(this.node, Change.look);

  destroy(): void {
    this.show?.destroy?.();
    this.drawn.destroy();
  }
}
