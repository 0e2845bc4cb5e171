// Symbols of the free icon sets, in the style of the game.
import { readFileSync } from "node:fs";
import { createRequire } from "node:module";
import { C } from "./colours";
import { at, type Drawing, num } from "./svg";

interface IconSet {
  icons: Record<string, { body: string; width?: number; height?: number }>;
  aliases?: Record<string, { parent: string }>;
  width?: number;
}
const { resolve } = createRequire(import.meta.url);
const loaded: Record<string, IconSet> = {};

function symbol(set: "fluent-emoji-flat" | "game-icons", name: string): { body: string; size: number } {
  const s = (loaded[set] ??= JSON.parse(readFileSync(resolve(`@iconify-json/${set}/icons.json`), "utf8")));
  const icon = s.icons[name] ?? s.icons[s.aliases?.[name]?.parent ?? ""];
  if (!icon) throw new Error(`node_modules/@iconify-json/${set}/icons.json has no symbol "${name}"`);
  return { body: icon.body, size: icon.width ?? s.width ?? 32 };
}

/** A coloured symbol with the ink outline of everything else, drawn around 0, 0; size is its outer size. */
export function emoji(name: string, size: number, outline = Math.max(2, Math.min(4, size / 20))): string {
  const s = symbol("fluent-emoji-flat", name);
  const scale = (size - 2 * outline) / s.size;
  const width = num((2 * outline) / scale);
  // The outline is the symbol's own shapes, all in ink and swollen.
  const back = s.body
    .replace(/ (fill|stroke)="(?!none)[^"]*"/g, ` $1="${C.ink}"`)
    .replace(/ (fill-|stroke-|)opacity="[^"]*"/g, "")
    .replace(/ stroke(-width|-linejoin)?="[^"]*"/g, "");
  return at(
    0,
    0,
    `<g transform="translate(${-s.size / 2} ${-s.size / 2})"><g stroke="${C.ink}" stroke-width="${width}" stroke-linejoin="round">${back}</g>${s.body}</g>`,
    { scale },
  );
}

/** A symbol of one colour with a thick outline, drawn around 0, 0. */
export function glyph(name: string, size: number, { fill = "#FFFBEA", outline = 3.5 } = {}): string {
  const s = symbol("game-icons", name);
  const scale = size / s.size;
  const width = num((2 * outline) / scale);
  return at(
    0,
    0,
    `<g transform="translate(${-s.size / 2} ${-s.size / 2})"><g color="${C.ink}" stroke="${C.ink}" stroke-width="${width}" stroke-linejoin="round">${s.body}</g><g color="${fill}">${s.body}</g></g>`,
    { scale },
  );
}

export const picture = (svg: string, size: number): Drawing => ({ svg: at(size / 2, size / 2, svg), w: size, h: size });
