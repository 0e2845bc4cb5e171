import { build } from "#engine/build";
import type { ScrollView } from "#engine/controls";
import type { NodeData } from "#engine/data";
import { layout } from "#engine/layout";
import { Node } from "#engine/Node";
import { PrefabResManager } from "#main/PrefabResManager";
import { mvcclass } from "#main/registry";
import { ScheduleManager } from "#main/ScheduleManager";

/** Rows beyond each end of the window that are there already. */
const MARGIN = 1;
const READY = 100;
type Fill = (node: Node, row: number) => void;

/**
 * A light list for a scroll view: all rows are equally long, and a few nodes take turns to show them. It takes the number of
 * rows and one function that draws a row; lists of screens are `list`.
 */
export class TableView2 {
  private count = 0;
  private each = 0;
  private template: NodeData | undefined;
  private fill: Fill = () => {};
  private view!: ScrollView;
  /** As long as all rows together. */
  private strip: Node | undefined;
  private readonly live = new Map<number, Node>();

  /** `prefab`: a row's tree, or its path below "ui/". False: there are no rows, and nothing has changed. */
  createTableView(
    count: number,
    view: ScrollView,
    prefab: NodeData | string,
    fill: Fill,
    rowLength: () => number,
    onReady?: () => void,
  ): boolean {
    if (!count) return false;
    Object.assign(this, { count, view, fill, each: rowLength() });
    const start = (template: NodeData | undefined) => {
      if (!template) return;
      this.template = template;
      this.begin();
    };
    if (typeof prefab === "string") PrefabResManager.load(`ui/${prefab}`, start);
    else start(prefab);
    if (onReady) ScheduleManager.Instance().DelayCall(READY, this, onReady, 1);
    return true;
  }
  /** With as many rows as before, or another number; it stays where it is. */
  reflashTableView(count = this.count): void {
    const { offset } = this.view;
    this.count = count || this.count;
    this.begin();
    this.view.scrollTo(offset);
  }
  removeAllItem(): void {
    this.live.clear();
    this.view.content.deleteAllChildren();
  }

  private begin(): void {
    this.removeAllItem();
    this.strip = this.view.content.add(new Node("rows"));
    this.strip.place = { t: "box", w: "fill", h: this.count * this.each };
    this.view.onScroll(() => this.showWindow());
    layout();
    this.showWindow();
  }
  private showWindow(): void {
    const { view, each, count, live } = this;
    const first = Math.max(Math.floor(view.offset / each) - MARGIN, 0);
    const last = Math.min(Math.floor((view.offset + view.node.h) / each) + MARGIN, count - 1);
    const free = [...live.keys()].filter((row) => row < first || row > last);
    for (let row = first; row <= last; row++) {
      if (live.has(row)) continue;
      const old = free.pop();
      const node = old === undefined ? this.strip!.add(build(this.template!, {})) : live.get(old)!;
      if (old !== undefined) live.delete(old);
      live.set(row, node);
      node.replace({ top: row * each });
      this.fill(node, row);
    }
  }
}

mvcclass("TableView")(TableView2);
