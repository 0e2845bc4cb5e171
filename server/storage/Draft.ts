import type { Store } from "./Store";

interface Entry {
  /** As it is kept. */
  text: string | undefined;
  value: unknown;
  /** As it was when somebody last asked what is new. */
  seen?: string;
}
export interface Change {
  key: string;
  text: string | undefined;
  value: unknown;
  before: string | undefined;
}

/** Kept values that are being changed, below one start of their keys. Each is read when it is first asked for. */
export class Draft {
  private readonly entries = new Map<string, Entry>();

  constructor(
    private readonly store: Store,
    private readonly start: string,
  ) {}

  /** To look at or to change; `complete` gives the first value, and fields that are new since. */
  get(key: string, complete = (kept: unknown): unknown => kept): unknown {
    let entry = this.entries.get(key);
    if (!entry) {
      const text = this.store.get(this.start + key);
      entry = { text, value: complete(this.read(key, text)) };
      this.entries.set(key, entry);
    }
    return entry.value;
  }
  private read(key: string, text: string | undefined): unknown {
    try {
      return text === undefined ? undefined : JSON.parse(text);
    } catch {
      throw new Error(`${this.start}${key} is damaged`);
    }
  }
  /** Without a value the key goes. */
  set(key: string, value: unknown): void {
    this.get(key);
    this.entries.get(key)!.value = value;
  }
  /** Those that start so. */
  keys(start: string): string[] {
    const keys = new Set([...this.store.keys(this.start + start)].map((key) => key.slice(this.start.length)));
    for (const [key, { value }] of this.entries)
      if (value === undefined) keys.delete(key);
      else if (key.startsWith(start)) keys.add(key);
    return [...keys];
  }

  get isChanged(): boolean {
    return this.hasChanged(() => true);
  }
  /** Whether anything has that counts. */
  hasChanged(counts: (key: string) => boolean): boolean {
    for (const [key, { text, value }] of this.entries) if (counts(key) && JSON.stringify(value) !== text) return true;
    return false;
  }
  /** The keys of what has changed since this was last asked. */
  news(): string[] {
    return [...this.entries].flatMap(([key, entry]) => {
      const now = JSON.stringify(entry.value);
      if (now === ("seen" in entry ? entry.seen : entry.text)) return [];
      entry.seen = now;
      return key;
    });
  }
  /** What is no longer as it was kept. */
  changes(start = ""): Change[] {
    return [...this.entries].flatMap(([key, { text: before, value }]) => {
      if (!key.startsWith(start)) return [];
      const text = JSON.stringify(value);
      return text === before ? [] : { key: key.slice(start.length), text, value, before };
    });
  }
  /** The same for the store. */
  writes(): [key: string, text: string | undefined][] {
    return this.changes().map(({ key, text }) => [this.start + key, text]);
  }
}
