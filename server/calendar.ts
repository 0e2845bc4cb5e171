// When things happen by the server's clock.
import type { Clock } from "./Clock";

/** The next time after this one, all in seconds. */
export type When = (after: number, clock: Clock, openTime: number) => number;

const days = ["Mon", "Tue", "Wed", "Thu", "Fri", "Sat", "Sun"] as const;
type Hour = `${number}:${number}`;

function secondsOf(hour: string): number {
  const [hours, minutes] = hour.split(":").map(Number) as [number, number];
  return hours * 3600 + minutes * 60;
}

export const daily = (hour: Hour): When => {
  const time = secondsOf(hour);
  return (after, clock) => {
    const today = clock.dayStart(clock.day(after)) + time;
    return today > after ? today : clock.dayStart(clock.day(after) + 1) + time;
  };
};

/** "Mon 06:00"; of every so many weeks, the one in which the server opened is the first. */
export const weekly = (time: `${(typeof days)[number]} ${Hour}`, every = 1): When => {
  const [day, hour] = time.split(" ") as [(typeof days)[number], string];
  return (after, clock, openTime) => {
    const weekOf = (seconds: number) => clock.week(clock.day(seconds));
    const first = weekOf(openTime);
    for (let week = weekOf(after); ; week++) {
      const at = clock.dayStart(clock.monday(week) + days.indexOf(day)) + secondsOf(hour);
      if ((week - first) % every === 0 && at > after) return at;
    }
  };
};

/** So many times from each start on, with so many seconds between them. */
export const rounds =
  (start: When, seconds: number, times: number): When =>
  (after, clock, openTime) => {
    const first = start(after - seconds * (times - 1), clock, openTime);
    return first + Math.max(0, Math.floor((after - first) / seconds) + 1) * seconds;
  };
