// Numbers as players read them, in their language.
import { Language, LocalizationManager } from "#main/text";

/** In front of decimals, and between groups of three digits from five digits on. */
const separators: { [language: string]: readonly [point: string, group: string] } = {
  [Language.Chinese]: [".", ""],
  [Language.English]: [".", ","],
  [Language.German]: [",", "."],
};
/** A number as the language writes it: 12345.5 is 12,345.5 in English. With so many decimals, or those it has. */
export function written(n: number, places?: number): string {
  const [point, group] = separators[LocalizationManager.CurrentLanguage] ?? separators[Language.English]!;
  const [whole = "", decimals] = (places === undefined ? String(n) : n.toFixed(places)).split(".");
  const grouped = Math.abs(n) < 1e4 ? whole : whole.replace(/\B(?=(\d{3})+$)/g, group);
  return decimals ? `${grouped}${point}${decimals}` : grouped;
}

interface Units {
  chinese: readonly (readonly [unit: number, name: string])[];
  other: readonly (readonly [unit: number, name: string])[];
}
const isChinese = (): boolean => LocalizationManager.CurrentLanguage === Language.Chinese;

const all: Units = {
  chinese: [
    [1e16, "京"],
    [1e12, "兆"],
    [1e8, "亿"],
    [1e4, "万"],
  ],
  other: [
    [1e9, "B"],
    [1e6, "M"],
    [1e3, "K"],
  ],
};
/** 123456 -> "12.34万" or "123.4K"; exact below `from`. Cut, never rounded up: nobody is shown more than they have. */
export function shortNumber(n: number, from = 1e5, most = 2): string {
  const size = Math.abs(n);
  if (size < from) return written(Math.trunc(n));
  const [unit, name] = all[isChinese() ? "chinese" : "other"].find(([u]) => size >= u) ?? [1, ""];
  const short = n / unit;
  const digits = Math.min(most, Math.abs(short) >= 100 ? 1 : 2);
  const cut = Math.trunc(short * 10 ** digits + 1e-9 * Math.sign(n)) / 10 ** digits;
  return `${written(cut)}${name}`;
}

/** Counts of items above these are shortened. */
const counts: Units = { chinese: all.chinese.slice(2), other: all.other };
export function setNumberShow(n: number): string {
  const units = counts[isChinese() ? "chinese" : "other"];
  if (n <= units.at(-1)![0]) return written(n);
  const [unit, name] = units.find(([u]) => n >= u)!;
  return `${written(Math.floor((10 * n) / unit) / 10)}${name}`;
}

type Rule = readonly [from: number, unit: number, decimals: number, name: string];
const powers: { chinese: Rule[]; other: Rule[] } = {
  chinese: [
    [1e11, 1e8, 1, "亿"],
    [1e8, 1e8, 2, "亿"],
    [1e7, 1e4, 1, "万"],
    [1e5, 1e4, 2, "万"],
    [1, 1, 0, ""],
  ],
  other: [
    [1e12, 1e9, 1, "B"],
    [1e9, 1e9, 2, "B"],
    [1e6, 1e6, 2, "M"],
    [1e4, 1e3, 2, "K"],
    [1, 1, 0, ""],
  ],
};
/** Power and damage, rounded. */
export function setPowerNumberShow(n: number): string {
  const rule = powers[isChinese() ? "chinese" : "other"].find(([from]) => n >= from);
  if (!rule) return "0";
  const [, unit, decimals, name] = rule;
  const places = 10 ** decimals;
  return `${written(Math.round((n / unit) * places) / places)}${name}`;
}
