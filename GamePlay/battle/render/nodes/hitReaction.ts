import type { Node } from "#engine/Node";
import type { Sprite } from "#engine/Sprite";

/** Colours as the material "hdr" reads them: 0x20 of a part leaves it as it is. */
export const NORMAL = 0x202020;
export const DEAD = 0x171717;
const HIT = [0xff, 0x38, 0x38] as const;
const PLAIN = 0x20;
/** Seconds. */
const FLASH = 0.3;

/** Where the figure stands while it shakes: seconds and units. */
const shake = [
  [0, 0],
  [0.04, -6],
  [0.08, 6],
  [0.12, 0.1],
  [0.3, 0],
] as const;

/** The flash and the shiver of somebody who was hit. Hundreds run at a time, so they are no tweens. */
export class HitReaction {
  /** Seconds that have passed of each; less than 0 when it does not run. */
  private flashed = -1;
  private shaken = -1;

  constructor(
    private readonly role: Node,
    private readonly sprite: Sprite,
  ) {}

  start(flash: boolean, shiver: boolean): void {
    if (flash) this.flashed = 0;
    if (shiver && this.shaken < 0) this.shaken = 0;
  }

  /** `base`: the colour that it comes back to. */
  update(dt: number, base: number): void {
    if (this.flashed >= 0) this.flash((this.flashed += dt), base);
    if (this.shaken >= 0) this.shiver((this.shaken += dt));
  }

  stop(): void {
    this.flashed = this.shaken = -1;
    this.role.x = 0;
  }

  private flash(time: number, base: number): void {
    const t = time / FLASH;
    if (t >= 1) {
      this.flashed = -1;
      this.sprite.tint = base;
      return;
    }
    let color = 0;
    for (let i = 0; i < 3; i++) {
      const end = (base >> (16 - 8 * i)) & 255 || PLAIN;
      color = (color << 8) | Math.round(HIT[i]! + (end - HIT[i]!) * t);
    }
    this.sprite.tint = color;
  }

  private shiver(time: number): void {
    for (let i = 1; i < shake.length; i++) {
      const [end, to] = shake[i]!;
      if (time >= end) continue;
      const [begin, from] = shake[i - 1]!;
      this.role.x = from + ((to - from) * (time - begin)) / (end - begin);
      return;
    }
    this.shaken = -1;
    this.role.x = 0;
  }
}
