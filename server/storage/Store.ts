/** Texts by key, in the order of their keys. */
export interface Store {
  get(key: string): string | undefined;
  /** The keys that start so. */
  keys(start: string): Iterable<string>;
  /** All of it or, when it throws, nothing. Without a text the key goes. What was written outlives a crash. */
  write(changes: Iterable<readonly [key: string, text: string | undefined]>): void;
  /** What is written meanwhile reaches the disk at the end, in one go. When that throws, nothing of it is kept. */
  together(run: () => void): void;
  close(): void;
}

/** Forgotten in the end. */
export function memoryStore(): Store {
  const texts = new Map<string, string>();
  return {
    get: (key) => texts.get(key),
    keys: (start) => [...texts.keys()].filter((key) => key.startsWith(start)).sort(),
    write(changes) {
      for (const [key, text] of changes)
        if (text === undefined) texts.delete(key);
        else texts.set(key, text);
    },
    together: (run) => run(),
    close() {},
  };
}
