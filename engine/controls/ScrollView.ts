import type { NodeData } from "../data";
import { arrange, wanted } from "../layout";
import { Mask } from "../Mask";
import { Node } from "../Node";
import { Scroller } from "./Scroller";

/** A window onto one content that is longer than it: a column, or with `dir: "row"` a row. */
export class ScrollView extends Mask {
  override readonly content: Node;
  readonly scroller: Scroller;
  protected readonly across: boolean;
  private scrolling: ((offset: number) => void) | undefined;

  constructor(node: Node, d: NodeData = { t: "scroll" }) {
    super(node);
    this.across = d.dir === "row";
    this.content = node.add(new Node("content"));
    this.content.place = { t: "", dir: d.dir ?? "col", gap: d.gap, pad: d.pad, align: d.align };
    this.scroller = new Scroller(node, this.across, () => {
      this.put();
      this.scrolling?.(this.scroller.offset);
    });
  }

  /** From the start of the content, in units. */
  get offset(): number {
    return this.scroller.offset;
  }
  get maxOffset(): number {
    return this.scroller.max;
  }
  /** At once, or within some seconds; beyond the end is the end. */
  scrollTo(offset: number, seconds = 0, arrived?: () => void): void {
    this.scroller.scrollTo(offset, seconds, arrived);
  }
  /** Runs whenever the content moves, whoever moves it. */
  onScroll(f: (offset: number) => void): void {
    this.scrolling = f;
  }

  override arrange(): void {
    const { node, content, across, scroller } = this;
    const [w, h] = this.contentSize();
    content.setSize(w, h);
    this.arrangeContent();
    scroller.view = across ? node.w : node.h;
    scroller.length = across ? w : h;
    scroller.keepInside();
    this.put();
  }
  protected arrangeContent(): void {
    arrange(this.content);
  }
  protected contentSize(): [w: number, h: number] {
    const { w, h } = this.node;
    const own = wanted(this.content, w);
    return this.across ? [Math.max(own[0], w), h] : [w, Math.max(own[1], h)];
  }

  private put(): void {
    const { node, content, across } = this;
    const { offset } = this.scroller;
    const x = (0.5 - node.anchorX) * node.w;
    const y = (0.5 - node.anchorY) * node.h;
    if (across) content.setPositionXY(x + (content.w - node.w) / 2 - offset, y);
    else content.setPositionXY(x, y + (node.h - content.h) / 2 + offset);
  }
}
