import { Component } from "../Component";
import { Scroller } from "../controls/Scroller";
import type { NodeData } from "../data";
import { afterLayout, arrange, wanted } from "../layout";
import { guarded } from "../log";
import { Mask } from "../Mask";
import { Node } from "../Node";
import { Lines } from "./Lines";
import { ModelController } from "./ModelController";
import { ReleaseController } from "./ReleaseController";
import { ScrollController } from "./ScrollController";
import { type Shape, shapeOf } from "./shape";
import { type Cell, ViewController } from "./ViewController";

/** Taps on named nodes of a cell, with the row it shows. */
type Taps<C, R> = { [N in keyof C]?: (row: R, index: number, node: Node) => void };

/** A virtual list: as many cells as fit the window, whatever the number of items. Cells are used again. */
export class TableView<C = any> extends Mask {
  readonly modelController = new ModelController<any>((anew) => (anew ? this.relist() : this.refill()));
  readonly scrollController: ScrollController;
  readonly releaseController: ReleaseController;
  readonly viewController: ViewController;

  private readonly scroller: Scroller;
  private readonly rows: Node;
  private readonly lines = new Lines();
  private readonly across: boolean;
  private columns: number;
  private shapes = new Map<NodeData, Shape>();
  private grown: (number | undefined)[] = [];
  private wishes: (() => void)[] = [];
  private laidW = 0;
  private laidH = 0;

  private template: (item: any) => NodeData | Node;
  private created: ((cell: Cell<C>, item: any) => void) | undefined;
  private filled: ((cell: Cell<C>, item: any) => void) | undefined;
  private taps: Taps<C, any> = {};

  constructor(
    node: Node,
    private readonly d: NodeData = { t: "list" },
  ) {
    super(node);
    this.across = d.dir === "row";
    this.columns = d.columns ?? 1;
    this.template = () => d.cell;
    this.rows = node.add(new Node("content"));
    new Rows(this.rows, () => this.remeasure());
    this.scroller = new Scroller(node, this.across, () => this.scrolled());
    this.viewController = new ViewController(this.rows, {
      lines: this.lines,
      template: (i) => this.templateOf(i),
      created: (cell) => {
        this.bindTaps(cell);
        const { created } = this;
        if (created) guarded("new list cell", () => created(cell, this.item(cell.at)));
      },
      fill: (cell) => {
        const { filled } = this;
        if (filled) guarded("list cell", filled, cell, this.item(cell.at));
      },
      place: (cell) => this.place(cell),
      measure: (cell) => this.measure(cell),
    });
    this.scrollController = new ScrollController(this.rows, this.scroller, this.lines, (f) => this.whenReady(f));
    this.releaseController = new ReleaseController(this.scroller);
    if (d.pages)
      this.scroller.settle = (offset) =>
        this.scrollController.scrollToGroupIndex(0.25, this.lines.lineAt(offset + this.scroller.view / 2));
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
  /** The cells in the window, in the order of their rows. */
  get cells(): Cell<C>[] {
    const { offset, view } = this.scroller;
    const seen = (c: Cell): boolean => {
      if (c.at < 0) return false;
      const line = this.lines.lineOf(c.at);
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
    this.shapes.clear();
    afterLayout(() => this.relist());
  }

  private get sized(): boolean {
    return this.laidW > 0 && this.laidH > 0;
  }
  private whenReady(f: () => void): void {
    if (this.sized) f();
    else this.wishes.push(f);
  }
  private item(i: number): any {
    return this.modelController.items[i];
  }
  private templateOf(i: number): NodeData {
    const made = this.template(this.item(i));
    return made instanceof Node ? made.place! : made;
  }

  // ---- sizes and places ----
  private relist(): void {
    if (!this.sized || this.node.isDestroying()) return;
    const { d, across, scroller, lines } = this;
    this.grown = [];
    const room = across ? this.laidH : this.laidW;
    const grid = { room, gap: d.gap ?? 0, pad: d.pad ?? 0, columns: this.columns, centred: d.align === "centre" };
    lines.set(grid, this.modelController.items.length, this.along, (i) => this.shapeAt(i).across);
    scroller.view = across ? this.laidW : this.laidH;
    scroller.length = lines.length;
    scroller.keepInside();
    this.putContent();
    this.refill();
    for (const wish of this.wishes.splice(0)) wish();
  }
  private refill(): void {
    if (!this.sized) return;
    const { offset, view } = this.scroller;
    this.viewController.refresh(offset, offset + view);
  }
  private scrolled(): void {
    const { offset, view } = this.scroller;
    this.putContent();
    this.viewController.show(offset, offset + view);
    this.scrollController.emit("scrolling", offset);
  }
  /** The content's origin is the middle of the window's first edge. */
  private putContent(): void {
    const { node, across } = this;
    const { offset } = this.scroller;
    const left = -node.anchorX * node.w;
    const top = (1 - node.anchorY) * node.h;
    if (across) this.rows.setPositionXY(left - offset, top - node.h / 2);
    else this.rows.setPositionXY(left + node.w / 2, top + offset);
  }

  private readonly along = (i: number): number => this.grown[i] ?? this.shapeAt(i).along;

  private shapeAt(i: number): Shape {
    const template = this.templateOf(i);
    let shape = this.shapes.get(template);
    if (!shape) {
      const { across, d, laidW, laidH } = this;
      const pad = 2 * (d.pad ?? 0);
      const columns = this.columns || 1;
      const room = ((across ? laidH : laidW) - pad - (d.gap ?? 0) * (columns - 1)) / columns;
      shape = shapeOf(template, across, (across ? laidW : laidH) - pad, room);
      this.shapes.set(template, shape);
    }
    return shape;
  }

  private place({ node, at }: Cell): void {
    const { lines, across } = this;
    const line = lines.lineOf(at);
    const length = this.along(at);
    const aside = this.shapeAt(at).across;
    const middle = lines.top(line) + lines.size(line) / 2;
    if (across) {
      node.setSize(length, aside);
      node.setPositionXY(middle, this.laidH / 2 - lines.across(at) - aside / 2);
    } else {
      node.setSize(aside, length);
      node.setPositionXY(lines.across(at) + aside / 2 - this.laidW / 2, -middle);
    }
  }

  /** A cell whose length follows its content tells it when it is filled. */
  private measure(cell: Cell): boolean {
    const shape = this.shapeAt(cell.at);
    if (!shape.grows) return false;
    const length = wanted(cell.node, shape.across)[this.across ? 0 : 1];
    const before = this.along(cell.at);
    if (Math.abs(length - before) < 0.5) return false;
    const { lines, scroller } = this;
    const line = lines.lineOf(cell.at);
    const size = lines.size(line);
    this.grown[cell.at] = length;
    lines.measure(line, this.along);
    scroller.length = lines.length;
    if (lines.top(line) < scroller.offset) {
      scroller.shift(lines.size(line) - size);
      this.putContent();
    }
    return true;
  }
  private remeasure(): void {
    if (!this.sized || this.node.isDestroying()) return;
    let moved = false;
    for (const cell of this.viewController.cells) if (cell.at >= 0) moved = this.measure(cell) || moved;
    if (!moved) return;
    this.viewController.placeAll();
    this.viewController.show(this.scroller.offset, this.scroller.offset + this.scroller.view);
  }

  private bindTaps(cell: Cell): void {
    for (const name in this.taps) {
      const comp = cell.ui[name] as Component;
      comp.onTap(() => this.taps[name]?.(this.item(cell.at), cell.at, comp.node));
    }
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
