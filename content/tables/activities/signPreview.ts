import type { Table } from "#content/tab";
import { table } from "#content/table";

/** A month: who stands at the tray, and how missed days can be made up for. */
export interface MonthPreview {
  /** The number on the calendar. */
  word: number;
  /** A hero's picture. */
  picture: string;
  /** Days of so much daily activity bring a chance each, up to `actnum`. */
  act: number;
  actnum: number;
  /** So does each of these sums, once as much has been paid within the month. */
  pay: number[];
}

declare module "#content/tab" {
  interface Tables {
    signPreview: Table<MonthPreview>;
  }
}

const hosts = [
  ...["granny", "umbrella", "barber", "boxer", "melon", "diver"],
  ...["canoe", "fish", "student", "tea", "cook", "sugar"],
];

/** By month; one of a single year is called as 202705. */
export default table<MonthPreview>(
  Object.fromEntries(hosts.map((picture, i) => [i + 1, { word: i + 1, picture, act: 100, actnum: 3, pay: [6, 30] }])),
);
