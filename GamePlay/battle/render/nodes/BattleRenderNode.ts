import { Node } from "#engine/Node";
import { RenderList } from "#engine/RenderList";

/** A layer that draws nodes which live elsewhere, in the order of the list last given. */
export class BattleRenderNode extends Node {
  private readonly list = new RenderList(this);
  private readonly drawn: Node[] = [];

  /** Drawing begins anew only when the list differs: most of the time it does not. */
  Update(nodes: Iterable<Node>): void {
    const { drawn } = this;
    let count = 0;
    let changed = false;
    for (const node of nodes) {
      changed ||= drawn[count] !== node;
      drawn[count++] = node;
    }
    if (!changed && count === drawn.length) return;
    drawn.length = count;
    this.list.show(drawn);
  }
}
