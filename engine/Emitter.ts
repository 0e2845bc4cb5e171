import { guarded } from "./log";

/** Events with one kind of value each: `E` maps their names to it. */
export class Emitter<E extends Record<string, unknown>> {
  private readonly handlers = new Map<keyof E, Set<(value: any) => void>>();

  /** Gives what ends it. */
  on<K extends keyof E>(event: K, f: (value: E[K]) => void): () => void {
    let set = this.handlers.get(event);
    if (!set) this.handlers.set(event, (set = new Set()));
    set.add(f);
    return () => set.delete(f);
  }
  emit<K extends keyof E>(event: K, value: E[K]): void {
    const set = this.handlers.get(event);
    if (set) for (const f of set) guarded(String(event), f, value);
  }
}
