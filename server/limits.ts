// What one player may ask for.
import { RET } from "#proto/RET";
import { Refusal } from "./Feature";

/** Longer than anything that somebody types. */
const LETTERS = 2000;
/** In a list or a map; what a player did in a long battle has some thousands. */
const ENTRIES = 10_000;

/** Refuses a request with texts, lists or maps that nobody needs. */
export function mustBeShort(value: unknown): void {
  const isText = typeof value === "string";
  const parts = typeof value === "object" && value ? Object.values(value) : [];
  if ((isText && value.length > LETTERS) || parts.length > ENTRIES) throw new Refusal(RET.Refused);
  for (const part of parts) mustBeShort(part);
}

/** A number of things that somebody may ask for: 1 or more. */
export function wholeCount(count: number): number {
  if (!(count >= 1)) throw new Refusal(RET.Refused);
  return count;
}

/** Numbers in an address, as "ids=1,2,3". */
export const idsIn = (query: URLSearchParams, name: string): number[] =>
  (query.get(name) ?? "").split(",", MOST_IDS).map(Number);
const MOST_IDS = 100;
