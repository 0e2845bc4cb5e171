import { onUpdate } from "../frames";
import type { Touch } from "../input";
import type { Node } from "../Node";

/** Per second: how fast a thrown content slows down, and how fast it returns from beyond its edge. */
const FRICTION = 3;
const RETURN = 12;
/** Units per second below which it stands. */
const SLOW = 10;
/** Of a pull beyond the edge, this part is followed. */
const STRETCH = 0.4;

/** Moves a long content behind a window: drag, throw, bounce, wheel and timed scrolls. Offsets count from its start. */
export class Scroller {
  offset = 0;
  /** Lengths along the way, set by whoever places the content. */
  view = 0;
  length = 0;
  /** Whether fingers move it. */
  enabled = true;
  /** Whether a drag takes the finger from what lies inside. */
  takesOver = true;
  /** Brings a content that was let go to rest, for those that stop at certain places; told where it would stop. */
  settle: ((offset: number) => void) | undefined;
  /** Runs when a finger that has pulled it beyond an edge moves (false) or lets go (true); less than 0: before the start. */
  onPull: ((beyond: number, released: boolean) => void) | undefined;

  private held = false;
  private pulled = 0;
  private speed = 0;
  private from = 0;
  private to = 0;
  private time = 0;
  private seconds = 0;
  private arrived: (() => void) | undefined;

  constructor(
    node: Node,
    across: boolean,
    private readonly moved: () => void,
  ) {
    const take = (t: Touch) => {
      if (!this.enabled || !this.takesOver || this.max <= 0) return false;
      const x = Math.abs(t.x - t.startX);
      const y = Math.abs(t.y - t.startY);
      if (across ? x <= y : y <= x) return false;
      this.hold();
      return true;
    };
    // What is on its way to a certain place arrives there, unless the finger drags it away.
    const halt = () => {
      if (!this.settle) this.stop();
    };
    node.touch = {
      start: () => {
        halt();
        return true;
      },
      // A finger on a content that flies by stops it and taps nothing.
      inside: () => {
        const flying = this.speed !== 0;
        halt();
        return flying;
      },
      drag: take,
      move: (t) => this.drag(across ? -t.dx : t.dy),
      end: () => this.letGo(),
      cancel: () => this.letGo(),
      wheel: (delta) => {
        if (!this.enabled) return;
        if (!this.settle) {
          this.stop();
          this.put(this.clamp(this.offset + delta));
        } else if (!this.moving) this.settle(this.offset + Math.sign(delta) * this.view);
      },
    };
    onUpdate((dt) => this.step(dt), node);
  }

  get max(): number {
    return Math.max(this.length - this.view, 0);
  }
  get moving(): boolean {
    return this.held || this.seconds > 0 || this.speed !== 0;
  }
  clamp(offset: number): number {
    return Math.min(Math.max(offset, 0), this.max);
  }

  /** Scrolls there, at once without seconds; `arrived` runs at the end unless something else moves it before. */
  scrollTo(offset: number, seconds = 0, arrived?: () => void): void {
    this.stop();
    const to = this.clamp(offset);
    if (seconds <= 0) {
      this.put(to);
      arrived?.();
      return;
    }
    this.from = this.offset;
    this.to = to;
    this.time = 0;
    this.seconds = seconds;
    this.arrived = arrived;
  }
  stop(): void {
    this.speed = this.seconds = 0;
    this.arrived = undefined;
  }
  /** The content before the window grew: what shows stays where it is. */
  shift(by: number): void {
    this.offset += by;
    this.from += by;
    this.to += by;
  }
  /** After the lengths changed; whoever places the content does so next. */
  keepInside(): void {
    if (!this.moving) this.offset = this.clamp(this.offset);
  }

  private hold(): void {
    this.stop();
    this.held = true;
    this.pulled = 0;
  }
  private drag(way: number): void {
    if (!this.held) return;
    const beyond = this.beyond;
    const by = beyond && Math.sign(beyond) === Math.sign(way) ? way * STRETCH : way;
    this.pulled += by;
    this.put(this.offset + by);
    if (this.beyond) this.onPull?.(this.beyond, false);
  }
  private letGo(): void {
    if (!this.held) return;
    this.held = false;
    if (this.beyond) this.onPull?.(this.beyond, true);
    if (!this.settle) return;
    const far = this.view / 2; // the next page at most, however hard the throw
    const flight = Math.min(Math.max(this.speed / FRICTION, -far), far);
    this.speed = 0;
    this.settle(this.offset + flight);
  }
  /** How far it is pulled out: negative before the start, positive behind the end. */
  private get beyond(): number {
    return this.offset - this.clamp(this.offset);
  }

  private step(dt: number): void {
    if (this.held) {
      this.speed = (this.speed + this.pulled / Math.max(dt, 0.001)) / 2;
      this.pulled = 0;
    } else if (this.seconds > 0) {
      this.time += dt;
      const t = Math.min(this.time / this.seconds, 1);
      this.put(this.from + (this.to - this.from) * (1 - (1 - t) ** 3));
      if (t < 1) return;
      const { arrived } = this;
      this.stop();
      arrived?.();
    } else if (this.beyond) {
      this.speed = 0;
      const rest = this.beyond * Math.exp(-RETURN * dt);
      this.put(this.clamp(this.offset) + (Math.abs(rest) < 0.5 ? 0 : rest));
    } else if (this.speed) {
      this.put(this.offset + this.speed * dt);
      this.speed *= Math.exp(-FRICTION * dt);
      if (Math.abs(this.speed) < SLOW) this.speed = 0;
    }
  }
  private put(offset: number): void {
    if (offset === this.offset) return;
    this.offset = offset;
    this.moved();
  }
}
