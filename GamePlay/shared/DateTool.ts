// Days, weeks and countdowns. The game's days follow the server's time zone, not the device's. In seconds unless said.
import { getModel } from "#main/ModelManager";
import { DAY_SECS, dayStart, HOUR_SECS, MINUTES_SECS, readTime, WEEK_SECS, weekday, weekStart } from "./dates/days";
import { addZero, getTimeFormat, getTiming, leftTimeFormat, wallTime } from "./dates/texts";

const now = (): number => getModel("UserModel").getServerTime();
const zoneNow = (): number => getModel("UserModel").getServerTimeZone();

/** Start of the day of `t`, for days that begin `offset` after midnight. */
const DayZeroTime = (t: number, offset = 0, zone = 0): number => dayStart(t, zone || zoneNow(), offset);
const WeekZeroTime = (t: number, offset = 0, zone = 0): number => weekStart(t, zone || zoneNow(), offset);
/** The last moment up to `t` at which the server's clocks showed this time. */
const getOclockime = (t: number, h = 0, m = 0, s = 0): number => DayZeroTime(t, 3600 * h + 60 * m + s);
const getZeroTime = (): number => getOclockime(now());

export const DateTool = {
  DAY_SECS,
  WEEK_SECS,
  HOUR_SECS,
  MINUTES_SECS,
  /** What the server's clocks are ahead of UTC. */
  get serverTimeZone(): number {
    return zoneNow();
  },
  DayZeroTime,
  WeekZeroTime,
  getOclockime,
  /** The next moment, `t` included, at which the server's clocks show this time. */
  getFixedTimestamp(t: number, h = 0, m = 0, s = 0): number {
    const last = getOclockime(t, h, m, s);
    return last < t ? last + DAY_SECS : last;
  },
  /** Today's midnight, the next one, and the next Monday's. */
  getZeroTime,
  getTime24: (): number => getZeroTime() + DAY_SECS,
  getWeek24: (): number => WeekZeroTime(now()) + WEEK_SECS,
  /** Until then, in seconds and as a countdown; nothing is left of what is over. */
  secondsTo: (t: number): number => Math.max(t - now(), 0),
  timeTo: (t: number, kind?: number): string => getTiming(t - now(), kind),
  /** 1 is Monday, 7 is Sunday. */
  getWhichDay: (t: number): number => weekday(t, zoneNow()),
  /** `t` lies in an earlier day than now. */
  checkIsCrossDay: (t: number): boolean => getZeroTime() > t,
  /** A whole day's length lies between. */
  getCrossDayStatus: (t: number, to = now()): boolean => to - t >= DAY_SECS,
  getDaysBetweenTimestamps: (a: number, b: number): number => Math.abs(Math.ceil((b - a) / DAY_SECS)),
  /** "05:30:00" -> seconds since midnight. */
  getTimeOffset(text: string): number {
    const [h = 0, m = 0, s = 0] = text.split(":").map(Number);
    return 3600 * h + 60 * m + s;
  },

  addZero,
  padStart2Digits: (n: number): string => addZero(n, 2),
  getTiming,
  leftTimeFormat,
  getTimeFormat,
  getTimeFormat1: (ms: number, format = 0): string => (format > 2 ? "" : getTimeFormat(ms, format, true)),
  /** "2024-3-5 10:00:00" on this device's clock, in milliseconds. */
  getTimeByTimeStr: (text: string): number => new Date(...readTime(text)).getTime(),
  /** The same on the server's clock: every device gets the same moment. */
  getTimeByStrForServer: (text: string): number => Date.UTC(...readTime(text)) - 1000 * zoneNow(),
  /** Now on this device's clock. */
  getTimeYMD() {
    const { year, month, day, hour, minute, second } = wallTime(1000 * now(), true);
    return { year, month, day, hour: addZero(hour, 2), minutes: addZero(minute, 2), seconds: addZero(second, 2) };
  },
  /** On this device's calendar. */
  isSameDay(a: number, b: number): boolean {
    return new Date(1000 * a).toDateString() === new Date(1000 * b).toDateString();
  },
};
