// What features let happen by the clock.
import { warning } from "#engine/log";
import type { Feature } from "./Feature";
import { features } from "./player";
import type { World } from "./World";

type Happening = NonNullable<Feature["happenings"]>[string];

const all = (): [name: string, happening: Happening][] =>
  features().flatMap(([feature, { happenings = {} }]) =>
    Object.entries(happenings).map(([name, happening]): [string, Happening] => [`${feature}.${name}`, happening]),
  );

/** Until when all that fell due has run, by happening. */
export type Done = { [name: string]: number };
export const allDone = (until: number): Done => Object.fromEntries(all().map(([name]) => [name, until]));

/** In seconds. A clock that is a little off is no reason to do something twice. */
const [MINUTE, HOUR] = [60, 3600];

/** What is new to this server counts from now on, and so does everything when the clock was set back. */
export function countFromNow({ server, now }: World): void {
  for (const [name, until] of Object.entries(allDone(now)))
    if (!((server.done[name] ?? Infinity) <= now + HOUR)) server.done[name] = until;
}

export interface Due extends Happening {
  name: string;
  /** Its own hour, in seconds, be it long ago. */
  at: number;
  /** When it is tried: later than that once it has failed. */
  from: number;
}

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
export function nextDue({ server, clock, openTime, now }: World, failures: Failures): Due | undefined {
  const dues = all().map(([name, happening]): Due => {
    const last = server.done[name]!;
    // Time goes on, whatever a feature says.
    const at = Math.max(happening.when(last, clock, openTime), last + 1);
    const { tried, pause } = failures.get(name) ?? { tried: at, pause: 0 };
    return { ...happening, name, at, from: tried + pause };
  });
  // Before it is too late, what failed is tried once more.
  for (const due of dues) {
    const end = dues.find(({ name }) => name === due.before);
    if (end && end.from > (failures.get(due.name)?.tried ?? Infinity)) due.from = Math.min(due.from, end.from);
  }
  return dues.sort((a, b) => Math.max(a.from, now) - Math.max(b.from, now) || a.at - b.at)[0];
}

export function happen(world: World, { name, at, before = "", run }: Due): void {
  const { done } = world.server;
  if (done[before]! > at) warning(`${name} is given up: ${before} has happened`);
  else run(world);
  done[name] = at;
}
