import type { NodeData } from "../data";
import { arrange } from "../layout";
import type { Node } from "../Node";
import { ScrollView } from "./ScrollView";

/** Shows one of its parts at a time, each as large as itself; side by side, or with `dir: "col"` one below the other. */
export class Pages extends ScrollView {
  private turned: ((index: number) => void) | undefined;
  private _index = 0;

  constructor(node: Node, d: NodeData = { t: "pages" }) {
    super(node, { t: "scroll", dir: d.dir ?? "row" });
    this.content.place = undefined;
    this.scroller.settle = (offset) => this.show(Math.round(offset / this.scroller.view), 0.25);
  }

  get count(): number {
    return this.content.kids.length;
  }
  get index(): number {
    return this._index;
  }
  show(index: number, seconds = 0): void {
    this.turn(index);
    this.scrollTo(this._index * this.scroller.view, seconds);
  }
  /** Runs when another page comes, by swipe or by code. */
  onTurn(f: (index: number) => void): void {
    this.turned = f;
  }

  protected override arrangeContent(): void {
    const { w, h } = this.node;
    this.content.kids.forEach((page, i) => {
      const along = i - (this.count - 1) / 2;
      page.setSize(w, h);
      page.setPositionXY(this.across ? along * w : 0, this.across ? 0 : -along * h);
      arrange(page);
    });
    if (!this.scroller.moving) this.scroller.offset = this._index * (this.across ? w : h);
  }
  protected override contentSize(): [w: number, h: number] {
    const { w, h } = this.node;
    const n = Math.max(this.count, 1);
    return this.across ? [w * n, h] : [w, h * n];
  }

  private turn(index: number): void {
    const to = Math.min(Math.max(index, 0), Math.max(this.count - 1, 0));
    if (to === this._index) return;
    this._index = to;
    this.turned?.(to);
  }
}
