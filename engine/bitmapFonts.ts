// Fonts whose letters are pictures: numbers that change all the time, and letters with painted looks.
import { error } from "./log";
import type { TextStyle } from "./textStyles";

export interface BitmapGlyph {
  /** Place on the page in pixels. */
  x: number;
  y: number;
  w: number;
  h: number;
  /** From the pen to the glyph's left edge, and from the line's middle up to its top; units at the font's size. */
  left: number;
  top: number;
  advance: number;
}
export interface BitmapFont {
  /** Units. */
  size: number;
  /** Page pixels per unit. */
  scale: number;
  /** A picture that holds all letters. */
  page: string;
  glyphs: Record<string, BitmapGlyph>;
}

const fonts = new Map<string, BitmapFont>();

export const bitmapFont = (name: string): BitmapFont | undefined => fonts.get(name);
export function addBitmapFont(name: string, font: BitmapFont): BitmapFont {
  if (!font.size || !font.glyphs) error(`bitmap font ${name} has no letters`);
  fonts.set(name, font);
  return font;
}

/** Width of a text in a bitmap font, nothing in any other. */
export function bitmapWidth(text: string, style: TextStyle): number | undefined {
  const font = style.bitmap ? fonts.get(style.font) : undefined;
  if (!font) return undefined;
  let w = 0;
  for (const char of text) w += font.glyphs[char]?.advance ?? 0;
  return (w * style.size) / font.size;
}
