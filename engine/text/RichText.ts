/*
 * Turns marked-up text into child nodes: a label for each stretch of one part in a line, a sprite
 * for each picture. A new text, theme or style goes through changed, which drops the old
 * measurements and placing. When sizes are needed, breakAt calls measure, which parses the markup
 * into parts and fills chars, widths and owner side by side, and then makes the line ranges.
 * arrange walks these ranges, finds each part through owner and places the children, reusing
 * earlier ones.
 */
import type { NodeData } from "../data";
import { arrangeSoon } from "../layout";
import { Node } from "../Node";
import { pictureInfo } from "../pictures";
import { Sprite } from "../Sprite";
import type { TextStyle } from "../textStyles";
import { PICTURE, type Range } from "./breaking";
import type { Theme } from "./colors";
import { texts } from "./hooks";
import { Label } from "./Label";
import { look } from "./looks";
import { parse, type Run } from "./markup";
import { charWidth } from "./measure";
import { lineHeight, TextComponent } from "./TextComponent";

interface Part extends Run {
  look: TextStyle;
  pic: string;
  w: number;
  h: number;
}

/** A text of several looks, with pictures and parts to tap, made of labels and sprites. */
export class RichText extends TextComponent {
  private _theme: Theme;
  private tapped: ((link: string) => void) | undefined;

  private parts: Part[] = [];
  /** The part of each character. */
  private owner: number[] = [];
  /**
   * The node's size at the last arrange; a width of -1 means that the text still has to be placed.
   */
  private laidW = -1;
  private laidH = -1;
  private readonly labels: Label[] = [];
  private readonly pictures: Sprite[] = [];

  constructor(node: Node, d: NodeData = { t: "rich" }) {
    super(node, d, "left");
    // Must be set before the text: a node without a place measures at once, and the markup is
    // parsed with this theme.
    this._theme = d.theme ?? "light";
    if (d.text) this.text = texts.translate(d.text);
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
  /** Taps on parts that are marked <on=name>. */
  onLink(f: (name: string) => void): void {
    this.tapped = f;
  }

  override changed(): void {
    // Read before the reset: once laidW is -1, further changes before the next arrange don't ask
    // for another.
    const laid = this.laidW >= 0;
    this.laidW = -1;
    super.changed();
    if (!this.node.place) this.arrange();
    else if (laid) arrangeSoon(this.node);
  }

  override arrange(): void {
    const { node } = this;
    if (this.laidW === node.w && this.laidH === node.h) return;
    this.laidW = node.w;
    this.laidH = node.h;
    this.breakAt(node.w);
    const { chars, widths, owner, shrunk } = this;
    const left = -node.w * node.anchorX;
    // y points up, so this is the top edge of the block. With a centred anchor and two lines of 39
    // it is 39, and the lines' middles come to 19.5 and -19.5.
    let top = (0.5 - node.anchorY) * node.h + (this.height() * shrunk) / 2;
    let labels = 0;
    let pictures = 0;
    for (const line of this.ranges) {
      const h = this.lineH(line) * shrunk;
      const free = node.w - line.w * shrunk;
      let x = left + (this.align === "left" ? 0 : this.align === "right" ? free : free / 2);
      // Each call moves the shared x on by the measured width, blanks included, even where the
      // label itself is narrower.
      const put = (kid: Node, { img, look, link }: Part, w: number) => {
        // Texts of different sizes share their base line, pictures the middle of the line.
        const sink = img ? 0 : (this.sizeOf(line) - look.size) * 0.35 * shrunk;
        // By its own width: a label leaves out blanks at its end.
        kid.setPositionXY(x + (kid.w * shrunk) / 2, top - h / 2 - sink);
        kid.scale = shrunk;
        // The handler is looked up at the tap, so onLink may come later; a reused child without a
        // link loses its old one.
        kid.tap = link === undefined ? undefined : () => this.tapped?.(link);
        x += w * shrunk;
      };
      for (let from = line.from; from < line.to; ) {
        const part = this.parts[owner[from]!]!;
        let to = from + 1;
        let w = widths[from]!;
        for (; to < line.to && owner[to] === owner[from]; to++) w += widths[to]!;
        put(
          part.img ? this.picture(pictures++, part) : this.label(labels++, part, chars.slice(from, to).join("")),
          part,
          w,
        );
        from = to;
      }
      if (line.cut) {
        // If the cut left no character, the dots take the look and link of the first one cut off.
        const last = Math.max(line.to - 1, line.from);
        const part = this.parts[owner[last]!]!;
        put(this.label(labels++, part, "…"), part, this.dotsBehind(last));
      }
      top -= h;
    }
    // A shorter text leaves children over; they are hidden and kept for a longer one.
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

  protected override restyled(): void {
    this.changed();
  }
  protected override height(): number {
    return this.ranges.reduce((sum, line) => sum + this.lineH(line), 0);
  }
  protected override dotsBehind(char: number): number {
    return charWidth(this.parts[this.owner[char]!]!.look)("…");
  }
  protected override measure(): void {
    this.parts = parse(this.text, this._theme).map((run) => this.part(run));
    const chars: string[] = [];
    const widths: number[] = [];
    this.owner = [];
    this.parts.forEach((part, i) => {
      const width = part.img ? () => part.w : charWidth(part.look);
      for (const char of part.img ? PICTURE : this.characters(part.text)) {
        chars.push(char);
        // A line break takes no room: breakLines ends the line there and leaves it out of the
        // range.
        widths.push(char === "\n" ? 0 : width(char));
        this.owner.push(i);
      }
    });
    this.chars = chars;
    this.widths = widths;
  }

  private part(run: Run): Part {
    const own = look(this.base, run.own);
    if (!run.img) return { ...run, look: own, pic: "", w: 0, h: lineHeight(own) };
    const pic = texts.picture(run.img.name);
    const info = pictureInfo(pic);
    // Without a height of its own, a picture of 120 by 60 in text of size 30 becomes 60 by 30.
    const h = run.img.height || own.size;
    return { ...run, look: own, pic, w: (info.w / info.h) * h, h };
  }
}
