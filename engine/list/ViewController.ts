import { build } from "../build";
import type { NodeData } from "../data";
import type { Node } from "../Node";
import type { Lines } from "./Lines";

export interface Cell<C = any> {
  readonly node: Node;
  /** Its named nodes. */
  readonly ui: C;
  readonly template: NodeData;
  /** The index of the item it shows; less than 0: none. */
  at: number;
}

/** What the cells need of their list. */
export interface Source {
  readonly lines: Lines;
  template(i: number): NodeData;
  created(cell: Cell): void;
  fill(cell: Cell): void;
  place(cell: Cell): void;
  /** Learns the cell's length after it was filled; true when others have to move for it. */
  measure(cell: Cell): boolean;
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
    private readonly source: Source,
  ) {}

  /** Shows the items between two distances from the content's start. */
  show(from: number, to: number): void {
    const { lines } = this.source;
    for (let moved = true; moved; ) {
      const first = lines.first(lines.lineAt(from - this.overflowOffset));
      const last = lines.count ? lines.first(lines.lineAt(to + this.overflowOffset) + 1) : 0;
      if (first === this.first && last === this.last) return;
      this.first = first;
      this.last = last;
      moved = false;
      for (let i = first; i < last; i++) if (!this.cellOf(i)) moved = this.put(this.free(i), i) || moved;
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

  placeAll(): void {
    for (const cell of this.cells) if (cell.at >= 0) this.source.place(cell);
  }
  cellOf(i: number): Cell | undefined {
    for (const cell of this.cells) if (cell.at === i) return cell;
    return undefined;
  }

  private free(i: number): Cell {
    const template = this.source.template(i);
    for (const cell of this.cells)
      if (cell.template === template && (cell.at < this.first || cell.at >= this.last)) return cell;
    const ui = {};
    const cell: Cell = { node: build(template, ui), ui, template, at: i };
    this.content.add(cell.node);
    this.cells.push(cell);
    this.source.created(cell);
    return cell;
  }
  private put(cell: Cell, i: number): boolean {
    cell.at = i;
    cell.node.visible = true;
    this.source.fill(cell);
    this.source.place(cell);
    return this.source.measure(cell);
  }
}
