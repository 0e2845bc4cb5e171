// Widths of characters, measured once each at one size, since text scales evenly.
import { platform } from "../platform";
import type { TextStyle } from "../textStyles";

const MEASURED = 100;
/** Players write in many scripts; what was measured long ago is forgotten at this number. */
const MOST = 8000;

let onLetter: (char: string) => void = () => {};
/** Runs f for each character that texts have for the first time, and again after fonts have come. */
export function onNewLetter(f: (char: string) => void): void {
  onLetter = f;
}

const fonts = new Map<string, { style: TextStyle; widths: Map<string, number> }>();
const listeners = new Set<() => void>();

/** Gives the width of single characters in a style; sums of them are the width of a text. */
export function charWidth(style: TextStyle): (char: string) => number {
  let font = fonts.get(style.font);
  if (!font) {
    font = { style: { ...style, size: MEASURED }, widths: new Map() };
    fonts.set(style.font, font);
  }
  const { widths, style: measured } = font;
  const scale = style.size / MEASURED;
  return (char) => {
    let w = widths.get(char);
    if (w === undefined) {
      if (widths.size >= MOST) widths.clear();
      w = platform.measure(char, measured);
      onLetter(char);
      widths.set(char, w);
    }
    return w * scale;
  };
}

/** Runs f after fonts have come: what was measured or drawn until then was their stand-in. */
export const onFonts = (f: () => void): void => void listeners.add(f);
export function fontsCame(): void {
  fonts.clear();
  for (const f of listeners) f();
}
