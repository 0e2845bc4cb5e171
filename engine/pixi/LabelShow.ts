/*
 * Turns a label's lines into textured rectangles on its node's `Drawn`. `sync` clears them and
 * picks a source of letters, either a bitmap font's page or the `letters` shared by all labels;
 * `write` then places one rectangle a character. Labels register in `shown` from construction to
 * `destroy`, so that they can be redrawn in portions when the shared page is replaced.
 */
import { placeOf } from "../assets";
import { type BitmapFont, bitmapFont } from "../bitmapFonts";
import type { Label, Line } from "../text/Label";
import { charWidth, onFonts } from "../text/measure";
import { lineHeight } from "../text/TextComponent";
import type { TextStyle } from "../textStyles";
import { Look } from "./batch";
import type { Show } from "./kinds";
import { type Letter, Letters } from "./letters";
import type { NodeView } from "./NodeView";
import { PageUse } from "./PageUse";

const shown = new Set<LabelShow>();
/** Labels whose letters are on the page before: a few a frame move to the new one, for all of them take longer than one. */
let staying: LabelShow[] = [];
/**
 * With 12 labels waiting, three calls redraw 5, 5 and 2, and the fourth answers true.
 */
const MOVING = 5;
/** The letters of all labels. */
export const letters = new Letters(
  () => {
    // A copy, because `splice` uses it up while `shown` must stay complete.
    staying = [...shown];
  },
  () => {
    if (!staying.length) return true;
    // A label destroyed while it waited is no longer in `shown` and is skipped.
    for (const label of staying.splice(0, MOVING)) if (shown.has(label)) label.again();
    return false;
  },
);
onFonts(() => letters.forget());

/**
 * Undefined draws nothing, but the pen still advances. Use the result before the next call: it may
 * be the same object.
 */
type Font = (char: string, advance: number) => Letter | undefined;

const parsed = new Map<string, number>();
/** "#RRGGBB" -> 0xFFBBGGRR */
function abgr(color: string): number {
  let v = parsed.get(color);
  if (v === undefined) {
    const rgb = Number.parseInt(color.slice(1), 16);
    // "#FF8000" becomes 0xFF0080FF. The shift by 0 makes the signed result of the bit operations
    // unsigned.
    v = (0xff000000 | ((rgb & 0xff) << 16) | (rgb & 0xff00) | (rgb >> 16)) >>> 0;
    parsed.set(color, v);
  }
  return v;
}
const WHITE = 0xffffffff;
/** These bring their own colours. */
const painted = /\p{Extended_Pictographic}/u;

export class LabelShow implements Show {
  private readonly page: PageUse;

  constructor(
    private readonly view: NodeView,
    private readonly comp: Label,
  ) {
    this.page = new PageUse(view.again);
    shown.add(this);
  }
  again(): void {
    this.view.again();
  }

  sync(): void {
    const { drawn } = this.view;
    const { element, quads } = drawn;
    const { look, lines } = this.comp;
    quads.clear();
    const bitmap = look.bitmap ? bitmapFont(look.font) : undefined;
    if (bitmap) this.painted(lines, bitmap, look);
    else {
      const { outline, shadow, fill, down = fill } = look;
      const edge = outline?.width ?? 0;
      // Looking up letters may replace the page, so the one from before writing is kept for
      // comparison.
      const { texture } = letters;
      // The shadow takes the outlined shape too, so it is as broad as the letters with their edge.
      const outer = letters.font(look, edge);
      // Later rectangles cover earlier ones, hence shadow, outline, fill. y grows downwards here,
      // so a positive `shadow.y` moves the shadow up.
      if (shadow) this.write(lines, outer, abgr(shadow.color), abgr(shadow.color), false, shadow.x, -shadow.y);
      if (outline) this.write(lines, outer, abgr(outline.color), abgr(outline.color), false);
      this.write(lines, edge ? letters.font(look) : outer, abgr(fill), abgr(down));
      element.texture = letters.texture;
      // The page was full halfway: its first letters are on the one before.
      if (element.texture !== texture) this.again();
      element.look = Look.wholePixels;
    }
    drawn.redrawn();
  }

  private painted(lines: readonly Line[], font: BitmapFont, look: TextStyle): void {
    const { element } = this.view.drawn;
    const place = placeOf(font.page);
    const texture = this.page.take(place?.page);
    // `sync` has cleared the rectangles already, so the label stays empty.
    if (!place || !texture) return;
    element.texture = texture;
    element.look = Look.plain;
    const { width, height } = texture.source;
    // Size 30 from a font of size 60 gives 0.5; a glyph 40 pixels wide at `scale` 2 is then 40 / 2
    // * 0.5 = 10 units wide.
    const size = look.size / font.size;
    const found: Font = (char) => {
      const g = font.glyphs[char];
      if (!g) return undefined;
      letter.u0 = (place.x + g.x) / width;
      letter.v0 = (place.y + g.y) / height;
      letter.u1 = (place.x + g.x + g.w) / width;
      letter.v1 = (place.y + g.y + g.h) / height;
      letter.x = g.left * size;
      letter.y = -g.top * size;
      letter.w = (g.w / font.scale) * size;
      letter.h = (g.h / font.scale) * size;
      return letter;
    };
    // The only pass: a look's outline and shadow have no effect with a bitmap font.
    this.write(lines, found, abgr(look.fill), abgr(look.down ?? look.fill));
  }

  /** Adds all letters once: as shadow, as outline or filled. */
  private write(
    lines: readonly Line[],
    font: Font,
    upper: number,
    lower: number,
    filling = true,
    dx = 0,
    dy = 0,
  ): void {
    const { node, drawn } = this.view;
    const { quads } = drawn;
    const { look, textScale: s, align } = this.comp;
    const width = charWidth(look);
    const lineH = lineHeight(look) * s;
    // The block is centred: three lines of 20 in a node anchored at its middle lie at -20, 0 and
    // 20.
    let middle = (node.anchorY - 0.5) * node.h - ((lines.length - 1) / 2) * lineH + dy;
    for (const { text, w } of lines) {
      // Negative if the line is wider than the node; centred text then sticks out equally on both
      // sides.
      const free = node.w - w * s;
      let pen = -node.anchorX * node.w + (align === "left" ? 0 : align === "right" ? free : free / 2) + dx;
      // Goes by code points, so an emoji outside the basic plane is not cut in half.
      for (const char of text) {
        const advance = width(char);
        const l = char === " " ? undefined : font(char, advance);
        if (l) {
          const x = pen + l.x * s;
          const y = middle + l.y * s;
          quads.add(x, y, x + l.w * s, y + l.h * s, l.u0, l.v0, l.u1, l.v1);
          // Only the filling pass spares the emoji's colours; as shadow or outline it is tinted
          // like other letters.
          if (filling && painted.test(char)) quads.color(WHITE, WHITE);
          else quads.color(upper, lower);
        }
        pen += advance * s;
      }
      middle += lineH;
    }
  }

  destroy(): void {
    shown.delete(this);
    this.page.take(undefined);
  }
}
/** One for all: asked for and used at once. */
const letter: Letter = { u0: 0, v0: 0, u1: 0, v1: 0, x: 0, y: 0, w: 0, h: 0 };
