import { build } from "../build";
import type { NodeData } from "../data";
import { wanted } from "../layout";
import type { Node } from "../Node";
import type { Lines } from "./Lines";
import type { Sizes } from "./Sizes";

export interface Cell<C = any> {
  readonly node: Node;
  /** Its named nodes. */
  readonly ui: C;
  readonly template: NodeData;
  /** The index of the item it shows; less than 0: none. */
  at: number;
}
interface Hooks {
  /** A cell was made. */
  created(cell: Cell): void;
  /** A cell shows another item. */
  fill(cell: Cell): void;
  /** A line that begins at `top` turned out longer than thought. */
  grew(top: number, by: number): void;
}

/** Keeps just the cells that the window needs: one that has left it serves an item that comes in. */
export class ViewController {
  /** Units beyond the window within which cells are ready. */
  overflowOffset = 0;
  readonly cells: Cell[] = [];
  /** The items that have a cell: from `first` to before `last`. */
  private first = 0;
  private last = 0;

  constructor(
    private readonly content: Node,
    private readonly sideways: boolean,
    private readonly lines: Lines,
    private readonly sizes: Sizes,
    private readonly hooks: Hooks,
  ) {}

  /** Shows the items between two distances from the content's start. */
  show(from: number, to: number): void {
    const { lines } = this;
    for (let moved = true; moved; ) {
      const first = lines.first(lines.lineAt(from - this.overflowOffset));
      const last = lines.count ? lines.first(lines.lineAt(to + this.overflowOffset) + 1) : 0;
      if (first === this.first && last === this.last) return;
      this.first = first;
      this.last = last;
      moved = false;
      for (let i = first; i < last; i++) if (!this.shows(i)) moved = this.put(this.free(i), i) || moved;
      // Cells that prove shorter than thought make room for more.
      if (moved) this.placeAll();
    }
  }
  /** Fills all cells anew; those without an item disappear. */
  refresh(from: number, to: number): void {
    for (const cell of this.cells) cell.at = -1;
    this.first = this.last = 0;
    this.show(from, to);
    for (const cell of this.cells) if (cell.at < 0) cell.node.visible = false;
  }
  /** After contents changed their size; answers whether that moved anything. */
  remeasure(): boolean {
    let moved = false;
    for (const cell of this.cells) if (cell.at >= 0) moved = this.measure(cell) || moved;
    if (moved) this.placeAll();
    return moved;
  }

  private shows(i: number): boolean {
    for (const cell of this.cells) if (cell.at === i) return true;
    return false;
  }
  private free(i: number): Cell {
    const template = this.sizes.template(i);
    for (const cell of this.cells)
      if (cell.template === template && (cell.at < this.first || cell.at >= this.last)) return cell;
    const ui = {};
    const cell: Cell = { node: build(template, ui), ui, template, at: i };
    this.content.add(cell.node);
    this.cells.push(cell);
    this.hooks.created(cell);
    return cell;
  }
  private put(cell: Cell, i: number): boolean {
    cell.at = i;
    cell.node.visible = true;
    this.hooks.fill(cell);
    this.place(cell);
    return this.measure(cell);
  }

  private placeAll(): void {
    for (const cell of this.cells) if (cell.at >= 0) this.place(cell);
  }
  private place({ node, at }: Cell): void {
    const { lines, sizes } = this;
    const line = lines.lineOf(at);
    const middle = lines.top(line) + lines.size(line) / 2;
    const length = sizes.along(at);
    const breadth = sizes.across(at);
    const aside = lines.across(at) + breadth / 2 - lines.room / 2;
    if (this.sideways) {
      node.setSize(length, breadth);
      node.setPositionXY(middle, -aside);
    } else {
      node.setSize(breadth, length);
      node.setPositionXY(aside, -middle);
    }
  }
  /** A cell whose length follows its content tells it once it is filled. */
  private measure({ node, at }: Cell): boolean {
    const { lines, sizes } = this;
    if (!sizes.grows(at)) return false;
    const length = wanted(node, sizes.across(at))[this.sideways ? 0 : 1];
    if (Math.abs(length - sizes.along(at)) < 0.5) return false;
    const line = lines.lineOf(at);
    const before = lines.size(line);
    sizes.see(at, length);
    lines.measure(line, sizes.along);
    this.hooks.grew(lines.top(line), lines.size(line) - before);
    return true;
  }
}
