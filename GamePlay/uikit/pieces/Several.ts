import { build } from "#engine/build";
import type { Component } from "#engine/Component";
import type { NodeData } from "#engine/data";
import type { Node } from "#engine/Node";
import { Box } from "#engine/Sprite";

type Taps<C, R> = { [N in keyof C]?: (row: R, index: number) => void };

/** The same part for each of a few things, side by side or below each other. What may be long is a list. */
export class Several<C = any> extends Box {
  private readonly made: { node: Node; ui: C }[] = [];
  private count = 0;

  constructor(
    node: Node,
    private readonly d: NodeData,
  ) {
    super(node, d);
  }
  /** Those that show something, in order. */
  get cells(): C[] {
    return this.made.slice(0, this.count).map(({ ui }) => ui);
  }
  /** `taps`: on named nodes of a part, with what it shows. */
  show<R>(rows: readonly R[], fill: (cell: C, row: R, index: number) => void, taps: Taps<C, R> = {}): void {
    this.count = rows.length;
    while (this.made.length < rows.length) {
      const ui = {};
      this.made.push({ node: this.node.add(build(this.d.cell, ui)), ui: ui as C });
    }
    for (const [i, { node, ui }] of this.made.entries()) {
      node.visible = i < rows.length;
      if (!node.visible) continue;
      for (const name in taps) {
        const tap = taps[name];
        (ui[name] as Component).onTap(tap && (() => tap(rows[i]!, i)));
      }
      fill(ui, rows[i]!, i);
    }
  }
}
