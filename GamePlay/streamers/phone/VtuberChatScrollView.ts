/*
 * Shows the lines of a talk as a list with one kind of cell for each side. Each appended line
 * makes a new array, which is shown whole, and the registered function fills the cells. A pane as
 * large as the list takes the taps.
 */
import type { NodeData } from "#engine/data";
import { TableView } from "#engine/list/TableView";
import { Node } from "#engine/Node";
import type { LineCell } from "./parts";

/** Who says it. */
export const Speaker = { Player: 1, Streamer: 2 } as const;
export interface ChatLine {
  content: string;
  type: (typeof Speaker)[keyof typeof Speaker];
}

/** A talk as it goes on. It follows its end, or stays where the reader has scrolled to. */
export class VtuberChatScrollView extends TableView<LineCell> {
  private said: readonly ChatLine[] = [];
  private fill: (cell: LineCell, line: ChatLine, before: ChatLine | undefined) => void = () => {};
  /** Takes taps and leaves drags to the list. */
  private readonly pane: Node;

  constructor(node: Node, d: NodeData) {
    super(node, d);
    this.setPrefabCallback(({ type }: ChatLine) => (type === Speaker.Player ? d.mine : d.cell));
    this.pane = node.add(new Node("pane"));
  }
  override arrange(): void {
    super.arrange();
    this.pane.setSize(this.node.w, this.node.h);
  }
  override onTap(f: () => void): void {
    this.pane.tap = f;
  }

  registerCellInitFunc(fill: typeof this.fill): void {
    this.fill = fill;
  }
  /**
   * An empty list counts as being at its end. With three lines the last cell must stand at index
   * 2.
   */
  isScrollEnd(): boolean {
    return !this.said.length || this.cells.at(-1)?.at === this.said.length - 1;
  }
  scrollToEnd(seconds = 0.3): void {
    this.scrollController.scrollToFooter(seconds);
  }
  /**
   * The position is read before the line is added; afterwards the last cell would no longer be the
   * last line.
   */
  appendData(line: ChatLine): void {
    const isEnd = this.isScrollEnd();
    const said = [...this.said, line];
    this.said = said;
    this.show(said, (cell, now, i) => this.fill(cell, now, said[i - 1]));
    if (isEnd) this.scrollToEnd();
  }
}
