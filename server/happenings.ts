// What features let happen by the clock.
import type { Clock } from "./Clock";
import { sendOut } from "./errands";
import type { Happening } from "./Feature";
import { features } from "./player";
import type { World } from "./World";

const all = (): [name: string, happening: Happening][] =>
  features().flatMap(([feature, { happenings = {} }]) =>
    Object.entries(happenings).map(([name, happening]): [string, Happening] => [`${feature}.${name}`, happening]),
  );

/** Until when all that fell due has run, by happening. */
export type Done = { [name: string]: number };
export const allDone = (until: number): Done => Object.fromEntries(all().map(([name]) => [name, until]));

/** In seconds. */
const [MINUTE, HOUR, DAY] = [60, 3600, 86_400];

/**
 * What is new to this server counts from now on, and so does everything when the clock was set back: far enough, for a host's
 * clock that was off is no reason to do something twice.
 */
export function countFromNow({ server, now }: World, { isShifted }: Clock): void {
  for (const [name, until] of Object.entries(allDone(now)))
    if (!((server.done[name] ?? Infinity) <= now + (isShifted ? HOUR : DAY))) server.done[name] = until;
}

export interface Due extends Happening {
  name: string;
  /** Its own hour, in seconds, be it long ago. */
  at: number;
  /** When it is tried: later than that once it has failed. */
  from: number;
  /** What `at` was worked out from. */
  after?: { last: number; openTime: number };
}
/** A server that was away asks for what comes next hundreds of times: most of it stays as it is. */
export const planned = (): Due[] => all().map(([name, happening]) => ({ ...happening, name, at: 0, from: 0 }));

/** When it was last tried, and how long it waits since then. */
interface Failure {
  tried: number;
  pause: number;
}
export type Failures = Map<string, Failure>;
export function failed(failures: Failures, name: string, tried: number): void {
  const { pause = MINUTE / 2 } = failures.get(name) ?? {};
  failures.set(name, { tried, pause: Math.min(2 * pause, HOUR) });
}

/** What comes next; of all that can be tried now, what has the earliest hour. */
export function nextDue(plan: Due[], { server, clock, openTime, now }: World, failures: Failures): Due | undefined {
  for (const due of plan) {
    const last = server.done[due.name]!;
    if (due.after?.last !== last || due.after.openTime !== openTime) {
      // Time goes on, whatever a feature says.
      due.at = Math.max(due.when(last, clock, openTime), last + 1);
      due.after = { last, openTime };
    }
    const { tried, pause } = failures.get(due.name) ?? { tried: due.at, pause: 0 };
    due.from = tried + pause;
  }
  return [...plan].sort((a, b) => Math.max(a.from, now) - Math.max(b.from, now) || a.at - b.at)[0];
}

export function happen(world: World, { name, at, run }: Due): void {
  sendOut(world, name, run(world) ?? {});
  world.server.done[name] = at;
}
