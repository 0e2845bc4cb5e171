import { Component } from "../Component";
import { Scroller } from "../controls/Scroller";
import type { NodeData } from "../data";
import { afterLayout, arrange } from "../layout";
import { guarded } from "../log";
import { Mask } from "../Mask";
import { Node } from "../Node";
import { Lines } from "./Lines";
import { ModelController } from "./ModelController";
import { ReleaseController } from "./ReleaseController";
import { ScrollController } from "./ScrollController";
import { Sizes } from "./Sizes";
import { type Cell, ViewController } from "./ViewController";

/** Taps on named nodes of a cell, with the row it shows. */
type Taps<C, R> = { [N in keyof C]?: (row: R, index: number, node: Node) => void };

/** The named nodes that a list's `show` fills: `CellOf<View<"MailView">["ui"]["letters"]>`. */
export type CellOf<List> = List extends { show(rows: any, fill: (cell: infer C) => void): void } ? C : never;

/** A virtual list: as many cells as fit the window, whatever the number of items. Cells are used again. */
export class TableView<C = any> extends Mask {
  readonly modelController = new ModelController<any>((anew) => (anew ? this.relist() : this.refill()));
  readonly scrollController: ScrollController;
  readonly releaseController: ReleaseController;
  readonly viewController: ViewController;

  private readonly sideways: boolean;
  private readonly rows: Node;
  private readonly scroller: Scroller;
  private readonly lines = new Lines();
  private readonly sizes: Sizes;
  private columns: number;
  private laidW = 0;
  private laidH = 0;
  /** What waits until the list has a size. */
  private wishes: (() => void)[] = [];

  private template: (item: any) => NodeData | Node;
  private created: ((cell: Cell<C>, item: any) => void) | undefined;
  private filled: ((cell: Cell<C>, item: any) => void) | undefined;
  private taps: Taps<C, any> = {};

  constructor(
    node: Node,
    private readonly d: NodeData = { t: "list" },
  ) {
    super(node);
    this.sideways = d.dir === "row";
    this.columns = d.columns ?? 1;
    this.template = () => d.cell;
    this.sizes = new Sizes(this.sideways, (i) => {
      const made = this.template(this.item(i));
      return made instanceof Node ? made.place! : made;
    });
    this.rows = node.add(new Node("content"));
    new Rows(this.rows, () => this.resized());
    this.scroller = new Scroller(node, this.sideways, () => this.scrolled());
    this.viewController = new ViewController(this.rows, this.sideways, this.lines, this.sizes, {
      created: (cell) => {
        this.bindTaps(cell);
        if (this.created) guarded("new list cell", this.created, cell, this.item(cell.at));
      },
      fill: (cell) => {
        if (this.filled) guarded("list cell", this.filled, cell, this.item(cell.at));
      },
      grew: (top, by) => {
        this.scroller.length = this.lines.length;
        if (top >= this.scroller.offset) return;
        this.scroller.shift(by);
        this.putContent();
      },
    });
    this.scrollController = new ScrollController(this.rows, this.scroller, this.lines, (f) => {
      if (this.sized) f();
      else this.wishes.push(f);
    });
    this.releaseController = new ReleaseController(this.scroller);
    if (d.pages)
      this.scroller.settle = (offset) => {
        const { lines, scroller } = this;
        const line = offset < scroller.max ? lines.nearest(offset + lines.top(0)) : lines.count - 1;
        this.scrollController.scrollToGroupIndex(0.25, line);
      };
  }

  /** `fill` runs each time a cell shows a row, for cells are used again; `taps` get the row that the tapped cell shows. */
  show<R>(rows: readonly R[], fill: (cell: C, row: R, index: number) => void, taps: Taps<C, R> = {}): void {
    this.filled = (cell, row) => fill(cell.ui, row, cell.at);
    this.taps = taps;
    for (const cell of this.viewController.cells) this.bindTaps(cell);
    this.modelController.replace(rows);
  }
  /** Brings a row to the start of the window, or as near as the list's end allows. */
  scrollTo(index: number, seconds = 0): void {
    this.scrollController.scrollToModelIndex(seconds, index);
  }
  /** From the start of the first row, in units. */
  get offset(): number {
    return this.scroller.offset;
  }
  /** The cells in the window, in the order of their rows. */
  get cells(): Cell<C>[] {
    const { offset, view } = this.scroller;
    const seen = ({ at }: Cell): boolean => {
      if (at < 0) return false;
      const line = this.lines.lineOf(at);
      const top = this.lines.top(line);
      return top < offset + view && top + this.lines.size(line) > offset;
    };
    return this.viewController.cells.filter(seen).sort((a, b) => a.at - b.at);
  }

