/*
 * Two ways to block input, each by showing a layer that swallows touches as long as its own set of
 * keys is not empty. One counts its keys and waits for the holders to give them back; the other
 * keeps each key once and ends it by a timer.
 */
import { log } from "#engine/log";
import type { Node } from "#engine/Node";
import { blocks } from "./layers";
import { ScheduleManager } from "./ScheduleManager";

/** Input is blocked while anybody holds a key; keys are counted. */
export class InputLocks {
  private readonly held = new Map<string, number>();

  constructor(private readonly layer: Node) {
    blocks(layer);
  }
  lock(key: string): void {
    this.held.set(key, (this.held.get(key) ?? 0) + 1);
    this.layer.visible = true;
  }
  unlock(key: string): void {
    const n = this.held.get(key);
    // A key that nobody holds changes nothing, so a count never drops below one.
    if (!n) return;
    if (n > 1) this.held.set(key, n - 1);
    else this.held.delete(key);
    this.layer.visible = this.held.size > 0;
  }
  clear(): void {
    this.held.clear();
    this.layer.visible = false;
  }
  get keys(): string[] {
    return [...this.held.keys()];
  }
}

/** Locks that end by themselves. */
export class WeakLocks {
  private readonly held = new Set<string>();

  constructor(private readonly layer: Node) {
    blocks(layer);
  }
  lock(key: string, seconds: number): void {
    if (!key) return log("weakLock without a key");
    this.held.add(key);
    this.layer.visible = true;
    // The key also names the timer, so that locking again starts the time anew.
    ScheduleManager.Instance().DelayCall(seconds * 1000, this, () => this.unlock(key), 1, key);
  }
  unlock(key: string): void {
    ScheduleManager.Instance().DeleteDelayCallByKey(key, this);
    this.held.delete(key);
    this.layer.visible = this.held.size > 0;
  }
  clear(): void {
    // Through unlock, so that the timers go as well.
    for (const key of [...this.held]) this.unlock(key);
  }
}
