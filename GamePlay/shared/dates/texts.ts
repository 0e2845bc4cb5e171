// Times as players read them.
import { format, I18N, Lang } from "#main/text";
import { DAY_SECS, HOUR_SECS, MINUTES_SECS } from "./days";

/** 7 -> "007"; longer numbers stay whole. */
export const addZero = (n: number, width: number): string => String(n).padStart(width, "0");
const two = (n: number) => addZero(n, 2);

interface Parts {
  days: number;
  /** All hours, and those beyond whole days. */
  hours: number;
  /**
   * The hours left over once whole days are taken off, 0 to 23, while `hours` goes on counting:
   * after 26 hours `hour` is 2 and `hours` is 26.
   */
  hour: number;
  minute: number;
  second: number;
}
/**
 * Expects no negative seconds, which getTiming sees to. 93784 gives 1563 minutes and 26 hours, so
 * days 1, hour 2, minute 3, second 4.
 */
const partsOf = (seconds: number): Parts => {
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
 * The hours come separately, because the caller decides whether days are already told beside them
 * (`hour`) or not (`hours`).
 */
const clock = (h: number, { minute, second }: Parts) => `${two(h)}:${two(minute)}:${two(second)}`;
const daysAndHours = (p: Parts) => format(I18N("{0}天{1}时"), p.days, two(p.hour));

/** Countdowns by their number. */
const timings: Record<number, (p: Parts) => string> = {
  1: (p) => `${p.hours}:${two(p.minute)}:${two(p.second)}`,
  // Hours are dropped here and in 4, so both suit only what lasts less than an hour: 3700 seconds
  // read as 1 minute 40.
  2: (p) => format(I18N("{0}分{1}秒"), two(p.minute), two(p.second)),
  3: (p) => format(I18N("{0}时{1}分"), two(p.hours), two(p.minute)),
  4: (p) => `${two(p.minute)}:${two(p.second)}`,
  5: (p) => (p.days ? format(I18N("{0}天{1}"), p.days, clock(p.hour, p)) : clock(p.hour, p)),
  6: (p) => (p.days ? daysAndHours(p) : format(I18N("{0}时"), two(p.hour))),
  7: (p) => (p.days ? daysAndHours(p) : clock(p.hours, p)),
  // One unit only, cut down and not rounded. Below an hour it shows at least 1 minute, even for 20
  // seconds or for 0.
  8: (p) =>
    p.days
      ? format(I18N("{0}天"), p.days)
      : p.hours
        ? format(I18N("{0}时"), p.hours)
        : format(I18N("{0}分"), Math.max(p.minute, 1)),
};
/** What is over stands at 0. */
export const getTiming = (seconds: number, kind = 1): string =>
  timings[kind]?.(partsOf(Math.max(seconds, 0))) ?? "00:00:00";

/** Only the largest unit: "3天", "5分钟". */
export function leftTimeFormat(seconds: number): string {
  // The largest has to come first, as the search below takes the first unit that fits: 7200
  // seconds would otherwise read as 120 minutes.
  const units = [
    [DAY_SECS, "{0}天"],
    [HOUR_SECS, "{0}小时"],
    [MINUTES_SECS, "{0}分钟"],
  ] as const;
  // Less than a minute, and anything negative, fits no unit and is told in seconds; the line below
  // then lifts negatives to 0.
  const [size, words] = units.find(([size]) => seconds >= size) ?? [1, "{0}秒"];
  return format(I18N(words), Math.max(Math.trunc(seconds / size), 0));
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
const date = (w: Wall) => format(I18N("{0}年{1}月{2}日"), w.year, w.month, w.day);
const short = (w: Wall) => format(Lang("SHORT_DATE"), w.year, w.month, w.day);
/** Dates by their number. */
const formats: Record<number, (w: Wall) => string> = {
  0: (w) => `${date(w)} ${time(w)}`,
  1: (w) => `${short(w)} ${time(w)}.${two(w.ms)}`,
  2: (w) => `${short(w)} ${time(w)}`,
  3: date,
  4: time,
};
/**
 * Takes milliseconds, unlike the countdowns above, which take seconds. Without `local` it shows
 * UTC, and an unknown kind gives an empty text.
 */
export const getTimeFormat = (ms: number, kind = 0, local = false): string =>
  formats[kind]?.(wallTime(ms, local)) ?? "";