  // ---- the same by single operations ----
  /** The template of an item's cell: a part of a prefab, or a node that was built from one. */
  setPrefabCallback(f: (item: any) => NodeData | Node): void {
    this.template = f;
  }
  /** Runs once for each cell that is made. */
  setTableCellCreateCallback(f: (node: Node, item: any) => void): void {
    this.created = (cell, item) => f(cell.node, item);
  }
  /** Runs each time a cell shows an item. */
  setTableCellUpdateCallback(f: (node: Node, item: any) => void): void {
    this.filled = (cell, item) => f(cell.node, item);
  }
  /** As many cells to a line as fit. */
  setRowMultipleItem(): void {
    this.columns = 0;
  }
  /** 0: fingers scroll it; 2: they don't. */
  changeTouchMode(mode: 0 | 2): void {
    this.scroller.enabled = mode === 0;
  }
  clear(): void {
    this.modelController.clear();
  }

  override arrange(): void {
    const { w, h } = this.node;
    if (w === this.laidW && h === this.laidH) return;
    this.laidW = w;
    this.laidH = h;
    afterLayout(() => this.relist());
  }

  private get sized(): boolean {
    return this.laidW > 0 && this.laidH > 0 && !this.node.isDestroying();
  }
  private item(i: number): any {
    return this.modelController.items[i];
  }
  private bindTaps(cell: Cell): void {
    for (const name in this.taps) {
      const comp = cell.ui[name] as Component;
      comp.onTap(() => this.taps[name]?.(this.item(cell.at), cell.at, comp.node));
    }
  }

  /** Other items or another size: all lines anew. */
  private relist(): void {
    if (!this.sized) return;
    const { laidW, laidH, scroller, lines, sizes, columns } = this;
    const { gap = 0, pad = 0, align } = this.d;
    const [view, room] = this.sideways ? [laidW, laidH] : [laidH, laidW];
    const shares = columns || 1;
    sizes.fit(view - 2 * pad, (room - 2 * pad - gap * (shares - 1)) / shares);
    const grid = { room, gap, pad, columns, centred: align === "centre" };
    lines.set(grid, this.modelController.items.length, sizes.along, sizes.across);
    scroller.view = view;
    scroller.length = lines.length;
    scroller.keepInside();
    this.putContent();
    this.refill();
    for (const wish of this.wishes.splice(0)) wish();
  }
  private refill(): void {
    const { offset, view } = this.scroller;
    if (this.sized) this.viewController.refresh(offset, offset + view);
  }
  private resized(): void {
    const { offset, view } = this.scroller;
    if (this.sized && this.viewController.remeasure()) this.viewController.show(offset, offset + view);
  }
  private scrolled(): void {
    const { offset, view } = this.scroller;
    this.putContent();
    this.viewController.show(offset, offset + view);
    this.scrollController.emit("scrolling", this.scroller.offset);
  }
  /** The content's origin is the middle of the window's first edge. */
  private putContent(): void {
    const { node, rows } = this;
    const { offset } = this.scroller;
    const x = (0.5 - node.anchorX) * node.w;
    const y = (0.5 - node.anchorY) * node.h;
    if (this.sideways) rows.setPositionXY(x - node.w / 2 - offset, y);
    else rows.setPositionXY(x, y + node.h / 2 + offset);
  }
}

/** Hears of cells whose content changed its size. */
class Rows extends Component {
  constructor(
    node: Node,
    private readonly changed: () => void,
  ) {
    super(node);
  }
  override arrange(): void {
    for (const cell of this.node.kids) if (cell.shown) arrange(cell);
    afterLayout(this.changed);
  }
}
