import type { TableData } from "#content/tab";

/** A table's source: its rows by id and, for fields that most rows leave out, their defaults. */
export function table<Row extends object, Defaulted extends keyof Row = never>(
  rows: { [id: string | number]: Omit<Row, Defaulted> & Partial<Pick<Row, Defaulted>> },
  ...[defaults]: [Defaulted] extends [never] ? [] : [defaults: Pick<Row, Defaulted>]
): TableData {
  return defaults ? { rows, defaults } : { rows };
}
