// Numbers as players read them.
import { Language, LocalizationManager } from "#main/text";

const UNITS: [number, string][] = [
  [1e16, "京"],
  [1e12, "兆"],
  [1e8, "亿"],
  [1e4, "万"],
];

/** 123456 -> "12.34万"; exact below `from`. Cut, never rounded up: nobody is shown more than they have. */
export function shortNumber(n: number, from = 1e5, most = 2): string {
  const size = Math.abs(n);
  if (size < from) return String(Math.trunc(n));
  const [unit, name] = UNITS.find(([u]) => size >= u) ?? [1, ""];
  const short = n / unit;
  const digits = Math.min(most, Math.abs(short) >= 100 ? 1 : 2);
  const cut = Math.trunc(short * 10 ** digits + 1e-9 * Math.sign(n)) / 10 ** digits;
  return `${cut}${name}`;
}

type Rule = readonly [from: number, unit: number, decimals: number, name: string];
const inChinese = (): boolean => LocalizationManager.CurrentLanguage === Language.Chinese;

/** Counts of items above these are shortened. */
const counts = {
  chinese: [
    [1e8, "亿"],
    [1e4, "万"],
  ],
  other: [
    [1e6, "M"],
    [1e3, "K"],
  ],
} as const;
export function setNumberShow(n: number): string {
  const [unit, name] = counts[inChinese() ? "chinese" : "other"].find(([u]) => n > u) ?? [];
  return unit ? `${Math.floor((10 * n) / unit) / 10}${name}` : String(n);
}

const powers: { chinese: Rule[]; other: Rule[] } = {
  chinese: [
    [1e11, 1e8, 1, "亿"],
    [1e8, 1e8, 2, "亿"],
    [1e7, 1e4, 1, "万"],
    [1e5, 1e4, 2, "万"],
    [1, 1, 0, ""],
  ],
  other: [
    [1e9, 1e6, 1, "M"],
    [1e6, 1e6, 2, "M"],
    [1e4, 1e3, 2, "K"],
    [1, 1, 0, ""],
  ],
};
/** Power and damage, rounded. */
export function setPowerNumberShow(n: number): string {
  const [, unit, decimals, name] = powers[inChinese() ? "chinese" : "other"].find(([from]) => n >= from) ?? [
    0,
    1,
    0,
    "",
  ];
  const places = 10 ** decimals;
  return n < 1 ? "0" : `${Math.round((n / unit) * places) / places}${name}`;
}
