// The calendar of all ladders: a season is a week, from Monday to Sunday.
import { each } from "#content/rows";
import type { TableData } from "#content/tab";
import { table } from "#content/table";

/** Before any server opened. */
const FIRST = Date.UTC(2025, 0, 6);
/** Ten years. */
const SEASONS = 522;
const DAY = 86_400_000;
const days = ["Mon", "Tue", "Wed", "Thu", "Fri", "Sat", "Sun"] as const;

/** As clocks at the server show it. */
type When = `${(typeof days)[number]} ${number}:${number}`;

/** One row a season, with the times of each week. */
export function seasons<Row>(week: { [key in keyof Row]: When }): TableData {
  const inWeek = (n: number, when: When): string => {
    const [day, hour] = when.split(" ") as [(typeof days)[number], string];
    const date = new Date(FIRST + DAY * (7 * (n - 1) + days.indexOf(day)));
    return `${date.toISOString().slice(0, 10)} ${hour}:00`;
  };
  const row = (n: number) =>
    Object.fromEntries(Object.entries<When>(week).map(([key, when]) => [key, inWeek(n, when)]));
  return table<Record<string, string>>(each(1, SEASONS, row));
}
