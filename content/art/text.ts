// The two typefaces of the game as outlines, and text drawn with them.
import { readdirSync, readFileSync } from "node:fs";
import * as fontkit from "fontkit";
import { C } from "./colours";
import { num } from "./svg";
import { painted } from "./words";

export interface Outline {
  code: number;
  advance: number;
  /** Closed contours of quadratic curves; y up, 1000 units to the em. */
  commands: { command: string; args: number[] }[];
}

type Face = fontkit.Font;
const folder = (name: string) => `node_modules/@fontsource/${name}/files/`;

/** A face that comes in slices, each with some of its characters. */
class Slices {
  private readonly of = new Map<number, Face>();
  private readonly files: string[];
  constructor(name: string, ending: string) {
    this.files = readdirSync(folder(name))
      .filter((f) => f.endsWith(ending))
      .map((f) => folder(name) + f);
  }
  outline(code: number): Outline | undefined {
    if (!this.of.size)
      for (const file of this.files) {
        const face = fontkit.create(readFileSync(file)) as Face;
        for (const c of face.characterSet) if (!this.of.has(c)) this.of.set(c, face);
      }
    const face = this.of.get(code);
    if (!face) return undefined;
    const glyph = face.glyphForCodePoint(code);
    const scale = 1000 / face.unitsPerEm;
    return {
      code,
      advance: glyph.advanceWidth * scale,
      commands: glyph.path.commands.map(({ command, args }) => ({ command, args: args.map((a) => a * scale) })),
    };
  }
}
const round = new Slices("chiron-goround-tc", "-900-normal.woff2");
const number = new Slices("lilita-one", "-latin-400-normal.woff2");

/** The round face centres its punctuation; simplified Chinese wants it low and left. */
const moved: Record<string, [x: number, y: number]> = {
  "，": [-270, -270],
  "。": [-270, -270],
  "、": [-270, -270],
  "；": [-200, 0],
  "：": [-200, 0],
  "！": [-170, 0],
  "？": [-110, 0],
};

/** A character of the round face for words, or nothing when the face lacks it. */
export function word(char: string): Outline | undefined {
  const outline = round.outline(char.codePointAt(0)!);
  const by = moved[char];
  if (!outline || !by) return outline;
  return { ...outline, commands: outline.commands.map((c) => ({ ...c, args: c.args.map((a, i) => a + by[i % 2]!) })) };
}
/** A character of the narrow face for numbers, or of the round one when it has none. */
export const digit = (char: string): Outline | undefined => number.outline(char.codePointAt(0)!) ?? word(char);

const letters: Record<string, string> = { moveTo: "M", lineTo: "L", quadraticCurveTo: "Q", closePath: "Z" };
/** An outline as an SVG path with its foot at x, y. */
export const pathOf = ({ commands }: Outline, size: number, x = 0, y = 0) =>
  commands
    .map(({ command, args }) => {
      const at = args.map((a, i) => Math.round((i % 2 ? y - (a * size) / 1000 : x + (a * size) / 1000) * 10) / 10);
      return letters[command] + at.join(" ");
    })
    .join("");

interface Style {
  size: number;
  fill?: string;
  outline?: string;
  /** Width of the outline's stroke, half of which shows. */
  width?: number;
  face?: (char: string) => Outline | undefined;
  /** Room for it; a longer text is smaller. */
  room?: number;
}
const outlinesOf = (words: string, face: NonNullable<Style["face"]>): Outline[] =>
  [...painted(words)].map((char) => {
    const found = face(char);
    if (!found) throw new Error(`No typeface has the character ${char}`);
    return found;
  });
const widthOf = (outlines: Outline[], size: number): number =>
  (outlines.reduce((sum, o) => sum + o.advance, 0) * size) / 1000;
/** How wide a text is drawn. */
export const textWidth = (words: string, size: number): number => widthOf(outlinesOf(words, word), size);

/** A line of text with its middle at 0, 0, in the language that is drawn. */
export function text(words: string, { size: wanted, fill = C.ink, outline, width, face = word, room }: Style): string {
  const outlines = outlinesOf(words, face);
  const size = wanted * Math.min(1, (room ?? Number.POSITIVE_INFINITY) / widthOf(outlines, wanted));
  let x = -widthOf(outlines, size) / 2;
  let d = "";
  for (const o of outlines) {
    d += pathOf(o, size, x, size * 0.37);
    x += (o.advance * size) / 1000;
  }
  const back = outline
    ? `<path d="${d}" fill="none" stroke="${outline}" stroke-width="${num(width ?? size * 0.2)}" stroke-linejoin="round"/>`
    : "";
  return `${back}<path d="${d}" fill="${fill}"/>`;
}
