// Hours in texts: written as the server's clocks show them, "{20:00}", "{Sat 20:00}" or "{day of Sat 20:00}", and read as
// this device's do.

const [DAY, WEEK] = [86_400, 604_800];
/** 1970 began on a Thursday. */
const THURSDAY = 3 * DAY;
const weekdays = ["Mon", "Tue", "Wed", "Thu", "Fri", "Sat", "Sun"];

/** In seconds. */
interface Clock {
  readonly now: number;
  /** What its time zone is ahead of UTC. */
  readonly zone: number;
}
/** The server's; until it is known, one like that of the street. */
let clock: Clock = {
  get now() {
    return Date.now() / 1000;
  },
  zone: 8 * 3600,
};
export const readHoursBy = (server: Clock): void => void (clock = server);

interface Reading {
  days: readonly string[];
  hour(h: number, m: number): string;
  dayAndHour(day: string, h: number, m: number): string;
}
const minutes = (m: number): string => (m ? `:${String(m).padStart(2, "0")}` : "");
const english = (h: number, m: number): string => {
  if (!m && h % 12 === 0) return h ? "noon" : "midnight";
  return `${h % 12 || 12}${minutes(m)} ${h < 12 ? "am" : "pm"}`;
};
const german = (h: number, m: number): string => `${h}${minutes(m)} Uhr`;
const chinese = (h: number, m: number): string => `${h}点${m ? `${m}分` : ""}`;
const readings: Record<string, Reading> = {
  English: {
    days: ["Monday", "Tuesday", "Wednesday", "Thursday", "Friday", "Saturday", "Sunday"],
    hour: english,
    // Of "Monday at midnight" nobody knows whether it begins or ends the day.
    dayAndHour: (day, h, m) => `${day} at ${h || m ? english(h, m) : "12 am"}`,
  },
  German: {
    days: ["Montag", "Dienstag", "Mittwoch", "Donnerstag", "Freitag", "Samstag", "Sonntag"],
    hour: german,
    dayAndHour: (day, h, m) => `${day} um ${german(h, m)}`,
  },
  Chinese: {
    days: ["周一", "周二", "周三", "周四", "周五", "周六", "周日"],
    hour: chinese,
    dayAndHour: (day, h, m) => `${day}${chinese(h, m)}`,
  },
};

/** Seconds since Monday, or since midnight, on the clocks of a time zone. */
const since = (length: number, t: number, zone: number): number => (t + zone + THURSDAY) % length;
const deviceZone = (t: number): number => -60 * new Date(1000 * t).getTimezoneOffset();

/** Each hour is that of its next time: summer time may begin before. */
export const withHours = (text: string, language: string): string =>
  text.replace(
    /\{(day of )?(?:([A-Z][a-z]{2}) )?(\d\d):(\d\d)\}/g,
    (_, only?: string, day?: string, h?: string, m?: string) => {
      const length = day ? WEEK : DAY;
      const wanted = (day ? DAY * weekdays.indexOf(day) : 0) + 3600 * Number(h) + 60 * Number(m);
      const next = clock.now + ((wanted - since(length, clock.now, clock.zone) + length) % length);
      const here = Math.round(since(WEEK, next, deviceZone(next)) / 60);
      const [hour, minute] = [Math.floor(here / 60) % 24, here % 60];
      const { days, ...said } = readings[language] ?? readings.English!;
      const name = days[Math.floor(here / 1440) % 7]!;
      return only ? name : day ? said.dayAndHour(name, hour, minute) : said.hour(hour, minute);
    },
  );
