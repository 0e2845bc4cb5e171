import type { TextStyle } from "../textStyles";

const generic = /^(sans-serif|serif|monospace|system-ui)$/;
/** Names that a device gave to our fonts when it loaded them: a family may come in parts. */
export const aliases = new Map<string, string[]>();
const family = (name: string) =>
  generic.test(name) ? name : (aliases.get(name) ?? [name]).map((own) => JSON.stringify(own)).join();

/** A font as 2D contexts want it; the style may name several families. */
export const fontOf = (style: Pick<TextStyle, "font">, size: number): string =>
  `${size}px ${style.font.split(/ *, */).map(family).join()},sans-serif`;

/** Measures with a 2D context; setting its font is what takes time, so it changes only when it must. */
export function measureWith(context: {
  font: string;
  measureText(text: string): { width: number };
}): (text: string, style: TextStyle) => number {
  let now = "";
  return (text, style) => {
    const font = fontOf(style, style.size);
    if (font !== now) context.font = now = font;
    return context.measureText(text).width;
  };
}
