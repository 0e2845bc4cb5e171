import { Component } from "../Component";
import type { NodeData } from "../data";
import type { Node } from "../Node";
import { type StyleName, type TextStyle, textStyle } from "../textStyles";
import { breakLines } from "./breaking";
import { texts } from "./hooks";
import { look } from "./looks";
import { charWidth } from "./measure";

export type Align = "left" | "centre" | "right";
export interface Line {
  text: string;
  /** In units, before shrinking. */
  w: number;
}

const LINE = 1.3;
/** Smaller than this nobody reads: what still doesn't fit is cut. */
const SMALLEST = 0.6;
export const lineHeight = (style: TextStyle): number => style.size * (style.line ?? LINE);

/** A text in one look. Its lines stand in the middle of its height. */
export class Label extends Component {
  override readonly draws: string = "label";
  align: Align;
  private _text = "";
  private base: TextStyle;
  private _look: TextStyle;
  private _fill: string | undefined;
  private _down: string | undefined;
  private _fit: "shrink" | "cut" | undefined;

  private _lines: readonly Line[] = [];
  private _scale = 1;
  private widest = 0;
  /** The lines hold for all widths between these two. */
  private least = 1;
  private most = 0;

  constructor(node: Node, d: NodeData = { t: "label" }) {
    super(node, d);
    this.align = (d.align as Align) ?? "centre";
    this._fit = d.fit;
    this.base = this._look = textStyle(d.style ?? "");
    if (d.text) this.text = texts.translate(d.text);
  }

  get text(): string {
    return this._text;
  }
  set text(v: string | number) {
    const text = String(v);
    if (text === this._text) return;
    this._text = text;
    this.changed();
  }

  /** A look by its name; own colours stay. */
  set style(name: StyleName) {
    this.setStyle(textStyle(name));
  }
  setStyle(style: TextStyle): void {
    if (style === this.base) return;
    this.base = style;
    this.relook();
  }
  /** "#RRGGBB"; nothing gives the style's colour back. */
  get color(): string {
    return this._look.fill;
  }
  set color(v: string | undefined) {
    if (v === this._fill) return;
    this._fill = v;
    this.relook();
  }
  /** The lower colour of a vertical gradient. */
  setDownColor(v: string | undefined): void {
    if (v === this._down) return;
    this._down = v;
    this.relook();
  }
  get fit(): "shrink" | "cut" | undefined {
    return this._fit;
  }
  set fit(v: "shrink" | "cut" | undefined) {
    if (v === this._fit) return;
    this._fit = v;
    this.changed();
  }

  // ---- for whoever draws it ----
  get look(): TextStyle {
    return this._look;
  }
  get lines(): readonly Line[] {
    this.breakAt(this.node.w);
    return this._lines;
  }
  /** Below 1 when the text had to shrink. */
  get textScale(): number {
    this.breakAt(this.node.w);
    return this._scale;
  }

  override size(room: number): readonly [number, number] {
    this.breakAt(room);
    return [this.widest * this._scale, this._lines.length * lineHeight(this._look)];
  }

  private relook(): void {
    const { size, font, line } = this._look;
    this._look = look(this.base, { fill: this._fill, down: this._down });
    const now = this._look;
    if (now.size !== size || now.font !== font || now.line !== line) this.changed();
    else this.redraw();
  }

  private changed(): void {
    this.most = 0;
    this.least = 1;
    if (!this.node.place) this.node.setSize(...this.size(Number.POSITIVE_INFINITY));
    this.redraw(true);
  }

  private breakAt(room: number): void {
    if (room >= this.least && room <= this.most) return;
    const width = charWidth(this._look);
    const chars = [...this._text];
    const widths = chars.map(width);
    const lines = breakLines(chars, widths, this._fit ? Number.POSITIVE_INFINITY : room);
    this.widest = lines.reduce((a, l) => Math.max(a, l.w), 0);
    this._scale = 1;
    this.least = this.widest - 0.01;
    this.most = room;
    if (this._fit && this.widest > room + 0.01) {
      this._scale = this._fit === "shrink" ? Math.max(room / this.widest, SMALLEST) : 1;
      this.least = room;
      const fits = room / this._scale;
      if (this.widest > fits + 0.01)
        for (const l of lines) {
          const dots = width("…");
          while (l.to > l.from && l.w + dots > fits) l.w -= widths[--l.to]!;
          l.w += dots;
          chars[l.to] = "…";
          l.to++;
        }
      this.widest = lines.reduce((a, l) => Math.max(a, l.w), 0);
    } else if (lines.length === 1 || this._fit) this.most = Number.POSITIVE_INFINITY;
    this._lines = lines.map((l) => ({ text: chars.slice(l.from, l.to).join(""), w: l.w }));
  }
}
