type Rec = Record<string, any>;
export const isRecord = (v: unknown): v is Rec => typeof v === "object" && v !== null && !Array.isArray(v);
/** Maps have numbers for keys, a record's fields have names. */
export const isMap = (v: unknown): v is Rec => isRecord(v) && Object.keys(v).every((key) => /^-?\d/.test(key));

/** Puts changed fields into a record. Of a map only the changed entries come; everything else replaces what was there. */
export function mergeChanges<T extends object>(record: T | undefined, changes: T): T {
  if (!record) return changes;
  const own = record as Rec;
  for (const [key, now] of Object.entries(changes))
    own[key] = isMap(now) && isRecord(own[key]) ? { ...own[key], ...now } : now;
  return record;
}
