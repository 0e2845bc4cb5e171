import { Node } from "#engine/Node";
import { RenderList } from "#engine/RenderList";

/** A layer that draws nodes which live elsewhere, in the order of the list last given. */
export class BattleRenderNode extends Node {
  private readonly list = new RenderList(this);

  Update(nodes: readonly Node[]): void {
    this.list.show(nodes);
  }
}
