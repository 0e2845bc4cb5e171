import type { NodeData } from "../data";
import type { Node } from "../Node";
import type { TextStyle } from "../textStyles";
import { texts } from "./hooks";
import { look } from "./looks";
import { charWidth } from "./measure";
import { lineHeight, TextComponent } from "./TextComponent";

export interface Line {
  text: string;
  /** In units, before shrinking. */
  w: number;
}

/** A text in one look. Its lines stand in the middle of its height. */
export class Label extends TextComponent {
  override readonly draws: string = "label";
  private _look = this.base;
  private _fill: string | undefined;
  private _down: string | undefined;

  constructor(node: Node, d: NodeData = { t: "label" }) {
    super(node, d, "centre");
    if (d.text) this.text = texts.translate(d.text);
  }

  /** "#RRGGBB"; nothing gives the style's colour back. */
  get color(): string {
    return this._look.fill;
  }
  set color(v: string | undefined) {
    if (v === this._fill) return;
    this._fill = v;
    this.restyled();
  }
  /** The lower colour of a vertical gradient. */
  setDownColor(v: string | undefined): void {
    if (v === this._down) return;
    this._down = v;
    this.restyled();
  }

  // ---- for whoever draws it ----
  get look(): TextStyle {
    return this._look;
  }
  get lines(): Line[] {
    this.breakAt(this.node.w);
    return this.ranges.map(({ from, to, w, cut }) => ({
      text: this.chars.slice(from, to).join("") + (cut ? "…" : ""),
      w,
    }));
  }
  /** Below 1 when the text had to shrink. */
  get textScale(): number {
    this.breakAt(this.node.w);
    return this.shrunk;
  }

  protected override restyled(): void {
    const { size, font, line } = this._look;
    this._look = look(this.base, { fill: this._fill, down: this._down });
    const now = this._look;
    if (now.size !== size || now.font !== font || now.line !== line) this.changed();
    else this.redraw();
  }
  protected override measure(): void {
    this.chars = this.characters(this.text);
    this.widths = this.chars.map(charWidth(this._look));
  }
  protected override dotsBehind(): number {
    return charWidth(this._look)("…");
  }
  protected override height(): number {
    return this.ranges.length * lineHeight(this._look);
  }
}
