// Shapes that many tables share. Attributes are numbered as the battle's BattleAttr.

/** A quantity that grows with a level: at level 1, added by every further level. */
export type PerLevel = [base: number, step: number];
/** A percentage of somebody's hit points or shields: whose (1 caster, 2 target), at level 1, added by every further level. */
export type Share = [of: 1 | 2, base: number, step: number];
/** Battlefield cells; x grows to the right (0 to 37), y upwards (0 to 58). */
export type Cell = [x: number, y: number];
export type Area = [x1: number, y1: number, x2: number, y2: number];
export type AttrValue = readonly [attribute: number, value: number];
export type AttrPerLevel = [attribute: number, base: number, step: number];
export type Flag = 0 | 1;
/** So much of an item: what something costs or brings. */
export type Price = readonly [item: number, count: number];

/** Rows that carry their own id, taken from their key. */
export function withId<Row extends { id: number }>(rows: { [id: number]: Omit<Row, "id"> }): { [id: number]: Row } {
  return Object.fromEntries(Object.entries(rows).map(([id, row]) => [id, { id: Number(id), ...row } as Row]));
}

/** The same with what players see of them, which is kept apart. */
export function withLooks<Row extends { id: number }>(
  looks: { [id: number]: Partial<Row> },
  rows: { [id: number]: Omit<Row, "id"> },
): { [id: number]: Row } {
  const all = withId<Row>(rows);
  for (const id in all) all[id] = { ...looks[id], ...all[id]! };
  return all;
}

/** Rows made by a formula, keyed by their number. */
export function each<Row>(from: number, to: number, row: (n: number) => Row): { [id: number]: Row } {
  const rows: { [id: number]: Row } = {};
  for (let n = from; n <= to; n++) rows[n] = row(n);
  return rows;
}
