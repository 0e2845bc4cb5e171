/*
 * Stores values as JSON text under a key and parses them on reading. Writing goes to the device's
 * storage and also to the one given to Setup, if any.
 */
import { platform } from "#engine/platform";
import { SdkSingleton } from "./SdkSingleton";

interface TextStorage {
  getItem(key: string): string | null | undefined;
  setItem(key: string, text: string): void;
}

/** Values as JSON in the device's storage, and in a second one when there is one. */
export class SdkStorageManager extends SdkSingleton {
  storage: TextStorage | undefined;

  Init(): this {
    return this;
  }
  UnInit(): void {}
  Setup(storage: TextStorage): void {
    this.storage = storage;
  }

  getItem<T>(key: string, otherwise: T): T {
    // Once a second storage is set, it alone is read; a key missing there gives the fallback even
    // if the device has it.
    const text = this.storage ? this.storage.getItem(key) : platform.storage.get(key);
    // Tests the text, not the value: a stored 0 or false is the text "0" or "false" and comes back
    // as itself. Broken JSON gives the fallback, too.
    if (!text) return otherwise;
    try {
      return JSON.parse(text);
    } catch {
      return otherwise;
    }
  }
  setItem(key: string, value: unknown): void {
    // Nothing is written for null or undefined, so the old value stays.
    if (!key || value === undefined || value === null) return;
    const text = JSON.stringify(value);
    this.storage?.setItem(key, text);
    platform.storage.set(key, text);
  }
  removeItem(key: string): void {
    platform.storage.remove(key);
  }
}
export const SDKSTORE = SdkStorageManager.getInstance();
