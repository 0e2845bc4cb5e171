import { Component } from "./Component";
import type { NodeData } from "./data";
import { onUpdate } from "./frames";
import type { Node } from "./Node";

/** From and to, picked evenly between them. */
type Span = readonly [number, number];
export interface ParticleKind {
  pic: string;
  /** Born a second; or all at once, when `burst` is set. */
  rate: number;
  burst?: boolean;
  /** Seconds. */
  life: Span;
  /** Units a second. */
  speed: Span;
  /** Degrees against the clock from the right. */
  direction: Span;
  /** Half the width and height of the place where they are born. */
  area?: readonly [w: number, h: number];
  /** Units a second, each second; y up. */
  gravity?: number;
  /** Size of the picture at birth and at death, as a factor. */
  scale?: Span;
  /** 0 to 255 at birth and at death. */
  opacity?: Span;
  /** Degrees a second. */
  spin?: Span;
  tint?: number;
}

export interface Particle {
  x: number;
  y: number;
  vx: number;
  vy: number;
  angle: number;
  spin: number;
  age: number;
  life: number;
}

const MOST = 500;
const pick = ([from, to]: Span) => from + Math.random() * (to - from);
const still: Span = [0, 0];

/** Sparks, dust, confetti: small pictures that fly and fade. */
export class Particles extends Component {
  override readonly draws = "particles";
  private _kind: ParticleKind | undefined;
  /** The first `count` live; the rest waits to be born again. */
  readonly all: Particle[] = [];
  count = 0;
  private due = 0;
  private on = false;

  constructor(node: Node, d: NodeData = { t: "particles" }) {
    super(node, d);
    if (d.kind) this.start(d.kind);
    onUpdate((dt) => this.update(dt), node);
  }

  get kind(): ParticleKind | undefined {
    return this._kind;
  }
  /** Begins anew; a burst is born at once. */
  start(kind: ParticleKind | undefined = this._kind): void {
    this._kind = kind;
    this.on = !!kind && !kind.burst;
    this.due = 0;
    if (kind?.burst) for (let i = 0; i < kind.rate; i++) this.born(kind);
    this.redraw();
  }
  /** No more are born; those that fly end their way. */
  stop(): void {
    this.on = false;
  }

  private update(dt: number): void {
    const { _kind: kind, all } = this;
    if (!kind) return;
    const before = this.count;
    if (this.on) for (this.due += dt * kind.rate; this.due >= 1; this.due--) this.born(kind);
    for (let i = 0; i < this.count; i++) {
      const p = all[i]!;
      p.age += dt;
      if (p.age >= p.life) {
        const last = all[--this.count]!;
        all[this.count] = p;
        all[i--] = last;
        continue;
      }
      p.vy += (kind.gravity ?? 0) * dt;
      p.x += p.vx * dt;
      p.y += p.vy * dt;
      p.angle += p.spin * dt;
    }
    if (before || this.count) this.redraw();
  }

  private born(kind: ParticleKind): void {
    if (this.count >= MOST) return;
    let p = this.all[this.count];
    if (!p) this.all.push((p = { x: 0, y: 0, vx: 0, vy: 0, angle: 0, spin: 0, age: 0, life: 0 }));
    this.count++;
    const way = (pick(kind.direction) * Math.PI) / 180;
    const speed = pick(kind.speed);
    const [w, h] = kind.area ?? still;
    p.x = pick([-w, w]);
    p.y = pick([-h, h]);
    p.vx = Math.cos(way) * speed;
    p.vy = Math.sin(way) * speed;
    p.angle = 0;
    p.spin = pick(kind.spin ?? still);
    p.age = 0;
    p.life = pick(kind.life);
  }
}
