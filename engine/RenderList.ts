import { Component } from "./Component";
import type { Node } from "./Node";

/**
 * Draws a list of nodes that live elsewhere in the tree: in the list's order and at this node's place among its
 * siblings, but where their own parents put them. Each is drawn here only, and by one list at a time.
 */
export class RenderList extends Component {
  override readonly draws = "list";
  private _nodes: readonly Node[] = [];

  get nodes(): readonly Node[] {
    return this._nodes;
  }
  /** The same array may be given again after its content changed. */
  show(nodes: readonly Node[]): void {
    this._nodes = nodes;
    this.redraw();
  }
}
