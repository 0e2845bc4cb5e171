// Times as players read them.
import { I18N } from "#main/text";
import { DAY_SECS, HOUR_SECS, MINUTES_SECS } from "./days";

/** 7 -> "007"; longer numbers stay whole. */
export const addZero = (n: number, width: number): string => String(n).padStart(width, "0");
const two = (n: number) => addZero(n, 2);

/**
 * 90061 seconds give days 1, hours 25, hour 1, minute 1 and second 1.
 */
interface Parts {
  days: number;
  /** All hours, and those beyond whole days. */
  hours: number;
  hour: number;
  minute: number;
  second: number;
}
const partsOf = (seconds: number): Parts => {
  // Each step cuts off what is left over, so a countdown with 59.9 seconds to go shows 59.
  const minutes = Math.trunc(seconds / 60);
  const hours = Math.trunc(minutes / 60);
  return {
    days: Math.trunc(hours / 24),
    hours,
    hour: hours % 24,
    minute: minutes % 60,
    second: Math.trunc(seconds % 60),
  };
};
/**
 * The hours come separately because format 5 passes those within the day, format 7 all of them.
 */
const clock = (h: number, { minute, second }: Parts) => `${two(h)}:${two(minute)}:${two(second)}`;
const days = (p: Parts) => `${p.days}${I18N("天")}`;

/** Countdowns by their number. */
const timings: Record<number, (p: Parts) => string> = {
  // Hours run on past a day and are not padded: 90061 seconds read "25:01:01".
  1: (p) => `${p.hours}:${two(p.minute)}:${two(p.second)}`,
  2: (p) => `${two(p.minute)}${I18N("分")}${two(p.second)}${I18N("秒")}`,
  3: (p) => `${two(p.hours)}${I18N("时")}${two(p.minute)}${I18N("分")}`,
  // Hours are left out here and in format 2: 3661 seconds read "01:01".
  4: (p) => `${two(p.minute)}:${two(p.second)}`,
  5: (p) => (p.days ? days(p) : "") + clock(p.hour, p),
  6: (p) => `${p.days ? days(p) : ""}${two(p.hour)}${I18N("时")}`,
  7: (p) => (p.days ? `${days(p)}${two(p.hour)}${I18N("时")}` : clock(p.hours, p)),
  // One unit only. Below a minute it still says 1, so this format does not reach 0.
  8: (p) => (p.days ? days(p) : p.hours ? `${p.hours}${I18N("时")}` : `${Math.max(p.minute, 1)}${I18N("分")}`),
};
/** What is over stands at 0. */
export const getTiming = (seconds: number, format = 1): string =>
  timings[format]?.(partsOf(Math.max(seconds, 0))) ?? "00:00:00";

/** Only the largest unit: "3天", "5分钟". */
export function leftTimeFormat(seconds: number): string {
  // Must run from largest to smallest, since find takes the first unit that fits.
  const units = [
    [DAY_SECS, "天"],
    [HOUR_SECS, "小时"],
    [MINUTES_SECS, "分钟"],
  ] as const;
  // Below a minute the size is 1, so seconds are shown; the maximum below turns a negative rest
  // into 0.
  const [size, word] = units.find(([size]) => seconds >= size) ?? [1, "秒"];
  return `${Math.max(Math.trunc(seconds / size), 0)}${I18N(word)}`;
}

interface Wall {
  year: number;
  month: number;
  day: number;
  hour: number;
  minute: number;
  second: number;
  ms: number;
}
/** What a clock on the wall shows: here, or at Greenwich. */
export function wallTime(ms: number, local: boolean): Wall {
  // Date counts months from 0, hence the + 1 in both branches; Wall holds 1 to 12.
  const d = new Date(ms);
  return local
    ? {
        year: d.getFullYear(),
        month: d.getMonth() + 1,
        day: d.getDate(),
        hour: d.getHours(),
        minute: d.getMinutes(),
        second: d.getSeconds(),
        ms: d.getMilliseconds(),
      }
    : {
        year: d.getUTCFullYear(),
        month: d.getUTCMonth() + 1,
        day: d.getUTCDate(),
        hour: d.getUTCHours(),
        minute: d.getUTCMinutes(),
        second: d.getUTCSeconds(),
        ms: d.getUTCMilliseconds(),
      };
}

const time = (w: Wall) => `${two(w.hour)}:${two(w.minute)}:${two(w.second)}`;
const date = (w: Wall) => `${w.year}${I18N("年")}${w.month}${I18N("月")}${w.day}${I18N("日")}`;
/**
 * Month and day stay unpadded, as in "2024-3-5", which readTime can read back.
 */
const short = (w: Wall) => `${w.year}-${w.month}-${w.day}`;
/** Dates by their number. */
const formats: Record<number, (w: Wall) => string> = {
  0: (w) => `${date(w)} ${time(w)}`,
  1: (w) => `${short(w)} ${time(w)}.${two(w.ms)}`,
  2: (w) => `${short(w)} ${time(w)}`,
  3: date,
  4: time,
};
/**
 * An unknown format gives an empty text. Unless `local` is set, the time is that of UTC.
 */
export const getTimeFormat = (ms: number, format = 0, local = false): string =>
  formats[format]?.(wallTime(ms, local)) ?? "";

/** "2024-3-5 10:00:00" -> its numbers; "/" separates as well. */
export function readTime(text: string): [y: number, m: number, d: number, h: number, min: number, s: number] {
  // The time may be missing: "2024-3-5" gives [2024, 2, 5, 0, 0, 0].
  const [day = "", clock = ""] = text.split(" ");
  const [y = 0, m = 1, d = 1] = day.split(/[-/]/).map(Number);
  const [h = 0, min = 0, s = 0] = clock.split(/[:/]/).map(Number);
  // The month goes back to counting from 0, as Date takes it, so March is 2.
  return [y, m - 1, d, h, min, s];
}
