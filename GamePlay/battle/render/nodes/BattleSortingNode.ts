import { onLateUpdate } from "#engine/frames";
import type { Node } from "#engine/Node";
import { BattleRenderNode } from "./BattleRenderNode";

/** What stands on the field: drawn in parts, so that no shadow falls on a figure. */
export interface Standing extends Node {
  readonly shadow: Node;
  /** Effects at its feet, under all figures. */
  readonly footBuff: Node | undefined;
  readonly role: Node;
  /** Effects on the figure. */
  readonly buff: Node | undefined;
  /** Added to its height on the field: what lies on the ground is behind all that stand. */
  readonly depth: number;
}

/** A layer whose figures are drawn from the back to the front: all shadows, all that lies at feet, then the figures. */
export class BattleSortingNode extends BattleRenderNode {
  needSort = true;
  /** As they were sorted last: from one time to the next little changes. */
  private readonly order: Standing[] = [];
  private readonly parts: Node[] = [];

  constructor(name: string) {
    super(name);
    onLateUpdate(() => this.needSort && this.arrange(), this);
  }

  override add(kid: Node, z?: number): Node {
    super.add(kid, z);
    const standing = kid as Standing;
    if (!this.order.includes(standing)) this.order.push(standing);
    this.needSort = true;
    return kid;
  }

  /** Before the next picture is drawn. */
  Sort(): void {
    this.needSort = true;
  }

  private arrange(): void {
    this.needSort = false;
    const { order, parts } = this;
    let count = 0;
    for (let i = 0; i < order.length; i++) {
      const one = order[i]!;
      if (one.parent !== this) continue;
      const height = one.y + one.depth;
      let at = count++;
      for (; at > 0 && order[at - 1]!.y + order[at - 1]!.depth < height; at--) order[at] = order[at - 1]!;
      order[at] = one;
    }
    order.length = count;

    let n = 0;
    for (let i = 0; i < count; i++) parts[n++] = order[i]!.shadow;
    for (let i = 0; i < count; i++) {
      const { footBuff } = order[i]!;
      if (footBuff) parts[n++] = footBuff;
    }
    for (let i = 0; i < count; i++) {
      const { role, buff } = order[i]!;
      parts[n++] = role;
      if (buff) parts[n++] = buff;
    }
    parts.length = n;
    this.Update(parts);
  }
}
