import { Component } from "../Component";
import type { NodeData } from "../data";
import { onLateUpdate } from "../frames";
import type { Node } from "../Node";
import { type StyleName, type TextStyle, textStyle } from "../textStyles";
import { breakLines, cutLine, type Range } from "./breaking";
import { onFonts } from "./measure";

export type Align = "left" | "centre" | "right";
export type Fit = "shrink" | "cut";

const LINE = 1.3;
/** Smaller than this nobody reads: what still doesn't fit is cut. */
const SMALLEST = 0.6;
export const lineHeight = (style: TextStyle): number => style.size * (style.line ?? LINE);
const widestOf = (lines: readonly Range[]): number => lines.reduce((a, l) => Math.max(a, l.w), 0);

const all = new Set<TextComponent>();
/** Texts that a new font may change: a few a frame, for all of them take longer than one. */
let outdated: TextComponent[] = [];
const RENEWED = 5;
onFonts(() => {
  outdated = [...all];
});
onLateUpdate(() => {
  if (outdated.length) for (const text of outdated.splice(0, RENEWED)) if (all.has(text)) text.changed();
});

/** A text in lines that follow the width it gets; one with a `fit` shrinks or ends in "…" instead. */
export abstract class TextComponent extends Component {
  protected base: TextStyle;
  private _text = "";
  private _align: Align;
  private _fit: Fit | undefined;

  /** Character by character, with their widths. */
  protected chars: readonly string[] = [];
  protected widths: readonly number[] = [];
  protected ranges: readonly Range[] = [];
  /** Below 1 when the text had to shrink. */
  protected shrunk = 1;
  private widest = 0;
  private measured = false;
  /** The lines hold for all widths between these two. */
  private least = 1;
  private most = 0;

  constructor(node: Node, d: NodeData, align: Align) {
    super(node, d);
    this._align = (d.align as Align) ?? align;
    this._fit = d.fit;
    this.base = textStyle(d.style ?? "");
    all.add(this);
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
  /** Where lines stand in a width that is given. */
  get align(): Align {
    return this._align;
  }
  set align(v: Align) {
    if (v === this._align) return;
    this._align = v;
    this.changed();
  }
  /** Set, it stays in one line: a text that is too long shrinks, or ends in "…". */
  get fit(): Fit | undefined {
    return this._fit;
  }
  set fit(v: Fit | undefined) {
    if (v === this._fit) return;
    this._fit = v;
    this.changed();
  }
  /** A look by its name; own colours stay. */
  set style(name: StyleName) {
    this.setStyle(textStyle(name));
  }
  setStyle(style: TextStyle): void {
    if (style === this.base) return;
    this.base = style;
    this.restyled();
  }

  override size(room: number): readonly [number, number] {
    this.breakAt(room);
    return [this.widest * this.shrunk, this.height()];
  }
  override destroy(): void {
    all.delete(this);
  }

  /** Must run when its characters or their widths may be others. */
  changed(): void {
    this.measured = false;
    this.least = 1;
    this.most = 0;
    if (!this.node.place) this.node.setSize(...this.size(Number.POSITIVE_INFINITY));
    this.redraw(true);
  }

  protected abstract restyled(): void;
  /** Finds its characters and their widths. */
  protected abstract measure(): void;
  /** What is drawn of a text. Players' names come from anywhere: control characters are blanks, and so is a new line in a text of one line. */
  protected characters(text: string): string[] {
    return [...text].map((c) => (c < " " && (c !== "\n" || this._fit) ? " " : c));
  }
  /** How wide "…" is in the look of a character. */
  protected abstract dotsBehind(char: number): number;
  /** Of all lines. */
  protected abstract height(): number;

  protected breakAt(room: number): void {
    if (room >= this.least && room <= this.most) return;
    if (!this.measured) this.measure();
    this.measured = true;
    const { widths, _fit: fit } = this;
    const lines = breakLines(this.chars, widths, fit ? Number.POSITIVE_INFINITY : room);
    const widest = widestOf(lines);
    const tooWide = !!fit && widest > room + 0.01;
    this.shrunk = tooWide && fit === "shrink" ? Math.max(room / widest, SMALLEST) : 1;
    if (tooWide) for (const line of lines) cutLine(line, widths, room / this.shrunk, (char) => this.dotsBehind(char));
    this.ranges = lines;
    this.widest = tooWide ? widestOf(lines) : widest;
    this.least = tooWide ? room : widest - 0.01;
    this.most = tooWide || lines.length > 1 ? room : Number.POSITIVE_INFINITY;
  }
}
