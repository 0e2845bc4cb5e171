// What features let happen by the clock.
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

/** A clock that is a little off is no reason to do something twice. */
const HOUR = 3600;

/** What is new to this server counts from now on, and so does everything when the clock was set back. */
export function countFromNow({ server, now }: World): void {
  for (const [name, until] of Object.entries(allDone(now)))
    if (!((server.done[name] ?? Infinity) <= now + HOUR)) server.done[name] = until;
}

export interface Due extends Happening {
  name: string;
  /** In seconds, be it long ago. */
  at: number;
}

/** What comes next. */
export function nextDue({ server, clock, openTime }: World): Due | undefined {
  const times = all().map(([name, happening]): Due => {
    const last = server.done[name]!;
    // Time goes on, whatever a feature says.
    return { ...happening, name, at: Math.max(happening.when(last, clock, openTime), last + 1) };
  });
  return times.sort((a, b) => a.at - b.at)[0];
}
