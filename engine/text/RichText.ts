import { Component } from "../Component";
import type { NodeData } from "../data";
import { arrangeSoon, fixed } from "../layout";
import { Node } from "../Node";
import { pictureInfo } from "../pictures";
import { Sprite } from "../Sprite";
import { type StyleName, type TextStyle, textStyle } from "../textStyles";
import { breakLines, PICTURE, type Range } from "./breaking";
import type { Theme } from "./colors";
import { texts } from "./hooks";
import { type Align, Label, lineHeight } from "./Label";
import { look } from "./looks";
import { parse, type Run } from "./markup";
import { charWidth } from "./measure";

interface Part extends Run {
  look: TextStyle;
  pic: string;
  w: number;
  h: number;
}

/** A text of several looks, with pictures and parts to tap, made of labels and sprites. */
export class RichText extends Component {
  align: Align;
  private _text = "";
  private _theme: Theme;
  private base: TextStyle;
  private tapped: ((link: string) => void) | undefined;

  private parts: Part[] = [];
  private chars: string[] = [];
  private widths: number[] = [];
  /** The part of each character. */
  private owner: number[] = [];

  private lines: Range[] = [];
  private widest = 0;
  /** The lines hold for all widths between these two. */
  private least = 1;
  private most = 0;
  private laidW = -1;
  private laidH = -1;
  private readonly labels: Label[] = [];
  private readonly pictures: Sprite[] = [];

  constructor(node: Node, d: NodeData = { t: "rich" }) {
    super(node, d);
    this.align = (d.align as Align) ?? "left";
    this._theme = d.theme ?? "light";
    this.base = textStyle(d.style ?? "");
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
  /** The ground it stands on: named colours differ. */
  get theme(): Theme {
    return this._theme;
  }
  set theme(v: Theme) {
    if (v === this._theme) return;
    this._theme = v;
    this.changed();
  }
  set style(name: StyleName) {
    this.setStyle(textStyle(name));
  }
  setStyle(style: TextStyle): void {
    if (style === this.base) return;
    this.base = style;
    this.changed();
  }
  /** Taps on parts that are marked <on=name>. */
  onLink(f: (name: string) => void): void {
    this.tapped = f;
  }

  override size(room: number): readonly [number, number] {
    this.breakAt(room);
    return [this.widest, this.lines.reduce((a, l) => a + this.lineH(l), 0)];
  }

  override arrange(): void {
    const { node } = this;
    if (this.laidW === node.w && this.laidH === node.h) return;
    this.laidW = node.w;
    this.laidH = node.h;
    this.breakAt(node.w);
    const left = -node.w * node.anchorX;
    let top = (0.5 - node.anchorY) * node.h + this.size(node.w)[1] / 2;
    let labels = 0;
    let pictures = 0;
    for (const line of this.lines) {
      const h = this.lineH(line);
      const free = node.w - line.w;
      let x = left + (this.align === "left" ? 0 : this.align === "right" ? free : free / 2);
      for (let from = line.from; from < line.to; ) {
        const part = this.parts[this.owner[from]!]!;
        let to = from + 1;
        let w = this.widths[from]!;
        for (; to < line.to && this.owner[to] === this.owner[from]; to++) w += this.widths[to]!;
        const kid = part.img
          ? this.picture(pictures++, part)
          : this.label(labels++, part, this.chars.slice(from, to).join(""));
        // Texts of different sizes share their base line, pictures the middle of the line.
        const sink = part.img ? 0 : (this.sizeOf(line) - part.look.size) * 0.35;
        kid.setPositionXY(x + w / 2, top - h / 2 - sink);
        const { link } = part;
        kid.tap = link === undefined ? undefined : () => this.tapped?.(link);
        x += w;
        from = to;
      }
      top -= h;
    }
    for (; labels < this.labels.length; labels++) this.labels[labels]!.visible = false;
    for (; pictures < this.pictures.length; pictures++) this.pictures[pictures]!.visible = false;
  }

  private label(i: number, part: Part, text: string): Node {
    let label = this.labels[i];
    if (!label) {
      label = new Label(this.node.add(new Node()));
      this.labels.push(label);
    }
    label.setStyle(part.look);
    label.text = text;
    label.visible = true;
    return label.node;
  }
  private picture(i: number, part: Part): Node {
    let sprite = this.pictures[i];
    if (!sprite) {
      sprite = new Sprite(this.node.add(new Node()));
      this.pictures.push(sprite);
    }
    sprite.pic = part.pic;
    sprite.node.setSize(part.w, part.h);
    sprite.visible = true;
    return sprite.node;
  }

  private lineH(line: Range): number {
    let h = 0;
    for (let i = line.from; i < line.to; i++) h = Math.max(h, this.parts[this.owner[i]!]!.h);
    return h || lineHeight(this.base);
  }
  private sizeOf(line: Range): number {
    let size = 0;
    for (let i = line.from; i < line.to; i++) size = Math.max(size, this.parts[this.owner[i]!]!.look.size);
    return size;
  }

  private changed(): void {
    this.parts = parse(this._text, this._theme).map((run) => this.part(run));
    this.chars = [];
    this.widths = [];
    this.owner = [];
    this.parts.forEach((part, i) => {
      const width = part.img ? () => part.w : charWidth(part.look);
      for (const char of part.img ? PICTURE : part.text) {
        this.chars.push(char);
        this.widths.push(char === "\n" ? 0 : width(char));
        this.owner.push(i);
      }
    });
    this.least = 1;
    this.most = 0;
    this.laidW = -1;
    const { node } = this;
    if (!node.place) {
      node.setSize(...this.size(Number.POSITIVE_INFINITY));
      this.arrange();
    } else if (fixed(node.place)) arrangeSoon(node);
    else node.resized();
  }

  private part(run: Run): Part {
    const own = look(this.base, run.own);
    if (!run.img) return { ...run, look: own, pic: "", w: 0, h: lineHeight(own) };
    const pic = texts.picture(run.img.name);
    const info = pictureInfo(pic);
    const h = run.img.height || own.size;
    return { ...run, look: own, pic, w: (info.w / info.h) * h, h };
  }

  private breakAt(room: number): void {
    if (room >= this.least && room <= this.most) return;
    this.lines = breakLines(this.chars, this.widths, room);
    this.widest = this.lines.reduce((a, l) => Math.max(a, l.w), 0);
    this.least = this.widest - 0.01;
    this.most = this.lines.length === 1 ? Number.POSITIVE_INFINITY : room;
  }
}
