/*
 * Hands out used objects before making new ones. Each key has a stack of waiting objects, and one
 * set over all keys knows who is waiting, so that nothing is put back twice; both must change
 * together.
 */
import { warning } from "./log";

const MANY = 1000;

/** Keeps objects for use again, by key. */
export class ObjectPool {
  private readonly pools = new Map<string, object[]>();
  private readonly resting = new Set<object>();

  /** The last one put back under the key, else a new one. */
  SpawnAs<T extends object, A extends unknown[]>(key: string, Made: new (...args: A) => T, ...args: A): T {
    // The cast checks nothing, so a key must stay with one class. A reused object comes as it was
    // left, and `args` are ignored.
    const object = this.pools.get(key)?.pop() as T | undefined;
    if (!object) return new Made(...args);
    this.resting.delete(object);
    return object;
  }

  Unspawn<T extends object>(key: string, object: T, recycle?: (object: T) => void): void {
    if (this.resting.has(object)) {
      warning(`Unspawn key ${key} error target obj already in pool.`);
      return;
    }
    // Runs before the object is stored: if it throws, the object stays out of the pool.
    recycle?.(object);
    let pool = this.pools.get(key);
    if (!pool) this.pools.set(key, (pool = []));
    pool.push(object);
    this.resting.add(object);
    // Only a warning, given when the pool grows to exactly this size; the object is kept.
    if (pool.length === MANY) warning(`pool ${key} holds ${MANY} objects`);
  }
  UnspawnFromMap<T extends object>(key: string, map: Map<unknown, T>, recycle?: (object: T) => void): void {
    for (const object of map.values()) this.Unspawn(key, object, recycle);
    map.clear();
  }
  UnspawnFromArray<T extends object>(key: string, list: T[], recycle?: (object: T) => void): void {
    for (const object of list) this.Unspawn(key, object, recycle);
    list.length = 0;
  }

  /** What waits under the key, handed over for good. */
  clear(key: string): object[] {
    const pool = this.pools.get(key) ?? [];
    this.pools.delete(key);
    // Forgotten here too, or a later `Unspawn` would refuse them.
    for (const object of pool) this.resting.delete(object);
    return pool;
  }
  /** Lets go of everything. */
  empty(): void {
    this.pools.clear();
    this.resting.clear();
  }
}

export const GlobalPool = new ObjectPool();
