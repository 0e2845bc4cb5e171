// Days and weeks of a time zone. All in seconds; a zone is what it is ahead of UTC.
export const MINUTES_SECS = 60;
export const HOUR_SECS = 3600;
export const DAY_SECS = 86_400;
export const WEEK_SECS = 604_800;
/** 1970 began on a Thursday, weeks begin on Monday. */
const THURSDAY = 3 * DAY_SECS;

/** Start of the day of `t`, for days that begin `offset` after midnight. */
export const dayStart = (t: number, zone: number, offset = 0): number =>
  DAY_SECS * Math.trunc((t + zone - offset) / DAY_SECS) - zone + offset;

export const weekStart = (t: number, zone: number, offset = 0): number => {
  const shift = THURSDAY + zone - offset;
  return WEEK_SECS * Math.trunc((t + shift) / WEEK_SECS) - shift;
};

/** 1 is Monday, 7 is Sunday. */
export const weekday = (t: number, zone: number): number => 1 + Math.trunc((t - weekStart(t, zone)) / DAY_SECS);

/** "2024-3-5 10:00:00" -> its numbers; "/" separates as well. */
export function readTime(text: string): [y: number, m: number, d: number, h: number, min: number, s: number] {
  const [day = "", clock = ""] = text.split(" ");
  const [y = 0, m = 1, d = 1] = day.split(/[-/]/).map(Number);
  const [h = 0, min = 0, s = 0] = clock.split(/[:/]/).map(Number);
  return [y, m - 1, d, h, min, s];
}
