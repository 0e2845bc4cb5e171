// Small operations that many features share.

/** Whether a list holds the value; a number and its decimal text count as equal. */
export const has = (list: readonly unknown[], value: unknown): boolean => list.some((v) => String(v) === String(value));

/** Takes the first such element out. */
export function removeObject<T>(list: T[], value: T): boolean {
  const i = list.indexOf(value);
  if (i >= 0) list.splice(i, 1);
  return i >= 0;
}

/** A deep copy of plain records and lists. */
export const clone = <T>(value: T): T => {
  if (Array.isArray(value)) return value.map(clone) as T;
  if (typeof value !== "object" || value === null) return value;
  const copy: Record<string, unknown> = {};
  for (const key in value) copy[key] = clone(value[key]);
  return copy as T;
};
