import { guarded, warning } from "../log";
import { GlobalPool } from "../ObjectPool";
import { Sprite } from "../Sprite";
import { Art } from "./Art";
import { counts } from "./counts";
import { SFAnimation } from "./SFAnimation";

/** The number of pictures of an effect, and where they lie. */
export function effectArt(name: string): { art: Art; count: number } {
  const count = counts.effect(name);
  if (count) return { art: Art.of(`tex/sf/${name}`), count };
  warning(`tex/sf/${name} sf_fc missing`);
  return { art: Art.of("tex/sf/missing"), count: counts.effect("missing") ?? 1 };
}

const layers = new Map<string, number>();
/** Effects of one name lie side by side in the drawing order, so that they share their batch. */
function layerOf(name: string): number {
  let z = layers.get(name);
  if (z === undefined) layers.set(name, (z = layers.size + 1));
  return z;
}

/** An effect that plays once or loops. */
export class EffectSFAnimation extends SFAnimation {
  static override readonly poolKey: string = "EffectSFAnimation";

  readonly sp = new Sprite(this);
  protected loop = false;
  protected endRemove = true;
  private onEnd: (() => void) | undefined;
  /** Counts its uses: a callback may end one and begin the next. */
  private use = 0;

  static Create(name: string, loop = false, endRemove = true, onEnd?: () => void): EffectSFAnimation {
    const effect = GlobalPool.SpawnAs(EffectSFAnimation.poolKey, EffectSFAnimation);
    effect.usePool = true;
    effect.Init(name, loop, endRemove, onEnd);
    return effect;
  }

  Init(name: string, loop: boolean, endRemove: boolean, onEnd?: () => void, keepLoaded = false): void {
    this.reset();
    this.use++;
    this.name = name;
    this.z = layerOf(name);
    this.loop = loop;
    this.endRemove = endRemove;
    this.onEnd = onEnd;
    const { art, count } = effectArt(name);
    this.frameCount = count;
    this.Register(art, keepLoaded);
  }

  RecycleSelf(): void {
    this.destroy();
  }
  override ReleaseRef(): void {
    super.ReleaseRef();
    this.onEnd = undefined;
    this.sp.tint = 0xffffff;
    this.opacity = 255;
    this.visible = false;
  }

  protected override ended(): void {
    if (this.loop) {
      this.SetFrame(1);
      return;
    }
    const { use, onEnd } = this;
    if (onEnd) guarded(`end of effect ${this.name}`, onEnd);
    if (use !== this.use || !this.art) return;
    if (this.endRemove) this.RecycleSelf();
    else this.pause = true;
  }
  protected override updateSpriteFrame(): void {
    if (this.art) this.sp.pic = this.art.picture(this.frame);
  }
}
