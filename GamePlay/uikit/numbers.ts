// Numbers as players read them.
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
  const digits = Math.min(most, Math.abs(short) >= 1000 ? 0 : Math.abs(short) >= 100 ? 1 : 2);
  const cut = Math.trunc(short * 10 ** digits + 1e-9 * Math.sign(n)) / 10 ** digits;
  return `${cut}${name}`;
}
