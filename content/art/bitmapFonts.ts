// Fonts for numbers that change: drawn once with outline and gradient, so that counting costs nothing.
import { C } from "./colours";
import { type Drawing, num } from "./svg";
import { digit, type Outline, pathOf, text, textWidth, word } from "./text";

export interface BitmapFont {
  /** Path in the bundle. */
  name: string;
  size: number;
  top: string;
  bottom: string;
  outline?: string;
  /** Width of the outline's stroke, half of which shows. */
  width: number;
  chars: string;
  /** Characters that stand for a whole word, by its Chinese name. */
  words?: Record<string, string>;
}

const counting = "0123456789.,:/+-x%KMB万亿";
const damage = { size: 34, width: 8, outline: C.ink, chars: counting } as const;

export const bitmapFonts: BitmapFont[] = [
  {
    name: "1common32",
    size: 32,
    top: "#FFFFFF",
    bottom: "#FFFFFF",
    outline: C.ink,
    width: 7,
    chars: `${counting} ACDEFGHIJLNOPQRSTUVWXYZabcdefghijklmnopqrstuvwyz()[]!?*#&'"_=<>级层战力秒分时天次`,
  },
  // White without outline, to be tinted: numbers on paper.
  {
    name: "fnt/plain",
    size: 34,
    top: "#FFFFFF",
    bottom: "#FFFFFF",
    width: 0,
    chars: `${counting} ()*级`,
  },
  {
    name: "fnt/gold",
    size: 34,
    top: "#FFF3A8",
    bottom: "#FFC629",
    outline: "#6B3A05",
    width: 8,
    chars: counting,
  },
  // Numbers over fighters: hit, heal, critical hit, blue, blue-green, yellow, orange, and what stands for a word.
  { ...damage, name: "fnt/fnt1", top: "#FFFFFF", bottom: "#F3E9DA" },
  { ...damage, name: "fnt/fnt2", top: "#D9FFC4", bottom: "#8FE070", outline: "#17501A" },
  {
    ...damage,
    name: "fnt/fnt3",
    size: 40,
    width: 11,
    top: "#FFF9D0",
    bottom: "#FFD84A",
    outline: "#8E1B14",
    words: { b: "暴击" },
  },
  { ...damage, name: "fnt/fnt4", top: "#D8EEFF", bottom: "#7FC0FF", outline: "#163F70" },
  { ...damage, name: "fnt/fnt5", top: "#D2FFF4", bottom: "#5FE0C8", outline: "#0F4F4A" },
  { ...damage, name: "fnt/fnt6", size: 38, width: 9, top: "#FFF6C2", bottom: "#FFDF5A" },
  { ...damage, name: "fnt/fnt7", top: "#FFE2B8", bottom: "#FF9E3D", outline: "#7A2E05" },
  {
    ...damage,
    name: "fnt/CN",
    top: "#FFFFFF",
    bottom: "#FFE9C2",
    chars: "",
    words: { 1: "格挡", 2: "闪避", 3: "吸血", 4: "落空", 5: "护盾", 6: "免疫", 7: "碾压" },
  },
];

export interface Letter {
  char: string;
  advance: number;
  /** How far the drawing reaches over its own place to the left and the top. */
  reach: number;
  drawing?: Drawing;
}

const lineHeight = 1.3;
/** The letters of a font; each drawing is a line high. */
export function lettersOf(font: BitmapFont): Letter[] {
  const { size, width, top, bottom, outline } = font;
  const reach = width / 2 + 1;
  const colour = top === bottom ? top : "url(#tone)";
  const tone = `<linearGradient id="tone" x1="0" y1="0" x2="0" y2="1" gradientUnits="objectBoundingBox"><stop offset=".2" stop-color="${top}"/><stop offset=".9" stop-color="${bottom}"/></linearGradient>`;
  const draw = (char: string, advance: number, shape: string): Letter => ({
    char,
    advance,
    reach,
    drawing: {
      svg: `<defs>${tone}</defs>${shape}`,
      x: -reach,
      y: -reach,
      w: advance + 2 * reach,
      h: size * lineHeight + 2 * reach,
    },
  });
  const single = (o: Outline) => {
    const advance = (o.advance * size) / 1000;
    const char = String.fromCodePoint(o.code);
    if (!o.commands.length) return { char, advance, reach };
    const d = pathOf(o, size, 0, size * baseline);
    const stroke = outline
      ? `<path d="${d}" fill="none" stroke="${outline}" stroke-width="${num(width)}" stroke-linejoin="round"/>`
      : "";
    return draw(char, advance, `${stroke}<path d="${d}" fill="${colour}"/>`);
  };
  const words = Object.entries(font.words ?? {}).map(([char, words]) => {
    const advance = textWidth(words, size) + size * 0.15;
    const shape = text(words, { size, fill: colour, outline, width });
    return draw(
      char,
      advance,
      `<g transform="translate(${num(advance / 2)} ${num(size * (baseline - 0.37))})">${shape}</g>`,
    );
  });
  return [...[...font.chars].map((c) => single((/[\x20-\x7e]/.test(c) ? digit(c) : word(c))!)), ...words];
}
const baseline = 0.98;

/** Where a letter lies on its page, and how much of its empty upper left was cut off; in pixels. */
export interface Placed {
  x: number;
  y: number;
  w: number;
  h: number;
  left: number;
  top: number;
}

/** The record of a font that the engine reads; `page` is the picture that holds all letters. */
export function recordOf(size: number, letters: Letter[], scale: number, page: string, places: (Placed | undefined)[]) {
  const units = (v: number) => Math.round(v * 100) / 100;
  const middle = size * (baseline - 0.37);
  const glyphs = letters.map(({ char, advance, reach }, i) => {
    const { left = 0, top = 0, ...place } = places[i] ?? { x: 0, y: 0, w: 0, h: 0 };
    return [
      char,
      {
        ...place,
        left: units(left / scale - reach),
        top: units(middle + reach - top / scale),
        advance: units(advance),
      },
    ];
  });
  return { size, scale, page, glyphs: Object.fromEntries(glyphs) };
}
