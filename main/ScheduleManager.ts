import { guarded } from "#engine/log";
import { platform } from "#engine/platform";
import { Singleton } from "./Singleton";

interface Call {
  at: number;
  ms: number;
  /** Runs left; 0: until deleted. */
  left: number;
  f: () => void;
}

const nameOf = (owner: object): string => (owner as { className?: string }).className || owner.constructor.name;

/** Delayed calls by wall-clock time, and timers at a moment of the server's time. */
export class ScheduleManager extends Singleton {
  /** Seconds; the player's model sets it once the server's time is known. */
  serverTime: () => number = () => Math.floor(Date.now() / 1000);
  private readonly calls = new Map<object, Map<unknown, Call>>();
  private readonly timers = new Map<object, Map<number, () => void>>();

  /** Runs f every `ms` of wall-clock time, at most once a frame; `times` 0: until deleted. A key in use is replaced. */
  DelayCall(ms: number, owner: object, f: () => void, times = 0, key: unknown = f): void {
    let own = this.calls.get(owner);
    if (!own) this.calls.set(owner, (own = new Map()));
    const at = platform.now() + Math.max(ms, 1); // never in the frame that asks for it
    own.set(key, { at, ms, left: times, f });
  }
  /** Without an owner: everybody's call of that key. */
  DeleteDelayCallByKey(key: unknown, owner?: object): void {
    for (const [o, own] of owner ? [[owner, this.calls.get(owner)] as const] : this.calls)
      if (own?.delete(key) && !own.size) this.calls.delete(o);
  }
  CleanDelayCall(owner: object): void {
    this.calls.get(owner)?.clear(); // also for the update that may be going through them
    this.calls.delete(owner);
  }

  /** Runs f once, on the first second at which the server's time has come; a time already past: on the next. */
  AddTimer(serverTime: number, owner: object, f: () => void): void {
    let own = this.timers.get(owner);
    if (!own) this.timers.set(owner, (own = new Map()));
    own.set(serverTime, f);
  }
  CleanTimers(owner: object): void {
    this.timers.get(owner)?.clear();
    this.timers.delete(owner);
  }

  Clear(): void {
    for (const owner of [...this.calls.keys()]) this.CleanDelayCall(owner);
    for (const owner of [...this.timers.keys()]) this.CleanTimers(owner);
  }
  /** The owner of each call and timer that waits, for tests that look for what was left behind. */
  get waiting(): string[] {
    return [...this.calls, ...this.timers].flatMap(([owner, own]) => Array<string>(own.size).fill(nameOf(owner)));
  }

  override OnUpdate(): void {
    const now = platform.now();
    for (const [owner, own] of this.calls)
      for (const [key, call] of own) {
        if (now < call.at) continue;
        call.at = now + call.ms;
        if (call.left && --call.left === 0) {
          own.delete(key);
          if (!own.size) this.calls.delete(owner);
        }
        guarded("delayed call", call.f);
      }
  }

  override OnUpdate_1s(): void {
    const now = this.serverTime();
    for (const [owner, own] of [...this.timers])
      for (const [at, f] of [...own]) {
        if (now < at || own.get(at) !== f) continue; // an earlier one may have ended or replaced it
        own.delete(at);
        if (!own.size) this.timers.delete(owner);
        guarded("timer", f);
      }
  }
}
