// What a reply tells of the player's data: the parts that changed, in the portions that the client's models merge.
import { isDeepStrictEqual } from "node:util";
import type { Init, UserData } from "#proto/gen/messages";
import { isMap, isRecord } from "../GamePlay/startup/player/mergeChanges";
import { features } from "./player";

type Rec = Record<string, any>;

/** Lists of this key of the data are told entry by entry; the field that tells the entries apart. */
export const entryKey = (key: string): string | undefined =>
  features()
    .map(([, { entries }]) => entries?.[key as keyof UserData])
    .find((field) => field);
/** Records and maps that travel whole. */
export const isWhole = (key: string): boolean =>
  features().some(([, { whole }]) => whole?.includes(key as keyof UserData));
/** Two spellings of one key: as the whole data has it, and as changes do. */
const [kept, told] = ["adRI", "adRi"];

export function changesBetween(before: object, after: object): Init<UserData> {
  const data: Rec = {};
  for (const key of Object.keys(after)) {
    const [old, now] = [(before as Rec)[key], (after as Rec)[key]];
    if (isDeepStrictEqual(old, now)) continue;
    data[key === kept ? told : key] =
      isRecord(now) && isRecord(old) && !isWhole(key) ? changedFields(key, old, now) : now;
  }
  return data;
}

function changedFields(key: string, old: Rec, now: Rec): Rec {
  const tell = entryKey(key);
  const changed: Rec = {};
  for (const field of Object.keys(now)) {
    const [was, is] = [old[field], now[field]];
    if (isDeepStrictEqual(was, is)) continue;
    if (tell && Array.isArray(is)) changed[field] = newEntries(was ?? [], is, tell);
    else changed[field] = isMap(is) && isRecord(was) && !isWhole(`${key}.${field}`) ? changedEntries(was, is) : is;
  }
  return changed;
}

const newEntries = (was: Rec[], is: Rec[], tell: string): Rec[] => {
  const old = new Map(was.map((entry) => [entry[tell], entry]));
  return is.filter((entry) => !isDeepStrictEqual(old.get(entry[tell]), entry));
};
const changedEntries = (was: Rec, is: Rec): Rec =>
  Object.fromEntries(Object.entries(is).filter(([key, value]) => !isDeepStrictEqual(was[key], value)));

/** The same parts as they are now: what a repeated answer carries, so that it never turns anything back. */
export function asOfNow(changes: Init<UserData>, now: object): Init<UserData> {
  const pick = (path: string, part: any, current: any, tell?: string): any => {
    if (isWhole(path)) return current;
    if (Array.isArray(current) && tell && Array.isArray(part)) {
      const ids = new Set(part.map((entry) => entry[tell]));
      return current.filter((entry) => ids.has(entry[tell]));
    }
    if (!isRecord(part) || !isRecord(current)) return current;
    return Object.fromEntries(
      Object.keys(part).map((key) => [key, pick(`${path}.${key}`, part[key], current[key], tell)]),
    );
  };
  return Object.fromEntries(
    Object.entries(changes).map(([key, part]) => [
      key,
      pick(key, part, (now as Rec)[key === told ? kept : key], entryKey(key)),
    ]),
  );
}

/** Both together: records field by field, lists one after the other. */
export function joined<T extends object>(one: T, more: T): T {
  const all: Rec = { ...one };
  for (const [key, part] of Object.entries(more)) {
    const own = all[key];
    if (Array.isArray(own) && Array.isArray(part)) all[key] = [...own, ...part];
    else all[key] = isRecord(own) && isRecord(part) ? joined(own, part) : part;
  }
  return all as T;
}
