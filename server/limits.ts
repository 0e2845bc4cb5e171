// What one player may ask for.
import { RET } from "#proto/RET";
import { Refusal } from "./Feature";

/** Longer than anything that somebody types. */
const LETTERS = 2000;
/** In a list or a map; what a player did in a long battle has some thousands. */
const ENTRIES = 10_000;

/** Refuses a request with texts, lists or maps that nobody needs, and with what is no number. */
export function mustBeSound(value: unknown): void {
  if (typeof value === "number" && !Number.isFinite(value)) throw new Refusal(RET.Refused);
  const isText = typeof value === "string";
  const parts = typeof value === "object" && value ? Object.values(value) : [];
  if ((isText && value.length > LETTERS) || parts.length > ENTRIES) throw new Refusal(RET.Refused);
  for (const part of parts) mustBeSound(part);
}

/** A number of things that somebody may ask for: whole, and 1 or more. */
export function wholeCount(count: number): number {
  if (!Number.isInteger(count) || count < 1) throw new Refusal(RET.Refused);
  return count;
}

/** Things that cost work each, none of them twice. */
export function eachOnce(list: readonly number[]): readonly number[] {
  if (new Set(list).size < list.length) throw new Refusal(RET.Refused);
  return list;
}

/** Of what is claimed together some may have been claimed alone a moment ago: the rest still counts. */
export function notTaken(ids: readonly number[], isTaken: (id: number) => boolean): readonly number[] {
  const left = ids.filter((id) => !isTaken(id));
  return left.length ? left : ids;
}

/** Numbers in an address, as "ids=1,2,3". */
export const idsIn = (query: URLSearchParams, name: string): number[] =>
  (query.get(name) ?? "").split(",", MOST_IDS).map(Number);
const MOST_IDS = 100;

/** ms of each second that the server works for one player; whoever was quiet has saved up to so many. */
const [SHARE, SAVED] = [50, 1000];

/** The server's time, which all have an equal share of. Whoever has used up theirs waits, and nobody else does. */
export class Budgets {
  /** ms, by whoever they were used for. */
  private readonly used = new Map<unknown, number>();

  hasTime(who: unknown): boolean {
    return (this.used.get(who) ?? 0) < SAVED;
  }
  spend<T>(who: unknown, work: () => T): T {
    const begun = performance.now();
    try {
      return work();
    } finally {
      const all = (this.used.get(who) ?? 0) + performance.now() - begun;
      // Whatever one request took, the next one waits for a second at most.
      this.used.set(who, Math.min(all, SAVED));
    }
  }
  /** Each second. */
  renew(): void {
    for (const [who, ms] of this.used)
      if (ms > SHARE) this.used.set(who, ms - SHARE);
      else this.used.delete(who);
  }
}
