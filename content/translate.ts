// From texts in three languages side by side to one language, and tables in it. For the build and for tests.
import type { TableData } from "#content/tab";
import type { Texts } from "#content/texts";

/** In the order in which texts have them. */
export const languages = ["Chinese", "English", "German"] as const;
export type LanguageName = (typeof languages)[number];
/** By key, and by Chinese text. */
export type Dictionary = Readonly<Record<string, string>>;

const chinese = /[\u2e80-\u9fff]/;
/** A number with decimals, and the key of what stands before them. */
const [decimal, POINT] = [/^[+-]?\d+\.\d+%?$/, "小数点"];

/** What one language says. Chinese needs no entries for texts that are keyed by themselves. */
export function dictionary(texts: Texts, language: LanguageName): Dictionary {
  const at = languages.indexOf(language);
  const all: Record<string, string> = {};
  for (const key in texts) {
    const said = texts[key]!;
    if (said.length === 3) all[key] = said[at]!;
    else if (at) all[key] = said[at - 1]!;
  }
  return all;
}

interface Pattern {
  key: string;
  find: RegExp;
  /** The number of each gap, in their order. */
  gaps: string[];
  said: string;
  /** How much of it is fixed. */
  fixed: number;
}
function patternOf(key: string, said: string): Pattern {
  const parts = key.split(/\{(\d)\}/);
  const fixed = parts.filter((_, i) => i % 2 === 0);
  const find = fixed.map((part) => part.replace(/[.*+?^${}()|[\]\\]/g, "\\$&")).join("(.+?)");
  return {
    key,
    find: new RegExp(`^${find}$`, "s"),
    gaps: parts.filter((_, i) => i % 2),
    said,
    fixed: fixed.join("").length,
  };
}

/**
 * Translates texts that were filled before anybody looks them up: "包小达碎片" by "{0}碎片" and "包小达". The pattern with most
 * fixed letters wins; what it caught must have a translation too, and numbers have their language's decimal point. Gives
 * nothing for a Chinese text that has none.
 * `uses` hears of the keys that served.
 */
export function translator(all: Dictionary, uses?: (key: string) => void): (text: string) => string | undefined {
  const patterns = Object.entries(all)
    .filter(([key]) => /\{\d\}/.test(key) && chinese.test(key))
    .map(([key, said]) => patternOf(key, said))
    .sort((a, b) => b.fixed - a.fixed);
  const inGap = (text: string): string | undefined => {
    if (!decimal.test(text)) return translate(text);
    uses?.(POINT);
    return text.replace(".", all[POINT] ?? ".");
  };
  const translate = (text: string): string | undefined => {
    if (!chinese.test(text)) return text;
    if (Object.hasOwn(all, text)) {
      uses?.(text);
      return all[text];
    }
    for (const { key, find, gaps, said } of patterns) {
      const caught = find.exec(text)?.slice(1).map(inGap);
      if (!caught?.every((c) => c !== undefined)) continue;
      uses?.(key);
      return said.replace(/\{(\d)\}/g, (_, n) => caught[gaps.indexOf(n)]!);
    }
    return undefined;
  };
  return translate;
}

/** A copy with other texts; what is more than data stays itself. */
export function eachText<T>(value: T, change: (text: string) => string): T {
  const copy = (v: unknown): unknown => {
    if (typeof v === "string") return chinese.test(v) ? change(v) : v;
    if (Array.isArray(v)) return v.map(copy);
    if (v === null || typeof v !== "object" || v.constructor !== Object) return v;
    const said = Object.fromEntries(Object.entries(v).map(([key, part]) => [key, copy(part)]));
    // A message has there what was not sent.
    return Object.setPrototypeOf(said, Object.getPrototypeOf(v));
  };
  return copy(value) as T;
}

/** Tables in a language; what has no translation stays Chinese. */
export function translateTables(tables: Record<string, TableData>, all: Dictionary): Record<string, TableData> {
  const translate = translator(all);
  return eachText(tables, (text) => translate(text) ?? text);
}
