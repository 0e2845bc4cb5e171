// Animations that belong to a prefab, as data: named nodes change some of their values along a line of moments.
import { error } from "./log";
import type { Node } from "./Node";
import { tween } from "./tween";
import { type Easing, easing } from "./tween/easing";

/** Seconds, value, and how it is reached from the moment before. */
export type Moment = readonly [time: number, value: number, ease?: Easing];
/** `x` and `y` are shifts from where the layout puts the node; the others are values. */
export type Track = { [F in "x" | "y" | "scale" | "scaleX" | "scaleY" | "angle" | "opacity"]?: readonly Moment[] };
export interface Clip {
  /** Begins again at its end. */
  loop?: boolean;
  /** By the names of nodes inside, "" for the node that has the clip. */
  tracks: { readonly [node: string]: Track };
}
export type Clips = { readonly [name: string]: Clip };

/** The value at a time; before the first moment and after the last it stands still. */
export function valueAt(moments: readonly Moment[], time: number): number {
  let before = moments[0]!;
  for (const next of moments) {
    if (next[0] > time) {
      const t = (time - before[0]) / (next[0] - before[0]);
      return next === before ? next[1] : before[1] + (next[1] - before[1]) * easing(next[2] ?? "linear")(t);
    }
    before = next;
  }
  return before[1];
}

function find(n: Node, name: string): Node | undefined {
  if (!name || n.name === name) return n;
  for (const kid of n.kids) {
    const found = find(kid, name);
    if (found) return found;
  }
  return undefined;
}

/** Plays a clip of the node's prefab; `onEnd` never runs for one that loops. */
export function playClip(node: Node, name: string, onEnd?: () => void): void {
  const clip = (node.place?.clips as Clips | undefined)?.[name];
  if (!clip) {
    error(`node "${node.name}" has no clip "${name}"`);
    return;
  }
  let seconds = 0;
  const changes: ((time: number) => void)[] = [];
  for (const [inner, track] of Object.entries(clip.tracks)) {
    const target = find(node, inner);
    if (!target) {
      error(`clip "${name}" moves "${inner}", which is not there`);
      continue;
    }
    for (const [field, moments] of Object.entries(track) as [keyof Track, readonly Moment[]][]) {
      seconds = Math.max(seconds, moments.at(-1)![0]);
      changes.push((time) => {
        const rest = field === "x" ? target.laidX : field === "y" ? target.laidY : 0;
        target[field] = rest + valueAt(moments, time);
      });
    }
  }
  const show = (t: number) => {
    for (const change of changes) change(t * seconds);
  };
  show(0);
  tween(node)
    .repeat(clip.loop ? Number.POSITIVE_INFINITY : 1, (t) => t.run(seconds, show))
    .call(() => onEnd?.())
    .start();
}
