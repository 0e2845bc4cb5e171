// The heartbeat: touches, one update, one late update, layout, drawing; 30 or 60 times a second on any display.
import { drawFrame } from "./backend";
import { updateTouches } from "./input";
import { layout } from "./layout";
import { error, frame } from "./log";
import type { Node } from "./Node";
import { platform } from "./platform";

type OnFrame = (dt: number) => void;
interface Entry {
  f: OnFrame | undefined;
  node: Node | undefined;
  failed: boolean;
}

/** Longer gaps count as this, so that nothing jumps after the window was away. In seconds. */
const LONGEST = 0.25;
/** How much earlier than due a picture may come, in ms: displays don't keep time exactly. */
const EARLY = 2;

class Handlers {
  private entries: Entry[] = [];
  private ended = false;

  add(f: OnFrame, node?: Node): () => void {
    const entry: Entry = { f, node, failed: false };
    this.entries.push(entry);
    const stop = () => {
      entry.f = undefined;
      this.ended = true;
    };
    const forget = node?.atEnd(stop);
    return () => {
      forget?.();
      stop();
    };
  }

  run(dt: number): void {
    const { entries } = this;
    const { length } = entries; // what is added now begins with the next frame
    for (let i = 0; i < length; i++) {
      const entry = entries[i]!;
      if (!entry.f || (entry.node && !entry.node.activeInTree)) continue;
      try {
        entry.f(dt);
      } catch (e) {
        if (!entry.failed) error("frame handler", e); // once, not sixty times a second
        entry.failed = true;
      }
    }
    if (this.ended) this.entries = entries.filter((e) => e.f);
    this.ended = false;
  }
}

const updates = new Handlers();
const lates = new Handlers();

/** Runs f every frame with the seconds since the last; of a node: while it is active, until it dies. Gives what ends it. */
export const onUpdate = (f: OnFrame, node?: Node): (() => void) => updates.add(f, node);
/** The same after all updates, before layout and drawing. */
export const onLateUpdate = (f: OnFrame, node?: Node): (() => void) => lates.add(f, node);

/** One whole frame. Tests call it with the time they want to pass. */
export function runFrame(root: Node, dt: number): void {
  frame.count++;
  updateTouches(platform.now());
  updates.run(dt);
  lates.run(dt);
  layout();
  drawFrame(root);
}

/** Decides at which refreshes of the display a frame is due. */
export class Pace {
  private due = 0;
  constructor(public rate: 30 | 60 = 60) {}

  isDue(now: number): boolean {
    if (now < this.due - EARLY) return false;
    const interval = 1000 / this.rate;
    // After a gap the beat starts anew: frames that were missed stay missed.
    this.due = now - this.due > interval ? now + interval : this.due + interval;
    return true;
  }
}

export const pace = new Pace();

/** Keeps drawing `root`; gives what ends it. */
export function startFrames(root: Node): () => void {
  let running = true;
  let last = platform.now();
  const beat = (now: number): void => {
    if (!running) return;
    platform.nextFrame(beat);
    if (!pace.isDue(now)) return;
    runFrame(root, Math.min(Math.max(now - last, 0) / 1000, LONGEST));
    last = now;
  };
  platform.nextFrame(beat);
  return () => {
    running = false;
  };
}
