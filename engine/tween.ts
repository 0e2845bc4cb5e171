// Changes in time: tween(node).to(0.3, { x: 100 }, "backOut").delay(0.2).call(f).start(). They run from the next frame
// on, stand still while their node is inactive, and end with it.
import { Component } from "./Component";
import { onUpdate } from "./frames";
import { guarded } from "./log";
import type { Node } from "./Node";
import { type Easing, easing } from "./tween/easing";
import { Sequence, type Step, Timed, Together } from "./tween/steps";

type Same<A, B> = (<F>() => F extends A ? 1 : 2) extends <F>() => F extends B ? 1 : 2 ? true : false;
/** The numbers of a target that can be set. */
export type Fields<T> = {
  [K in keyof T as T[K] extends number
    ? Same<{ [P in K]: T[K] }, { -readonly [P in K]: T[K] }> extends true
      ? K
      : never
    : never]?: number;
};

class Tween<T extends object> {
  private readonly steps: Step[] = [];
  constructor(
    private readonly target: T,
    private readonly life: Running,
  ) {}

  start(): void {
    this.life.steps = this.sequence(this.steps);
    running.push(this.life);
  }

  /** Changes fields to values. `tint` goes from colour to colour. */
  to(seconds: number, values: Fields<T>, ease: Easing = "linear"): this {
    return this.change(seconds, values, ease, false);
  }
  /** Changes fields by amounts, from where they are when its turn comes. */
  by(seconds: number, amounts: Fields<T>, ease: Easing = "linear"): this {
    return this.change(seconds, amounts, ease, true);
  }
  set(values: Fields<T>): this {
    return this.to(0, values);
  }
  /** Runs f every frame with 0 to 1, for what is no field: numbers that count up, paths. */
  run(seconds: number, f: (t: number) => void, ease: Easing = "linear"): this {
    const eased = easing(ease);
    return this.add(new Timed(seconds, (t) => f(eased(t))));
  }
  delay(seconds: number): this {
    return this.add(new Timed(seconds));
  }
  call(f: () => void): this {
    return this.add(new Timed(0, undefined, () => guarded("tween", f)));
  }
  /** Repeats a part; without end if times is Infinity. */
  repeat(times: number, part: (t: Tween<T>) => unknown): this {
    return this.add(this.part(part, times));
  }
  /** Runs parts side by side and goes on when all are over. */
  together(...parts: ((t: Tween<T>) => unknown)[]): this {
    return this.add(new Together(parts.map((part) => this.part(part))));
  }

  private add(step: Step): this {
    this.steps.push(step);
    return this;
  }
  private part(write: (t: Tween<T>) => unknown, times?: number): Sequence {
    const part = new Tween(this.target, this.life);
    write(part);
    return this.sequence(part.steps, times);
  }
  private sequence(steps: Step[], times?: number): Sequence {
    const { life } = this;
    return new Sequence(steps, () => life.over || life.node.isDestroying(), times);
  }
  private change(seconds: number, values: Fields<T>, ease: Easing, relative: boolean): this {
    const target = this.target as Record<string, number>;
    const ends = values as Record<string, number>;
    const keys = Object.keys(ends);
    const from: number[] = [];
    const to: number[] = [];
    const eased = easing(ease);
    const begin = () =>
      keys.forEach((key, i) => {
        from[i] = target[key]!;
        to[i] = ends[key]! + (relative ? from[i]! : 0);
      });
    const set = (time: number) => {
      const t = eased(time);
      for (let i = 0; i < keys.length; i++) {
        const key = keys[i]!;
        target[key] = key === "tint" ? mix(from[i]!, to[i]!, t) : from[i]! + (to[i]! - from[i]!) * t;
      }
    };
    return this.add(new Timed(seconds, set, begin));
  }
}

/** Between two colours, each part by itself. */
function mix(a: number, b: number, t: number): number {
  let color = 0;
  for (const shift of [16, 8, 0]) {
    const from = (a >> shift) & 255;
    const part = Math.round(from + (((b >> shift) & 255) - from) * t);
    color |= Math.min(Math.max(part, 0), 255) << shift;
  }
  return color;
}

interface Running {
  readonly target: object;
  readonly node: Node;
  steps: Sequence | undefined;
  begun: boolean;
  over: boolean;
}
let running: Running[] = [];

/**
 * A tween of a node or a component; one of anything else lives as long as the node that is given.
 * @example
 * tween(coin).to(0.3, { y: 120, scale: 1.2 }, "quadOut").delay(0.1).call(() => coin.destroy()).start();
 * tween(lamp).repeat(Number.POSITIVE_INFINITY, (t) => t.by(1, { angle: 20 }).by(1, { angle: -20 })).start();
 */
export function tween<T extends Node | Component>(target: T): Tween<T>;
export function tween<T extends object>(target: T, node: Node): Tween<T>;
export function tween<T extends object>(
  target: T,
  node = target instanceof Component ? target.node : (target as unknown as Node),
): Tween<T> {
  return new Tween(target, { target, node, steps: undefined, begun: false, over: false });
}

/** Stops the tweens of a target, or all that belong to a node, where they are. */
export function stopTweens(of: object): void {
  for (const r of running) if (r.target === of || r.node === of) r.over = true;
}

function goesOn(r: Running, dt: number): boolean {
  if (!r.begun) r.steps!.begin();
  r.begun = true;
  return r.steps!.go(dt) < 0;
}

/** Once a frame. */
export function updateTweens(dt: number): void {
  const { length } = running; // what callbacks start begins with the next frame
  let ended = false;
  for (let i = 0; i < length; i++) {
    const r = running[i]!;
    if (r.node.isDestroying()) r.over = true;
    // One that fails is over, too.
    if (!r.over && r.node.activeInTree && guarded("tween", goesOn, r, dt) !== true) r.over = true;
    ended ||= r.over;
  }
  if (ended) running = running.filter((r) => !r.over);
}
onUpdate(updateTweens);
