/*
 * Keeps one instance of each manager class and passes the game's frame, resize and shutdown events
 * on to them. `Create` fills a slot on the class itself, and `AddSingleton` puts the instance in
 * the shared list that every pass of hooks walks.
 */
import { guarded } from "#engine/log";
import { callHook } from "./callHook";

type Made<T> = { new (): T };

/** Base of managers: one instance a class. */
export abstract class Singleton {
  private static one: Singleton | undefined;

  static Create<T extends Singleton>(this: Made<T>): T {
    const slot = this as unknown as { one?: T };
    // Statics are inherited, so without `hasOwn` a manager derived from another would be given its
    // parent's instance. The second test makes a new one after `Dispose` has emptied the slot.
    if (!Object.hasOwn(slot, "one") || !slot.one) slot.one = new this();
    return slot.one;
  }
  /** Its one instance; absent before `Create`. */
  static Instance<T extends Singleton>(this: Made<T>): T {
    return (Object.hasOwn(this, "one") ? (this as unknown as { one?: T }).one : undefined) as T;
  }
  Dispose(): void {
    (this.constructor as typeof Singleton).one = undefined;
  }

  OnLoad?(): void;
  OnStart?(): void;
  OnUpdate?(dt: number): void;
  OnUpdate_1s?(now: number): void;
  OnLateUpdate?(dt: number): void;
  OnResize?(): void;
  OnEnable?(): void;
  OnDisable?(): void;
  OnDestroy?(): void;
}

const all: Singleton[] = [];
const each = (name: string, run: (s: Singleton) => void): void => {
  // Walks a copy, so a hook may change the list during the pass.
  for (const s of [...all]) guarded(`${s.constructor.name}.${name}`, run, s);
};

/** Runs the hooks of all managers, in the order they were added. */
export const Singletons = {
  AddSingleton<T extends Singleton>(s: T): T {
    if (all.some((o) => o.constructor === s.constructor)) throw new Error("Singleton already exist.");
    all.push(s);
    s.OnLoad?.();
    return s;
  },
  Start: () => each("OnStart", (s) => s.OnStart?.()),
  Update(dt: number, isSecond: boolean, now: number): void {
    for (const s of all) callHook(s, "OnUpdate", dt);
    if (isSecond) for (const s of all) callHook(s, "OnUpdate_1s", now);
  },
  LateUpdate(dt: number): void {
    for (const s of all) callHook(s, "OnLateUpdate", dt);
  },
  Resize: () => each("OnResize", (s) => s.OnResize?.()),
  Enable: () => each("OnEnable", (s) => s.OnEnable?.()),
  Disable: () => each("OnDisable", (s) => s.OnDisable?.()),
  /** In reverse order of creation. */
  Dispose(): void {
    // `splice(0)` empties the list first, so the same classes can be added again. `OnDestroy` runs
    // before `Dispose`, while `Instance()` still finds the manager.
    for (const s of all.splice(0).reverse()) {
      guarded("destroy", () => s.OnDestroy?.());
      guarded("dispose", () => s.Dispose());
    }
  },
};
