/*
 * Keeps handlers by event name and then by owner, so registering again under the same owner
 * replaces the earlier handler.
 */
import { guarded } from "#engine/log";

type Handler = (...args: any[]) => void;
const handlers = new Map<string, Map<unknown, Handler>>();

/** Events by name for everybody; one handler an owner and event. */
export const EventManager = {
  on(name: string, f: Handler, owner: unknown = f): void {
    let of = handlers.get(name);
    if (!of) handlers.set(name, (of = new Map()));
    of.set(owner, f);
  },
  off(name: string, owner: unknown): void {
    handlers.get(name)?.delete(owner);
  },
  emit(name: string, ...args: unknown[]): void {
    // The copy fixes who is called: a handler removed during the event still runs, an added one
    // waits.
    for (const f of [...(handlers.get(name)?.values() ?? [])]) guarded(`event ${name}`, f, ...args);
  },
};
