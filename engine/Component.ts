import { Change, changed } from "./backend";
import type { NodeData } from "./data";
import type { Node } from "./Node";

/** What a node shows or does. A node has one; pieces that need more are small trees. */
export class Component {
  /** The name under which the backend knows how to draw it; a component without one draws nothing itself. */
  readonly draws: string = "";
  /** Nothing of its content shows or is touched beyond its edges. */
  readonly clips: boolean = false;
  /** Holds what a prefab puts into it; the node itself if there is none. */
  readonly content: Node | undefined = undefined;

  constructor(
    readonly node: Node,
    _data?: NodeData,
  ) {
    node.comp = this;
  }

  get visible(): boolean {
    return this.node.visible;
  }
  set visible(on: boolean) {
    this.node.visible = on;
  }

  /** One handler a node: a later one takes the place of the earlier. */
  onTap(f: (() => void) | undefined): void {
    this.node.tap = f;
  }

  /** The size it wants when it may be `room` wide and the layout gives none. */
  size(_room: number): readonly [w: number, h: number] {
    return none;
  }
  /** For components that place their nodes themselves; their own size is known then. */
  arrange?(): void;

  /** Must be called by setters after what it shows has changed; `sized` when its wanted size may have, too. */
  protected redraw(sized = false): void {
    changed(this.node, Change.look);
    if (!sized) return;
    // What stretches still gives its holder a size, where that follows its content.
    const { place } = this.node;
    if (typeof place?.w !== "number" || typeof place.h !== "number") this.node.resized();
  }

  /** Runs once when the node dies. */
  destroy(): void {}
}
const none = [0, 0] as const;
