// What a player remembers of the game: where each touch led, and what is still untouched.

/** What has led elsewhere so often is no way any more. */
const MISSES = 4;
/** After so many rows of a list that led to the same place, the others do, too. */
const ALIKE = 3;
/** So do gifts, heads and pictures, wherever they are. */
const HABIT = 6;
/** A list is pushed on as long as more comes, but not for ever. */
const PUSHES = 6;

interface Spot {
  /** When the player was here last; what has to be found first counts, too. */
  isThere: boolean;
  isLost?: boolean;
  /** What had been touched when it showed. */
  behind?: string;
  pushed?: number;
  /** Where a touch led the last time, and how often that was somewhere new. */
  to?: string;
  missed: number;
}
export type Wanted = (place: string, key: string) => boolean;

const alike = (place: string, key: string): string => `${place}:${key.replace(/\[.*?\]/g, "[]")}`;
/** A gift is a gift, wherever it lies. */
const kindOf = (key: string): string =>
  key
    .replace(/\[.*?\]/g, "")
    .split("/")
    .at(-1)!;
const leadsNowhereElse = (led: readonly string[] | undefined, times: number): boolean =>
  !!led && led.length >= times && led.every((to) => to === led[0]);
const add = (to: Map<string, string[]>, what: string, led: string): void =>
  void to.set(what, [...(to.get(what) ?? []), led]);

export class Memory {
  /** By place: what can be touched there. */
  private readonly known = new Map<string, Map<string, Spot>>();
  /** Today, and on earlier visits. */
  private tried = new Set<string>();
  private readonly before = new Set<string>();
  private rows = new Map<string, string[]>();
  private readonly kinds = new Map<string, string[]>();
  /** What was there when the player looked, and what they have touched since then without leaving. */
  private seen = new Set<string>();
  private last: { place: string; key: string } | undefined;

  /** Another visit, perhaps as somebody else: everything can be there and lead elsewhere. */
  beginAnew(): void {
    for (const one of this.tried) this.before.add(one);
    this.tried = new Set();
    this.rows = new Map();
    for (const here of this.known.values())
      for (const spot of here.values()) Object.assign(spot, { isThere: true, isLost: false });
  }
  see(place: string, keys: readonly string[]): void {
    let here = this.known.get(place);
    if (!here) this.known.set(place, (here = new Map()));
    for (const [key, spot] of here) spot.isThere = !spot.isLost && (key.includes("[") || !!spot.behind);
    const { last, seen } = this;
    if (last?.place === place && keys.some((key) => !here.has(key))) this.pushAgain(last);
    for (const key of keys) {
      const spot: Spot = { missed: 0, ...here.get(key), isThere: true, isLost: false };
      if (last?.place === place && !seen.has(key)) spot.behind = last.key;
      here.set(key, spot);
    }
    this.last = undefined;
    this.seen = new Set(keys);
  }
  private pushAgain({ place, key }: { place: string; key: string }): void {
    const spot = this.known.get(place)?.get(key);
    if (!key.startsWith("push ") || !spot) return;
    spot.pushed = (spot.pushed ?? 0) + 1;
    if (spot.pushed < PUSHES) this.tried.delete(`${place}:${key}`);
  }
  /** Something else that shows it. */
  opener = (place: string, key: string): string | undefined => this.known.get(place)?.get(key)?.behind;
  /** It was looked for in vain. */
  lose(place: string, key: string): void {
    const spot = this.known.get(place)?.get(key);
    if (spot) Object.assign(spot, { isThere: false, isLost: true });
  }
  touched(place: string, key: string, to: string): void {
    if (!this.tried.has(`${place}:${key}`)) {
      add(this.rows, alike(place, key), to);
      add(this.kinds, kindOf(key), to);
    }
    this.tried.add(`${place}:${key}`);
    this.last = to === place ? { place, key } : undefined;
    const spot = this.known.get(place)?.get(key);
    if (!spot) return;
    if (spot.to !== undefined && spot.to !== to) spot.missed++;
    spot.to = to;
  }

  readonly isUntouched: Wanted = (place, key) =>
    !this.tried.has(`${place}:${key}`) && !leadsNowhereElse(this.rows.get(alike(place, key)), ALIKE);
  /** Nobody knows where it leads. */
  readonly isNew: Wanted = (place, key) =>
    this.isUntouched(place, key) &&
    !this.before.has(`${place}:${key}`) &&
    !leadsNowhereElse(this.kinds.get(kindOf(key)), HABIT);
  find(place: string, wanted: Wanted): string | undefined {
    for (const [key, { isThere }] of this.known.get(place) ?? []) if (isThere && wanted(place, key)) return key;
    return undefined;
  }

  /** The first touch on the shortest way to such a place; none when it is this one, undefined when there is no way. */
  wayTo(start: string, isGoal: (place: string) => boolean): { first?: string; goal: string } | undefined {
    const seen = new Set([start]);
    let ends: { place: string; first?: string }[] = [{ place: start }];
    while (ends.length) {
      const further: typeof ends = [];
      for (const { place, first } of ends) {
        if (isGoal(place)) return { first, goal: place };
        for (const [key, { isThere, to, missed }] of this.known.get(place) ?? []) {
          if (!isThere || to === undefined || seen.has(to) || missed >= MISSES) continue;
          seen.add(to);
          further.push({ place: to, first: first ?? key });
        }
      }
      ends = further;
    }
    return undefined;
  }
}
