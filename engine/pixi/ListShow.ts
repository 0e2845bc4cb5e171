/*
 * Draws a list's nodes in the order the list gives, through a pixi render layer, while they keep
 * their parents in the tree. A sync only queues the list; fillLists works through the queue later,
 * and destroy takes the list out of it again.
 */
import { RenderLayer } from "pixi.js";
import type { Node } from "../Node";
import type { RenderList } from "../RenderList";
import type { Show } from "./kinds";
import type { NodeView } from "./NodeView";

class Layer extends RenderLayer {
  /** Like attach for each of them, but nothing is allocated: a battle does this every frame. */
  fill(nodes: readonly Node[]): void {
    const { renderLayerChildren: drawn } = this;
    // Those that another layer took meanwhile point to that one, and must keep doing so.
    for (const d of drawn) if (d.parentRenderLayer === this) d.parentRenderLayer = null!;
    let count = 0;
    for (const node of nodes) {
      const d = (node.view as NodeView | undefined)?.drawn;
      // A node that comes twice is already marked from its first time, so it is listed once.
      if (!d?.parent || d.parentRenderLayer === this) continue;
      if (d.parentRenderLayer) d.parentRenderLayer.detach(d);
      d.parentRenderLayer = this;
      drawn[count++] = d;
    }
    drawn.length = count;
    const group = this.parentRenderGroup;
    if (group) group.structureDidChange = true;
  }
}

/** Lists to fill once every node has its drawn counterpart. */
const changed = new Set<ListShow>();
export function fillLists(): void {
  for (const list of changed) list.fill();
  changed.clear();
}

export class ListShow implements Show {
  private readonly layer = new Layer();

  constructor(
    view: NodeView,
    private readonly comp: RenderList,
  ) {
    view.drawn.addChild(this.layer);
  }
  sync(): void {
    changed.add(this);
  }
  fill(): void {
    this.layer.fill(this.comp.nodes);
  }
  destroy(): void {
    changed.delete(this);
    // Gives the nodes back to their own places in the tree before the layer goes.
    this.layer.fill([]);
    this.layer.destroy();
  }
}
