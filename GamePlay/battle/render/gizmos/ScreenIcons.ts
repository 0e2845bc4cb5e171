import type { Node } from "#engine/Node";

/** Nodes of the battle's screen that things fly to or stand beside. */
export class ScreenIcons {
  /** Over the battle and under the screen's buttons. */
  ui_node: Node | undefined;
  skillPosNode: Node | undefined;
  private readonly icons = new Map<string, Node>();

  set(kind: string, node: Node): void {
    this.icons.set(kind, node);
  }
  clear(kind: string): void {
    this.icons.delete(kind);
  }
  has(kind: string): boolean {
    return this.icons.has(kind);
  }
  node(kind: string): Node | undefined {
    return this.icons.get(kind);
  }
  /** Where it is now: the screen may have been laid out since. */
  place(kind: string): { x: number; y: number } | undefined {
    return this.icons.get(kind)?.toWorld();
  }
}
