/*
 * Keeps texts by key: safeStorage writes to the device and falls back on a memory store when that
 * throws, so the game goes on with its latest values either way.
 */
import type { Platform } from "../platform";

type Storage = Platform["storage"];

export class MemoryStorage implements Storage {
  private readonly items = new Map<string, string>();
  get(key: string): string | null {
    return this.items.get(key) ?? null;
  }
  set(key: string, value: string): boolean {
    this.items.set(key, value);
    return true;
  }
  remove(key: string): void {
    this.items.delete(key);
  }
}

/** A device's storage may be full or refused; what it doesn't take is remembered until the game ends. */
export function safeStorage(
  device: () => { getItem(k: string): string | null; setItem(k: string, v: string): void; removeItem(k: string): void },
  memory: Storage,
): Storage {
  const attempt = <T>(f: () => T): T | undefined => {
    try {
      return f();
    } catch {
      return undefined;
    }
  };
  return {
    // Memory goes first: it has a key only when the device refused the latest value, and the
    // device's may be older.
    get: (key) => memory.get(key) ?? attempt(() => device().getItem(key)) ?? null,
    set: (key, value) => {
      const kept = attempt(() => {
        device().setItem(key, value);
        return true;
      });
      if (kept) memory.remove(key);
      else memory.set(key, value);
      return !!kept;
    },
    remove: (key) => {
      // Both must forget it, or the device's older value would show again.
      memory.remove(key);
      attempt(() => device().removeItem(key));
    },
  };
}
