/*
 * Keeps handlers by event and runs them in the order in which they were registered. A handler
 * registered twice runs twice, and an event without handlers does nothing.
 */
import { guarded } from "#engine/log";
import type { SdkEvent } from "./events";
import { SdkSingleton } from "./SdkSingleton";

type Handler = (...args: any[]) => void;

export class SdkEventManager extends SdkSingleton {
  private readonly handlers = new Map<SdkEvent, { run: Handler; target: unknown }[]>();

  Init(): this {
    return this;
  }
  /** The handler runs with `target` as its receiver. */
  register(type: SdkEvent, run: Handler, target?: unknown): this {
    // Builds a new list instead of pushing, so a handler that registers another during emit does
    // not lengthen the list being run.
    this.handlers.set(type, [...(this.handlers.get(type) ?? []), { run, target }]);
    return this;
  }
  emit(type: SdkEvent, ...args: unknown[]): void {
    for (const { run, target } of this.handlers.get(type) ?? []) guarded(type, () => run.apply(target, args));
  }
}
