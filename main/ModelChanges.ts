import { guarded } from "#engine/log";

/** How changes that came since the last delivery are handed on: one call a model, one a distinct tag, or every one. */
export const ReflashMergeType = { All: 1, Part: 2, Dont: 3 } as const;

type Listener = (tag?: any, data?: any) => void;
type Change = { tag: unknown; data: unknown };

/** What models announced to a screen while it could not listen. */
export class ModelChanges {
  private readonly listeners = new Map<string, Listener>();
  private waiting = new Map<string, Change[]>();

  listen(model: string, f: Listener): void {
    this.listeners.set(model, f);
  }
  forget(model: string): void {
    this.listeners.delete(model);
    this.waiting.delete(model);
  }

  add(model: string, change: Change, merge: number): void {
    const before = this.waiting.get(model);
    if (!before) this.waiting.set(model, [change]);
    else if (merge === ReflashMergeType.Dont) before.push(change);
    else if (merge === ReflashMergeType.Part && !before.some((c) => c.tag === change.tag)) before.push(change);
  }

  /** Changes made by the listeners themselves come with the next delivery. */
  deliver(merge: number, to: string): void {
    if (!this.waiting.size) return;
    const now = this.waiting;
    this.waiting = new Map();
    for (const [model, changes] of now)
      for (const { tag, data } of changes) {
        const f = this.listeners.get(model); // the last call may have ended it
        if (!f) break;
        if (merge === ReflashMergeType.All) guarded(`${to} on ${model}`, f);
        else guarded(`${to} on ${model}`, f, tag, data);
      }
  }
}
